/** The fight screen, from the land at the back to the notices in front. */
import { BlockInput, Fill, Node, prefab, ref } from '#engine';
import { BattleField } from '#game/battle/view/BattleField';
import { Scenery } from '#game/common/scenery/Scenery';
import { AboveHomeBar, At, Bottom, Page, RoundButton, SlideIn } from '#game/common/widgets';
import { LineNotice, LineNoticePart } from '#game/fight/ending/LineNotice';
import { LosePanel, LosePanelPart } from '#game/fight/ending/LosePanel';
import { WinPanel, WinPanelPart } from '#game/fight/ending/WinPanel';
import { HeadRow } from '#game/fight/hud/HeadRow';
import { ScoreBoard, ScoreBoardPart } from '#game/fight/hud/ScoreBoard';
import { SpeedButton, SpeedSwitch } from '#game/fight/hud/SpeedSwitch';
import { StartBanner, StartBannerPart } from '#game/fight/hud/StartBanner';
import { PlaceMarks, PlaceMarksPart } from '#game/fight/troop/PlaceMarks';
import { TroopEditor } from '#game/fight/troop/TroopEditor';
import { TroopEditorPart } from '#game/fight/troop/TroopEditorPart';
import { FightView } from './FightView';

const BATTLE_LINE = 740;
/** Until the land has loaded. */
const SKY = '#9fdcf8';

export const bundles = ['fight', 'heads-foes'];

export default prefab(() => {
  const [scenery, field, board, editor] = [ref(Scenery), ref(BattleField), ref(ScoreBoard), ref(TroopEditor)];
  const [heads, speed, exitButton, banner] = [ref(HeadRow), ref(SpeedSwitch), ref(Node), ref(StartBanner)];
  const [winPanel, losePanel, notice] = [ref(WinPanel), ref(LosePanel), ref(LineNotice)];
  const [marks, modeHud, modePage] = [ref(PlaceMarks), ref(Node), ref(Node)];
  const close = [FightView, 'onClickClose'] as const;
  const ending = { close, statistics: [FightView, 'onClickBattleResult'] as const };
  return (
    <Page name="FightView">
      <SlideIn />
      <BlockInput />
      <Fill color={SKY} />
      <At x={375} y={667}>
        <Scenery ref={scenery} />
      </At>
      <PlaceMarksPart marks={marks} x={375} y={BATTLE_LINE} />
      <At name="field" x={375} y={BATTLE_LINE}>
        <BattleField ref={field} />
      </At>
      <ScoreBoardPart board={board} />
      <Bottom>
        <AboveHomeBar />
        <At name="heads" x={375} y={1058}>
          <HeadRow ref={heads} />
        </At>
        <RoundButton name="exit" ref={exitButton} mark="exit" x={24} y={1236} size={80} click={close} />
        <SpeedButton speed={speed} x={578} y={1236} />
      </Bottom>
      <TroopEditorPart
        editor={editor}
        battleLine={BATTLE_LINE}
        marks={marks}
        start={[FightView, 'onClickStart']}
        back={close}
      />
      <Page ref={modeHud} />
      <StartBannerPart banner={banner} />
      <WinPanelPart {...ending} panel={winPanel} goOn={[FightView, 'onClickNext']} />
      <LosePanelPart
        {...ending}
        panel={losePanel}
        goOn={[FightView, 'onClickRestart']}
        follow={(advice) => [FightView, 'onClickBattleBarrierLose', advice]}
      />
      <Page ref={modePage} />
      <LineNoticePart notice={notice} retry={[FightView, 'onClickRetry']} leave={close} />
      <FightView
        {...{ scenery, field, board, editor, heads, speed, exitButton, banner, winPanel, losePanel, notice }}
        {...{ modeHud, modePage }}
      />
    </Page>
  );
});
