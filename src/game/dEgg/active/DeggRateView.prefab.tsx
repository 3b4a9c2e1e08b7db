/** The dialog with the list of prizes and their chances. */
import { partsOf, prefab } from '#engine';
import { Goods } from '#game/common/cells';
import { LIST_BUNDLES, LIST_WIDTH, ListDialog } from '#game/common/festival/ListDialog';
import { Box, Row, rowPaint, Text } from '#game/common/widgets';
import { DeggRateItem, DeggRateView } from './DeggRateView';

export const bundles = LIST_BUNDLES;

function Rate() {
  const parts = partsOf(DeggRateItem);
  const size = { w: LIST_WIDTH.row, h: 104 };
  return (
    <Box {...size}>
      <DeggRateItem parts={parts} />
      <Row {...size} />
      <Row {...size} ref={parts.grand} paint={rowPaint.now} />
      <Goods item={parts.reward} x={14} y={8} size={82} />
      <Text label={parts.descLab} x={114} size={27} max={380} strong />
      <Text name="left" label={parts.remainLab} x={108} y={70} size={24} strong />
      <Text name="rate" label={parts.rateLab} x={size.w - 24} y={49} size={30} anchor="end" strong />
    </Box>
  );
}

export default prefab(() => <ListDialog View={DeggRateView} title="HERO_BUFF_443" item={<Rate />} />);
