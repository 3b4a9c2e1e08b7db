/** A ware's name, picture, kind and story, and the best result of forging it. */
import { partsOf, prefab } from '#engine';
import { BalancedText, color, Dialog, Flat, HStack, Icon, Page, Text, Title } from '#game/common/widgets';
import { BlacksmithDexInfoView } from './BlacksmithDexInfoView';
import { WareCellPart } from './parts/WareCell';

export default prefab(() => {
  const view = partsOf(BlacksmithDexInfoView);
  return (
    <Page name="BlacksmithDexInfoView">
      <BlacksmithDexInfoView parts={view} />
      <Dialog ref={view.panel} w={600} h={590} close={[BlacksmithDexInfoView, 'onClickClose']}>
        <Title name="wareName" label={view.title} x={300} y={64} size={36} edge={0.22} drop={0} max={470} />
        <WareCellPart cell={view.cell} x={215} y={108} size={170} />
        <HStack x={300} y={320} gap={8}>
          <Icon sprite={view.kindIcon} size={50} />
          <Text label={view.kind} size={28} paint={color.muted} strong />
        </HStack>
        <BalancedText label={view.describe} x={300} y={398} w={480} h={96} size={29} />
        <Flat name="record" ref={view.recordNode} x={36} y={456} w={528} h={84} radius={26} paint="#f6e3b8">
          <HStack x={264} y={42} gap={16}>
            <Text text="TJP_122" size={27} max={370} strong />
            <Title label={view.record} size={36} />
          </HStack>
        </Flat>
      </Dialog>
    </Page>
  );
});
