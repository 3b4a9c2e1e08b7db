/** Two doors, each with one of the monsters behind it. */
import { Node, partsOf, prefab, refs } from '#engine';
import {
  At,
  Box,
  CloseButton,
  Figure,
  HStack,
  Icon,
  Page,
  Picture,
  Ribbon,
  Tappable,
  Text,
  Title,
  Veil,
} from '#game/common/widgets';
import { AbyssDiffSelView } from './AbyssDiffSelView';

const DOOR = { w: 344, h: 528 };
const MODES = [
  {
    name: 'normal',
    click: 'onClickNormal',
    path: 'images/abyss/abyss_4',
    guest: { monster: 'gulp', y: 330, scale: 0.6 },
    mark: 'sun',
    title: { text: 'HERO_BUFF_55' },
  },
  {
    name: 'nightmare',
    click: 'onClickDifficult',
    path: 'images/abyss/abyss_5',
    guest: { monster: 'scorch', y: 350, scale: 0.52 },
    mark: 'nightmareMode',
    title: { text: 'HERO_BUFF_56', paint: '#ff684f' },
  },
] as const;

export const bundles = ['icons-modes', 'kit-banners'];

export default prefab(() => {
  const view = partsOf(AbyssDiffSelView);
  const [cards, halos] = [refs(Node, 2), refs(Node, 2)];
  const middleOf = (index: number) => ({ x: 194 + index * 362, y: 730 });
  return (
    <Page name="AbyssDiffSelView">
      <AbyssDiffSelView parts={view} cards={cards} halos={halos} />
      <Veil alpha={0.86} />
      <Box name="effectNode" w={750} h={1334}>
        {MODES.map(({ path }, index) => (
          <At ref={halos[index]} {...middleOf(index)}>
            <Picture path={`${path}_bg`} x={-270} y={-390} w={540} h={780} />
          </At>
        ))}
        <Ribbon x={75} y={262} w={600} h={112} paint="yellow" size={52} text="HERO_BUFF_53" />
        <HStack x={375} y={414} gap={8}>
          <Icon icon="clock" size={46} />
          <Text text="HERO_BUFF_54" size={27} paint="#f4e6ff" strong />
          <Title name="time" label={view.timeLab} size={29} />
        </HStack>
        {MODES.map(({ name, click, path, guest, mark, title }, index) => (
          <At {...middleOf(index)}>
            <At ref={cards[index]}>
              <Tappable name={name} {...DOOR} x={-DOOR.w / 2} y={-DOOR.h / 2} click={[AbyssDiffSelView, click]}>
                <Picture path={path} {...DOOR} />
                <Figure {...guest} x={174} />
                <Icon icon={mark} x={62} y={448} size={74} />
                <Title {...title} x={206} y={448} size={40} max={208} />
              </Tappable>
            </At>
          </At>
        ))}
        <CloseButton x={650} y={170} size={76} click={[AbyssDiffSelView, 'onClickClose']} />
      </Box>
    </Page>
  );
});
