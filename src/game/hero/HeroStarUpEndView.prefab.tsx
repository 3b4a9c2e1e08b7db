/** The page that celebrates a hero's new star. */
import { partsOf, prefab } from '#engine';
import { Triumph } from '#game/common/triumph/Triumph';
import { color, Figure, HStack, Icon, Page, Paper, RollingNumber, Stars, Title } from '#game/common/widgets';
import { HeroStarUpEndView } from './HeroStarUpEndView';
import { Comparison } from './stars/StarComparison';

export const bundles = ['kit-banners'];

export default prefab(() => {
  const view = partsOf(HeroStarUpEndView);
  return (
    <Page name="HeroStarUpEndView">
      <HeroStarUpEndView parts={view} />
      <Triumph paint="#c9455c" text="HERO_XINXI_40" closeHint={view.closeHint} hintY={1274}>
        <Figure skeleton={view.figure} x={375} y={580} scale={0.88} shadow={72} />
        <Stars row={view.stars} x={375} y={626} size={60} />
        <HStack x={375} y={698} gap={4}>
          <Icon icon="fist" size={72} />
          <Title name="power" size={58} paint={color.gold}>
            <RollingNumber ref={view.power} format={String} />
          </Title>
        </HStack>
        <Paper x={35} y={742} w={680} h={490} />
        <Comparison comparison={view.comparison} x={375} y={774} headSize={132} rowsY={164} />
      </Triumph>
    </Page>
  );
});
