/** Five heroes or enemies in a row, with their life, their leader and their power. */
import { Component, type Label, type Node, partsOf, type Ref, refs } from '#engine';
import type { Side } from '#game/data/records';
import { BaseItem } from '#game/module/BaseItem';
import type { MaskProgress } from '#game/module/MaskProgress';
import { At, Bar, Box, color, Frame, HStack, Icon, type Placed, Plate, Tag, Text, Title, type Words } from '../widgets';
import { headRecord } from './CommonHeroItemTemp';
import { HeroHead } from './HeroHead';
import type { HeroHeadRecord, HeroItem } from './HeroItem';

const PLACES = 5;

export interface LineupEntry extends HeroHeadRecord {
  /** The share of life left, shown as a bar. Left out, there is no bar; at 0 the hero is marked as dead. */
  life?: number;
  isBoss?: boolean;
}

export class LineupItem extends BaseItem<LineupEntry | undefined> {
  head!: HeroItem;
  lifeBar!: MaskProgress;
  nobody!: Node;
  died!: Node;
  boss!: Node;

  onData() {
    const entry = this.data;
    this.nobody.active = !entry;
    this.head.node.active = Boolean(entry);
    this.lifeBar.node.active = entry?.life !== undefined;
    this.died.active = entry?.life === 0;
    this.boss.active = Boolean(entry?.isBoss);
    if (!entry) return;
    this.head.data = entry;
    this.head.node.grey = entry.life === 0;
    this.lifeBar.Progress = entry.life ?? 1;
  }
}

export class LineupRow extends Component {
  places: LineupItem[] = [];

  /** An entry of `undefined` is an empty frame; places past the list's end are hidden. */
  show(entries: readonly (LineupEntry | undefined)[]) {
    this.places.forEach((place, i) => {
      place.node.active = i < entries.length;
      place.data = entries[i];
    });
  }

  /** Shows enemies and returns the sum of their power. An enemy whom the tables lack leaves his place empty. */
  showSide({ heroes, teamLevel: level }: Side, { hasBoss }: { hasBoss: boolean }): number {
    const heads = heroes.slice(0, PLACES).map(({ uuid, star, equip, power }, index) => {
      const head = headRecord(uuid, { level, star, equip });
      return head && { ...head, power, isBoss: hasBoss && index === 0 };
    });
    this.show(heads);
    for (const [index, { node }] of this.places.entries()) node.active = Boolean(heads[index]);
    return heads.reduce((sum, head) => sum + (head?.power ?? 0), 0);
  }
}

/** One hero's place in a line-up. It can also be the `item` of a list. */
export function LineupCell({ size = 106, item, children, ...at }: Placed & { size?: number; item?: Ref<LineupItem> }) {
  const parts = partsOf(LineupItem);
  const nobody = <Frame name="empty" size={size} q={0} />;
  const died = (
    <Tag name="died" text="HERO_BUFF_63" x={size / 2} y={size / 2} size={24} max={size - 18} active={false} />
  );
  const boss = <Tag name="boss" text="BATTLE_ZDXQ1" x={size / 2} y={-18} active={false} />;
  return (
    <Box name="lineupCell" {...at} w={size} h={size}>
      <LineupItem ref={item} parts={parts} nobody={nobody} died={died} boss={boss} />
      {nobody}
      <HeroHead item={parts.head} size={size} active={false} />
      <Bar bar={parts.lifeBar} x={4} y={size + 10} w={size - 8} h={22} paint="red" active={false} />
      {[died, boss]}
      {children}
    </Box>
  );
}

export function Lineup({ w, size = 106, row, ...at }: Placed & { w: number; size?: number; row: Ref<LineupRow> }) {
  const places = refs(LineupItem, PLACES);
  return (
    <Box name="lineup" {...at} w={w} h={size}>
      <LineupRow ref={row} places={places} />
      {places.map((item, i) => (
        <LineupCell item={item} x={(i * (w - size)) / (PLACES - 1)} size={size} />
      ))}
    </Box>
  );
}

/** The name of a line-up, and its power if that is known; x is its left end, y its middle. */
export function LineupHead({
  w,
  x,
  y,
  power,
  ...words
}: Words & { w: number; x?: number; y: number; power?: Ref<Label> }) {
  return (
    <At x={x} y={y}>
      <Text {...words} x={power ? 0 : w / 2} anchor={power ? 'start' : 'middle'} size={27} max={w - 200} strong />
      {power && (
        <Plate x={w} h={42} padding={10} anchor="end" look={{ paint: color.plum, cutY: 5, width: 4 }}>
          <HStack y={-2} gap={4}>
            <Icon icon="fist" size={36} />
            <Title name="power" label={power} size={28} edge={0.14} drop={0} />
          </HStack>
        </Plate>
      )}
    </At>
  );
}
