/** The division under the evening sky, and the group on a sheet below it. */
import { partsOf, prefab } from '#engine';
import { ChestTip } from '#game/common/cells';
import { Narrator } from '#game/common/Narrator';
import { Scenery } from '#game/common/scenery/Scenery';
import {
  At,
  BalancedText,
  BelowNotch,
  Blocker,
  Box,
  color,
  Dialog,
  Entry,
  Icon,
  LowerPaper,
  Note,
  Page,
  PageHead,
  ruleColumn,
  Scroll,
  SlideIn,
  TapAnywhere,
  TimeLeft,
  Title,
  Top,
} from '#game/common/widgets';
import { ExBaseList } from '#game/module/ExBaseList';
import { AirshipFigure } from './boss/Airship';
import { LeagueRow } from './boss/NewYearBossRanksItem';
import { NewYearBossRanksView as View } from './NewYearBossRanksView';

export const bundles = ['scenery-dusk', 'island-league', 'island-board'];

const RULES = ['CJ_HD79', 'CJ_HD80', 'CJ_HD81', 'CJ_HD82', 'CJ_HD83'];
const RULES_HEIGHT = 440;
const LIST_TOP = 424;

export default prefab(() => {
  const list = partsOf(ExBaseList);
  const view = partsOf(View);
  const row = <LeagueRow />;
  return (
    <Page name="NewYearBossRanksView">
      <View parts={view} />
      <SlideIn />
      <Blocker />
      <Top>
        <BelowNotch />
        <At x={375} y={667}>
          <Scenery place="dusk" />
        </At>
        <PageHead text="CJ_HD69" room={520} back={[View, 'onClickClose']} help={[View, 'onClickBtnHelp']} />
        <Icon sprite={view.IconNode} x={214} y={226} size={156} />
        <Title name="division" label={view.GradeLab} x={304} y={224} size={48} anchor="start" max={300} />
        <Entry name="rewards" mark="present" text="COMMON_RWD" x={650} y={170} click={[View, 'onClickBtnRwd']} />
        <TimeLeft text="HERO_BUFF_54" time={view.RemainLab} x={375} y={326} anchor="middle" />
        <LowerPaper y={396} />
        <At name="nobody" ref={view.NullRank}>
          <AirshipFigure x={368} y={720} />
          <BalancedText text="CJ_HD73" x={375} y={1060} w={520} size={29} paint={color.muted} strong />
        </At>
      </Top>
      <At active={false}>{row}</At>
      <Scroll
        scroll={list.scrollView}
        content={list.content}
        x={24}
        y={LIST_TOP}
        w={702}
        h={1334 - LIST_TOP}
        stretch={{ top: LIST_TOP, bottom: 0 }}
        fitsEdges
      />
      <ExBaseList ref={view.RankList} item={row} parts={list} top={8} bottom={30} />
      <TapAnywhere ref={view.tipCloser} active={false} click={[View, 'onClickBtnCloseRwdTip']} />
      <ChestTip tip={view.tip} />
      <Page name="rules" ref={view.HelpInfo} active={false}>
        <Dialog w={660} h={540} y={280} title="YIXZH_11" close={[View, 'onClickBtnTipClose']}>
          <Box y={56} w={660} h={RULES_HEIGHT}>
            {ruleColumn(RULES, RULES_HEIGHT, { x: 78, w: 540 })}
          </Box>
          <At x={150} y={930}>
            <Narrator ref={view.assistant} />
          </At>
          <Note text="GUIDE_ROLE" x={150} y={940} size={28} />
        </Dialog>
      </Page>
    </Page>
  );
});
