/** A chapter's host in the light, over a ribbon with the prize and the list of goals. */
import { partsOf, prefab } from '#engine';
import {
  At,
  Bob,
  Box,
  CandyButton,
  CloseButton,
  color,
  Disc,
  Figure,
  Halo,
  Icon,
  List,
  Page,
  Paper,
  Paragraph,
  Rays,
  Ribbon,
  Slab,
  Tappable,
  Title,
  Veil,
} from '#game/common/widgets';
import { GoalRow } from './goals/StatueBarrierItem';
import { StatueView } from './StatueView';

const BUTTON = { x: 195, y: 1150, size: [360, 112] } as const;

export const bundles = ['icons-cells', 'icons-goods', 'kit-banners'];

export default prefab(() => {
  const view = partsOf(StatueView);
  return (
    <Page name="StatueView">
      <StatueView parts={view} />
      <Veil alpha={0.86} />
      <Box name="effectNode" w={750} h={1334}>
        <Rays x={375} y={350} r={620} paint="#8a62d6" count={16} opacity={140} />
        <Disc x={375} y={370} r={230} paint="#b48cf0" opacity={128} />
        <Figure ref={view.hostNode} skeleton={view.spine} x={375} y={552} scale={1.16} />
        <Icon sprite={view.prize} x={510} y={380} size={210} turn={10} active={false}>
          <Bob height={10} seconds={1.2} />
        </Icon>
        <Tappable
          name="preview"
          ref={view.heroNode}
          x={416}
          y={262}
          w={310}
          h={153}
          click={[StatueView, 'onClickPreview']}
          active={false}
        >
          <Slab x={2.5} y={2.5} w={305} h={148} radius={30} paint={color.paper} cutY={8} deep="#e2b36c" />
          <Title text="HERO_406" x={24} y={38} size={29} max={210} anchor="start" paint={color.ink} edge={0} drop={0} />
          <Paragraph text="STATUE_TASK_7" x={24} y={78} w={262} h={68} size={23} paint="#8a5a44" strong />
          <Icon icon="search" x={266} y={40} size={48} />
        </Tappable>
        <Paper x={46} y={620} w={658} h={500} />
        <List
          list={view.listView}
          item={<GoalRow />}
          x={74}
          y={690}
          w={602}
          h={396}
          top={12}
          bottom={8}
          spacing={8}
          radius={22}
        />
        <Ribbon x={25} y={524} w={700} h={138} paint="red" />
        <Title name="headline" label={view.descText} x={375} y={560} size={36} max={480} />
        <Title label={view.prizeText} x={375} y={610} size={40} max={500} paint="#fff371" ink="#7b3b18" />
        <CloseButton ref={view.closeNode} x={652} y={470} click={[StatueView, 'onClickClose']} />
        <CandyButton
          {...BUTTON}
          name="go"
          ref={view.guideItem1}
          mark="battle"
          text="TASK_GO"
          click={[StatueView, 'onClickJump']}
          main
        />
        <At ref={view.getNode}>
          <Halo x={BUTTON.x} y={BUTTON.y} w={360} h={112} />
          <CandyButton
            {...BUTTON}
            name="claim"
            ref={view.guideItem2}
            mark="gift"
            text="COMMON_GET_RWD"
            click={[StatueView, 'onClickGet']}
            main
          />
        </At>
      </Box>
    </Page>
  );
});
