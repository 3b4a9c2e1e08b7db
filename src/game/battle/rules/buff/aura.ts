/** An aura gives its sub-buffs to all units in its range, anew in every step, and takes them back from all others. */
import { SUB_BUFF_EFF_TARGET, SUB_BUFF_EFF_TYPE } from '#game/data/tables';
import { opposite } from '../constants';
import type { BaseHero } from '../unit/BaseHero';
import { isWithin } from '../unit/targeting';
import type { BaseBuff } from './BaseBuff';
import { buffKey } from './catalogue';

export function updateBuffMain(aura: BaseBuff): void {
  forEachTarget(aura, (unit, id) => {
    if (isWithin(unit, aura.location.x, aura.info.subBuffRange)) {
      unit.buffController.receive(aura.source, aura.buffType, id, aura);
    } else takeBack(aura, unit, id);
  });
}

export function deleteMainBuff(aura: BaseBuff): void {
  forEachTarget(aura, (unit, id) => takeBack(aura, unit, id));
}

function takeBack(aura: BaseBuff, unit: BaseHero, id: number): void {
  unit.buffController.deleteBuffById(buffKey(aura.buffType, id), aura);
}

function forEachTarget({ info, source, battle }: BaseBuff, act: (unit: BaseHero, id: number) => void): void {
  for (const [entry, id] of info.subBuffId.entries()) {
    if (!id || info.subBuffEffectType[entry] !== SUB_BUFF_EFF_TYPE.IN_SCOPE) continue;
    const target = info.subBuffTarget[entry];
    const isForFriends = target === SUB_BUFF_EFF_TARGET.IN_SCOPE_ALL_FRIEND;
    if (!isForFriends && target !== SUB_BUFF_EFF_TARGET.IN_SCOPE_ALL_ENEMY) continue;
    const camp = isForFriends ? source.camp : opposite(source.camp);
    for (const unit of battle.allPersonList) if (unit.camp === camp) act(unit, id);
  }
}
