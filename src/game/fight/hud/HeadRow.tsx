/** The player's heroes with their health, under the field of a running fight. */
import { Component, type Node, ref } from '#engine';
import type { EventPayloads } from '#game/base/EventPayloads';
import { CAMP } from '#game/battle/rules/constants';
import type { Fight } from '#game/battle/rules/Fight';
import { FIGHTER_CARD, FighterCard, FighterItem } from '#game/common/cells';
import { Bar, BarLook, Box, popOneByOne } from '#game/common/widgets';
import type { Hero } from '#game/data/records';
import { MaskProgress } from '#game/module/MaskProgress';
import { fightingHeroes } from '../troop/heroOrder';

const GAP = 14;
const LOW_HEALTH = 0.4;

/** Where the health bar is, under a hero's card. */
export const HEALTH_BAR = { x: 2, y: FIGHTER_CARD.h + 6, w: FIGHTER_CARD.w - 4, h: 26 };
export const healthPaint = (share: number) => (share < LOW_HEALTH ? 'red' : 'green');

export class HeadRow extends Component {
  readonly #heads = new Map<number, { card: Node; bar: MaskProgress; look: BarLook }>();

  show(fight: Fight) {
    this.clear();
    const heroes = fightingHeroes(fight);
    const step = FIGHTER_CARD.w + GAP;
    const left = -(heroes.length * step - GAP) / 2;
    popOneByOne(heroes.map((hero, i) => this.addHead(hero, left + i * step)));
    for (const { camp, heroId, healthShare } of fight.allPersonList) this.showHealth({ camp, heroId, hp: healthShare });
  }

  clear() {
    this.node.destroyChildren();
    this.#heads.clear();
  }

  showHealth({ camp, heroId, hp }: EventPayloads['UPDATE_HERO_UI_HP']) {
    const head = camp === CAMP.MINE && this.#heads.get(heroId);
    if (!head) return;
    head.bar.Progress = hp;
    head.look.paint = healthPaint(hp);
    head.card.grey = hp <= 0;
  }

  private addHead(hero: Hero, x: number) {
    const { w } = FIGHTER_CARD;
    const [item, bar, look] = [ref(FighterItem), ref(MaskProgress), ref(BarLook)];
    const height = HEALTH_BAR.y + HEALTH_BAR.h;
    const head = (
      <Box name={`head${hero.uuid}`} x={x} y={-height / 2} w={w} h={height}>
        <FighterCard item={item} />
        <Bar bar={bar} look={look} {...HEALTH_BAR} share={1} />
      </Box>
    );
    item.value.show(hero);
    this.#heads.set(hero.uuid, { card: item.value.node, bar: bar.value, look: look.value });
    return this.node.addChild(head);
  }
}
