/** A clock and a line of rich text on a dark plate; x is its left end and y its middle. */
import type { Label, Ref } from '#engine';
import { color, HStack, Icon, type Placed, Plate, Text } from '#game/common/widgets';
import { clockText } from '../looks';

export const ClockPlate = ({ label, ...at }: Omit<Placed, 'children'> & { label: Ref<Label> }) => (
  <Plate {...at} h={46} padding={12} anchor="start">
    <HStack gap={6}>
      <Icon icon="clock" size={40} />
      <Text name="time" label={label} size={25} paint={color.paper} max={370} strong rich />
    </HStack>
  </Plate>
);

export const yellowClock = (seconds: number) => `<color=#ffd75e>${clockText(seconds)}</c>`;
