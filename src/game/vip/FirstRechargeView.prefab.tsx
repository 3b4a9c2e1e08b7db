/** The hero of the offer on a podium, the goods that come with him, and the price. */
import { partsOf, prefab } from '#engine';
import { CandyButton, Cells, Dialog, Figure, Page, Stars, Tappable, Text, Well } from '#game/common/widgets';
import { FirstRechargeCell } from './FirstRechargeRwdItem';
import { FirstRechargeView } from './FirstRechargeView';
import { Podium, PriceSticker, Showcase } from './Showcase';

export const bundles = ['icons-cells', 'icons-goods'];

export default prefab(() => {
  const view = partsOf(FirstRechargeView);
  return (
    <Page name="FirstRechargeView">
      <FirstRechargeView parts={view} />
      <Dialog w={660} h={860} title="FIRST_TOP_UP" paint="red" close={[FirstRechargeView, 'onClickClose']}>
        <Showcase x={30} y={60} w={600} h={380} paint="#5fb4f0">
          <Podium x={300} y={334} />
          <Tappable name="hero" x={200} y={50} w={200} h={290} click={[FirstRechargeView, 'onClickHero']}>
            <Figure skeleton={view.hero} x={100} y={286} scale={0.88} />
          </Tappable>
          <Stars row={view.stars} x={300} y={352} size={46} />
        </Showcase>
        <PriceSticker label={view.tag} x={40} y={84} />
        <Text name="description" label={view.description} x={330} y={476} size={28} anchor="middle" max={590} strong />
        <Well x={30} y={510} w={600} h={148} />
        <Cells cells={view.rewards} item={<FirstRechargeCell />} x={330} y={585} gap={12} max={572} />
        <CandyButton
          name="buy"
          label={view.price}
          x={150}
          y={690}
          size={[360, 112]}
          click={[FirstRechargeView, 'onClickBuy']}
          main
        />
      </Dialog>
    </Page>
  );
});
