/** The five rows of one troop: a hero and three bars each. */
import { Component, easing, Node, ref, tween } from '#engine';
import type { ResultRow } from '#game/battle/rules/contract';
import { TROOP_SIZE } from '#game/battle/rules/formation';
import { FIGHTER_CARD, FighterCard, FighterItem } from '#game/common/cells';
import { At, color, Flat, light, Slab, Text } from '#game/common/widgets';
import type { FightHero } from '#game/data/records';
import { formatNum } from '#game/i18n/numberFormat';
import { STATS } from './figures';

const ROW_STEP = 148;
const CARD_SCALE = 0.9;
const CARD_WIDTH = FIGHTER_CARD.w * CARD_SCALE;
const BAR = { h: 34, step: 42, radius: 12 };
const EMPTY_OPACITY = 70;
const TRACK = '#efd9ac';
const NOTHING = '#b08d6c';

export interface Troop {
  rows?: readonly (ResultRow | undefined)[];
  heroes: readonly FightHero[];
  level: number;
}

export class StatColumn extends Component {
  w = 0;
  /** Whether the heroes stand at the right. */
  mirrored = false;

  show({ rows = [], heroes, level }: Troop, scale: readonly number[]) {
    this.node.destroyChildren();
    for (let i = 0; i < TROOP_SIZE; i++) {
      const row = rows[i];
      const hero = row && (heroes.find(({ uuid }) => uuid === row.heroId) ?? { uuid: row.heroId, star: 0, equip: [] });
      const item = ref(FighterItem);
      const cardX = this.mirrored ? this.w - CARD_WIDTH : 0;
      this.node.addChild(
        <At name={`row${i}`} y={i * ROW_STEP} opacity={hero ? 255 : EMPTY_OPACITY}>
          {hero ? (
            <FighterCard item={item} x={cardX} scale={CARD_SCALE} />
          ) : (
            <Flat x={cardX} y={2} w={CARD_WIDTH} h={128} paint={TRACK} radius={20} />
          )}
          {STATS.map((stat, k) => this.bar(k, row?.[stat.field] ?? 0, scale[k], i))}
        </At>,
      );
      if (hero) item.value.show(hero, level);
    }
  }

  private bar(stat: number, value: number, largest: number, rank: number) {
    const { mirrored } = this;
    const { field, paint } = STATS[stat];
    const long = this.w - CARD_WIDTH - 14;
    const filled = value > 0 ? Math.max(BAR.radius, (long * value) / largest) : 0;
    const fill = ref(Node);
    const bar = (
      <At name={field} x={mirrored ? long : CARD_WIDTH + 14} y={6 + stat * BAR.step}>
        <At scaleX={mirrored ? -1 : 1}>
          <Flat w={long} h={BAR.h} paint={TRACK} radius={BAR.radius} />
          <At ref={fill} scaleX={0} active={filled > 0}>
            <Slab
              name="filled"
              w={filled}
              h={BAR.h}
              paint={light(color[paint], 0.15)}
              radius={BAR.radius}
              cutY={5}
              width={0}
            />
          </At>
        </At>
        <Text
          string={formatNum(Math.floor(value))}
          x={mirrored ? -18 : 18}
          y={BAR.h / 2}
          size={25}
          anchor={mirrored ? 'end' : 'start'}
          paint={value ? color.ink : NOTHING}
          strong
        />
      </At>
    );
    tween(fill.value)
      .delay(0.2 + rank * 0.05)
      .to(0.4, { scaleX: 1 }, easing.cubicOut)
      .start();
    return bar;
  }
}
