/** The ware, and the price for which it can be sold. */
import { partsOf, prefab } from '#engine';
import { Flat, HStack, Icon, Page, Question, Text, Title } from '#game/common/widgets';
import { BlacksmithSellTipView } from './BlacksmithSellTipView';
import { PeekingSmith } from './parts/PeekingSmith';
import { WareCellPart } from './parts/WareCell';

export default prefab(() => {
  const view = partsOf(BlacksmithSellTipView);
  return (
    <Page name="BlacksmithSellTipView">
      <BlacksmithSellTipView parts={view} />
      <Question
        h={392}
        title="MINING_TIPS38"
        yes="TJP_78"
        confirm={[BlacksmithSellTipView, 'onClickBtnSell']}
        peek={<PeekingSmith />}
        hasClose
      >
        <WareCellPart cell={view.cell} x={40} y={84} size={136} />
        <Title label={view.title} x={204} y={114} size={32} anchor="start" edge={0.22} drop={0} max={356} />
        <Flat x={200} y={148} w={360} h={62} radius={20} paint="#f6e3b8" />
        <HStack x={380} y={179} gap={8}>
          <Text text="TJP_119" size={30} strong />
          <Icon sprite={view.coin} size={46} />
          <Title name="price" label={view.price} size={34} />
        </HStack>
      </Question>
    </Page>
  );
});
