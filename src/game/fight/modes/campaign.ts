/** The fight for the current stage of the normal track. */

import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import type { Fight } from '#game/battle/rules/Fight';
import { landOf } from '#game/common/scenery/places';
import { BATTLE_TYPE } from '#game/data/Const';
import { Data } from '#game/data/Data';
import { getBarrierCfgByMap } from '#game/data/lookups/campaign';
import { updateData, updateDataRewardEvents } from '#game/data/merge';
import { ENEMY } from '#game/data/recordShapes';
import type { Changes, Rewards } from '#game/data/records';
import { mark, optional, rewards } from '#game/data/shapes';
import { i18n } from '#game/i18n/i18n';
import { MusicTrack } from '#game/module/SoundType';
import { showRewardFly, updateMenuRed } from '#game/module/services/mainMenu';
import { tutorial } from '#game/module/services/tutorial';
import { Toast } from '#game/module/Toast';
import { ViewType } from '#game/module/ViewType';
import { tgaLog } from '#game/network/analytics';
import { expecting } from '#game/network/expecting';
import { Http } from '#game/network/Http';
import { showFakeTips } from '#game/network/notices';
import { ServerMsg } from '#game/network/ServerMsg';
import { rewardsOfRow } from '#game/rules/rewards';
import type { FightMode, FightReport, Verdict } from '../FightMode';
import { chooseDoubleSpeedIfJustUnlocked } from '../speed';
import { forgetWin, keepWin, keptWin } from './keptWin';
import { mainTroop } from './mainTroop';

/** While the tutorial runs, the fights of the first chapter before this section cannot be left. */
const FIRST_FREE_SECTION = 5;

const WIN_EVENTS = [
  EventConst.GET_NEW_HERO,
  EventConst.UPDATE_MAP,
  EventConst.UPDATE_BARRIER,
  EventConst.UPDATE_GIFT1,
] as const;

const LOST: Verdict = { win: false, rewards: {} };

/** A `flag` above 0: the server did not believe the win. */
type EndAnswer = Changes & { rewards?: Rewards; flag?: number };
const END = { rewards: optional(rewards), flag: optional(mark) };

export const campaign: FightMode = {
  ...mainTroop,
  battleType: BATTLE_TYPE.BARRIER,
  music: MusicTrack.Fight,
  ownScreen: ViewType.BattleView,

  title: () => `${i18n.t('BARRIER_DESC')}${Data.barrierData.map}-${Data.barrierData.largeLevel}`,
  land: () => landOf(currentStage()?.baseMap ?? 1),
  fetchEnemy: (done, failed) => Http._ins.getReq(ServerMsg.barrier_show, '', expecting(ENEMY, done), failed),
  reportOf,

  leaveRefusal() {
    const { map, largeLevel } = Data.barrierData;
    const isGuided = map === 1 && largeLevel < FIRST_FREE_SECTION && !tutorial.isGuideEnd('GuideFirst');
    return isGuided ? 'COMMON_GUIDING' : undefined;
  },

  sequel() {
    const { id, next, full } = Data.barrierData;
    if (next || full || id <= Data.constConfig.continuityBattle || neededLevel() > Data.TeamData.level) return 'none';
    return id > Data.constConfig.automaticBattle ? 'byItself' : 'byButton';
  },

  admitsNext() {
    if (neededLevel() <= Data.TeamData.level) return true;
    Toast.show(i18n.t('BARRIER_TEAMLV_LESS', { 1: neededLevel() }));
    tgaLog('grade_check', { hero_grade: Data.TeamData.level, barrier_id: Data.barrierData.id });
    return false;
  },

  offersRestart: () => Data.barrierData.id > Data.constConfig.continuityBattle,
};

function reportOf(fight: Fight): FightReport {
  const win = Boolean(fight.outcome?.win);
  const { id } = Data.barrierData;
  const stage = currentStage();
  const body = `win=${win}&id=${id}&check=${JSON.stringify(fight.check)}`;
  if (win) keepWin(body);
  else forgetWin();
  return {
    send(done, failed) {
      const onAnswer = (answer: EndAnswer) => done(win ? takeWin(answer) : takeLoss(answer));
      Http._ins.postReq(ServerMsg.barrier_end, body, expecting(END, onAnswer), failed);
    },
    recover() {
      if (!win || isOpen(id)) return undefined;
      return takeWin({ rewards: stage && rewardsOfRow(stage) });
    },
  };
}

/** After a login: sends the win that a reload has kept from the server, and lets its rewards fly in. */
export function sendKeptWin() {
  const kept = keptWin();
  if (!kept || !isOpen(kept.stageId)) return forgetWin();
  const onAnswer = (answer: EndAnswer) => {
    // The server forgets a start when another fight ends, on another device too: that needs no accusation.
    if (answer.flag) return forgetWin();
    showRewardFly(takeWin(answer).rewards);
  };
  Http._ins.postReq(ServerMsg.barrier_end, kept.body, expecting(END, onAnswer), (refusal) => refusal && forgetWin());
}

function isOpen(stageId: number) {
  const { id, next, full } = Data.barrierData;
  return id === stageId && !next && !full;
}

function takeWin(answer: EndAnswer): Verdict {
  forgetWin();
  updateData(answer);
  updateDataRewardEvents(answer);
  for (const event of WIN_EVENTS) EventCenter.dispatchEvent(event);
  if (answer.flag && answer.flag > 0) {
    showFakeTips();
    return LOST;
  }
  chooseDoubleSpeedIfJustUnlocked();
  return { win: true, rewards: answer.rewards ?? {} };
}

function takeLoss(answer: EndAnswer): Verdict {
  updateData(answer);
  EventCenter.dispatchEvent(EventConst.UPDATE_MAP);
  updateMenuRed();
  return LOST;
}

function currentStage() {
  const { map, largeLevel, smallLevel } = Data.barrierData;
  return getBarrierCfgByMap(map, largeLevel, smallLevel);
}

const neededLevel = () => currentStage()?.teamLevel ?? 0;
