import { Label, Mask, Node, prefab, ref, Sprite } from '#engine';
import { HeroHead, HeroItem } from '#game/common/cells';
import {
  At,
  Box,
  Cells,
  color,
  Dialog,
  Disc,
  Frame,
  Heading,
  Icon,
  light,
  Page,
  Text,
  Title,
} from '#game/common/widgets';
import { BaseContent } from '#game/module/BaseContent';
import { Shelf, shelfHeight, shownEntries } from './parts/entries';
import { SettingCardItem } from './parts/SettingCardItem';
import { SwitchRow } from './parts/SwitchRow';
import { SettingView } from './SettingView';

const WIDTH = 674;
const INNER = { x: 32, w: 610 };
const SHELF_Y = 578;
const CARD = 110;

export default prefab(() => {
  const [nameLab, IdLab, powerLab, curVerLab] = [ref(Label), ref(Label), ref(Label), ref(Label)];
  const [headSpr, teamList] = [ref(Sprite), ref(BaseContent)];
  const entries = shownEntries();
  const foot = SHELF_Y + shelfHeight(entries);
  return (
    <Page name="SettingView">
      <Dialog title="SETTING_INFO" w={WIDTH} h={foot + 90} close={[SettingView, 'onClickClose']}>
        <At name="head" x={110} y={140}>
          <Disc r={73.5} paint={color.ink} />
          <Disc r={68.5} paint={color.yellow} />
          <Disc r={64} paint={color.ink} />
          <Disc r={60} paint={light(color.blue, 0.45)} />
          <At width={120} height={120}>
            <Mask radius={60} />
            <Icon sprite={headSpr} y={2} size={142} />
          </At>
        </At>
        <Title name="name" label={nameLab} x={212} y={104} size={42} anchor="start" max={420} />
        <Text name="id" label={IdLab} x={212} y={152} size={25} paint={color.muted} />
        <Icon icon="fist" x={232} y={194} size={44} />
        <Title name="power" label={powerLab} x={262} y={195} size={32} anchor="start" paint={color.gold} />

        <Heading text="HERO_BUFF_137" x={WIDTH / 2} y={256} w={INNER.w} />
        <Cells cells={teamList} item={<Card />} x={WIDTH / 2} y={284 + CARD / 2} gap={15} />

        <Heading text="HERO_BUFF_138" x={WIDTH / 2} y={446} w={INNER.w} />
        <SwitchRow option="music" mark="music" text="SETTING_MUSIC" x={INNER.x} y={474} />
        <SwitchRow option="effect" mark="sound" text="SETTING_EFFECT" x={INNER.x + 311} y={474} />
        <Shelf entries={entries} x={INNER.x} y={SHELF_Y} w={INNER.w} />
        <Text
          name="version"
          label={curVerLab}
          x={WIDTH / 2}
          y={foot + 22}
          size={22}
          anchor="middle"
          paint={color.muted}
        />
      </Dialog>
      <SettingView {...{ headSpr, nameLab, IdLab, powerLab, curVerLab, teamList }} />
    </Page>
  );
});

function Card() {
  const [head, notHasNode] = [ref(HeroItem), ref(Node)];
  return (
    <Box name="card" w={CARD} h={CARD}>
      <Frame name="notHasNode" ref={notHasNode} size={CARD} q={0}>
        <Icon icon="plus" x={62} y={61} size={70} />
      </Frame>
      <HeroHead name="hasNode" item={head} size={CARD} active={false} />
      <SettingCardItem head={head} notHasNode={notHasNode} />
    </Box>
  );
}
