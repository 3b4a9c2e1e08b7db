/** The player's heroes with their health, under the field of a running fight. */
import { Component, type Node, ProgressBar, ref } from '#engine';
import type { EventPayloads } from '#game/base/EventPayloads';
import { CAMP } from '#game/battle/rules/constants';
import { FIGHTER_CARD, FighterCard, FighterItem } from '#game/common/cells';
import { Bar, BarLook, Box, popOneByOne } from '#game/common/widgets';
import type { Hero } from '#game/data/records';

const GAP = 14;
const BAR_HEIGHT = 26;
const LOW_HEALTH = 0.4;

export class HeadRow extends Component {
  readonly #heads = new Map<number, { card: Node; bar: ProgressBar; look: BarLook }>();

  show(heroes: readonly Hero[]) {
    this.node.destroyChildren();
    this.#heads.clear();
    const step = FIGHTER_CARD.w + GAP;
    const left = -(heroes.length * step - GAP) / 2;
    popOneByOne(heroes.map((hero, i) => this.addHead(hero, left + i * step)));
  }

  showHealth({ camp, heroId, hp }: EventPayloads['UPDATE_HERO_UI_HP']) {
    const head = camp === CAMP.MINE && this.#heads.get(heroId);
    if (!head) return;
    head.bar.progress = hp;
    head.look.paint = hp < LOW_HEALTH ? 'red' : 'green';
    head.card.grey = hp <= 0;
  }

  private addHead(hero: Hero, x: number) {
    const { w, h } = FIGHTER_CARD;
    const [item, bar, look] = [ref(FighterItem), ref(ProgressBar), ref(BarLook)];
    const height = h + 6 + BAR_HEIGHT;
    const head = (
      <Box name={`head${hero.uuid}`} x={x} y={-height / 2} w={w} h={height}>
        <FighterCard item={item} />
        <Bar bar={bar} look={look} x={2} y={h + 6} w={w - 4} h={BAR_HEIGHT} share={1} />
      </Box>
    );
    item.value.show(hero);
    this.#heads.set(hero.uuid, { card: item.value.node, bar: bar.value, look: look.value });
    return this.node.addChild(head);
  }
}
