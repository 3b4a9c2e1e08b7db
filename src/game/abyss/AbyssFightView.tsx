/** The fight for the current floor. Both sides begin with their wounds from earlier fights, and keep new ones. */
import { CAMP } from '#game/battle/rules/constants';
import { healthLeft } from '#game/battle/rules/healthLeft';
import { BalancePill, Page } from '#game/common/widgets';
import { BATTLE_TYPE } from '#game/data/Const';
import { Data } from '#game/data/Data';
import { getHeroDataById } from '#game/data/lookups/heroes';
import { initPetTroop } from '#game/data/petTroop';
import type { CountById } from '#game/data/records';
import type { FightMode } from '#game/fight/FightMode';
import { FightScreen } from '#game/fight/FightScreen';
import { endReport } from '#game/fight/requests/endReport';
import { postMainTroop } from '#game/fight/requests/mainTroop';
import { attributeSums } from '#game/fight/requests/startFields';
import { ownTroop, Teams } from '#game/fight/troop/Teams';
import { i18n } from '#game/i18n/i18n';
import { ViewType } from '#game/module/ViewType';
import { ServerMsg } from '#game/network/ServerMsg';
import { bonusesOf, hasFallen } from '#game/rules/abyss';
import { rewardsOfRow } from '#game/rules/rewards';
import { FLOOR_END, type Floor } from './floor';
import { currentLand, fetchRound, floorRow } from './round';
import { standingOf } from './wounds';

declare module '#game/module/ViewType' {
  interface ViewData {
    AbyssFightView: Floor;
  }
}

export class AbyssFightView extends FightScreen<Floor> {
  #blood: CountById = {};

  override onOpen() {
    this.#blood = this.data.blood;
    Data.AbyssFightTeamTroop = ownTroop(Data.HeroData.troop).map((id) => (hasFallen(id, this.#blood) ? 0 : id));
    initPetTroop();
    this.run(this.mode());
  }

  override registerEvent() {
    super.registerEvent();
    this.follow(['abyss'], this.followRound);
    this.follow(['heroes'], () => this.bout?.isBegun || fetchRound());
  }

  /** A fight that has begun goes on as it is, and is paid even if the round has ended. */
  private followRound() {
    if (this.bout?.isBegun) return;
    this.#blood = Data.AbyssData.blood;
    this.renewTroop();
  }

  private mode(): FightMode {
    const { abyssId, gotBuff } = Data.AbyssData;
    const { box = [], boxNum = [] } = floorRow(abyssId) ?? {};
    const goods = rewardsOfRow({ rewardType: box.slice(0, boxNum.length), rewardNum: boxNum });
    const teams = new Teams([Data.AbyssFightTeamTroop], Data.PetTeamTroop);
    const potions = (
      <Page>
        <BalancePill goods="drug" x={514} y={804} w={142} />
      </Page>
    );
    return {
      battleType: BATTLE_TYPE.ABYSS,
      ownScreen: ViewType.AbyssView,
      hasFreeSpeed: true,
      keepsSpeed: true,
      teams,
      hud: () => potions,
      title: () => i18n.t('THRONE_TIPS8', { 1: abyssId }),
      land: currentLand,
      fetchEnemy: (done) => done(this.data),
      termsOf: (camp) => ({ blood: camp === CAMP.MINE ? this.#blood : this.data.enemyBlood }),
      rules: () => ({ modeBonuses: bonusesOf(gotBuff, Data.abyssBuffsConfig) }),

      standingOf: (heroId) => {
        const hero = getHeroDataById(heroId);
        return hero ? standingOf(hero, this.#blood) : undefined;
      },

      redraw({ isBegun }) {
        potions.active = !isBegun;
      },

      startsAgainAfter: 1,
      postStart(_, done, failed) {
        const before = `attr=${attributeSums(teams.troop)}&` as const;
        postMainTroop(teams, { url: ServerMsg.fight_update_attr, before }, done, failed);
      },

      reportOf: (fight) => {
        const win = Boolean(fight.outcome?.win);
        const [bld, ebd] = [CAMP.MINE, CAMP.OTHER].map((camp) => JSON.stringify(healthLeft(fight, camp)));
        const body = `win=${win}&id=${abyssId}&bld=${bld}&ebd=${ebd}` as const;
        return endReport(FLOOR_END, { win, body, lostAnswer: { rewards: { ...this.data.rewards, ...goods } } });
      },

      onClose() {
        Data.AbyssFightTeamTroop = ownTroop();
      },
    };
  }
}
