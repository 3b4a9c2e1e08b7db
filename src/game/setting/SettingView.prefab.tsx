/** The settings dialog under the player's card. */
import { Label, Node, prefab, ref, Sprite } from '#engine';
import { HeroHead, HeroItem } from '#game/common/cells';
import { RoundHead } from '#game/common/menu/RoundHead';
import { Box, Cells, color, Dialog, Frame, Heading, Icon, Page, Text, Title } from '#game/common/widgets';
import { BaseContent } from '#game/module/BaseContent';
import { Shelf, shelfHeight, shownEntries } from './parts/entries';
import { SettingCardItem } from './parts/SettingCardItem';
import { SwitchRow } from './parts/SwitchRow';
import { SettingView } from './SettingView';

const WIDTH = 674;
const INNER = { x: 32, w: 610 };
const SHELF_Y = 596;
const CARD = 110;

export default prefab(() => {
  const [nameLab, IdLab, powerLab, curVerLab] = [ref(Label), ref(Label), ref(Label), ref(Label)];
  const [headSpr, teamList] = [ref(Sprite), ref(BaseContent)];
  const entries = shownEntries();
  const foot = SHELF_Y + shelfHeight(entries);
  return (
    <Page name="SettingView">
      <Dialog title="SETTING_INFO" w={WIDTH} h={foot + 90} close={[SettingView, 'onClickClose']}>
        <RoundHead sprite={headSpr} x={110} y={146} size={148} />
        <Title name="name" label={nameLab} x={212} y={110} size={42} anchor="start" max={420} />
        <Text name="id" label={IdLab} x={212} y={158} size={25} paint={color.muted} />
        <Icon icon="fist" x={232} y={200} size={44} />
        <Title name="power" label={powerLab} x={262} y={201} size={32} anchor="start" paint={color.gold} />

        <Heading text="HERO_BUFF_137" x={WIDTH / 2} y={262} w={INNER.w} />
        <Cells cells={teamList} item={<Card />} x={WIDTH / 2} y={304 + CARD / 2} gap={15} />

        <Heading text="HERO_BUFF_138" x={WIDTH / 2} y={462} w={INNER.w} />
        <SwitchRow option="music" mark="music" text="SETTING_MUSIC" x={INNER.x} y={492} />
        <SwitchRow option="effect" mark="sound" text="SETTING_EFFECT" x={INNER.x + 311} y={492} />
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
        <Icon icon="heroes" x={62} y={61} size={70} opacity={70} />
      </Frame>
      <HeroHead name="hasNode" item={head} size={CARD} active={false} />
      <SettingCardItem head={head} notHasNode={notHasNode} />
    </Box>
  );
}
