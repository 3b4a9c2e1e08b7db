/** A rare hero walks onto a dark stage as a shadow. With the fanfare the light goes on, and the crowd jumps. */
import {
  Component,
  easing,
  Fill,
  MAX_HEIGHT,
  Node,
  Polygons,
  partsOf,
  type Ref,
  refs,
  Skeleton,
  screen,
  tween,
} from '#engine';
import { LEGENDARY_HERO, RARE } from '#game/common/dealing/qualities';
import {
  At,
  Bob,
  Burst,
  Confetti,
  color,
  Disc,
  Figure,
  Icon,
  Picture,
  Rays,
  Ribbon,
  Sparks,
  shade,
  showHero,
  TwinkleBurst,
} from '#game/common/widgets';
import type { HeroRow } from '#game/data/tables';
import { shakeEffect } from '#game/module/effects/motions';

export const HERO_SCALE = 1.72;
const WALK_SECONDS = 2;
/** The longest wait for a figure that is still loading. */
const PATIENCE_SECONDS = 1.5;
/**
 * The moments of the fanfare at which the halo appears and at which the light goes on. An epic hero has a shorter one.
 */
const CUES = { legendary: { call: 0.76, light: 1.48 }, epic: { call: 0.1, light: 0.36 } };
const GROUND = 838;
const HEADROOM = 590;
const SHADOW = '#241238';

/** The looks of the stage, from quality 3 on. */
const LOOKS = [
  { ground: '#7b4fd0', ribbon: 'violet', word: 'HERO_KAZU_3' },
  { ground: '#f09a1e', ribbon: 'yellow', word: 'HERO_KAZU_4' },
  { ground: '#e2503f', ribbon: 'red', word: 'HERO_KAZU_5' },
] as const;

export class Entrance extends Component {
  /** The backgrounds and ribbons, one of each for every look. */
  grounds: Node[] = [];
  ribbons: Node[] = [];
  walker!: Node;
  heroSpine!: Skeleton;
  smoke!: Node;
  spotlight!: Node;
  dark!: Node;
  halo!: Node;
  flash!: Node;
  waves: Node[] = [];
  cheer!: Node;

  #hasSetOff = false;

  play({ uuid, quality }: HeroRow, onArrived: () => void) {
    const look = Math.min(Math.max(quality - RARE, 0), LOOKS.length - 1);
    const { walker, heroSpine } = this;
    this.grounds[look].active = true;
    walker.x = -screen.width / 2 - 300;
    heroSpine.node.color = SHADOW;
    showHero(heroSpine, uuid);

    const setOff = () => {
      if (this.#hasSetOff) return;
      this.#hasSetOff = true;
      const cues = quality >= LEGENDARY_HERO ? CUES.legendary : CUES.epic;
      this.scheduleOnce(this.call, cues.call);
      this.scheduleOnce(() => this.breakLight(look), cues.light);
      this.walk(onArrived);
    };
    this.scheduleOnce(setOff, PATIENCE_SECONDS);
    heroSpine.whenReady(() => {
      const height = heroSpine.heightAboveFeet * heroSpine.node.scale;
      if (height > HEADROOM) walker.scale = HEADROOM / height;
      setOff();
    });
  }

  private walk(onArrived: () => void) {
    this.heroSpine.play('walk', { loop: true });
    tween(this.walker)
      .to(WALK_SECONDS, { x: 0 }, easing.sineOut)
      .call(() => {
        this.heroSpine.play('idle', { loop: true });
        this.smoke.active = false;
        onArrived();
      })
      .start();
  }

  private call() {
    tween(this.halo).to(0.7, { scale: 1, opacity: 255 }, easing.quadOut).start();
    tween(this.dark).to(0.2, { opacity: 200 }).start();
  }

  private breakLight(look: number) {
    this.heroSpine.node.color = color.white;
    this.dark.active = this.spotlight.active = false;
    this.ribbons[look].active = this.cheer.active = true;
    this.halo.stopTweens();
    tween(this.halo).to(0.5, { scale: 1.3, opacity: 70 }).start();
    this.flash.opacity = 255;
    tween(this.flash).to(0.45, { opacity: 0 }, easing.quadOut).start();
    for (const [i, wave] of this.waves.entries()) {
      tween(wave)
        .delay(i * 0.12)
        .set({ opacity: 255 })
        .to(0.6, { scale: 6, opacity: 0 }, easing.quadOut)
        .start();
    }
    if (look > 0) shakeEffect(this.node, 2);
  }
}

const Cover = ({ paint, ...node }: { paint: string; ref: Ref<Node>; opacity: number }) => (
  <At {...node} x={375} y={667} width={800} height={MAX_HEIGHT + 40}>
    <Fill color={paint} />
  </At>
);

function Ground({ paint, ref }: { paint: string; ref: Ref<Node> }) {
  const crest = Array.from({ length: 33 }, (_, i) => ({ x: i * 25 - 25, y: 70 - GROUND - 34 * (i / 16 - 1) ** 2 }));
  const crowd = (x: number, y: number, depth: number) => (
    <Picture path="images/shop/crowd" x={x} y={y} w={890} h={520} tint={shade(paint, depth)}>
      <Bob height={18} seconds={depth / 2} />
    </Picture>
  );
  return (
    <At ref={ref} active={false}>
      <At x={-25} y={-44} scale={1.066}>
        <Burst paint={paint} y={566} />
      </At>
      <At>
        <Polygons
          outlines={[[...crest, { x: 775, y: -MAX_HEIGHT }, { x: -25, y: -MAX_HEIGHT }]]}
          color={shade(paint, 0.34)}
        />
      </At>
      {[crowd(-90, 940, 0.44), crowd(-30, 1070, 0.58)]}
    </At>
  );
}

export function Stage({ entrance }: { entrance: Ref<Entrance> }) {
  const [grounds, ribbons, waves] = [refs(Node, LOOKS.length), refs(Node, LOOKS.length), refs(Node, 2)];
  const own = partsOf(Entrance);
  const cone = [
    { x: -60, y: 1100 },
    { x: 60, y: 1100 },
    { x: 250, y: 0 },
    { x: -250, y: 0 },
  ];
  return (
    <At>
      <Entrance ref={entrance} parts={own} grounds={grounds} ribbons={ribbons} waves={waves} />
      {LOOKS.map(({ ground }, i) => (
        <Ground ref={grounds[i]} paint={ground} />
      ))}
      <Cover ref={own.dark} paint="#1c0f33" opacity={232} />
      <At ref={own.halo} x={375} y={560} scale={0.2} opacity={0}>
        <Rays r={1200} paint="#ffe9a8" count={10} opacity={150} />
        <Disc r={200} paint="#fff3c8" opacity={170} />
      </At>
      <Picture path="images/shop/podium" x={89} y={GROUND - 56} w={572} h={148} />
      {waves.map((wave) => (
        <Icon ref={wave} path="images/dealing/ring" x={375} y={580} size={220} opacity={0} />
      ))}
      <At ref={own.cheer} active={false}>
        <Confetti y={-190} h={1000} count={54} />
        <Sparks
          places={[
            [96, 330, 26],
            [160, 470, 18],
            [660, 560, 24],
            [84, 660, 20],
          ]}
        />
        <At x={375} y={580}>
          <TwinkleBurst count={36} reach={560} />
        </At>
      </At>
      <At x={375} y={GROUND}>
        <At name="hero" ref={own.walker}>
          <At ref={own.spotlight} opacity={90}>
            <Polygons outlines={[cone]} color="#fff3c8" />
          </At>
          <At name="smoke" ref={own.smoke} x={-110} y={-10} scale={2}>
            <Skeleton path="spine/effect/step-dust" animation="animation" />
          </At>
          <Figure skeleton={own.heroSpine} scale={HERO_SCALE} shadow={110} />
        </At>
      </At>
      {LOOKS.map(({ ribbon, word }, i) => (
        <Ribbon ref={ribbons[i]} x={45} y={84} w={660} h={130} paint={ribbon} text={word} active={false} />
      ))}
      <Cover ref={own.flash} paint="#fffbe8" opacity={0} />
    </At>
  );
}
