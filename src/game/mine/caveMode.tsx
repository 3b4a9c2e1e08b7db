/** The fight for a cave: its teams of guards in turn, each with fresh heroes; or one against another player. */
import { Node, ref } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { CAMP } from '#game/battle/rules/constants';
import { landOf } from '#game/common/scenery/places';
import { At, BelowNotch, Top } from '#game/common/widgets';
import { BATTLE_TYPE } from '#game/data/Const';
import { Data } from '#game/data/Data';
import { Global } from '#game/data/Global';
import { initPetTroop } from '#game/data/petTroop';
import { emptyPetTroop } from '#game/data/playerState';
import type { Rewards } from '#game/data/records';
import type { FightModeMaker, Offers } from '#game/fight/FightMode';
import { type StepState, Steps } from '#game/fight/hud/Steps';
import { checkOf, endReport } from '#game/fight/requests/endReport';
import { attributeSums, petIds } from '#game/fight/requests/startFields';
import { ownTroop, Teams } from '#game/fight/troop/Teams';
import { i18n } from '#game/i18n/i18n';
import { showRewardFly } from '#game/module/services/mainMenu';
import { ViewType } from '#game/module/ViewType';
import { Http } from '#game/network/Http';
import { RequestLock } from '#game/network/RequestLock';
import { ServerMsg } from '#game/network/ServerMsg';
import { type Challenge, challengeKind, hasStaminaFor } from './challenge';
import { FIGHT_ENDS } from './fightEnds';
import { caveTypeOf, qualityPaint } from './looks';
import { PaidStart } from './PaidStart';

export const caveMode: FightModeMaker<Challenge> = (screen, challenge) => {
  const { mineData, enemyData } = challenge;
  const { enemyTeam, enemyPlayer } = enemyData;
  const [kind, type] = [challengeKind(challenge), caveTypeOf(mineData)];
  const hasStages = kind === 'guards' && enemyTeam.length > 1;
  const teams = new Teams([], {});
  const steps = ref(Node);
  /** How many teams of guards are beaten. */
  let won = 0;
  let loot: Rewards | undefined;
  const paidStart = new PaidStart(() => hasStaminaFor(challenge));

  forgetTeams();
  initPetTroop();
  Data.MineFightTeamTroop = ownTroop(Data.HeroData.troop);

  const states = () => enemyTeam.map((_, stage): StepState => (stage < won ? 'done' : stage === won ? 'now' : 'next'));
  const heroField = () => `id=${mineData.id}&hero=[${teams.troop}]` as const;
  const petField = () => `pt=${petIds({ 1: teams.petCode })}` as const;

  function stageWon(): Offers {
    won++;
    Data.MineFightUsedTroop.push(...teams.troop.filter(Boolean));
    Data.MineFightUsedPet.push(teams.petCode);
    Data.MineFightTeamTroop = ownTroop();
    return {
      rewards: {},
      onTap() {
        if (won < enemyTeam.length) return screen.restart();
        screen.leave();
        EventCenter.dispatchEvent(EventConst.SHOW_EXPLOIT_VIEW, mineData);
      },
    };
  }

  const cancelling = new RequestLock();

  /** Leaves the cave. A looter has to wait until the server has released it, unless there is no connection. */
  function leaveCave(leave: () => void) {
    Global.mineActData.pos = null;
    if (hasStages && won > 0) return screen.confirmLeaving(leave);
    if (kind !== 'loot') return leave();
    const go = () => screen.isOpen && leave();
    cancelling.postReq(ServerMsg.cave_plunder_cancel, `id=${mineData.id}`, go, (refusal) => refusal || go());
  }

  function offers({ win, rewards }: { win: boolean; rewards: Rewards }): Offers {
    if (!screen.isOpen) return {};
    const giveUp = () => leaveCave(() => screen.leave());
    if (!win) return { onTap: hasStages ? () => screen.restart() : giveUp, beforeAdvice: leaveCave };
    if (kind === 'guards') return stageWon();
    loot = rewards;
    return { rewards: Object.fromEntries(Object.entries(rewards).slice(0, 1)) };
  }

  return {
    battleType: BATTLE_TYPE.MINE,
    ownScreen: ViewType.MineView,
    board: { hasWideTitle: true, titlePaint: qualityPaint(type) },
    hasFreeSpeed: true,
    keepsSpeed: true,
    teams,
    startText: () => 'COMMON_BATTLE',
    title: () => i18n.t(type.des),
    land: () => landOf(type.baseMap),
    standingOf: (heroId) => (Data.MineFightUsedTroop.includes(heroId) ? { barred: {} } : undefined),
    petRefusal: (code) => (Data.MineFightUsedPet.includes(code) ? 'CH_XT_41' : undefined),
    fetchEnemy: (done) => done({ enemyHeroes: enemyTeam[won], enemyPlayer }),
    termsOf: (camp) => (camp === CAMP.OTHER ? { gapLevel: enemyTeam[0].teamLevel } : undefined),
    rules: () => ({ winsUnopposed: kind !== 'guards' }),

    hud: () => (
      <Top>
        <BelowNotch />
        <At ref={steps} x={375} y={262} />
      </Top>
    ),

    prepare() {
      Data.PetTeamTroop2 = { ...emptyPetTroop(), 1: won === 0 ? Data.PetTeamTroop[1] : 0 };
      teams.troops = enemyTeam.map((_, stage) => (stage === won ? Data.MineFightTeamTroop : ownTroop()));
      teams.pets = Data.PetTeamTroop2;
      teams.index = won;
      steps.value.destroyChildren();
      if (hasStages) steps.value.addChild(<Steps states={states()} />);
    },

    beforeStart(start) {
      if (paidStart.isAffordable()) start();
    },

    startsAgainAfter: 1,
    postStart(_, done, failed) {
      const sums = `attr=${attributeSums(teams.troop)}` as const;
      // A revenge has no start request of its own, so this request takes its stamina.
      if (kind === 'revenge') return paidStart.post(ServerMsg.fight_attr, sums, done, failed);
      const check = () => {
        if (!screen.isOpen) return;
        // A looter who waits for his release is leaving, and pays nothing.
        if (cancelling.locked) return failed();
        screen.showClock();
        paidStart.post(ServerMsg.cave_mine_check, `${heroField()}&${petField()}`, done, failed);
      };
      Http._ins.postReq(ServerMsg.fight_attr, sums, check, failed);
    },

    reportOf(fight) {
      const win = Boolean(fight.outcome?.win);
      const fields = `check=${checkOf(fight)}&${petField()}` as const;
      if (kind === 'guards') {
        const body = `${heroField()}&win=${win}&idx=${won}&${fields}` as const;
        return endReport(FIGHT_ENDS.guards, { win, body, offers });
      }
      if (kind === 'loot')
        return endReport(FIGHT_ENDS.loot, { win, body: `id=${mineData.id}&win=${win}&${fields}`, offers });
      return endReport(FIGHT_ENDS.revenge, { win, body: `op=${enemyPlayer.uid}&win=${win}&${fields}`, offers });
    },

    beforeLeaving: leaveCave,

    onClose() {
      forgetTeams();
      if (loot) showRewardFly(loot);
    },
  };
};

function forgetTeams() {
  Data.MineFightTeamTroop = ownTroop();
  Data.MineFightUsedTroop = [];
  Data.MineFightUsedPet = [];
}
