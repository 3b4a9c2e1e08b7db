/** Tabs, options and chips: a few choices of which one is chosen. Keep their `choice` refs and call `choose`. */
import { Button, type Node, type Ref } from '#engine';
import { Choice } from './behaviour/Choice';
import { type Pressable, Tappable } from './buttons';
import { Text, Title, type Words } from './lettering';
import { color } from './palette';
import { At, Box, HStack } from './place';
import { Icon, Picture, Slab } from './shapes';
import { RedDot } from './signs';

export interface ChoiceProps extends Pressable, Omit<Words, 'label'> {
  w: number;
  chosen?: boolean;
  choice?: Ref<Choice>;
  mark?: string;
}

/** Stands on a sheet that begins 78 below its own upper edge. Put the tabs and their sheet into one `At`. */
export function Tab({
  text,
  values,
  string,
  chosen,
  choice,
  click,
  button,
  dot,
  children,
  ...box
}: Omit<ChoiceProps, 'mark'>) {
  const words = { text, values, string, x: box.w / 2, max: box.w - 26 };
  const on = (
    <Picture path="images/kit/tab-on" w={box.w} h={106}>
      <Title {...words} y={43} size={30} paint={color.ink} edge={0} drop={0} />
    </Picture>
  );
  const off = (
    <Picture path="images/kit/tab-off" w={box.w} h={106}>
      <Title {...words} y={47} size={27} />
    </Picture>
  );
  return (
    <Box {...box} h={80}>
      {click && <Button ref={button} click={click} transition="none" />}
      {[off, on]}
      {dot && <RedDot ref={dot} x={box.w - 14} y={16} active={false} />}
      {children}
      <Choice ref={choice} chosen={chosen} on={on} off={off} hidesBehindSiblings />
    </Box>
  );
}

/** One of the choices over a list, 72 high; the chosen one is yellow. */
export function Option({ text, values, string, mark, ...props }: ChoiceProps) {
  const { w } = props;
  // Without a mark, a long text breaks into two lines.
  const room = mark === undefined ? { w: w - 30, h: 56 } : { max: w - 80 };
  const face = (paint: string, rim: number, letters: { paint: string; ink: string }) => (
    <At>
      <Slab x={3} y={3} w={w - 6} h={66} radius={26} paint={paint} cutY={7} rim={rim} />
      <HStack x={w / 2} y={34} gap={7}>
        {mark !== undefined && <Icon icon={mark} size={46} />}
        <Title text={text} values={values} string={string} {...letters} size={28} {...room} />
      </HStack>
    </At>
  );
  const on = face(color.yellow, 4, { paint: color.white, ink: color.ink });
  return <TwoFaced {...props} h={72} on={on} off={face('#a8764f', 0, { paint: '#fff0cf', ink: '#5f3526' })} />;
}

/** A small choice in a line, 58 high. */
export function Chip({ text, values, string, children, ...props }: Omit<ChoiceProps, 'mark'>) {
  const { w } = props;
  const words = { text, values, string, x: w / 2, max: w - 24 };
  const face = (state: string) => <Picture path={`images/kit/chip-${state}`} w={w} h={58} />;
  return (
    <TwoFaced {...props} h={58} on={face('on')} off={face('off')}>
      {(text ?? string) !== undefined && <Text {...words} y={27} size={25} anchor="middle" strong />}
      {children}
    </TwoFaced>
  );
}

/** A box of 52 × 52 with a tick while it is chosen. */
export function Checkbox(props: Pressable & Pick<ChoiceProps, 'chosen' | 'choice'>) {
  const empty = () => <Picture path="images/kit/checkbox" w={52} h={52} />;
  const ticked = (
    <At>
      {empty()}
      <Icon icon="check" x={28} y={21} size={50} />
    </At>
  );
  return <TwoFaced {...props} w={52} h={52} on={ticked} off={empty()} />;
}

function TwoFaced({ on, off, chosen, choice, children, ...box }: ChoiceProps & { h: number; on: Node; off: Node }) {
  return (
    <Tappable {...box}>
      {[off, on]}
      {children}
      <Choice ref={choice} chosen={chosen} on={on} off={off} />
    </Tappable>
  );
}
