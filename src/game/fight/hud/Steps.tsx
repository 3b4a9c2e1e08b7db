/** Fights that follow one another, as a row of numbered stones. Make a new row when one of them changes. */
import { At, Bead, color, Flat, Icon, type Placed, Tappable, Title } from '#game/common/widgets';

/** `gone` is a team that has fallen. */
export type StepState = 'done' | 'now' | 'next' | 'gone';

const GAP = 84;
const SIZE = { usual: 52, now: 62, touch: 80 };
const PAINTS = { done: color.green, now: color.yellow, next: '#c9bcd9', gone: '#8d8299' };
const MARKS: Partial<Record<StepState, string>> = { done: 'check', gone: 'skull' };

/** x, y is the row's middle. */
export function Steps({ states, onTap, ...at }: Placed & { states: StepState[]; onTap?: (index: number) => void }) {
  const length = (states.length - 1) * GAP;
  const middle = SIZE.touch / 2;
  return (
    <At name="steps" {...at}>
      <Flat x={-length / 2} y={-7} w={length} h={14} paint="#e2b36c" line={4} />
      {states.map((state, index) => {
        const size = state === 'now' ? SIZE.now : SIZE.usual;
        const box = { x: index * GAP - length / 2 - middle, y: -middle, w: SIZE.touch, h: SIZE.touch };
        return (
          <Tappable name={`step${index}`} {...box} click={onTap && (() => onTap(index))}>
            <Bead x={middle} y={middle} r={size / 2} paint={PAINTS[state]} />
            <Title string={`${index + 1}`} x={middle} y={middle - 2} size={size * 0.52} />
            {MARKS[state] !== undefined && <Icon icon={MARKS[state]} x={middle + 20} y={middle + 16} size={32} />}
          </Tappable>
        );
      })}
    </At>
  );
}
