/** Two troops against one boss: the second takes over against the survivors, and a win is judged for its stars. */
import { ref } from '#engine';
import { CAMP } from '#game/battle/rules/constants';
import { landOf } from '#game/common/scenery/places';
import { BATTLE_TYPE } from '#game/data/Const';
import { Data } from '#game/data/Data';
import { getHeroInfoById } from '#game/data/lookups/heroes';
import { getCounterpartBarriersById } from '#game/data/lookups/modes';
import { updateData } from '#game/data/merge';
import { initPetTroop2 } from '#game/data/petTroop';
import { emptyPetTroop } from '#game/data/playerState';
import { ENEMY, troop } from '#game/data/recordShapes';
import type { EliteEnemy } from '#game/data/records';
import { amount, mapOf, spare } from '#game/data/shapes';
import { ownStatistics } from '#game/fight/ending/statistics';
import type { FightControls, FightData, FightMode, PageButtons } from '#game/fight/FightMode';
import { confirmEmptySlots } from '#game/fight/question';
import { checkOf, endReport } from '#game/fight/requests/endReport';
import { attributeSums, petIds, troopsByNumber } from '#game/fight/requests/startFields';
import { hasHeroes, ownTroop, Teams } from '#game/fight/troop/Teams';
import { i18n } from '#game/i18n/i18n';
import { playClickSound } from '#game/module/clickSound';
import { LayerType } from '#game/module/LayerType';
import { Toast } from '#game/module/Toast';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { expecting } from '#game/network/expecting';
import { Http } from '#game/network/Http';
import { ServerMsg } from '#game/network/ServerMsg';
import { type EliteWin, metConditions } from '#game/rules/eliteStars';
import { secondTroopBanner, winPage } from './fightPages';
import STAGE_END from './stage.end';
import { starsOf } from './stages';
import { TroopSigns, TroopSignsPart } from './TroopSigns';

/** `star` and `condition` hold the stage's stars from before this fight, and the conditions met by then. */
export interface EliteFight extends FightData {
  id: number;
  star: number;
  condition: number[];
}

const SHOWN = { ...ENEMY, troop: spare(mapOf(troop)), usedPets: spare(mapOf(amount)) };

export function eliteMode(screen: FightControls, { id, star, condition }: EliteFight): FightMode {
  const { baseMap = 1, heroId = [], heroSize = [], threeStarsCondition = [] } = getCounterpartBarriersById(id) ?? {};
  const teams = new Teams([ownTroop(), ownTroop()], emptyPetTroop());
  const signs = ref(TroopSigns);
  /** The enemy, fetched only once: another answer after a change of tab would undo the player's edits of the troops. */
  let shown: EliteEnemy | undefined;
  const fallen: number[] = [];
  let met: number[] = [];

  const fighting = () => teams.troop.filter(Boolean);

  function takeTeams({ troop, usedPets }: EliteEnemy) {
    teams.troops = Data.EliteFightTeamTroop = [ownTroop(troop[1]), ownTroop(troop[2])];
    initPetTroop2(usedPets);
    teams.pets = Data.PetTeamTroop2;
  }

  function judge(win: Omit<EliteWin, 'heroes'>) {
    const heroes = teams.troops.flat().flatMap((uuid) => (uuid && getHeroInfoById(uuid)) || []);
    return metConditions(threeStarsCondition, Data.counterpartStarConditionsConfig, { ...win, heroes });
  }

  function page(buttons: PageButtons) {
    const stars = { before: star, now: starsOf(id) };
    return winPage(
      { heroes: fighting(), conditions: threeStarsCondition, met: [...met, ...condition], stars },
      buttons,
    );
  }

  return {
    battleType: BATTLE_TYPE.ELITE,
    ownScreen: ViewType.EliteView,
    teams,
    hasTeamTabs: true,
    countsAllTeams: true,
    standingOf: (_hero, otherTeam) =>
      otherTeam === undefined
        ? undefined
        : { barred: { onTap: () => Toast.show(i18n.t('Elite_16', { 1: otherTeam + 1 })) } },

    hud: () => <TroopSignsPart signs={signs} />,
    redraw: (bout) => signs.value.redraw(bout, teams),
    banner: (occasion) => (occasion === 'handOver' ? secondTroopBanner(teams.troops[1].filter(Boolean)) : undefined),
    title: () => `${i18n.t('COMMON_CHALLENGE')}${id}`,
    land: () => landOf(baseMap),

    fetchEnemy(done, failed) {
      if (shown) return done(shown);
      const onShown = expecting(SHOWN, (answer) => {
        if (!screen.isOpen) return;
        shown = answer;
        takeTeams(answer);
        done(answer);
      });
      Http._ins.getReq(ServerMsg.counterpart_fight_show, `id=${id}`, onShown, failed);
    },
    termsOf: (camp) =>
      camp === CAMP.OTHER ? { scales: Object.fromEntries(heroId.map((uuid, i) => [uuid, heroSize[i]])) } : undefined,
    rules: () => ({ logKey: (uuid) => uuid }),

    admitsStart: () => hasHeroes(teams.troops[0]),
    beforeStart: (start) => confirmEmptySlots(teams.troops, start),
    postStart(fight, done, failed) {
      const report = `attr=${attributeSums(...teams.troops)}&power=${fight.power(CAMP.OTHER)}` as const;
      const mainTroop =
        `troop=[${ownTroop(Data.HeroData.troop)}]&pt=${petIds({ ...emptyPetTroop(), 1: Data.HeroData.pet })}` as const;
      const onPaid = (answer: unknown) => {
        updateData(answer);
        if (!screen.isOpen) return;
        playClickSound();
        // Closes the gaps in each troop, since a hero faces the enemy at his place in the row.
        teams.troops = teams.troops.map((troop) => ownTroop(troop.filter(Boolean)));
        teams.index = 0;
        done();
      };
      const pay = () => {
        const body = `troop=${troopsByNumber(teams.troops)}&pt=${petIds(teams.pets)}` as const;
        if (screen.isOpen) Http._ins.postReq(ServerMsg.counterpart_fight_start, body, onPaid, failed);
      };
      Http._ins.postReq(ServerMsg.fight_update, `${report}&${mainTroop}`, pay, failed);
    },

    reportOf(fight) {
      const win = Boolean(fight.outcome?.win);
      const survivors = fight.campOf(CAMP.MINE).map((unit) => unit.heroId);
      fallen.push(...fighting().filter((uuid) => !survivors.includes(uuid)));
      if (!win && teams.index === 0 && teams.troops[1].some(Boolean)) return 'handOver';
      met = win ? judge({ fallen, seconds: fight.outcome?.seconds ?? 0, byFirstTroop: teams.index === 0 }) : [];
      const conditions = win ? (`&con=[${met}]` as const) : '';
      return endReport(STAGE_END, {
        win,
        body: `win=${win}&id=${id}&star=${met.length}&check=${checkOf(fight)}${conditions}`,
        lostAnswer: {},
        offers: (verdict) => (verdict.win ? { page } : {}),
      });
    },

    showStatistics(fight) {
      const data = { ...ownStatistics(fight), starNum: met.length, team2: Data.EliteFightTeamTroop[1] };
      UIView._ins.showView(ViewType.BattleResult2, LayerType.uiLayer, data);
    },
  };
}
