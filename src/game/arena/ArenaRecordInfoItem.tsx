/** One side of a past fight: who it was, its points, and who was still standing. */
import { Button, type Label, partsOf, type Ref, refs } from '#engine';
import { CommonHero, HeroCard, PlayerHead, type PlayerHeadItem } from '#game/common/cells';
import {
  isOwnId,
  type Outcome,
  OutcomeMark,
  SideGround,
  shortName,
  showPlayerCard,
  teamSlotOf,
} from '#game/common/players';
import { Icon, type Placed, Title } from '#game/common/widgets';
import type { ArenaFightSide, PlayerCard } from '#game/data/records';
import { formatNum } from '#game/i18n/numberFormat';
import { BaseItem } from '#game/module/BaseItem';
import { playClickSound } from '#game/module/clickSound';
import { type Points, PointsLine } from './Points';

const SIDE = { w: 650, h: 298 };
const SLOTS = 5;

export class ArenaRecordInfoItem extends BaseItem<ArenaFightSide & { w: boolean }> {
  head!: PlayerHeadItem;
  nameLab!: Label;
  powerLab!: Label;
  score!: Points;
  outcome!: Outcome;
  teamList: CommonHero[] = [];

  override onData() {
    const { h, tg, n, p, ps, s, t, td, w } = this.data;
    this.head.data = { head: h, level: tg };
    this.nameLab.string = shortName(n);
    this.powerLab.string = formatNum(p);
    this.score.show(ps, s, { isGain: w });
    this.outcome.show({ isWin: w });
    this.teamList.forEach((card, slot) => {
      card.data = { ...teamSlotOf(this.playerInfo, slot), isDie: !td[t[slot]] };
    });
  }

  onClickItem() {
    if (isOwnId(this.data.u)) return;
    playClickSound();
    showPlayerCard(this.playerInfo);
  }

  private get playerInfo(): PlayerCard {
    const { es, st, tg } = this.data;
    return { ...this.data, e: es, s: st, g: tg };
  }
}

export function RecordSide({ item, ...ground }: Placed & { item: Ref<ArenaRecordInfoItem>; isFoe?: boolean }) {
  const teamList = refs(CommonHero, SLOTS);
  const parts = partsOf(ArenaRecordInfoItem);
  return (
    <SideGround {...ground} x={28} {...SIDE}>
      <ArenaRecordInfoItem ref={item} parts={parts} teamList={teamList} />
      <Button click={[ArenaRecordInfoItem, 'onClickItem']} transition="none" />
      <PlayerHead item={parts.head} x={18} y={18} size={112} />
      <Title name="name" label={parts.nameLab} x={150} y={52} size={34} anchor="start" max={300} />
      <Icon icon="fist" x={168} y={104} size={42} />
      <Title label={parts.powerLab} x={196} y={104} size={28} anchor="start" max={110} />
      <PointsLine points={parts.score} x={316} y={104} anchor="start" />
      <OutcomeMark outcome={parts.outcome} x={SIDE.w - 154} y={48} size={36} />
      {teamList.map((card, slot) => (
        <HeroCard item={card} x={20 + slot * 124} y={152} size={114} />
      ))}
    </SideGround>
  );
}
