/** The page of a finished star swap. */
import { partsOf, prefab, refs, Skeleton } from '#engine';
import { HeroHead, HeroItem } from '#game/common/cells';
import { SwapArrows } from '#game/common/starSwap/SwapPanel';
import { Triumph } from '#game/common/triumph/Triumph';
import { Figure, Page } from '#game/common/widgets';
import { HeroChangeEndView } from './HeroChangeEndView';

export const bundles = ['icons-cells', 'kit-banners'];

export default prefab(() => {
  const view = partsOf(HeroChangeEndView);
  const [figures, heads] = [refs(Skeleton, 2), refs(HeroItem, 2)];
  return (
    <Page name="HeroChangeEndView">
      <HeroChangeEndView parts={view} figures={figures} heads={heads} />
      <Triumph
        paint="#6a49b8"
        text="YIXZH_10"
        closeHint={view.closeHint}
        hintY={1200}
        close={[HeroChangeEndView, 'onClickClose']}
      >
        {figures.map((figure, i) => (
          <>
            <Figure skeleton={figure} x={214 + i * 322} y={730} shadow={76} flip={i === 1} />
            <HeroHead item={heads[i]} x={112 + i * 322} y={820} size={204} />
          </>
        ))}
        <SwapArrows x={375} y={922} />
      </Triumph>
    </Page>
  );
});
