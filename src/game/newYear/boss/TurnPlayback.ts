/** Shows the server's answer to a turn: the number of steps, the hops, and the events one after another. */
import { Component, easing, type Label, type Node, type Point, random, tween } from '#engine';
import { getNYEventItemObj } from '#game/common/utils/boardCell';
import type { BeastInfo, BossEvent } from '#game/data/records';
import { NYGridType } from '#game/data/tables';
import { SoundType } from '#game/module/SoundType';
import { cellAfter, BossEventType as Event, stepsBetween } from '#game/rules/bossBoard';
import { type Airship, ATTACK_POINTS, BURN_POINT } from './Airship';
import { BALL, type Cannon } from './Cannon';
import type { LifeBar } from './LifeBar';
import { bump, type Done, flash, playSound, popIn } from './motions';
import type { NewYearRoleItem } from './NewYearRoleItem';
import type { Ring } from './Ring';

const PROP_FLIGHT = 0.6;
const HIT_SECONDS = 0.25;
const PAUSE = 0.3;

/** For each event with a shot: the prop that is loaded, and the effect and sound of its hit. */
const SHOTS = {
  [Event.Bomb]: { prop: NYGridType.Bomb, effect: 'blast', sound: SoundType.octopus_bullet_bomb },
  [Event.FireBegin]: { prop: NYGridType.FireBomb, effect: 'flames', sound: SoundType.octopus_bullet_fire },
  [Event.TimeBegin]: { prop: NYGridType.TimeBomb, effect: 'knock', sound: undefined },
  [Event.BaseBomb]: { prop: undefined, effect: 'blast', sound: SoundType.octopus_bullet_bomb },
} as const;

const PICKUPS: string[] = [
  ...[Event.Bomb, Event.FireBegin, Event.TimeBegin],
  ...[Event.Drawing, Event.AddFirePotion, Event.AddFirePower, Event.AddDrumstick],
];

const turnsLeft = (events: BossEvent[], kind: Event) =>
  events.find(({ eventType }) => eventType === kind)?.extra?.remain ?? 0;

/**
 * It draws only what it is given, since the store already has the state after the turn. Each step is a tween, which
 * ends with the screen.
 */
export class TurnPlayback extends Component {
  ring!: Ring;
  walker!: NewYearRoleItem;
  cannon!: Cannon;
  airship!: Airship;
  lifeBar!: LifeBar;
  TipStep!: Node;
  TipStepLabel!: Label;
  /** The layer in which props fly. */
  EffectNode!: Node;
  IconDrumstick!: Node;
  IconUpgrade!: Node;

  /** The cell on which the walker is shown. */
  cell = 1;
  #events: BossEvent[] = [];
  #energyAtEnd = 0;

  showMarkers(events: BossEvent[]) {
    this.airship.showFire(turnsLeft(events, Event.FireRun));
    this.airship.showTimeBomb(turnsLeft(events, Event.TimeRun));
  }

  play({ currentStep, firePower }: BeastInfo, events: BossEvent[], done: Done) {
    const steps = stepsBetween(this.cell, currentStep);
    this.#events = events;
    this.#energyAtEnd = firePower;
    this.TipStepLabel.string = String(steps);
    popIn(this.TipStep, 0.3)
      .call(() => this.ring.showPath(this.cell, steps))
      .delay(1)
      .to(0.2, { scale: 0 }, easing.backIn)
      .call(() => {
        this.TipStep.active = false;
        this.hop(steps, () => this.playEvents(events, done));
      })
      .start();
  }

  private hop(stepsLeft: number, done: Done) {
    const isLast = stepsLeft <= 1;
    this.cell = cellAfter(this.cell, 1);
    this.walker.walk(this.ring.cell(this.cell), { isLast }, () => {
      this.cannon.charge(this.walker.node.position, () => isLast && this.settleEnergy());
      if (isLast) this.land(done);
      else this.hop(stepsLeft - 1, done);
    });
  }

  /** Counts the energy to its final amount, unless an event is still to change it. */
  private settleEnergy() {
    const changes = ({ eventType }: BossEvent) => eventType === Event.AddFirePower || eventType === Event.BaseBomb;
    if (!this.#events.some(changes)) this.cannon.countEnergy(this.#energyAtEnd);
  }

  private land(done: Done) {
    this.ring.hideCovers();
    this.after(0.1, () => this.walker.wait());
    this.after(0.2, () => {
      if (this.#events.some(({ eventType }) => PICKUPS.includes(eventType))) playSound(SoundType.ny_boss_prop);
      done();
    });
  }

  private playEvents([event, ...rest]: BossEvent[], done: Done) {
    if (event) this.eventAct(event, () => this.playEvents(rest, done));
    // Without events the turn still waits for the last light to arrive.
    else this.after(0.15, done);
  }

  private eventAct({ eventType, extra }: BossEvent, next: Done) {
    const { airship, cannon } = this;
    const { bet = 1, damage = 0, add = 0 } = extra ?? {};
    switch (eventType) {
      case Event.Bomb:
      case Event.FireBegin:
      case Event.TimeBegin:
        cannon.reload(bet);
        return this.loadProp(() => this.shoot(eventType, damage, next));
      case Event.BaseBomb:
        return this.after(PAUSE, () => {
          cannon.countEnergy(this.#energyAtEnd);
          this.shoot(eventType, damage, next);
        });
      case Event.FireRun:
        flash(airship.node, 'flames', BURN_POINT, 1.2);
        this.hurt(damage, BURN_POINT);
        return this.after(PAUSE, next);
      case Event.TimeRun:
        airship.showTimeBomb(turnsLeft(this.#events, Event.TimeRun));
        bump(airship.fuse.node);
        return this.after(PAUSE, next);
      case Event.TimeEnd:
        return this.explode(damage, next);
      case Event.AddFirePotion:
        return this.sendProp(cannon.body, next, () => cannon.idle(1));
      case Event.AddFirePower:
        return this.sendProp(cannon.body, next, () => cannon.countEnergy(cannon.energy + add));
      case Event.AddDrumstick:
        return this.sendProp(this.IconDrumstick, next);
      case Event.Drawing:
        return this.sendProp(this.IconUpgrade, next);
      default:
        return next();
    }
  }

  private loadProp(done: Done) {
    const { item } = this.ring.cell(this.cell);
    if (item.isBare) done();
    else item.removeItem(this.EffectNode, this.cannon.mouth, done);
  }

  private sendProp(receiver: Node, next: Done, onArrival?: Done) {
    const { item } = this.ring.cell(this.cell);
    const arrive = () => {
      bump(receiver);
      onArrival?.();
      next();
    };
    const target = receiver === this.cannon.body ? this.cannon.node.toWorld(this.cannon.mouth) : receiver.toWorld();
    if (item.isBare) arrive();
    else item.removeMoveItem(this.EffectNode, target, PROP_FLIGHT, arrive);
  }

  private shoot(kind: keyof typeof SHOTS, damage: number, next: Done) {
    const { airship } = this;
    const { prop, effect, sound } = SHOTS[kind];
    const point = random.pick(ATTACK_POINTS);
    this.cannon.fire(prop ? getNYEventItemObj(prop).icon : BALL, point, () => {
      if (kind === Event.FireBegin) airship.showFire(turnsLeft(this.#events, Event.FireRun));
      if (kind === Event.TimeBegin) this.stickBomb();
      if (sound) playSound(sound);
      flash(airship.node, effect, point, 2.2);
      airship.flinch();
      this.hurtAfter(HIT_SECONDS, damage, point, next);
    });
  }

  private stickBomb() {
    const turns = turnsLeft(this.#events, Event.TimeRun);
    this.airship.showTimeBomb(turns);
    if (turns > 0) popIn(this.airship.TimeBuff, 0.3).start();
  }

  private explode(damage: number, next: Done) {
    const point = this.airship.bombPoint;
    this.airship.detonate(() => {
      playSound(SoundType.octopus_bullet_time);
      this.airship.flinch();
      this.hurtAfter(0.6, damage, point, next);
    });
  }

  private hurtAfter(seconds: number, damage: number, point: Point, next: Done) {
    this.after(seconds, () => {
      this.hurt(damage, point);
      next();
    });
  }

  private hurt(damage: number, point: Point) {
    if (!damage) return;
    this.airship.showHurt(damage, point);
    this.lifeBar.lose(damage);
  }

  private after(seconds: number, then: Done) {
    tween(this.node).delay(seconds).call(then).start();
  }
}
