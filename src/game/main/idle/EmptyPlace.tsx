/** A place in a grid of goods; it shows through while nothing lies on it. */
import type { Children } from '#engine';
import { Box, Flat } from '#game/common/widgets';

export function EmptyPlace({ size, children }: { size: number; children?: Children }) {
  return (
    <Box name="place" w={size} h={size}>
      <Flat x={2} y={2} w={size - 4} h={size - 4} paint="#e6cd9a" radius={18} alpha={0.6} />
      {children}
    </Box>
  );
}
