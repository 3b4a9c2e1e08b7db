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

  /** The first troop as it was at the last look. */
  #troop?: string;

  redraw({ phase, isBegun }: Bout, { troops, index }: Teams) {
    this.status.destroyChildren();
    this.conditions.active = !isBegun;
    if (isBegun) this.status.addChild(<Steps states={index === 0 ? ['now', 'next'] : ['gone', 'now']} />);
    if (isBegun || index > 0) this.secondTab.destroyChildren();
    if (phase !== 'waiting') return;
    const isEdited = this.#troop !== undefined && this.#troop !== String(troops[0]);
    this.#troop = String(troops[0]);
    if (!isEdited || !troops[0].every(Boolean) || storage.get(HINT)) return;
    storage.set(HINT, '1');
    this.secondTab.addChild(createFingerAct(HINT));
  }
}

interface TroopSignsProps {
  signs: Ref<TroopSigns>;
  conditions: number[];
  /** Those of earlier wins. */
  met: number[];
}

export function TroopSignsPart({ signs, conditions: ids, met }: TroopSignsProps) {
  const [status, secondTab, conditions] = refs(Node, 3);
  return (
    <Page>
      <TroopSigns ref={signs} {...{ status, secondTab, conditions }} />
      <Top>
        <BelowNotch />
        <At ref={status} x={375} y={258} />
        <At ref={conditions} x={375 - LINE.w / 2} y={211}>
          {ids.map((id, index) => (
            <Condition id={id} isMet={met.includes(id)} w={LINE.w} h={LINE.h} y={index * LINE.step} />
          ))}
        </At>
      </Top>
      <At ref={secondTab} x={467} y={831} />
    </Page>
  );
}
