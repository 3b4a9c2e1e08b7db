/** The dialog that shows a piece before and after its reset. */
import { Label, prefab, ref, refs, Sprite } from '#engine';
import { ArrowRight } from '#game/common/triumph/ChangeRow';
import { Dialog, Even, Page, PaidButton } from '#game/common/widgets';
import { Piece, PieceCell } from './equipment/PieceCell';
import { HeroEquipResetView } from './HeroEquipResetView';

export const bundles = ['icons-cells', 'icons-equipment'];

export default prefab(() => {
  const [[before, after], priceIcon, priceLab] = [refs(Piece, 2), ref(Sprite), ref(Label)];
  return (
    <Page name="HeroEquipResetView">
      <HeroEquipResetView {...{ before, after, priceIcon, priceLab }} />
      <Dialog y={400} h={486} title="HERO_XINXI_46" close={[HeroEquipResetView, 'onClickClose']}>
        <PieceCell piece={before} x={118} y={84} size={132} />
        <ArrowRight x={310} y={148} size={68} />
        <PieceCell piece={after} x={370} y={84} size={132} />
        <Even text="HERO_XINXI_52" x={310} y={284} w={480} h={80} strong />
        <PaidButton
          name="confirm"
          x={160}
          y={340}
          size={[300, 100]}
          mark="gem"
          markSprite={priceIcon}
          amount={{ label: priceLab }}
          click={[HeroEquipResetView, 'onClickReset']}
        />
      </Dialog>
    </Page>
  );
});
