/** Twinkles in the air: thrown out at once, or given off all the time. */
import { type ComponentProps, Particles } from '#engine';

const TWINKLE = { path: 'images/kit/twinkle', spin: [-180, 180] } as const;

export const Twinkles = (props: ComponentProps<Particles>) => <Particles {...TWINKLE} {...props} />;

/** Goes off whenever its node is activated. */
export const TwinkleBurst = ({ count, reach }: { count: number; reach: number }) => (
  <Twinkles
    burst={count}
    rate={0}
    speed={[reach * 0.6, reach * 1.6]}
    size={[26, 30 + reach / 12]}
    lifetime={[0.45, 0.9]}
    gravity={reach * 0.7}
  />
);
