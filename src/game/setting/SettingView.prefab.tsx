/** The settings dialog under the player's card. */
import { Node, partsOf, prefab, ref } from '#engine';
import { HeroHead } from '#game/common/cells';
import { RoundHead } from '#game/common/menu/RoundHead';
import {
  Box,
  CandyButton,
  Cells,
  color,
  Dialog,
  Frame,
  Heading,
  HStack,
  Icon,
  Page,
  RoundButton,
  Tappable,
  Text,
  Title,
} from '#game/common/widgets';
import { isMiniGame } from '#game/platform/Platform';
import { Shelf, shelfHeight, shownEntries } from './parts/entries';
import { Link } from './parts/Link';
import { SettingCardItem } from './parts/SettingCardItem';
import { SwitchRow } from './parts/SwitchRow';
import { SettingView } from './SettingView';

const WIDTH = 674;
const INNER = { x: 32, w: 610 };
const SHELF_Y = 596;
const CARD = 110;

export default prefab(() => {
  const view = partsOf(SettingView);
  // In a mini-game the host gives the name and the picture, so the player cannot change them here.
  const canChange = !isMiniGame();
  const updateBtn = canChange ? undefined : ref(Node);
  const entries = shownEntries();
  const foot = SHELF_Y + shelfHeight(entries);
  return (
    <Page name="SettingView">
      <Dialog title="SETTING_INFO" w={WIDTH} h={foot + 146} close={[SettingView, 'onClickClose']}>
        <Tappable name="titleTap" x={137} y={-38} w={400} h={84} click={[SettingView, 'onTitleClick']} />
        <Tappable
          name="changeHeadBtn"
          x={36}
          y={72}
          w={158}
          h={154}
          click={canChange ? [SettingView, 'onClickChangeHead'] : undefined}
        >
          <RoundHead sprite={view.headSpr} x={74} y={74} size={148} />
          {canChange && <RoundButton mark="pencil" x={100} y={92} size={58} />}
        </Tappable>
        <HStack x={212} y={110} gap={20} anchor="start">
          <Title name="name" label={view.nameLab} size={42} max={canChange ? 274 : 420} />
          {canChange && (
            <CandyButton
              name="changeNameBtn"
              y={-26}
              size={[136, 56]}
              paint="blue"
              text="SETTING_CHANGE_NAME"
              click={[SettingView, 'onClickChangeName']}
            />
          )}
        </HStack>
        <Text name="id" label={view.IdLab} x={212} y={158} size={25} paint={color.muted} />
        <HStack x={210} y={200} gap={8} anchor="start">
          <Icon icon="fists" size={48} />
          <Title name="power" label={view.powerLab} size={32} paint={color.gold} />
          <Text text="MINING_TIPS21" size={24} max={190} paint={color.muted} strong />
        </HStack>

        <Heading text="HERO_BUFF_137" x={WIDTH / 2} y={262} w={INNER.w} />
        <Cells cells={view.teamList} item={<Card />} x={WIDTH / 2} y={304 + CARD / 2} gap={15} />

        <Heading text="HERO_BUFF_138" x={WIDTH / 2} y={462} w={INNER.w} />
        <SwitchRow option="music" mark="music" text="SETTING_MUSIC" x={INNER.x} y={492} />
        <SwitchRow option="effect" mark="sound" text="SETTING_EFFECT" x={INNER.x + 311} y={492} />
        <Shelf entries={entries} x={INNER.x} y={SHELF_Y} w={INNER.w} plates={{ updateBtn }} />
        <Link
          name="privacy"
          text="HERO_BUFF_142"
          x={200}
          y={foot + 30}
          max={250}
          click={[SettingView, 'onClickPrivacy']}
        />
        <Link
          name="agreement"
          text="SETTING_USER"
          x={474}
          y={foot + 30}
          max={250}
          click={[SettingView, 'onClickUserAgree']}
        />
        <Text
          name="version"
          label={view.curVerLab}
          x={WIDTH / 2}
          y={foot + 84}
          size={22}
          anchor="middle"
          paint={color.muted}
        />
      </Dialog>
      <SettingView parts={view} updateBtn={updateBtn} />
    </Page>
  );
});

function Card() {
  const parts = partsOf(SettingCardItem);
  return (
    <Box name="card" w={CARD} h={CARD}>
      <Frame name="notHasNode" ref={parts.notHasNode} size={CARD} q={0}>
        <Icon icon="heroes" x={62} y={61} size={70} opacity={70} />
      </Frame>
      <HeroHead name="hasNode" item={parts.head} size={CARD} active={false} />
      <SettingCardItem parts={parts} />
    </Box>
  );
}
