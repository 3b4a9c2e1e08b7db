/** Shows every buff on the field by its effect, while that lasts. */
import type { BaseBuff } from '../rules/buff/BaseBuff';
import { hasEndStrike } from '../rules/buff/periodic';
import type { FightEvent } from '../rules/events';
import type { BaseHero } from '../rules/unit/BaseHero';
import { BuffView } from './BuffView';
import { EFFECT, type Effects } from './Effects';
import type { UnitLayers, UnitView } from './UnitView';

export class Buffs {
  private readonly live = new Map<BaseBuff, BuffView>();

  constructor(
    private readonly units: ReadonlyMap<BaseHero, UnitView>,
    private readonly layers: UnitLayers,
    private readonly effects: Effects,
  ) {}

  show({ type, buff }: Extract<FightEvent, { buff: BaseBuff }>) {
    const holder = buff.holder && this.units.get(buff.holder);
    const view = this.live.get(buff);
    if (type === 'buffEnding') {
      view?.end();
      if (view && hasEndStrike(buff.info)) {
        this.effects.play(EFFECT.blast, view.node.position, { animation: 'hit', scale: 1.5 });
      }
      return;
    }
    view?.node.destroy();
    this.live.delete(buff);
    const isSeen = type === 'buffAdded' && buff.isShown && (holder || !buff.holder);
    if (isSeen) this.live.set(buff, this.goOnWith(buff) ?? new BuffView(buff, holder, this.layers));
  }

  /** `figures` are those of the living units. */
  draw(dt: number, figures: readonly UnitView[]) {
    for (const view of this.live.values()) view.draw(dt, figures);
  }

  /**
   * An aura gives its buff anew in every step to somebody whose other buffs keep removing it. Its effect goes on: a new
   * one for each frame would cost much, and never grow to its full size.
   */
  private goOnWith(buff: BaseBuff): BuffView | undefined {
    const { subBuffParent, key, holder } = buff;
    const isSame = (old: BaseBuff) =>
      old.isDestroyed && old.subBuffParent === subBuffParent && old.key === key && old.holder === holder;
    const view = subBuffParent && [...this.live.values()].find((one) => isSame(one.buff));
    if (!view) return undefined;
    this.live.delete(view.buff);
    view.buff = buff;
    return view;
  }
}
