/** The offer of the first top-up in another look: a poster with a large hero, over a sheet. No screen opens it. */
import { partsOf, prefab } from '#engine';
import {
  Box,
  CandyButton,
  Cells,
  CloseButton,
  color,
  Figure,
  Page,
  Paper,
  Stars,
  Tappable,
  Text,
  Title,
  Veil,
  Well,
} from '#game/common/widgets';
import { FirstRechargeCell } from './FirstRechargeRwdItem';
import { FirstRecharge2View } from './FirstRechargeView';
import { Podium, PriceSticker, Showcase } from './Showcase';

const POSTER = { w: 670, h: 1024 };

export const bundles = ['icons-cells', 'icons-goods'];

export default prefab(() => {
  const view = partsOf(FirstRecharge2View);
  const middle = POSTER.w / 2;
  return (
    <Page name="FirstRecharge2View">
      <FirstRecharge2View parts={view} />
      <Veil />
      <Box name="effectNode" x={40} y={155} {...POSTER}>
        <Showcase w={POSTER.w} h={690} paint={color.violet}>
          <Podium x={middle} y={548} />
          <Tappable name="hero" x={middle - 140} y={170} w={280} h={380} click={[FirstRecharge2View, 'onClickHero']}>
            <Figure skeleton={view.hero} x={140} y={364} scale={1.2} />
          </Tappable>
          <Stars row={view.stars} x={middle} y={590} size={56} />
        </Showcase>
        <Title
          text="FIRST_TOP_UP"
          art="images/lettered/FIRST_TOP_UP"
          x={middle}
          y={70}
          size={76}
          max={600}
          paint={color.yellow}
        />
        <PriceSticker label={view.tag} x={24} y={236} />
        <Paper x={-10} y={636} w={POSTER.w + 20} h={388}>
          <Text
            name="description"
            label={view.description}
            x={middle + 10}
            y={42}
            size={28}
            anchor="middle"
            max={600}
            strong
          />
          <Well x={34} y={72} w={622} h={148} />
          <Cells cells={view.rewards} item={<FirstRechargeCell />} x={middle + 10} y={147} gap={12} max={594} />
        </Paper>
        <CandyButton
          name="buy"
          label={view.price}
          x={middle - 190}
          y={870}
          size="large"
          click={[FirstRecharge2View, 'onClickBuy']}
          main
        />
        <CloseButton x={POSTER.w - 50} y={-26} click={[FirstRecharge2View, 'onClickClose']} />
      </Box>
    </Page>
  );
});
