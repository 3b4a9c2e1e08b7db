/** The dialog of the chest with the idle income. */
import { type Label, type Node, partsOf, prefab, type Ref } from '#engine';
import { Goods } from '#game/common/cells';
import { LandWindow } from '#game/common/scenery/LandWindow';
import {
  At,
  Box,
  CandyButton,
  color,
  Dialog,
  Disc,
  Icon,
  List,
  Page,
  RoundButton,
  Row,
  Slab,
  Sparks,
  Text,
  Title,
  Well,
} from '#game/common/widgets';
import { IdleChest } from './home/strip/IdleChest';
import { EmptyPlace } from './idle/EmptyPlace';
import { OnhookItem } from './idle/OnhookItem';
import { OnhookView } from './OnhookView';

export const bundles = ['home'];

const CELL = 106;
const CHEST = { picture: 256, feet: 86 };

export default prefab(() => {
  const view = partsOf(OnhookView);
  return (
    <Page name="OnhookView">
      <Dialog y={176} w={650} h={980} title="ONHOOK_RWD" close={[OnhookView, 'onClickClose']}>
        <LandWindow land={view.land} x={35} y={62} w={580} h={300} />
        <Chest chest={view.chest} />
        <RoundButton name="preview" mark="search" x={524} y={266} size={76} click={[OnhookView, 'onClickPreview']} />
        <Slab x={205} y={340} w={240} h={54} paint={color.slate} radius={26} cutY={5}>
          <Icon icon="clock" x={32} y={26} size={46} />
          <Title name="time" label={view.timeLab} x={136} y={26} size={30} edge={0.12} drop={0} />
        </Slab>
        <Text text="ONHOOK_PROP_ADD" x={325} y={434} anchor="middle" strong />
        <Rate name="goldRate" x={35} mark="gold" label={view.coinLab} />
        <Rate name="expRate" x={331} mark="experience" label={view.expLab} />
        <Well x={35} y={544} w={580} h={262} />
        <List
          list={view.grid}
          item={<Place />}
          x={39}
          y={548}
          w={572}
          h={254}
          spacingX={5}
          spacingY={5}
          top={18}
          grid
          isCentered
        />
        <CandyButton
          name="quick"
          text="ONHOOK_QUICK"
          x={35}
          y={834}
          size={[268, 96]}
          paint="blue"
          click={[OnhookView, 'onClickQuick']}
        />
        <CandyButton
          name="collect"
          text="ONHOOK_COLLECTION"
          x={315}
          y={826}
          size={[300, 108]}
          click={[OnhookView, 'onClickGet']}
          main
        />
      </Dialog>
      <OnhookView parts={view} />
    </Page>
  );
});

function Chest({ chest }: { chest: Ref<IdleChest> }) {
  const own = partsOf(IdleChest);
  return (
    <At x={325} y={226} scale={1.3}>
      <Disc y={88} r={104} ry={17} paint={color.ink} opacity={51} />
      <Sparks
        ref={own.riches}
        places={[
          [-126, -50, 14],
          [124, -72, 17],
          [-150, 30, 10],
        ]}
      />
      <At ref={own.body} y={CHEST.feet}>
        <Icon sprite={own.belly} y={-CHEST.feet} size={CHEST.picture} />
        <At y={-CHEST.feet}>
          <Icon ref={own.lid} path="images/home/chest-lid" size={CHEST.picture} />
          <Icon path="images/home/chest-front" size={CHEST.picture} />
        </At>
      </At>
      <IdleChest ref={chest} parts={own} />
    </At>
  );
}

function Rate({ name, x, mark, label }: { name: string; x: number; mark: string; label: Ref<Label> }) {
  return (
    <Row name={name} x={x} y={460} w={284} h={58} radius={24}>
      <Icon icon={mark} x={36} y={27} size={50} />
      <Text label={label} x={70} y={27} max={190} strong />
    </Row>
  );
}

function Place() {
  const parts = partsOf(OnhookItem);
  const badge = (name: string, node: Ref<Node>, paint: string, word: string) => (
    <Slab name={name} ref={node} x={-5} y={-5} w={54} h={29} paint={paint} radius={13} cutY={4} width={4}>
      <Title string={word} x={27} y={14} size={20} edge={0.16} drop={0} />
    </Slab>
  );
  return (
    <EmptyPlace size={CELL}>
      <Box name="earned" ref={parts.earned} w={CELL} h={CELL}>
        <Goods item={parts.goods} size={CELL} />
        {badge('vip', parts.vipNode, color.yellow, 'VIP')}
        {badge('valdor', parts.valdorNode, color.violet, 'V+')}
      </Box>
      <OnhookItem parts={parts} />
    </EmptyPlace>
  );
}
