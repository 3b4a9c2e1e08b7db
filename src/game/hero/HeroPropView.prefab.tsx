/** A dialog that lists a hero's attributes. */
import { partsOf, prefab } from '#engine';
import { At, BalancedText, color, Dialog, Icon, List, Page, TapToClose } from '#game/common/widgets';
import { PropRow } from './attributes/HeroPropItem';
import { HeroPropView } from './HeroPropView';

export default prefab(() => {
  const view = partsOf(HeroPropView);
  return (
    <Page name="HeroPropView">
      <HeroPropView parts={view} />
      <Dialog y={250} w={630} h={826} title="HERO_XINXI_24" anywhere={[HeroPropView, 'onClickClose']}>
        <List list={view.list} x={28} y={62} w={574} h={712} radius={18} spacing={0} item={<PropRow w={574} />} />
        <At name="nothing" ref={view.nothing} x={315}>
          <Icon icon="scroll" y={330} size={120} />
          <BalancedText text="TJP_128" y={430} w={480} size={30} paint={color.muted} strong />
        </At>
      </Dialog>
      <TapToClose y={1126} />
    </Page>
  );
});
