/** A window with turning rays, in which an offer shows a hero or goods. */
import { type Label, Mask, type Ref } from '#engine';
import { At, Box, color, Disc, Flat, light, Picture, Rays, type Sized, shade, Title } from '#game/common/widgets';

const RADIUS = 26;

export function Showcase({ paint, children, ...box }: Sized & { paint: string }) {
  const { w, h } = box;
  return (
    <Box {...box}>
      <Box w={w} h={h}>
        <Mask radius={RADIUS} />
        <Flat w={w} h={h} paint={paint} radius={0} />
        <Rays x={w / 2} y={h * 0.55} r={w} paint={light(paint, 0.25)} count={16} />
        <Disc x={w / 2} y={h} r={w * 0.56} ry={h * 0.24} paint={shade(paint, 0.2)} />
        {children}
      </Box>
      <Flat w={w} h={h} radius={RADIUS} line={5} />
    </Box>
  );
}

export const PriceSticker = ({ label, x, y }: { label: Ref<Label>; x: number; y: number }) => (
  <Picture path="images/vip/priceTag" x={x} y={y} w={216} h={100} turn={-8}>
    <Title label={label} x={126} y={47} w={160} h={76} size={32} />
  </Picture>
);

export function Podium({ x, y }: { x: number; y: number }) {
  const step = (down: number, paint: string) => [
    <Disc y={down} r={152.5} ry={36.5} paint={color.ink} />,
    <Disc y={down} r={147.5} ry={31.5} paint={paint} />,
  ];
  return (
    <At x={x} y={y}>
      {step(16, shade('#f3ecff', 0.16))}
      {step(0, '#f3ecff')}
    </At>
  );
}
