/** The background of the pages that show what was just won: rays, confetti and a golden ribbon. */
import { Burst, Confetti, Ribbon } from '#game/common/widgets';

export const Congratulations = ({ paint }: { paint: string }) => (
  <>
    <Burst name="veil" paint={paint} y={620} />
    <Confetti y={-190} h={1190} count={44} />
    <Ribbon name="title" x={45} y={92} w={660} h={130} paint="yellow" text="COMMON_CONGRA" />
  </>
);
