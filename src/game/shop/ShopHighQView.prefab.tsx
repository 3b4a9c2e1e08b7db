/** A stage for the hero, over a sheet with his name, stars and class. */
import { type Children, type Label, partsOf, prefab, type Ref } from '#engine';
import {
  At,
  Blocker,
  CandyButton,
  color,
  GainButton,
  HStack,
  Icon,
  LowerPaper,
  Page,
  Picture,
  Pulse,
  Row,
  Stars,
  Tag,
  Text,
  Title,
} from '#game/common/widgets';
import { Stage } from './reveal/Entrance';
import { ShopHighQView } from './ShopHighQView';

export const bundles = ['dealing', 'hero', 'icons-cells', 'kit-banners'];

const BUTTON = [324, 112] as const;

/** A word about the hero, such as the class, under its sign. */
const Fact = ({ x, label, children }: { x: number; label: Ref<Label>; children: Children }) => (
  <Row x={x} y={1030} w={216} h={104}>
    <At x={108} y={34}>
      {children}
    </At>
    <Text name="fact" label={label} x={108} y={78} size={23} max={196} anchor="middle" strong />
  </Row>
);

export default prefab(() => {
  const view = partsOf(ShopHighQView);
  return (
    <Page name="ShopHighQView">
      <ShopHighQView parts={view} />
      <Blocker />
      <Stage entrance={view.entrance} />
      <At name="new" ref={view.newNode} x={614} y={346} turn={9} active={false}>
        <Icon path="images/shop/sticker" size={236}>
          <Pulse swell={0.98} seconds={1.2} />
          <Title text="PIC_16" art="images/lettered/PIC_16" w={160} h={100} size={31} />
        </Icon>
      </At>
      <At name="panel" ref={view.bottomNode} active={false}>
        <LowerPaper y={930} />
        <Picture sprite={view.qualityNode} x={135} y={878} w={480} h={104} />
        <Title name="name" label={view.nameLab} x={375} y={920} size={40} max={320} bend={0.0003} />
        <Stars row={view.starNode} x={375} y={994} size={48} />
        <Fact x={39} label={view.typeLab}>
          <Icon sprite={view.typeNode} size={54} />
        </Fact>
        <Fact x={267} label={view.campLab}>
          <Icon sprite={view.campNode} size={54} />
        </Fact>
        <Fact x={495} label={view.sOrLLab2}>
          <Tag label={view.sOrLLab} paint={color.plum} max={150} />
        </Fact>
        <HStack x={375} y={1228} gap={24}>
          <GainButton
            name="share"
            ref={view.shareNode}
            y={-56}
            size={BUTTON}
            text="INVITE_HERO"
            mark="gem"
            amount={{ label: view.shareRwdLab }}
            click={[ShopHighQView, 'onClickShare']}
          />
          <CandyButton
            name="confirm"
            y={-56}
            size={BUTTON}
            text="COMMON_CONFIRM"
            click={[ShopHighQView, 'onClickClose']}
            main
          />
        </HStack>
      </At>
    </Page>
  );
});
