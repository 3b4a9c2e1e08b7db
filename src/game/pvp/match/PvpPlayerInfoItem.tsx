/** One round of a match: who met whom, and who was still standing. */
import { Component, type Label, partsOf, type Ref } from '#engine';
import { PlayerHead, type PlayerHeadItem } from '#game/common/cells';
import { type Outcome, OutcomeMark, SideGround } from '#game/common/players';
import { ReplaceCharEx } from '#game/common/utils/textWidth';
import { At, Icon, type Placed, Title } from '#game/common/widgets';
import type { MatchPlayer, MatchRound, ShownTeam } from '#game/data/records';
import { formatNum } from '#game/i18n/numberFormat';
import { BaseItem } from '#game/module/BaseItem';
import { TeamCards, type TeamSlots } from '../TeamCards';

const NAME_WIDTH = 10;

class Party extends Component {
  head!: PlayerHeadItem;
  nameLab!: Label;
  powerLab!: Label;
  slots!: TeamSlots;

  show({ h, n, tg }: MatchPlayer, team: ShownTeam) {
    this.head.data = { head: h, level: tg };
    this.nameLab.string = ReplaceCharEx(n, NAME_WIDTH);
    this.powerLab.string = formatNum(team.p);
    this.slots.show(team, tg);
  }
}

export class PvpPlayerInfoItem extends BaseItem<MatchRound & { _s: MatchPlayer; _e: MatchPlayer }> {
  outcome!: Outcome;
  left!: Party;
  right!: Party;

  override onData() {
    const { w, st, et, _s, _e } = this.data;
    this.outcome.show({ isWin: Boolean(w) });
    this.left.show(_s, st);
    this.right.show(_e, et);
  }
}

function PartyGround({ party, isFoe }: { party: Ref<Party>; isFoe?: boolean }) {
  const own = partsOf(Party);
  return (
    <SideGround x={isFoe ? 338 : 0} y={52} w={320} h={264} isFoe={isFoe}>
      <Party ref={party} parts={own} />
      <PlayerHead item={own.head} x={18} y={8} size={66} />
      <Title label={own.nameLab} x={116} y={25} size={25} anchor="start" max={190} />
      <Icon icon="fist" x={130} y={55} size={30} />
      <Title label={own.powerLab} x={150} y={55} size={22} anchor="start" />
      <TeamCards slots={own.slots} x={26} y={82} size={80} step={98} down={89} />
    </SideGround>
  );
}

export function RoundRow({ item, text, children, ...at }: Placed & { item: Ref<PvpPlayerInfoItem>; text: string }) {
  const parts = partsOf(PvpPlayerInfoItem);
  return (
    <At {...at}>
      <PvpPlayerInfoItem ref={item} parts={parts} />
      <Title text={text} x={4} y={24} size={29} anchor="start" />
      <OutcomeMark outcome={parts.outcome} x={283} y={24} size={30} max={180} />
      <PartyGround party={parts.left} />
      <PartyGround party={parts.right} isFoe />
      {children}
    </At>
  );
}
