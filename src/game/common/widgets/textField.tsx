/** A line that the player types into. */
import { type ComponentProps, EditBox, Label, partsOf, type Ref } from '#engine';
import { Text } from './lettering';
import { color } from './palette';
import { At, Box, type Placed } from './place';
import { Icon, Slab } from './shapes';

const PADDING = 26;
const SIZE = 28;
const LINE_HEIGHT = 36;
/** Longer texts would shrink until nobody could read them: a field that allows them shows only the beginning. */
const MOST_SHRUNK = 40;

export interface TextFieldProps extends Placed, Pick<ComponentProps<EditBox>, 'changed' | 'ended'> {
  w: number;
  box: Ref<EditBox>;
  maxLength: number;
  /** What the empty field shows: the key of a text, and the path of a picture at its right end. */
  hint: string;
  markPath?: string;
  /** Kept free at the right end, for a button. */
  room?: number;
}

/** 76 high. What is typed shows as plain text. */
export function TextField({ box, maxLength, hint, markPath, room = 0, changed, ended, ...at }: TextFieldProps) {
  const { w } = at;
  const own = partsOf(EditBox);
  const line = { x: PADDING, y: 39, size: SIZE, max: w - 2 * PADDING };
  const width = line.max - room;
  const fit = maxLength > MOST_SHRUNK ? ({ overflow: 'clamp' } as const) : { maxWidth: width };
  const look = { radius: 22, paint: '#fffdf6', cutY: -7, deep: color.paperDeep, width: 4.5, ink: color.muted };
  return (
    <Box {...at} h={76}>
      <Slab {...look} x={3} y={3} w={w - 6} h={68} />
      <At ref={own.placeholder}>
        <Text {...line} text={hint} max={line.max - (markPath ? 44 : 0)} paint="#b08d6c" />
        {markPath !== undefined && <Icon path={markPath} x={w - 42} y={36} size={44} />}
      </At>
      <At name="typed" x={line.x} y={line.y} width={width} height={LINE_HEIGHT} anchorX={0}>
        <Label ref={own.label} fontSize={SIZE} color={color.ink} align="left" {...fit} />
      </At>
      <EditBox
        ref={box}
        padding={[PADDING, PADDING + room]}
        parts={own}
        maxLength={maxLength}
        changed={changed}
        ended={ended}
      />
    </Box>
  );
}
