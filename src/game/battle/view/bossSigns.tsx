/** What says that somebody is a boss: the tag on his bar, and the ribbon at his coming. */
import { prefab } from '#engine';
import { At, Icon, Ribbon, Tag } from '#game/common/widgets';
import type { HeroRow } from '#game/data/tables';

const BOSS = 'BATTLE_ZDXQ1';

export const bossTag = prefab(() => (
  <At name="bossTag">
    <Tag text={BOSS} x={12} />
    <Icon icon="crown" size={44} x={-38} y={-3} turn={-12} />
  </At>
));

export const bossBanner = ({ name }: HeroRow) =>
  prefab(() => (
    <At name="bossBanner" y={-398}>
      <Ribbon text={name} x={-270} y={-42} w={540} paint="red" />
      <Icon icon="crown" size={64} y={-80} />
      <Tag text={BOSS} y={-48} scale={1.15} />
    </At>
  )).build();
