/** Five lamps, which show the camps of a side's heroes. A dark lamp is an empty place. */
import { Component, easing, Node, type Ref, refs, Sprite, tween } from '#engine';
import { TROOP_SIZE } from '#game/battle/rules/formation';
import {
  At,
  campColor,
  campPath,
  color,
  Disc,
  Flat,
  Icon,
  light,
  type Pressable,
  Pulse,
  Tappable,
} from '#game/common/widgets';
import { getHeroInfoById } from '#game/data/lookups/heroes';

const DARK_LAMP = 'images/fight/lamp-dark';

/** The hero's camp; 0 without a hero. */
export const campOf = (heroId = 0) => (heroId && getHeroInfoById(heroId)?.campsite) || 0;

export class CampLamps extends Component {
  lamps: Sprite[] = [];
  glows: Node[] = [];

  show(heroIds: readonly number[]) {
    this.lamps.forEach((lamp, place) => {
      const camp = campOf(heroIds[place]);
      const path = camp ? campPath(camp) : DARK_LAMP;
      this.glows[place].active = camp > 0;
      this.glows[place].color = light(campColor[camp], 0.35);
      if (camp && lamp.path !== path) {
        lamp.node.stopTweens();
        tween(lamp.node).set({ scale: 1.6 }).to(0.25, { scale: 1 }, easing.backOut).start();
      }
      lamp.path = path;
    });
  }
}

interface LampRowProps extends Pressable {
  lamps: Ref<CampLamps>;
  size?: number;
  gap?: number;
  /** Place 0 is at the right. */
  mirrored?: boolean;
}

export function LampRow({ lamps, size = 34, gap = 6, mirrored, ...pressable }: LampRowProps) {
  const [signs, glows] = [refs(Sprite, TROOP_SIZE), refs(Node, TROOP_SIZE)];
  const box = { w: TROOP_SIZE * (size + gap) - gap + 12, h: size + 10 };
  const spot = (place: number) => {
    const x = 6 + place * (size + gap) + size / 2;
    return { x: mirrored ? box.w - x : x, y: box.h / 2 };
  };
  return (
    <Tappable {...pressable} {...box}>
      <Flat {...box} paint={color.dusk} alpha={0.72} radius={size} />
      <At opacity={190}>
        <Pulse fadeTo={70} />
        {glows.map((glow, place) => (
          <Disc ref={glow} {...spot(place)} r={size * 0.6} paint={color.white} active={false} />
        ))}
      </At>
      {signs.map((sign, place) => (
        <Icon name="lamp" sprite={sign} path={DARK_LAMP} {...spot(place)} size={size} />
      ))}
      <CampLamps ref={lamps} lamps={signs} glows={glows} />
    </Tappable>
  );
}
