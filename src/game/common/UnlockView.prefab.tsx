/** The banner that announces a new feature. */
import { Mask, partsOf, prefab } from '#engine';
import { UnlockView } from './UnlockView';
import { At, Box, Confetti, color, Figure, Flat, Icon, light, Page, Rays, Sparks, Title, Veil } from './widgets';

const BAND = { y: 452, h: 440, paint: '#6a45b0' };
const MEDAL_Y = 112;

const hem = (y: number) => (
  <>
    <Flat y={y - 2.5} w={750} h={17} paint={color.ink} radius={0} />
    <Flat y={y + 2.5} w={750} h={7} paint={color.yellow} radius={0} />
  </>
);

export const bundles = ['dialogs'];

export default prefab(() => {
  const view = partsOf(UnlockView);
  return (
    <Page name="UnlockView">
      <UnlockView parts={view} />
      <Veil alpha={0.5} />
      <Box ref={view.banner} y={BAND.y} w={750} h={BAND.h}>
        <Flat w={750} h={BAND.h} paint={BAND.paint} radius={0}>
          <Mask />
          <Rays x={375} y={MEDAL_Y} r={800} paint={light(BAND.paint, 0.16)} count={18} turn={5} />
        </Flat>
        {[hem(0), hem(BAND.h - 12)]}
        <Confetti y={-100} h={BAND.h + 130} count={30} />
        <Figure who="pail" animation="start" x={118} y={MEDAL_Y + 166} scale={0.66} shadow={52} />
        <Figure who="boom" animation="start" x={632} y={MEDAL_Y + 166} scale={0.66} shadow={52} flip />
        <At ref={view.medal} x={375} y={MEDAL_Y}>
          <Icon path="images/dialogs/medal" size={320} />
          <Icon sprite={view.sign} size={176} />
          <Sparks
            places={[
              [-155, -118, 20],
              [161, -126, 26],
            ]}
          />
        </At>
        <Title name="caption" label={view.lab} x={375} y={354} size={56} max={700} />
      </Box>
    </Page>
  );
});
