/** The chest with its score, over six eggs. */
import { Mask, partsOf, prefab, refs } from '#engine';
import { BalancedText, Bar, Box, CandyButton, color, Dialog, Icon, Page, Rays, Row, Text } from '#game/common/widgets';
import { ExchangeOffer, OfferTile } from './ExchangeOffer';
import { FadingTip } from './FadingTip';
import { PetExchangeView } from './PetExchangeView';

const OFFERS = 6;

export default prefab(() => {
  const view = partsOf(PetExchangeView);
  const goodsArr = refs(ExchangeOffer, OFFERS);
  return (
    <Page name="PetExchangeView">
      <PetExchangeView parts={view} goodsArr={goodsArr} />
      <Dialog w={660} h={890} title="HERO_BUFF_135" close={[PetExchangeView, 'onClickClose']}>
        <Row x={30} y={74} w={600} h={274} paint="#fff0b8">
          <Box ref={view.shine} x={4} y={4} w={592} h={260}>
            <Mask radius={20} />
            <Rays x={98} y={124} r={640} paint="#ffe58a" count={20} />
          </Box>
          <Icon sprite={view.chest} x={102} y={128} size={172} />
          <BalancedText label={view.expDiff} x={394} y={56} w={370} h={76} size={26} rich strong />
          <Text text="CH_XT_35" x={284} y={122} size={25} max={84} anchor="end" paint={color.muted} strong />
          <Bar name="score" x={294} y={104} w={280} h={36} paint="yellow" bar={view.expPro} label={view.expLab} />
          <CandyButton
            name="claim"
            x={274}
            y={162}
            size={[240, 78]}
            candy={view.getBtn}
            label={view.getLab}
            click={[PetExchangeView, 'onClickBox']}
          />
        </Row>
        {goodsArr.map((offer, index) => (
          <OfferTile
            name={`offer${index + 1}`}
            offer={offer}
            x={30 + (index % 3) * 204}
            y={372 + Math.floor(index / 3) * 240}
            click={[PetExchangeView, 'onClickEgg', String(index + 1)]}
          >
            {index === OFFERS - 1 && <Icon icon="star" x={138} y={122} size={60} />}
          </OfferTile>
        ))}
      </Dialog>
      <FadingTip tip={view.tip} />
    </Page>
  );
});
