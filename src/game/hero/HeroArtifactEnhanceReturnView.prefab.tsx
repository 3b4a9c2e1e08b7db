/** The dialog with the returned materials. */
import { partsOf, prefab } from '#engine';
import { GoodsCell } from '#game/common/cells';
import { CandyButton, Cells, Dialog, Page, Well } from '#game/common/widgets';
import { HeroArtifactEnhanceReturnView } from './HeroArtifactEnhanceReturnView';

export const bundles = ['icons-cells', 'icons-goods'];

export default prefab(() => {
  const view = partsOf(HeroArtifactEnhanceReturnView);
  const close = [HeroArtifactEnhanceReturnView, 'onClickClose'] as const;
  return (
    <Page name="HeroArtifactEnhanceReturnView">
      <HeroArtifactEnhanceReturnView parts={view} />
      <Dialog y={440} h={430} title="HERO_BUFF_500" close={close}>
        <Well x={36} y={76} w={548} h={188} />
        <Cells name="returned" cells={view.cells} x={310} y={170} gap={24} max={508} item={<GoodsCell size={132} />} />
        <CandyButton name="confirm" x={160} y={288} size={[300, 100]} text="COMMON_CONFIRM" click={close} />
      </Dialog>
    </Page>
  );
});
