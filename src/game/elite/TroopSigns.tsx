/** Over an elite fight: first what brings its stars, for both troops; then which of them has its turn. */
import { Component, Node, type Ref, refs, storage } from '#engine';
import { At, BelowNotch, Page, Top } from '#game/common/widgets';
import type { Bout } from '#game/fight/Bout';
import { Steps } from '#game/fight/hud/Steps';
import type { Teams } from '#game/fight/troop/Teams';
import { createFingerAct } from '#game/module/effects/hints';
import { Condition } from './stars';

/** Once a device there is a hand on the second troop's tab. */
const HINT = 'EliteFightSelTroopFinger';
const LINE = { w: 456, h: 48, step: 50 };

export class TroopSigns extends Component {
  status!: Node;
  conditions!: Node;
  secondTab!: Node;
  ids: number[] = [];
  /** Those of earlier wins. */
  met: number[] = [];

  /** The first troop as it was at the last look. */
  #troop?: string;

  /** `inReach` are those that a win of these troops can still meet. */
  redraw({ phase, isBegun }: Bout, { troops, index }: Teams, inReach: number[]) {
    this.status.destroyChildren();
    this.conditions.destroyChildren();
    if (!isBegun) this.showConditions(inReach);
    if (isBegun) this.status.addChild(<Steps states={index === 0 ? ['now', 'next'] : ['gone', 'now']} />);
    if (isBegun || index > 0) this.secondTab.destroyChildren();
    if (phase !== 'waiting') return;
    const isEdited = this.#troop !== undefined && this.#troop !== String(troops[0]);
    this.#troop = String(troops[0]);
    if (!isEdited || !troops[0].every(Boolean) || storage.get(HINT)) return;
    storage.set(HINT, '1');
    this.secondTab.addChild(createFingerAct(HINT));
  }

  private showConditions(inReach: number[]) {
    this.ids.forEach((id, index) => {
      const isMet = this.met.includes(id);
      const state = { isMet, isRuledOut: !isMet && !inReach.includes(id) };
      this.conditions.addChild(<Condition id={id} {...state} w={LINE.w} h={LINE.h} y={index * LINE.step} />);
    });
  }
}

export function TroopSignsPart({ signs, ids, met }: { signs: Ref<TroopSigns> } & Pick<TroopSigns, 'ids' | 'met'>) {
  const [status, secondTab, conditions] = refs(Node, 3);
  return (
    <Page>
      <TroopSigns ref={signs} {...{ status, secondTab, conditions, ids, met }} />
      <Top>
        <BelowNotch />
        <At ref={status} x={375} y={258} />
        <At ref={conditions} x={375 - LINE.w / 2} y={211} />
      </Top>
      <At ref={secondTab} x={467} y={831} />
    </Page>
  );
}
