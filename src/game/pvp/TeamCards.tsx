/** The five slots of a team, in a row or in a block of three over two. */
import { Component, type Ref, refs } from '#engine';
import { TROOP_SIZE } from '#game/battle/rules/formation';
import { CommonHero, HeroCard } from '#game/common/cells';
import { At, type Placed } from '#game/common/widgets';
import type { FightHero, ShownTeam, Troop } from '#game/data/records';
import { levelOnCard } from '#game/rules/equipment';

const UPPER_ROW = 3;

export class TeamSlots extends Component {
  cards: CommonHero[] = [];

  /** Shows a team's cards. Without a team, there are none. */
  show(team: Omit<ShownTeam, 'p'> | undefined, lv: number) {
    this.cards.forEach((card, slot) => {
      card.node.active = slot < (team?.t.length ?? 0);
      if (!team) return;
      const isDie = team.a ? !team.a[slot] : false;
      card.data = { id: team.t[slot], star: team.s[slot] ?? 0, equip: team.e[slot], lv, isDie };
    });
  }

  /** Shows a troop, but leaves out each hero who is not among `heroes`. */
  showTroop(troop: Troop, heroes: readonly FightHero[], lv: number) {
    const heroOf = (id: number) => heroes.find(({ uuid }) => uuid === id);
    const t = troop.filter((id) => !id || heroOf(id));
    const worn = (id: number) => heroOf(id)?.equip.map(levelOnCard) ?? [];
    this.show({ t, s: t.map((id) => heroOf(id)?.star ?? 0), e: t.map(worn) }, lv);
  }
}

interface TeamCardsProps extends Omit<Placed, 'children'> {
  slots: Ref<TeamSlots>;
  size?: number;
  step?: number;
  /** The distance to a second row with the last two slots. Left out, all five stand in one row. */
  down?: number;
}

export function TeamCards({ slots, size = 112, step = 124, down, ...at }: TeamCardsProps) {
  const cards = refs(CommonHero, TROOP_SIZE);
  const placeOf = (slot: number) =>
    down && slot >= UPPER_ROW ? { x: (slot - UPPER_ROW + 0.5) * step, y: down } : { x: slot * step };
  return (
    <At name="cards" {...at}>
      <TeamSlots ref={slots} cards={cards} />
      {cards.map((item, slot) => (
        <HeroCard item={item} size={size} {...placeOf(slot)} />
      ))}
    </At>
  );
}
