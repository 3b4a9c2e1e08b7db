/** One line of a ranking: place, head, name, power or server, and what counts at the right. */
import { Component, type Label, type Node, partsOf, type Ref, type Sprite } from '#engine';
import { i18nUtil, write } from '#game/i18n/i18nUtil';
import { formatNum } from '#game/i18n/numberFormat';
import { At, Box, color, Icon, iconPath, type Placed, Row, rowPaint, Text, Title, type Words } from '../widgets';
import { type PlayerFace, PlayerHead, type PlayerHeadItem } from './PlayerHead';

export const RANK_ROW = { h: 94, gap: 8 };
const MEDALS = 3;
const LAST_COUNTED = 999;

export class RankPlace extends Component {
  medal!: Sprite;
  number!: Label;

  /** A player who has not fought yet has no place: 0 or less. */
  show(rank: number) {
    const hasMedal = rank > 0 && rank <= MEDALS;
    this.medal.path = hasMedal ? iconPath(`place${rank}`) : '';
    this.number.node.active = !hasMedal;
    if (rank <= 0) i18nUtil.t(this.number, 'MATCH_RANK_LOW');
    else write(this.number, rank > LAST_COUNTED ? `${LAST_COUNTED}+` : String(rank));
  }
}

/** A medal or a number, around x, y. */
export function Place({ place, size = 32, ...at }: Placed & { place: Ref<RankPlace>; size?: number }) {
  const own = partsOf(RankPlace);
  return (
    <At name="place" {...at}>
      <RankPlace ref={place} parts={own} />
      <Icon sprite={own.medal} size={size * 2.2} />
      <Title label={own.number} size={size} max={68} />
    </At>
  );
}

export interface RankEntry extends PlayerFace {
  rank: number;
  name: string;
  /** Stands under the name. Without it, the server stands there. */
  power?: number;
  server?: string | number;
  isOwn?: boolean;
}

/** This is not the list's item: a feature's own item on the same node turns its record into a `RankEntry`. */
export class RankLine extends Component {
  ownPaper!: Node;
  place!: RankPlace;
  head!: PlayerHeadItem;
  playerName!: Label;
  power!: Label;
  server!: Label;

  show({ rank, head, level, name, power, server, isOwn = false }: RankEntry) {
    this.ownPaper.active = isOwn;
    this.place.show(rank);
    this.head.data = { head, level };
    this.playerName.string = name;
    this.power.node.active = power !== undefined;
    this.power.string = formatNum(power ?? 0);
    this.server.node.active = power === undefined && server !== undefined;
    i18nUtil.t(this.server, 'mining_17', { 1: server ?? '' });
  }
}

/** `room` is the width of the name. */
export function RankRow(props: Placed & { w: number; line: Ref<RankLine>; room?: number }) {
  const { w, line, room = 250, children, ...at } = props;
  const own = partsOf(RankLine);
  const ownPaper = <Row w={w} h={RANK_ROW.h} paint={rowPaint.now} active={false} />;
  return (
    <Box name="rankRow" {...at} w={w} h={RANK_ROW.h}>
      <RankLine ref={line} parts={own} ownPaper={ownPaper} />
      <Row w={w} h={RANK_ROW.h} />
      {ownPaper}
      <Place place={own.place} x={50} y={43} />
      <PlayerHead item={own.head} x={94} y={4} size={80} />
      <Text name="name" label={own.playerName} x={192} y={29} size={28} max={room} strong />
      <Text name="power" label={own.power} x={226} y={63} size={24} paint={color.muted} strong>
        <Icon icon="fist" x={-20} size={30} />
      </Text>
      <Text name="server" label={own.server} x={192} y={63} size={24} paint={color.muted} max={room} strong />
      {children}
    </Box>
  );
}

/** The player's score with its icon, at the right end. Put it into a `RankRow` of width `w`. */
export function RankScore({ w, mark, room = 96, ...words }: Words & { w: number; mark: string; room?: number }) {
  return (
    <>
      <Icon icon={mark} x={w - room - 42} y={44} size={44} />
      <Text name="score" {...words} x={w - room - 14} y={45} size={29} max={room} strong />
    </>
  );
}
