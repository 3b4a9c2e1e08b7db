/** What the page of quests looks like. */
import { Label, Node, partsOf, type Ref, refs, Sprite } from '#engine';
import { ChestTip } from '#game/common/cells';
import {
  At,
  Bar,
  Countdown,
  color,
  HStack,
  Icon,
  List,
  Page,
  Paper,
  Plate,
  RedDot,
  Row,
  TapAnywhere,
  Tappable,
  Text,
  Title,
  Top,
} from '#game/common/widgets';
import { LIST_BOTTOM, SHEET } from '../layout';
import { QuestPage } from './QuestPage';
import { ScoreBoxes } from './ScoreBoxes';
import { QuestRow } from './TaskItem';

const TRACK = { x: 94, y: 94, w: 536 };
const BOXES = 5;
const LIST_TOP = 552;

export function QuestSheet({ page }: { page: Ref<QuestPage> }) {
  const boxes = partsOf(ScoreBoxes);
  const sheet = partsOf(QuestPage);
  const [slots, dots, chests, needs] = [refs(Node, BOXES), refs(Node, BOXES), refs(Sprite, BOXES), refs(Label, BOXES)];
  return (
    <Page name="quests">
      <QuestPage ref={page} parts={sheet} />
      <Top>
        <Paper {...SHEET} y={308} />
      </Top>
      <Page ref={sheet.content}>
        <ScoreBoxes ref={sheet.boxes} parts={boxes} slots={slots} chests={chests} needs={needs} dots={dots} />
        <List
          list={sheet.list}
          item={<QuestRow />}
          x={36}
          y={LIST_TOP}
          w={678}
          h={664}
          top={4}
          bottom={40}
          spacing={8}
          stretch={{ top: LIST_TOP, bottom: LIST_BOTTOM }}
        />
        <Top>
          <Row name="taskBoxNode" ref={boxes.panel} x={36} y={330} w={678} h={158} paint="#fff0b8">
            <Bar x={TRACK.x - 22} y={TRACK.y} w={TRACK.w + 22} h={30} paint="yellow" bar={boxes.bar} />
            <Icon icon="star" x={52} y={TRACK.y + 12} size={92} />
            <Title name="score" label={boxes.totalLab} x={52} y={TRACK.y + 16} size={32} />
            {slots.map((slot, index) => (
              <Tappable
                name={`box${index + 1}`}
                ref={slot}
                x={TRACK.x + (TRACK.w * (index + 1)) / BOXES - 62}
                y={12}
                w={100}
                h={134}
                click={[ScoreBoxes, 'onClickBox', String(index + 1)]}
              >
                <Icon sprite={chests[index]} x={50} y={50} size={index === BOXES - 1 ? 92 : 78} />
                <Title label={needs[index]} x={50} y={116} size={25} />
                <RedDot ref={dots[index]} x={86} y={16} />
              </Tappable>
            ))}
          </Row>
          <Plate x={375} y={521} h={46} padding={10}>
            <HStack gap={6}>
              <Icon icon="clock" size={40} />
              <Text name="timeLeft" size={25} paint={color.paper} rich strong>
                <Countdown ref={sheet.countdown} />
              </Text>
              <At width={6} />
            </HStack>
          </Plate>
        </Top>
        <Page name="fullBtn" ref={boxes.fullBtn} active={false}>
          <TapAnywhere click={[ScoreBoxes, 'onClickFullBtn']} />
          <ChestTip tip={boxes.tip} />
        </Page>
      </Page>
    </Page>
  );
}
