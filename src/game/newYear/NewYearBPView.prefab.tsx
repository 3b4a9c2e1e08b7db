/** A hungry chest on its island, and the list of levels below. */
import { partsOf, prefab } from '#engine';
import { EventGround, LevelStar, PassList, PassRow } from '#game/common/events';
import { LIST_BUNDLES } from '#game/common/festival/ListDialog';
import {
  Bar,
  BelowNotch,
  CandyButton,
  DoneMark,
  Figure,
  LowerPaper,
  Page,
  PageHead,
  Picture,
  SlideIn,
  TimeLeft,
  Top,
} from '#game/common/widgets';
import { NewYearBPItem, NewYearBPView } from './NewYearBPView';

export const bundles = [...LIST_BUNDLES, 'pass', 'festival-island', 'scenery-dusk'];

export default prefab(() => {
  const view = partsOf(NewYearBPView);
  const button = { y: 422, size: [320, 84] } as const;
  return (
    <Page name="NewYearBPView">
      <NewYearBPView parts={view} />
      <SlideIn />
      <EventGround place="dusk" floor="#fbf4ff" />
      <Top>
        <BelowNotch />
        <Picture path="images/festival/islet" x={476} y={318} w={272} h={182} />
        <Figure monster="chomps" x={612} y={352} scale={0.9} flip />
        <PageHead text="CJ_HD38" back={[NewYearBPView, 'onClickClose']} room={400} />
        <TimeLeft text="HERO_BUFF_209" values={{ 1: '' }} time={view.RemainLab} x={24} y={152} />
        <Bar name="score" x={92} y={294} w={372} h={44} paint="yellow" bar={view.ScoreProgress} label={view.ScoreLab} />
        <LevelStar name="grade" ref={view.LvNode} label={view.LvLab} x={78} y={312} size={108} />
        <LowerPaper y={396} />
        <CandyButton
          name="tasks"
          x={22}
          {...button}
          paint="blue"
          mark="tasks"
          text="CJ_HD41"
          dot={view.TaskDot}
          click={[NewYearBPView, 'onClickBtnTask']}
        />
        <CandyButton
          name="unlock"
          ref={view.unlockButton}
          x={408}
          {...button}
          mark="unlock"
          text="christma_53"
          textSize={28}
          click={[NewYearBPView, 'onClickBtnUnlock']}
        />
        <DoneMark name="owned" ref={view.ownedMark} text="SHOP_FUFEI27" x={573} y={462} size={30} />
      </Top>
      <PassList ladder={view.ladder} item={<PassRow item={(parts) => <NewYearBPItem {...parts} />} />} y={520} />
    </Page>
  );
});
