/** The smith, who looks over the upper edge of a dialog. */
import { Figure } from '#game/common/widgets';

export const PeekingSmith = () => <Figure who="crumb" x={121} y={60} scale={0.86} />;
