/** The tag on a boss's bar. */
import { prefab } from '#engine';
import { At, Icon, Tag } from '#game/common/widgets';

export const bossTag = prefab(() => (
  <At name="bossTag">
    <Tag text="BATTLE_ZDXQ1" x={12} />
    <Icon icon="crown" size={44} x={-38} y={-3} turn={-12} />
  </At>
));
