/** The fight for the current stage of the normal track. */
import type { Fight } from '#game/battle/rules/Fight';
import { landOf } from '#game/common/scenery/places';
import { BATTLE_TYPE } from '#game/data/Const';
import { Data } from '#game/data/Data';
import { isGuide } from '#game/data/guideProgress';
import { ENEMY } from '#game/data/recordShapes';
import type { FightControls, FightModeMaker, Sequel } from '#game/fight/FightMode';
import { checkOf, endReport } from '#game/fight/requests/endReport';
import { mainTroop } from '#game/fight/requests/mainTroop';
import { i18n } from '#game/i18n/i18n';
import { Toast } from '#game/module/Toast';
import { ViewType } from '#game/module/ViewType';
import { tgaLog } from '#game/network/analytics';
import { expecting } from '#game/network/expecting';
import { Http } from '#game/network/Http';
import { ServerMsg } from '#game/network/ServerMsg';
import { rewardsOfRow } from '#game/rules/rewards';
import { endGuidedFight, fieldGuidedTroop, isHeldByGuide, revealGuidedHero } from './guidedFight';
import { beatenBoss, currentStageRow } from './home/campaign';
import STAGE_END from './stage.end';

export const fightMode: FightModeMaker = (screen) => {
  const troop = mainTroop();
  return {
    ...troop,
    battleType: BATTLE_TYPE.BARRIER,
    ownScreen: ViewType.BattleView,
    // In the tutorial the hand points at the start button again as soon as a start has failed.
    startsAgainAfter: isGuide() ? 0 : undefined,

    prepare(start) {
      troop.prepare(start);
      fieldGuidedTroop(troop.teams.troop);
    },
    title: () => `${i18n.t('BARRIER_DESC')}${Data.barrierData.map}-${Data.barrierData.largeLevel}`,
    land: () => landOf(currentStageRow()?.baseMap ?? 1),
    fetchEnemy: (done, failed) => Http._ins.getReq(ServerMsg.barrier_show, '', expecting(ENEMY, done), failed),
    reportOf: (fight) => reportOf(fight, screen),
    admitsNext,

    admitsLeaving() {
      if (isHeldByGuide()) Toast.show(i18n.t('COMMON_GUIDING'));
      return !isHeldByGuide();
    },
  };
};

function reportOf(fight: Fight, screen: FightControls) {
  const win = Boolean(fight.outcome?.win);
  const stage = currentStageRow();
  if (win) endGuidedFight();
  return endReport(STAGE_END, {
    win,
    body: `win=${win}&id=${Data.barrierData.id}&check=${checkOf(fight)}`,
    lostAnswer: { rewards: stage && rewardsOfRow(stage) },
    offers: ({ rewards }) => ({
      boss: beatenBoss(),
      sequel: sequel(),
      offersRestart: Data.barrierData.id > Data.constConfig.continuityBattle,
      onTap() {
        revealGuidedHero(rewards);
        screen.leave();
      },
    }),
  });
}

function sequel(): Sequel {
  const { id, next, full } = Data.barrierData;
  if (next || full || id <= Data.constConfig.continuityBattle || neededLevel() > Data.TeamData.level) return 'none';
  return id > Data.constConfig.automaticBattle ? 'byItself' : 'byButton';
}

function admitsNext() {
  if (neededLevel() <= Data.TeamData.level) return true;
  Toast.show(i18n.t('BARRIER_TEAMLV_LESS', { 1: neededLevel() }));
  tgaLog('grade_check', { hero_grade: Data.TeamData.level, barrier_id: Data.barrierData.id });
  return false;
}

const neededLevel = () => currentStageRow()?.teamLevel ?? 0;
