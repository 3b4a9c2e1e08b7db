/** A player in the ladder's ranking: as a line of the list, or on a block of the podium. */
import { Button, type Label, partsOf, type Ref, type Sprite } from '#engine';
import { PlayerHead, type PlayerHeadItem, type RankLine, RankRow } from '#game/common/cells';
import { isOwnId, shortName } from '#game/common/players';
import { At, Box, color, HStack, Icon, type Placed, Slab, Text, Title } from '#game/common/widgets';
import type { LadderRankRow } from '#game/data/records';
import { i18nUtil, write } from '#game/i18n/i18nUtil';
import { BaseItem } from '#game/module/BaseItem';
import { playAppear } from '#game/module/list/appear';
import { showProfile } from '../requests';
import { getGradeIcon, showRank } from '../stages';

const WIDTH = 690;

class RankedItem extends BaseItem<LadderRankRow> {
  GradeIcon!: Sprite;
  GradeRankLab!: Label;

  override onData() {
    const { grade, level, rank } = this.data;
    this.GradeIcon.path = getGradeIcon(grade, level);
    showRank(this.GradeRankLab, rank);
  }

  onClickItem() {
    showProfile(this.data, this);
  }
}

export class PvpRankItem extends RankedItem {
  line!: RankLine;

  override onData() {
    super.onData();
    const { uid, allRank: rank, headImg: head, name, teamLevel: level, zone: server } = this.data;
    this.node.name = `rank${rank}`;
    this.line.show({ rank, head, level, server, name: shortName(name), isOwn: isOwnId(uid) });
    if (rank > 0) write(this.line.place.number, String(rank));
    playAppear(this);
  }
}

export class PodiumWinner extends RankedItem {
  head!: PlayerHeadItem;
  NameLab!: Label;
  ZoneLab!: Label;

  override onData() {
    super.onData();
    const { headImg, name, teamLevel, zone } = this.data;
    this.head.data = { head: headImg, level: teamLevel };
    this.NameLab.string = shortName(name);
    i18nUtil.t(this.ZoneLab, 'mining_17', { 1: zone });
  }
}

export function LadderRow({ item, ...at }: Placed & { item?: Ref<PvpRankItem> }) {
  const parts = partsOf(PvpRankItem);
  return (
    <RankRow {...at} w={WIDTH} line={parts.line} room={280}>
      <PvpRankItem ref={item} parts={parts} />
      <Button click={[PvpRankItem, 'onClickItem']} />
      <Icon sprite={parts.GradeIcon} x={WIDTH - 166} y={43} size={64} />
      <Title label={parts.GradeRankLab} x={WIDTH - 126} y={43} size={34} anchor="start" max={112} />
    </RankRow>
  );
}

/** The blocks of the podium, placed from the middle of its foot. */
const BLOCKS = [
  { x: 0, h: 236, paint: color.yellow, face: 140 },
  { x: -235, h: 194, paint: '#cfdce8', face: 118 },
  { x: 235, h: 180, paint: '#e8a06a', face: 118 },
];
const BLOCK_WIDTH = 216;

export function PodiumBlock({ rank, winner }: { rank: number; winner: Ref<PodiumWinner> }) {
  const { x, h, paint, face } = BLOCKS[rank - 1];
  const own = partsOf(PodiumWinner);
  const middle = BLOCK_WIDTH / 2;
  return (
    <At x={x - middle} y={-h}>
      <Slab w={BLOCK_WIDTH} h={h + 60} radius={14} paint={paint} cut={10} rim={6} width={6} />
      <Box name={`place${rank}`} y={-face} w={BLOCK_WIDTH} h={h + face}>
        <PodiumWinner ref={winner} parts={own} />
        <Button click={[PodiumWinner, 'onClickItem']} pressedScale={0.97} />
        <PlayerHead item={own.head} x={middle - face / 2} y={12} size={face} />
        <Icon icon={`place${rank}`} x={middle - face / 2 + 6} y={30} size={62} />
        {rank === 1 && <Icon icon="crown" x={middle} y={-8} size={74} />}
        <Text label={own.NameLab} x={middle} y={face + 44} size={29} anchor="middle" max={184} strong />
        <Text label={own.ZoneLab} x={middle} y={face + 78} size={23} anchor="middle" paint="#6b4034" max={184} strong />
        <HStack x={middle} y={face + 130} gap={6}>
          <Icon sprite={own.GradeIcon} size={62} />
          <Title label={own.GradeRankLab} size={34} max={120} />
        </HStack>
      </Box>
    </At>
  );
}
