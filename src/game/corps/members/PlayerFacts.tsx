/** What the rows of members and of applicants begin with: head, level, name and power. */
import { Component, type Label, partsOf, type Ref } from '#engine';
import { PlayerHead, type PlayerHeadItem } from '#game/common/cells';
import { shortName } from '#game/common/players';
import { At, color, Icon, Text } from '#game/common/widgets';
import type { PlayerCard } from '#game/data/records';
import { formatNum } from '#game/i18n/numberFormat';

export const PLAYER_ROW_HEIGHT = 104;

export class PlayerFacts extends Component {
  head!: PlayerHeadItem;
  nameLab!: Label;
  powerLab!: Label;

  show({ h, g, n, p }: PlayerCard) {
    this.head.data = { head: h, level: g };
    this.nameLab.string = shortName(n);
    this.powerLab.string = formatNum(p);
  }
}

export function Facts({ facts }: { facts: Ref<PlayerFacts> }) {
  const own = partsOf(PlayerFacts);
  return (
    <At>
      <PlayerFacts ref={facts} parts={own} />
      <PlayerHead item={own.head} x={12} y={6} size={86} />
      <Text name="name" label={own.nameLab} x={130} y={34} size={27} max={220} strong />
      <Icon icon="fist" x={144} y={70} size={34} />
      <Text label={own.powerLab} x={166} y={70} size={25} paint={color.muted} strong />
    </At>
  );
}
