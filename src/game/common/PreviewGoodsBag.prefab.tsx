/** The bag's dialog: goods with a counter, or a box with its choices. */
import { partsOf, prefab, Widget } from '#engine';
import { Goods } from './cells';
import { PANEL_HEIGHT, PreviewGoodsBag } from './PreviewGoodsBag';
import { CHOICE_CELL, ChoiceCell } from './previews/BagExchangeItem';
import { BoxChoices } from './previews/BoxChoices';
import { INNER, ItemHead } from './previews/ItemHead';
import { PiecesBar } from './previews/PiecesBar';
import { UseCounter } from './previews/UseCounter';
import {
  At,
  BalancedText,
  Box,
  CandyButton,
  Corner,
  color,
  Dialog,
  HStack,
  Icon,
  List,
  Page,
  Row,
  Text,
  Title,
  Well,
} from './widgets';

const MAIN_BUTTON = { x: 145, size: [330, 104], main: true } as const;
const HEIGHT = PANEL_HEIGHT.aroundChoices + CHOICE_CELL.h;

export default prefab(() => {
  const own = partsOf(PreviewGoodsBag);
  const choices = partsOf(BoxChoices);

  const box = (
    <Box name="box" ref={own.exchangeNode} w={620} h={HEIGHT} active={false}>
      <Widget all={0} />
      <BoxChoices ref={own.choices} parts={choices} />
      <Corner>
        <Row {...INNER} y={74} h={108} />
        <Goods item={own.boxIcon} x={INNER.x + 14} y={82} size={86} preview={false} />
        <Text label={own.boxName} x={156} y={104} size={28} max={410} strong />
        <BalancedText
          label={own.exchangeDes}
          x={156}
          y={147}
          w={410}
          h={52}
          size={25}
          paint={color.muted}
          anchor="start"
        />
      </Corner>
      <Well w={INNER.w} h={CHOICE_CELL.h + 12}>
        <Widget left={INNER.x} top={198} bottom={236} />
        <List
          list={choices.exchangeBaseList}
          item={<ChoiceCell />}
          x={2}
          w={INNER.w - 4}
          h={CHOICE_CELL.h + 6}
          stretch={{ top: 4, bottom: 2 }}
          spacingX={0}
          spacingY={0}
          left={8}
          top={2}
          grid
        />
      </Well>
      <Box w={620} h={236}>
        <Widget left={0} bottom={0} />
        <HStack x={310} y={42} gap={12}>
          <Icon sprite={choices.exchangeIcon} size={50} />
          <Title name="total" label={choices.exchangeLab} size={34} />
        </HStack>
        <CandyButton
          name="choose"
          candy={choices.button}
          {...MAIN_BUTTON}
          y={80}
          text="HERO_BUFF_135"
          click={[PreviewGoodsBag, 'onClickBtnExchange']}
        />
      </Box>
    </Box>
  );

  return (
    <Page name="PreviewGoodsBag">
      <PreviewGoodsBag parts={own} />
      <Dialog
        ref={own.panel}
        h={HEIGHT}
        titleLabel={own.title}
        close={[PreviewGoodsBag, 'onClickClose']}
        stretched={box}
      >
        <At name="normal" ref={own.normalNode}>
          <ItemHead summary={own.summary} wellHeight={136} />
          <PiecesBar pieces={own.pieces} {...INNER} y={390} h={40} />
          <At ref={own.usedNode}>
            <UseCounter counter={own.counter} title={{ label: own.usedTitle }} />
            <CandyButton
              name="use"
              {...MAIN_BUTTON}
              y={124}
              label={own.usedBtnLab}
              candy={own.usedBtn}
              click={[PreviewGoodsBag, 'onClickBtnGot']}
            />
          </At>
        </At>
      </Dialog>
    </Page>
  );
});
