/** The boss in the air, with the fire and the time bomb that may be on it. */
import {
  Component,
  easing,
  instantiate,
  Label,
  Node,
  type Point,
  partsOf,
  type Ref,
  ref,
  type Sprite,
  tween,
} from '#engine';
import { At, color, Disc, Icon, Picture, type Placed, Pulse, Title } from '#game/common/widgets';
import { type Done, flash, popIn } from './motions';

const HOME = { x: 312, y: 308 };
const SIZE = 0.84;
/** The looks from the most life to the least. Each is shown while the share of life is `above` its number. */
const SKINS = [
  { above: 0.75, name: 'new' },
  { above: 0.5, name: 'old_1' },
  { above: 0.25, name: 'old_2' },
];
/** The flight of a burst balloon, in steps from where the Airship hangs. */
const ESCAPE = [
  { x: -110, y: -70, angle: 30, scale: 0.8 },
  { x: 60, y: 130, angle: -50, scale: 0.6 },
  { x: 240, y: -30, angle: 60, scale: 0.4 },
  { x: 560, y: 330, angle: -200, scale: 0.1 },
];

/** The points that shots hit, on the layers of the board. */
export const ATTACK_POINTS: Point[] = [
  { x: 384, y: -352 },
  { x: 262, y: -330 },
  { x: 340, y: -250 },
];
/**
 * The place of the number for the fire's damage. It is apart from that of the shot which lights the fire, as both show
 * at once.
 */
export const BURN_POINT: Point = { x: 492, y: -276 };

export function skinFor(lifeShare: number) {
  const skin = SKINS.find(({ above }) => lifeShare > above)?.name ?? 'old_3';
  return `images/newYear/images/boss/airship_${skin}`;
}

/** Lets the Airship bob and its propeller turn. */
class Flying extends Component {
  propeller!: Node;

  #seconds = 0;

  override update(dt: number) {
    this.#seconds += dt;
    this.node.y = 9 * Math.sin(this.#seconds * 1.7);
    this.node.angle = 1.4 * Math.sin(this.#seconds * 1.1);
    this.propeller.scaleY = 0.62 + 0.38 * Math.cos(this.#seconds * 22);
  }
}

/** The boss. Like all layers of the board, its node lies at the corner of the page. */
export class Airship extends Component {
  /** The part that moves. When it hangs still, it is at 0, 0. */
  ship!: Node;
  hull!: Sprite;
  FireBuff!: Node;
  TimeBuff!: Node;
  fuse!: Label;
  /** The template of the damage numbers. */
  hurtNumber!: Node;

  get bombPoint() {
    return this.node.toLocal(this.TimeBuff.toWorld());
  }

  wear(lifeShare: number) {
    this.hull.path = skinFor(lifeShare);
  }

  arrive() {
    this.move({ x: 640, y: 90, angle: 12 }).to(0.8, { x: 0, y: 0, angle: 0 }, easing.backOut).start();
  }

  flinch() {
    this.move({ y: 30, angle: -7, scaleX: 1.14, scaleY: 0.86 })
      .to(0.7, { y: 0, angle: 0, scaleX: 1, scaleY: 1 }, easing.elasticOut)
      .start();
    tween(this.hull.node).set({ color: '#ff9d9d' }).delay(0.14).set({ color: color.white }).start();
  }

  /** Lets the Airship fly off, which takes a second. */
  die() {
    flash(this.node, 'smoke', ATTACK_POINTS[0], 1);
    const flight = this.move({}).to(0.2, { scale: 1.25 }, easing.quadOut);
    for (const step of ESCAPE) flight.to(0.2, step, easing.sineInOut);
    flight.start();
  }

  showFire(turnsLeft: number) {
    if (turnsLeft > 0 && !this.FireBuff.active) popIn(this.FireBuff, 0.3).start();
    this.FireBuff.active = turnsLeft > 0;
  }

  showTimeBomb(turnsLeft: number) {
    this.TimeBuff.stopTweens();
    Object.assign(this.TimeBuff, { active: turnsLeft > 0, scale: 1, angle: 0 });
    this.fuse.string = String(turnsLeft);
  }

  /** Lets the time bomb swell and shake for half a second. */
  detonate(done: Done) {
    this.showTimeBomb(1);
    this.fuse.string = '!';
    tween(this.TimeBuff)
      .parallel(
        (swell) => swell.to(0.5, { scale: 1.7 }, easing.quadIn),
        (shake) => shake.to(0.05, { angle: 12 }).to(0.05, { angle: -12 }).repeat(5),
      )
      .call(() => {
        flash(this.node, 'flames', this.bombPoint, 3.4);
        flash(this.node, 'blast', this.bombPoint, 3);
        this.showTimeBomb(0);
        done();
      })
      .start();
  }

  showHurt(damage: number, position: Point) {
    const number = Object.assign(instantiate(this.hurtNumber), {
      parent: this.node,
      position,
      active: true,
      scale: 0.4,
    });
    for (const label of number.getComponentsInChildren(Label)) label.string = String(damage);
    tween(number)
      .parallel(
        (pop) => pop.to(0.2, { scale: 1 }, easing.backOut),
        (rise) => rise.by(1, { y: 100 }, easing.quadOut),
      )
      .to(0.3, { opacity: 0 })
      .call(() => number.destroy())
      .start();
  }

  private move(from: Partial<Node>) {
    this.ship.stopTweens();
    return tween(Object.assign(this.ship, { x: 0, y: 0, angle: 0, scale: 1 }, from));
  }
}

/** The Airship's figure, placed by the middle of its belly. The children fly with it. */
export function AirshipFigure({ life = 1, hull, children, ...at }: Placed & { life?: number; hull?: Ref<Sprite> }) {
  const propeller = ref(Node);
  return (
    <At {...at}>
      <At>
        <Flying propeller={propeller} />
        <Picture ref={propeller} path="images/newYear/images/boss/propeller" x={233} y={-95} w={60} h={190} />
        <Picture path={skinFor(life)} sprite={hull} x={-275} y={-210} w={550} h={480} />
        {children}
      </At>
    </At>
  );
}

export function AirshipInSky({ airship }: { airship: Ref<Airship> }) {
  const own = partsOf(Airship);
  const flames = [
    [-124, -150, 110],
    [140, -130, 94],
    [212, -24, 78],
  ];
  return (
    <At name="airship">
      <Airship ref={airship} parts={own} />
      <At {...HOME}>
        <At ref={own.ship}>
          <AirshipFigure hull={own.hull} scale={SIZE}>
            <At name="burning" ref={own.FireBuff} active={false}>
              {flames.map(([x, y, size], i) => (
                <Icon icon="fire" x={x} y={y} size={size}>
                  <Pulse swell={1.2} seconds={0.5} delay={i * 0.17} />
                </Icon>
              ))}
            </At>
            <At name="timeBomb" ref={own.TimeBuff} x={-126} y={112} active={false}>
              <Icon icon="timeBomb" size={104}>
                <Pulse swell={1.1} seconds={0.6} />
              </Icon>
              <Disc x={45} y={-40} r={28} paint={color.ink} />
              <Disc x={45} y={-40} r={22} paint={color.red} />
              <Title name="turns" label={own.fuse} x={45} y={-41} size={33} />
            </At>
          </AirshipFigure>
        </At>
      </At>
      <Title
        name="hurt"
        ref={own.hurtNumber}
        size={56}
        paint="#ffd75e"
        ink="#7a1f3d"
        edge={0.26}
        zIndex={1}
        active={false}
      />
    </At>
  );
}
