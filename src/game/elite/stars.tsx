/** A stage's stars and the conditions behind them, for its preview and for the page of a win. */
import { At, BalancedText, Caption, color, Flat, Icon, mix, type Placed } from '#game/common/widgets';
import { getHeroInfoById } from '#game/data/lookups/heroes';
import { getCounterpartStarConditionsById } from '#game/data/lookups/modes';
import { i18n } from '#game/i18n/i18n';
import { namesHero } from '#game/rules/eliteStars';

/** `won` are the letters on the page of a win. */
const LOOKS = {
  met: { ground: mix(color.plum, '#2f6b2a', 0.45), letters: '#b3ff92', won: '#aaf48a' },
  open: { ground: color.plum, letters: color.white, won: '#cfcfcf' },
};

type StarProps = Placed & { size: number };

export const Star = (props: StarProps) => <Icon name="star" icon="star" {...props} />;
export const StarHole = (props: StarProps) => <Icon icon="star" tint="#bda2e9" grey {...props} />;

/** Three large stars around x, y, the middle one higher. The first `won` of them are filled. */
export function BigStars({ size, won, ...at }: StarProps & { won: number }) {
  const places = [-1, 0, 1].map((side) => ({
    x: side * size * 1.12,
    y: side ? 0 : -size * 0.14,
    size: size * (side ? 1.2 : 1.38),
  }));
  return (
    <At {...at}>
      <At>
        {places.map((place) => (
          <StarHole {...place} />
        ))}
      </At>
      <At name="won">
        {places.slice(0, won).map((place) => (
          <Star {...place} />
        ))}
      </At>
    </At>
  );
}

interface ConditionProps extends Placed {
  id: number;
  isMet: boolean;
  w: number;
  h: number;
  /** The condition's number, shown above the text. */
  number?: number;
}

export function Condition({ id, isMet, w, h, number, ...at }: ConditionProps) {
  const { translate = '', num = 0 } = getCounterpartStarConditionsById(id) ?? {};
  const words = {
    text: translate,
    values: { 1: namesHero(id) ? () => i18n.t(getHeroInfoById(num)?.name ?? '') : num },
  };
  const { ground, letters, won } = isMet ? LOOKS.met : LOOKS.open;
  const [Mark, line] = [isMet ? Star : StarHole, { x: 74, anchor: 'start', paint: number ? won : letters } as const];
  return (
    <At name={`condition${id}`} {...at}>
      <Flat w={w} h={h} radius={20} paint={ground} line={4} />
      <Mark x={38} y={h / 2} size={52} />
      {number ? (
        [
          <Caption {...line} text="Elite_03" values={{ 1: number }} y={h / 2 - 14} size={21} />,
          <Caption {...line} {...words} y={h / 2 + 12} size={24} max={w - 90} />,
        ]
      ) : (
        <BalancedText {...line} {...words} y={h / 2} w={w - 90} h={h - 4} size={24} strong />
      )}
    </At>
  );
}
