/** The cannon. It is loaded with bombs and with the light of each step, and shoots at the Airship. */
import {
  Component,
  clamp,
  easing,
  instantiate,
  type Label,
  type Node,
  NodePool,
  Particles,
  type Point,
  partsOf,
  type Ref,
  Sprite,
  tween,
} from '#engine';
import { At, Bar, Disc, Icon, Picture, type Placed, Pulse, Tag } from '#game/common/widgets';
import { Data } from '#game/data/Data';
import type { MaskProgress } from '#game/module/MaskProgress';
import { SoundType } from '#game/module/SoundType';
import { type Done, flash, playSound } from './motions';

const BARREL = 'images/newYear/images/boss/barrel';
const DOUBLED_BARREL = 'images/newYear/images/boss/barrelDoubled';
export const BALL = 'images/newYear/images/boss/ball';
const STAND = { x: 375, y: 908 };
const REST_ANGLE = 6;
/** The barrel's end, from its pivot. */
const MUZZLE = { x: 0, y: 160 };
const FLIGHT_SECONDS = 0.4;

/** The cannon. Like all layers of the board, its node lies at the corner of the page. */
export class Cannon extends Component {
  body!: Node;
  pivot!: Node;
  barrel!: Sprite;
  label!: Label;
  bar!: MaskProgress;
  fullMark!: Node;
  /** The templates of a light and of a shot. */
  light!: Node;
  shot!: Node;

  /** The energy that shows when the counting has ended. */
  energy = 0;
  readonly #counted = { energy: 0 };
  readonly #lights = new NodePool();
  #isDoubled = false;

  /** The point to which a thing flies when it is loaded. */
  get mouth(): Point {
    return this.node.toLocal(MUZZLE, this.pivot);
  }

  override onDestroy() {
    this.#lights.clear();
  }

  idle(potions: number) {
    this.#isDoubled = potions > 0;
    this.dress(this.#isDoubled);
  }

  showEnergy(energy: number) {
    this.label.node.stopTweens();
    this.energy = energy;
    this.#counted.energy = energy;
    this.writeEnergy();
  }

  countEnergy(energy: number) {
    this.label.node.stopTweens();
    this.energy = energy;
    tween(this.#counted, this.label.node)
      .to(0.2, { energy })
      .onUpdate(() => this.writeEnergy())
      .start();
  }

  /** Lets the light of one step fly into the cannon. */
  charge(position: Point, done: Done) {
    const light = this.#lights.get() ?? instantiate(this.light);
    tween(Object.assign(light, { parent: this.node, position, scale: 1, active: true }))
      .to(0.3, { x: STAND.x, y: 100 - STAND.y, scale: 0.5 }, easing.quadIn)
      .call(() => {
        this.#lights.put(light);
        this.countEnergy(this.energy + 1);
        done();
      })
      .start();
    tween(this.body)
      .delay(0.2)
      .to(0.15, { scaleX: 1.05, scaleY: 0.95 })
      .to(0.2, { scaleX: 1, scaleY: 1 }, easing.backOut)
      .start();
  }

  /** Stretches the barrel towards the thing that flies into it. */
  reload(bet: number) {
    playSound(SoundType.octopus_cannon_reload);
    this.dress(bet > 1);
    this.pivot.stopTweens();
    tween(this.pivot)
      .to(0.4, { angle: 0, scaleX: 0.94, scaleY: 1.1 }, easing.sineOut)
      .to(0.2, { scaleX: 1.22, scaleY: 0.76 }, easing.quadIn)
      .start();
  }

  /** Shoots `picture` at the target. The barrel glows with every shot. */
  fire(picture: string, target: Point, onImpact: Done) {
    playSound(SoundType.octopus_cannon_fire);
    this.dress(true);
    this.pivot.stopTweens();
    this.pivot.angle = (Math.atan2(STAND.x - target.x, target.y + STAND.y) * 180) / Math.PI;
    tween(Object.assign(this.pivot, { scaleX: 0.84, scaleY: 1.24 }))
      .to(0.12, { scaleX: 1.16, scaleY: 0.82 }, easing.quadOut)
      .to(0.4, { angle: REST_ANGLE, scaleX: 1, scaleY: 1 }, easing.backOut)
      .call(() => this.dress(this.#isDoubled))
      .start();
    flash(this.node, 'puff', this.mouth, 0.5);
    this.launch(picture, target, onImpact);
  }

  private launch(path: string, target: Point, onImpact: Done) {
    playSound(SoundType.octopus_bullet_show);
    const shot = Object.assign(instantiate(this.shot), { position: this.mouth, parent: this.node, active: true });
    for (const sprite of shot.getChildByName('load')?.getComponentsInChildren(Sprite) ?? []) sprite.path = path;
    tween(shot)
      .to(FLIGHT_SECONDS, { ...target, angle: 400, scale: 0.8 }, easing.sineOut)
      .call(() => {
        shot.destroy();
        onImpact();
      })
      .start();
  }

  private dress(isDoubled: boolean) {
    this.barrel.path = isDoubled ? DOUBLED_BARREL : BARREL;
  }

  private writeEnergy() {
    const limit = Data.beastConstsConfig.firePowerLimit;
    this.label.string = `${Math.round(this.#counted.energy)}/${limit}`;
    this.bar.Progress = clamp(this.#counted.energy / limit, 0, 1);
    this.fullMark.active = this.#counted.energy >= limit;
  }
}

/** The cannon's figure, with its foot at x, y. */
export function CannonFigure({ pivot, barrel, ...at }: Placed & { pivot?: Ref<Node>; barrel?: Ref<Sprite> }) {
  return (
    <At {...at}>
      <At ref={pivot} y={-58} turn={-REST_ANGLE}>
        <At>
          <Pulse swell={1.025} seconds={2.2} />
          <Picture path={BARREL} sprite={barrel} x={-80} y={-195} w={160} h={250} />
        </At>
      </At>
      <Picture path="images/newYear/images/boss/carriage" x={-120} y={-77} w={240} h={90} />
    </At>
  );
}

export function CannonOnLawn({ cannon }: { cannon: Ref<Cannon> }) {
  const own = partsOf(Cannon);
  return (
    <At name="cannon">
      <Cannon ref={cannon} parts={own} />
      <CannonFigure ref={own.body} {...STAND} pivot={own.pivot} barrel={own.barrel} />
      <Bar name="energy" x={222} y={932} w={306} h={42} paint="yellow" bar={own.bar} label={own.label}>
        <Icon icon="lightning" x={4} y={20} size={62} />
        <Tag ref={own.fullMark} text="CJ_HD92" x={268} y={-14} max={110} />
      </Bar>
      <At ref={own.light} active={false}>
        <Disc r={34} paint="#fff3a8" opacity={150} />
        <Icon icon="lightning" size={62} />
      </At>
      <At ref={own.shot} active={false}>
        <At>
          <Particles
            path="images/kit/disc"
            colors={['#ffffff', '#ffe08a']}
            rate={70}
            size={[20, 40]}
            lifetime={[0.15, 0.3]}
          />
        </At>
        <Icon name="load" size={92} />
      </At>
    </At>
  );
}
