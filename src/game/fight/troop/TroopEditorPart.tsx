/** What the troop editor looks like. */
import { DESIGN_HEIGHT, Layout, partsOf, type Ref, refs, Widget } from '#engine';
import { FilterBarPart } from '#game/common/heroFilter/FilterBar';
import {
  AboveHomeBar,
  At,
  Blocker,
  Bottom,
  CandyButton,
  Chip,
  Choice,
  type Click,
  color,
  Flat,
  HStack,
  LowerPaper,
  Page,
  RoundButton,
  Scroll,
  Text,
  Title,
  Well,
} from '#game/common/widgets';
import { LIST_TOP, TroopEditor } from './TroopEditor';

const LIST = { w: 702, bottom: 200, bottomWithoutFilters: 133 };
const TABS = { most: 3, x: 300, w: 114, step: 119 };
const START_BAR = 1226;

interface TroopEditorProps {
  editor: Ref<TroopEditor>;
  start: Click;
  /** Left out, the screen has a way back of its own. */
  back?: Click;
  withoutFilters?: boolean;
}

export function TroopEditorPart({ editor, start, back, withoutFilters }: TroopEditorProps) {
  const own = partsOf(TroopEditor);
  const tabs = refs(Choice, TABS.most);
  const bottom = withoutFilters ? LIST.bottomWithoutFilters : LIST.bottom;
  const h = DESIGN_HEIGHT - LIST_TOP - bottom;
  return (
    <Page name="troopEditor" active={false}>
      <LowerPaper y={796} />
      <HStack name="troopCount" x={38} y={831} anchor="start" gap={2}>
        <Text text="BATTLE_TIPS1" size={28} max={140} strong />
        <node width={10} />
        <Title label={own.count} y={-1} size={36} />
        <Title label={own.countSuffix} y={-1} size={36} />
      </HStack>
      {tabs.map((choice, team) => (
        <Chip
          name={`team${team}`}
          choice={choice}
          x={TABS.x + team * TABS.step}
          y={802}
          w={TABS.w}
          text="FIGHT_TEAM"
          values={{ 1: team + 1 }}
          click={[TroopEditor, 'onClickTeam', `${team}`]}
        />
      ))}
      <RoundButton name="reset" mark="replay" x={668} y={804} size={54} click={[TroopEditor, 'onClickReset']} />
      <Well x={24} y={LIST_TOP} w={LIST.w} h={h}>
        <Widget ref={own.listWindow} top={LIST_TOP} bottom={bottom} />
        <AboveHomeBar />
        <Scroll
          name="heroList"
          scroll={own.heroList}
          x={3}
          w={LIST.w - 6}
          h={h}
          radius={22}
          stretch={{ top: 4, bottom: 3 }}
        >
          <Layout ref={own.grid} type="grid" gapX={11} paddingLeft={11} paddingTop={15} />
        </Scroll>
      </Well>
      <Bottom>
        <AboveHomeBar />
        <At active={!withoutFilters}>
          <FilterBarPart bar={own.filterBar} y={1180} />
        </At>
        <Flat x={-5} y={START_BAR} w={760} h={150} paint={color.paper} radius={0} />
        <Flat y={START_BAR - 2} w={750} h={4} paint={color.paperEdge} radius={0} />
        <CandyButton
          name="start"
          candy={own.startButton}
          x={175}
          y={START_BAR + 9}
          size={[400, 94]}
          label={own.startLabel}
          click={start}
          main
        />
      </Bottom>
      <Blocker ref={own.lock} />
      <Bottom>
        <AboveHomeBar />
        {back && <RoundButton name="back" mark="back" x={24} y={START_BAR + 12} size={80} click={back} />}
      </Bottom>
      <TroopEditor ref={editor} parts={own} tabs={tabs} />
    </Page>
  );
}
