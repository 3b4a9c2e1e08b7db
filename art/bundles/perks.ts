/** The pennants of the Carnival's days, which take their colours by a tint. */
import { soft, solid } from '../interface/draw';
import type { Bundle } from '../pack/bundle';

const draw = () => solid(soft([6, 5, 134, 5, 70, 85], 6), '#ffffff', { cut: 7, width: 5 });

export default { pictures: { 'images/perks/pennant': { width: 140, height: 90, draw } } } satisfies Bundle;
