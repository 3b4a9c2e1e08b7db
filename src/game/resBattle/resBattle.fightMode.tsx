/** The fight in a trial, at one of its difficulties. */
import { Node, ref } from '#engine';
import { landOf } from '#game/common/scenery/places';
import { BelowNotch, Top } from '#game/common/widgets';
import { BATTLE_TYPE } from '#game/data/Const';
import { Data } from '#game/data/Data';
import { ENEMY } from '#game/data/recordShapes';
import type { Trial } from '#game/data/tables/trials';
import type { FightModeMaker } from '#game/fight/FightMode';
import { Plaque } from '#game/fight/hud/Plaque';
import { checkOf, endReport } from '#game/fight/requests/endReport';
import { mainTroop } from '#game/fight/requests/mainTroop';
import { i18n } from '#game/i18n/i18n';
import { ViewType } from '#game/module/ViewType';
import { expecting } from '#game/network/expecting';
import { Http } from '#game/network/Http';
import { ServerMsg } from '#game/network/ServerMsg';
import { rewardsOfRow } from '#game/rules/rewards';
import { TRIAL_LOOKS } from './looks';
import TRIAL_END from './trial.end';
import { getBarrierCfg } from './trials';

export const fightMode: FightModeMaker<{ act: Trial; curNum: number; map: number }> = (_, { act, curNum, map }) => {
  const chosen = `act=${act}&id=${curNum}` as const;
  const row = getBarrierCfg(act, curNum);
  const plaque = ref(Node);
  return {
    ...mainTroop(),
    battleType: BATTLE_TYPE.RES_BATTLE,
    ownScreen: ViewType.ResBattleView,

    hud: () => (
      <Top>
        <BelowNotch />
        <Plaque
          ref={plaque}
          text="COMMON_NULL"
          values={{ 1: () => `${i18n.t('HD_MJ6')}${curNum}` }}
          paint={TRIAL_LOOKS[act].paint}
        />
      </Top>
    ),
    redraw({ isBegun }) {
      plaque.value.active = !isBegun;
    },

    title: () => '',
    land: () => landOf(map),
    fetchEnemy: (done, failed) => Http._ins.postReq(ServerMsg.fam_fight_show, chosen, expecting(ENEMY, done), failed),

    reportOf(fight) {
      const win = Boolean(fight.outcome?.win);
      return endReport(TRIAL_END, {
        win,
        body: `win=${win}&${chosen}&check=${checkOf(fight)}`,
        lostAnswer: { rewards: row && rewardsOfRow({ rewardType: row.type, rewardNum: row.num }) },
        offers: () => ({ sequel: 'none', offersRestart: Data.barrierData.id > Data.constConfig.continuityBattle }),
      });
    },
  };
};
