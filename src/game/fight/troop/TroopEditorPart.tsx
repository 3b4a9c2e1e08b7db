/** What the troop editor looks like. */
import { Label, Layout, Node, type Ref, ref, ScrollView, Widget } from '#engine';
import { FilterBar, FilterBarPart } from '#game/common/heroFilter/FilterBar';
import {
  AboveHomeBar,
  Blocker,
  Bottom,
  Candy,
  CandyButton,
  type Click,
  color,
  Flat,
  Line,
  LowerPaper,
  Page,
  RoundButton,
  Scroll,
  Text,
  Title,
  Well,
} from '#game/common/widgets';
import type { PlaceMarks } from './PlaceMarks';
import { LIST_TOP, TroopEditor } from './TroopEditor';
import { TroopPlaces, TroopPlacesPart } from './TroopPlaces';

const LIST = { w: 702, h: 254, bottom: 212 };
const START_BAR = 1226;

interface TroopEditorProps {
  editor: Ref<TroopEditor>;
  battleLine: number;
  marks: Ref<PlaceMarks>;
  start: Click;
  back: Click;
}

export function TroopEditorPart({ editor, battleLine, marks, start, back }: TroopEditorProps) {
  const [count, countSuffix, listWindow, heroList] = [ref(Label), ref(Label), ref(Widget), ref(ScrollView)];
  const [filterBar, places, startButton, lock] = [ref(FilterBar), ref(TroopPlaces), ref(Candy), ref(Node)];
  return (
    <Page name="troopEditor" active={false}>
      <LowerPaper y={796} />
      <Line name="troopCount" x={38} y={834} anchor="start" gap={2}>
        <Text text="BATTLE_TIPS1" size={28} strong />
        <node width={10} />
        <Title label={count} y={-1} size={36} />
        <Title label={countSuffix} string="/5" y={-1} size={36} />
      </Line>
      <RoundButton name="reset" mark="replay" x={668} y={806} size={54} click={[TroopEditor, 'onClickReset']} />
      <Well x={24} y={LIST_TOP} w={LIST.w} h={LIST.h}>
        <Widget ref={listWindow} top={LIST_TOP} bottom={LIST.bottom} />
        <AboveHomeBar />
        <Scroll
          name="heroList"
          scroll={heroList}
          x={3}
          w={LIST.w - 6}
          h={LIST.h}
          radius={22}
          stretch={{ top: 4, bottom: 3 }}
        >
          <Layout type="grid" gapX={11} gapY={22} paddingLeft={11} paddingTop={18} paddingBottom={18} />
        </Scroll>
      </Well>
      <Bottom>
        <AboveHomeBar />
        <FilterBarPart bar={filterBar} y={1174} />
        <Flat x={-5} y={START_BAR} w={760} h={150} paint={color.paper} radius={0} />
        <Flat y={START_BAR - 2} w={750} h={4} paint={color.paperEdge} radius={0} />
        <CandyButton
          name="start"
          candy={startButton}
          x={175}
          y={START_BAR + 9}
          size={[400, 94]}
          text="FIGHT_START"
          click={start}
          main
        />
      </Bottom>
      <Blocker ref={lock} />
      <Bottom>
        <AboveHomeBar />
        <RoundButton name="back" mark="back" x={24} y={START_BAR + 12} size={80} click={back} />
      </Bottom>
      <TroopPlacesPart places={places} marks={marks} y={battleLine} />
      <TroopEditor
        ref={editor}
        {...{ count, countSuffix, listWindow, heroList, filterBar, places, startButton, lock }}
      />
    </Page>
  );
}
