/** What says that somebody is a boss: the tag on his bar, and the ribbon at his coming. */
import { prefab } from '#engine';
import { At, Icon, Ribbon, Tag } from '#game/common/widgets';
import { Data } from '#game/data/Data';
import type { HeroRow } from '#game/data/tables';
import { nameInFestival } from '#game/rules/golemSkin';

const BOSS = 'BATTLE_ZDXQ1';
/** Between the clock, the pets and the heads, so that it covers none of them: from the battle line. */
const BANNER = { y: -452, w: 460, h: 72 };

const CrownedTag = () => (
  <At>
    <Tag text={BOSS} x={12} />
    <Icon icon="crown" size={44} x={-38} y={-3} turn={-12} />
  </At>
);

export const bossTag = prefab(() => (
  <At name="bossTag">
    <CrownedTag />
  </At>
));

export const bossBanner = (boss: HeroRow) =>
  prefab(() => (
    <At name="bossBanner" y={BANNER.y}>
      <Ribbon
        text={nameInFestival(boss, Data.DEggData.theme)}
        x={-BANNER.w / 2}
        y={-BANNER.h / 2}
        w={BANNER.w}
        h={BANNER.h}
        paint="red"
      />
      <At y={-BANNER.h / 2 - 6}>
        <CrownedTag />
      </At>
    </At>
  )).build();
