/** Shows every buff on the field: by its effect while that lasts, else by a coin over its holder's bar. */
import { BUFF_ASSORT } from '#game/data/tables';
import type { BaseBuff } from '../rules/buff/BaseBuff';
import { strikesAtEnd } from '../rules/buff/periodic';
import type { FightEvent } from '../rules/events';
import type { BaseHero } from '../rules/unit/BaseHero';
import { BuffView } from './BuffView';
import { EFFECT, type Effects } from './Effects';
import type { UnitLayers, UnitView } from './UnitView';

/** A buff that lasts longer has no coin: it would hide those that matter. */
const LASTING_SECONDS = 30;

/** The stronger copy of a buff has ten times its id, and no coin of its own. */
function coinOf({ buffType, traits }: BaseBuff) {
  return `images/buff/${buffType === BUFF_ASSORT.BUFF ? 'good' : 'bad'}_${traits.ids[0]}`;
}

const isLasting = ({ info, subBuffParent }: BaseBuff) => !subBuffParent && info.duration > LASTING_SECONDS;

export class Buffs {
  /** The oldest first. */
  private readonly live = new Map<BaseBuff, BuffView | undefined>();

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
      if (view && strikesAtEnd(buff.info)) {
        this.effects.play(EFFECT.blast, view.node.position, { animation: 'hit', scale: 1.5 });
      }
      return;
    }
    view?.node.destroy();
    if (type === 'buffRemoved' || (buff.holder && !holder)) this.live.delete(buff);
    else this.live.set(buff, buff.isShown ? new BuffView(buff, holder, this.layers) : undefined);
    if (holder) this.showMarks(holder);
  }

  /** `figures` are the living. */
  draw(dt: number, figures: readonly UnitView[]) {
    const views = [...this.live.values()].filter((view) => view !== undefined);
    /** Of several over one head the latest says it all. */
    const overHeads = new Map(views.filter(({ isOverHead }) => isOverHead).map((view) => [view.holder, view]));
    const shown: BuffView[] = [];
    for (const view of views) {
      const isTwin = ({ holder, buff }: BuffView) =>
        holder === view.holder && buff.info.buffRes === view.buff.info.buffRes;
      // Stacks of one look would only thicken its lines.
      const isHidden = view.isOverHead ? overHeads.get(view.holder) !== view : shown.some(isTwin);
      view.node.active = !(view.holder && isHidden);
      if (view.node.active) shown.push(view);
    }
    for (const view of shown) view.draw(dt, figures);
  }

  private showMarks(holder: UnitView) {
    const worn = [...this.live].filter(([buff]) => buff.holder === holder.unit);
    const seen = new Set(worn.flatMap(([buff, view]) => (view ? coinOf(buff) : [])));
    const coins = worn.flatMap(([buff]) => (isLasting(buff) ? [] : coinOf(buff))).filter((coin) => !seen.has(coin));
    holder.overhead.showMarks(coins);
  }
}
