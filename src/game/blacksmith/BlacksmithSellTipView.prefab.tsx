/** The ware and what it brings. */
import { Label, prefab, ref, refs, Sprite } from '#engine';
import { Flat, Icon, Line, Page, Question, Text, Title } from '#game/common/widgets';
import { BlacksmithSellTipView } from './BlacksmithSellTipView';
import { PeekingSmith } from './parts/PeekingSmith';
import { WareCell, WareCellPart } from './parts/WareCell';

export default prefab(() => {
  const [cell, [title, price], coin] = [ref(WareCell), refs(Label, 2), ref(Sprite)];
  return (
    <Page name="BlacksmithSellTipView">
      <BlacksmithSellTipView {...{ cell, title, coin, price }} />
      <Question
        h={392}
        title="MINING_TIPS38"
        yes="TJP_78"
        confirm={[BlacksmithSellTipView, 'onClickBtnSell']}
        peek={<PeekingSmith />}
        hasClose
      >
        <WareCellPart cell={cell} x={40} y={84} size={136} />
        <Title label={title} x={204} y={114} size={32} anchor="start" edge={0.22} drop={0} max={356} />
        <Flat x={200} y={148} w={360} h={62} radius={20} paint="#f6e3b8" />
        <Line x={380} y={179} gap={8}>
          <Text text="TJP_119" size={30} strong />
          <Icon sprite={coin} size={46} />
          <Title name="price" label={price} size={34} />
        </Line>
      </Question>
    </Page>
  );
});
