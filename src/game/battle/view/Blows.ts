/** Draws a burst on whoever is hit, and in the skirmish a sweep that leads there from an attacker who is not close. */
import { random } from '#engine';
import { getHitSpine } from '#game/common/utils/assetPaths';
import { Const } from '#game/data/Const';
import type { FightEvent } from '../rules/events';
import { EFFECT, type Effects } from './Effects';
import type { UnitView } from './UnitView';

/** How far from the bone "hit" a blow's effect may land, so that two in a row can be told apart. */
const SCATTER = 12;
/** Shares of the figures' scale, for the spark before the victim and the burst behind all figures. */
const SIZE = { spark: 0.35, burst: 0.7 };
/** `length` is that of the drawing. A sweep passes its victim by `beyond`, and is not needed across a `gap`. */
const SWEEP = { path: 'spine/effect/sweep', length: 400, beyond: 40, gap: 30, scale: 0.62 };

export class Blows {
  /** Who was hit since the last drawing: several blows at once show one burst. */
  private readonly struck = new Set<UnitView>();
  /** For each attacker of the skirmish: whom he has hit at close range since the last drawing. */
  private readonly reached = new Map<UnitView, UnitView>();

  constructor(
    private readonly sparks: Effects,
    private readonly bursts: Effects,
    private readonly scale: number,
  ) {}

  land(victim: UnitView, { effect, isCritical, attacker }: FightEvent & { type: 'struck' }) {
    const isFirst = !this.struck.has(victim);
    this.struck.add(victim);
    victim.takeBlow(isCritical);
    // The burst would be drawn on the unit's own figure, which is hidden.
    if (victim.isTransformed) return;
    const { x, y } = victim.bone('hit');
    const place = { x: x + random.between(-SCATTER, SCATTER), y: y + random.between(-SCATTER, SCATTER) };
    const look = { animation: 'hit', scale: this.scale * SIZE.burst, direction: attacker?.heroDirection };
    if (isCritical) this.bursts.play(EFFECT.critical, place, look);
    if (!effect || !(isFirst || isCritical)) return;
    const skin = attacker && Const.DEGG_BOSS_BULLET_SKIN[attacker.heroId];
    this.bursts.play(getHitSpine(effect), place, { ...look, skin });
    this.sparks.play(getHitSpine(effect), place, { ...look, skin, scale: this.scale * SIZE.spark });
  }

  connect(attacker: UnitView, victim: UnitView) {
    this.reached.set(attacker, victim);
  }

  draw() {
    for (const [attacker, victim] of this.reached) this.sweep(attacker, victim);
    this.reached.clear();
    this.struck.clear();
  }

  private sweep(attacker: UnitView, victim: UnitView) {
    const distance = Math.abs(victim.node.x - attacker.node.x);
    if (distance - attacker.size.front - victim.size.front < SWEEP.gap) return;
    const [from, to] = [attacker.bone('hit'), victim.bone('hit')];
    const direction = to.x < from.x ? -1 : 1;
    const [across, up] = [to.x - from.x + SWEEP.beyond * direction, to.y - from.y];
    this.bursts.play(
      SWEEP.path,
      { x: from.x + across / 2, y: from.y + up / 2 },
      {
        scale: SWEEP.scale,
        stretch: Math.hypot(across, up) / SWEEP.length / SWEEP.scale,
        direction,
        angle: (Math.atan(up / across) * 180) / Math.PI,
      },
    );
  }
}
