/** Signs above an elite fight that show which of the two troops is fighting. */
import { Component, type Node, partsOf, type Ref, storage } from '#engine';
import { At, BelowNotch, Page, Top } from '#game/common/widgets';
import type { Bout } from '#game/fight/Bout';
import { Steps } from '#game/fight/hud/Steps';
import type { Teams } from '#game/fight/troop/Teams';
import { createFingerAct } from '#game/module/effects/hints';

/** Remembers on the device that a hand has pointed at the second troop's tab. */
const HINT = 'EliteFightSelTroopFinger';

export class TroopSigns extends Component {
  status!: Node;
  secondTab!: Node;

  /** The first troop at the last `redraw`, to notice when the player edits it. */
  #troop?: string;

  redraw({ phase, isBegun }: Bout, { troops, index }: Teams) {
    this.status.destroyChildren();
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

export function TroopSignsPart({ signs }: { signs: Ref<TroopSigns> }) {
  const own = partsOf(TroopSigns);
  return (
    <Page>
      <TroopSigns ref={signs} parts={own} />
      <Top>
        <BelowNotch />
        <At ref={own.status} x={375} y={258} />
      </Top>
      <At ref={own.secondTab} x={467} y={831} />
    </Page>
  );
}
