/** A list of goods and their chances. */
import { partsOf, prefab } from '#engine';
import { BalancedText, Dialog, Frame, Icon, List, Page, Row, Text, Well } from '#game/common/widgets';
import { ShopArtifactRateItem, ShopArtifactRateView } from './ShopArtifactRateView';

function Rate() {
  const item = partsOf(ShopArtifactRateItem);
  return (
    <Row name="rate" w={528} h={106}>
      <ShopArtifactRateItem parts={item} />
      <Frame x={12} y={9} size={82} sprite={item.bgNode}>
        <Icon sprite={item.sprNode} x={62} y={62} size={88} />
      </Frame>
      <BalancedText label={item.descLab} x={112} y={50} w={270} h={84} size={26} anchor="start" />
      <Text name="weight" label={item.weightLab} x={506} y={50} size={29} anchor="end" strong />
    </Row>
  );
}

export default prefab(() => {
  const view = partsOf(ShopArtifactRateView);
  return (
    <Page name="ShopArtifactRateView">
      <ShopArtifactRateView parts={view} />
      <Dialog h={844} title="HERO_BUFF_443" close={[ShopArtifactRateView, 'onClickClose']}>
        <Well x={32} y={70} w={556} h={722}>
          <List list={view.listView} item={<Rate />} x={14} y={5} w={528} h={714} spacing={10} top={12} bottom={12} />
        </Well>
      </Dialog>
    </Page>
  );
});
