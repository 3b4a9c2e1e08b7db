/** One of the three places on a race's podium. */
import { Component, type Label, type Node, partsOf, type Ref } from '#engine';
import { PlayerHead, type PlayerHeadItem } from '#game/common/cells';
import { shortName } from '#game/common/players';
import { At, Caption, type Click, Disc, Icon, Tappable, Text } from '#game/common/widgets';
import type { RankedPlayer } from '#game/data/records';
import { i18n } from '#game/i18n/i18n';
import { write } from '#game/i18n/i18nUtil';

/** For each place on the podium, the middle of its foot and its size. */
const STEPS = [
  [378, 438, 122],
  [142, 450, 102],
  [606, 472, 102],
];

export class PodiumPlace extends Component {
  head!: PlayerHeadItem;
  placeholder!: Node;
  playerName!: Label;

  show(leader?: RankedPlayer) {
    this.head.node.active = leader !== undefined;
    this.placeholder.active = leader === undefined;
    write(this.playerName, () => (leader ? shortName(leader.n) : i18n.t('SD_HD_24')));
    if (leader) this.head.data = { head: leader.h };
  }
}

export function PodiumStep({ rank, place, click }: { rank: number; place: Ref<PodiumPlace>; click: Click }) {
  const own = partsOf(PodiumPlace);
  const [x, y, size] = STEPS[rank - 1];
  const r = size / 2;
  return (
    <Tappable name={`podium${rank}`} x={x - r} y={y - size} w={size} h={size} click={click}>
      <PodiumPlace ref={place} parts={own} />
      <At ref={own.placeholder} x={r} y={r}>
        <Disc r={r} paint="#7c8db0" />
        <Disc r={r - 5} paint="#c9d3e6" />
        <Text string="?" y={2} size={size * 0.6} paint="#7c8db0" anchor="middle" strong />
      </At>
      <PlayerHead item={own.head} size={size}>
        <Icon icon={`place${rank}`} x={6} y={14} size={62} />
      </PlayerHead>
      <Caption name="name" label={own.playerName} x={r} y={size + 26} size={24} max={200} />
    </Tappable>
  );
}
