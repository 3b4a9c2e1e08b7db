/** The fight for the current stage of the normal track. */
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import type { Fight } from '#game/battle/rules/Fight';
import { landOf } from '#game/common/scenery/places';
import { BATTLE_TYPE } from '#game/data/Const';
import { Data } from '#game/data/Data';
import { ENEMY } from '#game/data/recordShapes';
import type { Enemy } from '#game/data/records';
import type { FightControls, FightModeMaker, Sequel } from '#game/fight/FightMode';
import { checkOf, END_FIELDS, type EndPoint, endReport, sendKeptWin } from '#game/fight/requests/endReport';
import { mainTroop } from '#game/fight/requests/mainTroop';
import { chooseDoubleSpeedIfJustUnlocked } from '#game/fight/speed';
import { i18n } from '#game/i18n/i18n';
import { Toast } from '#game/module/Toast';
import { ViewType } from '#game/module/ViewType';
import { tgaLog } from '#game/network/analytics';
import { expecting } from '#game/network/expecting';
import { type ErrorHandler, Http } from '#game/network/Http';
import { ServerMsg } from '#game/network/ServerMsg';
import { rewardsOfRow } from '#game/rules/rewards';
import { endGuidedFight, fieldGuidedTroop, isHeldByGuide, revealGuidedHero } from './guidedFight';
import { beatenBoss, currentStageRow } from './home/campaign';

export function announceStageEnd({ win }: { win: boolean }) {
  EventCenter.dispatchEvent(EventConst.UPDATE_MAP);
  if (!win) return;
  EventCenter.dispatchEvent(EventConst.UPDATE_BARRIER);
  EventCenter.dispatchEvent(EventConst.UPDATE_GIFT1);
}

export const STAGE_END: EndPoint = {
  url: ServerMsg.barrier_end,
  fields: END_FIELDS,

  announce({ win }, { flag }) {
    announceStageEnd({ win });
    if (!win || flag) return;
    chooseDoubleSpeedIfJustUnlocked();
    endGuidedFight();
  },

  isOpen(form) {
    const { id, next, full } = Data.barrierData;
    return id === Number(form.get('id')) && !next && !full;
  },
};

export const fightMode: FightModeMaker = (screen) => {
  const troop = mainTroop();
  return {
    ...troop,
    battleType: BATTLE_TYPE.BARRIER,
    ownScreen: ViewType.BattleView,

    prepare(start) {
      troop.prepare(start);
      fieldGuidedTroop(troop.teams.troop);
    },
    title: () => `${i18n.t('BARRIER_DESC')}${Data.barrierData.map}-${Data.barrierData.largeLevel}`,
    land: () => landOf(currentStageRow()?.baseMap ?? 1),
    fetchEnemy,
    reportOf: (fight) => reportOf(fight, screen),
    admitsNext,

    admitsLeaving() {
      const isFree = screen.bout?.hadTrouble || !isHeldByGuide();
      if (!isFree) Toast.show(i18n.t('COMMON_GUIDING'));
      return isFree;
    },
  };
};

/** A win that is still kept once this request has had its turn goes first: the stage is then another. */
function fetchEnemy(done: (enemy: Enemy) => void, failed: ErrorHandler) {
  const onEnemy = (enemy: Enemy) => {
    if (!sendKeptWin(STAGE_END, { settled: () => fetchEnemy(done, failed), failed })) done(enemy);
  };
  Http._ins.getReq(ServerMsg.barrier_show, '', expecting(ENEMY, onEnemy), failed);
}

function reportOf(fight: Fight, screen: FightControls) {
  const win = Boolean(fight.outcome?.win);
  const stage = currentStageRow();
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
