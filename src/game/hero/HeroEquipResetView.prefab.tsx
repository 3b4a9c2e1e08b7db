/** The dialog that shows a piece before and after its reset. */
import { partsOf, prefab } from '#engine';
import { ArrowRight } from '#game/common/triumph/ChangeRow';
import { BalancedText, Dialog, Page, PaidButton } from '#game/common/widgets';
import { PieceCell } from './equipment/PieceCell';
import { HeroEquipResetView } from './HeroEquipResetView';

export const bundles = ['icons-cells', 'icons-equipment'];

export default prefab(() => {
  const view = partsOf(HeroEquipResetView);
  return (
    <Page name="HeroEquipResetView">
      <HeroEquipResetView parts={view} />
      <Dialog y={400} h={486} title="HERO_XINXI_46" close={[HeroEquipResetView, 'onClickClose']}>
        <PieceCell piece={view.before} x={118} y={84} size={132} />
        <ArrowRight x={310} y={148} size={68} />
        <PieceCell piece={view.after} x={370} y={84} size={132} />
        <BalancedText text="HERO_XINXI_52" x={310} y={284} w={480} h={80} strong />
        <PaidButton
          name="confirm"
          x={160}
          y={340}
          size={[300, 100]}
          mark="gem"
          markSprite={view.priceIcon}
          amount={{ label: view.priceLab }}
          click={[HeroEquipResetView, 'onClickReset']}
        />
      </Dialog>
    </Page>
  );
});
