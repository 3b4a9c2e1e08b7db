/** What happens on the anvil: the hammer's blows, the glow of something fine, and the ware that floats over it. */
import {
  assets,
  Button,
  Component,
  easing,
  Node,
  Particles,
  partsOf,
  type Ref,
  random,
  refs,
  type Sprite,
  tween,
} from '#engine';
import {
  At,
  Box,
  type Click,
  color,
  Disc,
  Flat,
  Icon,
  light,
  Picture,
  type Placed,
  Pulse,
  qualityColor,
  Rays,
  Sparks,
  Spin,
  Twinkles,
} from '#game/common/widgets';
import { Data } from '#game/data/Data';
import type { ForgeOutcome } from '#game/data/records';
import { SoundType } from '#game/module/SoundType';
import { getLargeEquipIcon, wareOf } from '../looks';
import { playSound } from '../state';
import { ANVIL, type Room, RoomPart } from './Room';

/** The times of one swing in seconds, and its angle. */
const SWING = { lift: 0.3, fall: 0.08, rest: 0.12, degrees: 68 };
/** After this many swings a fine ware shows itself: the anvil glows, and the hammer goes this much faster. */
const GLOW = { after: 3, speed: 2.5 };
const FLOAT = { x: ANVIL.x, y: 640, size: 180 };
const SPARKS = ['#fff6c9', color.yellow, color.orange];

export class Anvil extends Component {
  room!: Room;
  hammer!: Node;
  ingot!: Node;
  blow!: Node;
  sparks!: Particles;
  smoke!: Particles;
  glow!: Node;
  backdrop!: Node;
  rim!: Node;
  ware!: Node;
  picture!: Sprite;
  /** The lights, by quality from 1. */
  lights!: Node[];

  get isHammering() {
    return this.hammer.active;
  }

  override onLoad() {
    tween(this.picture.node)
      .by(1, { y: -10 }, easing.sineInOut)
      .by(1, { y: 10 }, easing.sineInOut)
      .repeatForever()
      .start();
  }

  /** Swings the hammer `forgingTime` times, and once more to reveal the result. */
  forge(outcome: ForgeOutcome, onRevealed: () => void) {
    const isSomething = outcome.uuid > 0;
    const isFine = isSomething && wareOf(outcome).effectType === 1;
    const swings = Math.max(1, outcome.forgingTime ?? 1);
    // If the picture does not load, the sprite that shows it reports that.
    if (isSomething) void Promise.allSettled([assets.loadPicture(getLargeEquipIcon(outcome.uuid))]);
    this.show();
    this.rim.active = false;
    this.hammer.stopTweens();
    Object.assign(this.hammer, { active: true, angle: -20 });
    Object.assign(this.ingot, { active: true, scale: 1 });

    const swinging = tween(this.hammer);
    for (let done = 0; done <= swings; done++) {
      const speed = isFine && done >= GLOW.after ? GLOW.speed : 1;
      if (isFine && done === GLOW.after) swinging.call(() => this.startGlow());
      swinging
        .to(SWING.lift / speed, { angle: -SWING.degrees }, easing.quadOut)
        .to(SWING.fall / speed, { angle: 0 }, easing.quadIn)
        .call(() => this.strike())
        .to(SWING.rest / speed, { angle: -8 }, easing.quadOut);
    }
    const reveal = () => {
      for (const node of [this.hammer, this.ingot, this.glow, this.backdrop]) node.active = false;
      if (!isSomething) puff(this.smoke);
      onRevealed();
    };
    swinging.call(reveal).start();
  }

  /** Shows a ware on the anvil. Without one, the anvil is bare. */
  show(outcome?: ForgeOutcome) {
    const quality = outcome ? Math.min(wareOf(outcome).equipQuality, this.lights.length) : 0;
    for (const [i, light] of this.lights.entries()) light.active = i + 1 === quality;
    this.ware.active = outcome !== undefined;
    this.picture.path = outcome ? getLargeEquipIcon(outcome.uuid) : '';
    this.backdrop.active = false;
    this.rim.active = !outcome && !Data.SmithyAutoForging;
  }

  /** The room darkens, and the ware pops out of the anvil. */
  present(outcome: ForgeOutcome) {
    this.show(outcome);
    this.darken();
    this.ware.stopTweens();
    this.ware.scale = 0;
    tween(this.ware).to(0.5, { scale: 1 }, easing.backOut).start();
  }

  private strike() {
    playSound(SoundType.smithy_forge);
    this.room.shake();
    puff(this.sparks);
    this.ingot.scaleY *= 0.92;
    this.ingot.scaleX *= 1.04;
    this.blow.stopTweens();
    Object.assign(this.blow, { scale: 0.5, opacity: 255, angle: random.int(0, 40) });
    tween(this.blow).to(0.08, { scale: 1.15 }, easing.quadOut).to(0.16, { scale: 1.3, opacity: 0 }).start();
  }

  private startGlow() {
    this.darken();
    this.glow.stopTweens();
    Object.assign(this.glow, { active: true, scale: 0.2 });
    tween(this.glow).to(0.25, { scale: 1 }, easing.backOut).to(1, { scale: 1.9 }, easing.quadIn).start();
  }

  private darken() {
    this.backdrop.stopTweens();
    Object.assign(this.backdrop, { active: true, opacity: 0 });
    tween(this.backdrop).to(0.25, { opacity: 255 }).start();
  }
}

function puff(particles: Particles) {
  particles.node.active = true;
  particles.restart();
}

const Light = ({ paint, r, speed = 12, ...at }: Placed & { paint: string; r: number; speed?: number }) => (
  <At {...at} active={false}>
    <At opacity={180}>
      <Spin degreesPerSecond={speed} />
      <Rays r={r * 1.35} paint={light(paint, 0.55)} count={12} />
    </At>
    <Disc r={r * 0.86} paint={light(paint, 0.45)} opacity={140} />
    <Disc r={r * 0.62} paint="#fffbe8" opacity={180} />
  </At>
);

export function AnvilPart({ anvil, onAnvil, onWare }: { anvil: Ref<Anvil>; onAnvil: Click; onWare: Click }) {
  const own = partsOf(Anvil);
  const lights = refs(Node, 4);
  const struck = { x: ANVIL.x, y: ANVIL.face - 34 };
  return (
    <At>
      <Anvil ref={anvil} parts={own} lights={lights} />
      <RoomPart room={own.room}>
        <Flat ref={own.backdrop} y={-200} w={750} h={1734} paint={color.night} alpha={0.55} radius={0} active={false} />
        <Light ref={own.glow} {...struck} paint={color.yellow} r={240} speed={110} />
        {lights.map((one, i) => (
          <Light ref={one} x={FLOAT.x} y={FLOAT.y} paint={qualityColor[i + 1]} r={130 + i * 12} />
        ))}
        <Picture ref={own.rim} path="images/blacksmith/anvilRim" x={ANVIL.x - 210} y={ANVIL.foot - 284} w={420} h={310}>
          <Pulse fadeTo={90} seconds={1.2} />
        </Picture>
      </RoomPart>
      <Box name="anvil" x={175} y={ANVIL.face - 60} w={400} h={414}>
        <Button click={onAnvil} transition="none" />
      </Box>

      <At ref={own.ingot} x={ANVIL.x} y={ANVIL.face} active={false}>
        <Picture path="images/blacksmith/ingot" x={-70} y={-47} w={140} h={54} />
      </At>
      <Icon ref={own.blow} path="images/blacksmith/blow" {...struck} size={204} opacity={0} />
      <At name="hammer" ref={own.hammer} x={ANVIL.x + 196} y={ANVIL.face - 92} active={false}>
        <Picture path="images/blacksmith/hammer" x={-250} y={-70} w={270} h={140} />
      </At>
      <At {...struck} active={false}>
        <Twinkles
          ref={own.sparks}
          colors={SPARKS}
          burst={14}
          rate={0}
          direction={[10, 170]}
          speed={[320, 720]}
          size={[26, 52]}
          gravity={1300}
        />
      </At>
      <At {...struck} active={false}>
        <Particles
          ref={own.smoke}
          path="images/kit/disc"
          colors={['#6f6680', '#9c8fa8', '#c9c1d2']}
          burst={14}
          rate={0}
          direction={[30, 150]}
          speed={[80, 260]}
          size={[60, 120]}
          lifetime={[0.6, 1.1]}
        />
      </At>

      <At
        name="ware"
        ref={own.ware}
        x={FLOAT.x}
        y={FLOAT.y}
        width={FLOAT.size + 40}
        height={FLOAT.size + 40}
        active={false}
      >
        <Button click={onWare} />
        <Icon sprite={own.picture} size={FLOAT.size} />
        <Sparks
          places={[
            [-98, -44, 15],
            [94, -62, 11],
            [102, 40, 14],
            [-86, 56, 9],
          ]}
        />
      </At>
    </At>
  );
}
