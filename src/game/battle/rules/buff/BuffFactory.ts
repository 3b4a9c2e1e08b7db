/** Makes every buff. Whether a unit may have it is for the caller to check. */
import type { BUFF_ASSORT } from '#game/data/tables';
import { BaseBuff, type BuffSetting } from './BaseBuff';
import { buffKey, CLASS_BY_KEY } from './catalogue';
import { rowOf } from './source';

export const BuffFactory = {
  createBuff(kind: BUFF_ASSORT, id: number, setting: BuffSetting): BaseBuff | undefined {
    const { source, holder } = setting;
    const info = id ? rowOf(source, kind, id) : undefined;
    if (!info) return undefined;
    const key = buffKey(kind, id);
    const traits = CLASS_BY_KEY.get(key);
    if (!traits) {
      console.debug(`${id}缺失了`);
      return undefined;
    }
    if (!info.isOverlying) {
      const others = holder ? holder.buffController.buffList : source.battleController.worldBuffs;
      others.find((other) => other.key === key && !other.isDestroyed)?.destroy();
    }
    const buff = new BaseBuff(traits, info, setting);
    buff.init();
    return buff;
  },
};
