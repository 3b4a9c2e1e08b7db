/** The fight with the guild's boss, in which only the damage counts. */
import { ref } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { CAMP } from '#game/battle/rules/constants';
import { BATTLE_TYPE } from '#game/data/Const';
import { Data } from '#game/data/Data';
import { getCorpsCreepByLv } from '#game/data/lookups/corps';
import { getHeroInfoById } from '#game/data/lookups/heroes';
import type { Rewards } from '#game/data/records';
import { mark, optional } from '#game/data/shapes';
import type { HeroRow } from '#game/data/tables';
import { showDamageStatistics } from '#game/fight/ending/statistics';
import type { FightModeMaker, Offers } from '#game/fight/FightMode';
import { checkOf, END_FIELDS, type EndFields, endReport, type FightEnd } from '#game/fight/requests/endReport';
import { mainTroop, postMainTroop } from '#game/fight/requests/mainTroop';
import { ViewType } from '#game/module/ViewType';
import { ServerMsg } from '#game/network/ServerMsg';
import { rewardsOfRows } from '#game/rules/rewards';
import { getBossAttr } from '#game/rules/rowFighter';
import { boxesOf, isPaid } from './boss/hunt';
import { BossEndPage } from './fight/BossEndPage';
import { BossHud, BossHudPart } from './fight/BossHud';
import { BOSS_SCALES } from './fight/bossScales';
import { creepWaves } from './fight/creepWaves';

/** The report has no `flag`: it tells only the damage, so there is no win that the server could doubt. */
const HUNT_END = {
  url: ServerMsg.corps_hunting_hurt,
  fields: { rewards: END_FIELDS.rewards, new: optional(mark) },

  announce() {
    EventCenter.dispatchEvent(EventConst.UPDATE_GIFT1);
    EventCenter.dispatchEvent(EventConst.UPDATE_CORPS_MAIN_VIEW);
  },
} satisfies FightEnd<Omit<EndFields, 'flag'> & { new?: number }>;

export const fightMode: FightModeMaker<{ bossType: number; bossInfo: HeroRow }> = (_screen, { bossType, bossInfo }) => {
  const troop = mainTroop();
  const hud = ref(BossHud);
  const bestBefore = Data.CorpBossData.maxHurt ?? 0;
  const unpaid = boxesOf(bossType).filter((box) => !isPaid(box));
  const boxesFor = (damage: number) => unpaid.filter(({ damageValue }) => damageValue <= damage);

  return {
    ...troop,
    battleType: BATTLE_TYPE.BOSS,
    ownScreen: ViewType.CorpsBossView,
    board: { withoutPlates: true },

    hud: () => <BossHudPart hud={hud} hunt={{ bossType, boxesFor }} boss={bossInfo} />,
    redraw: ({ isBegun, fight }) => hud.value.show(isBegun ? fight : undefined),

    title: () => '',
    land: () => 'hunt',
    fetchEnemy: (done) => done(getBossAttr(bossInfo, Data.TeamData.level)),
    termsOf: (camp) => (camp === CAMP.OTHER ? { scales: BOSS_SCALES } : undefined),
    rules: () => ({ actors: [creepWaves(bossType, { waveOf: getCorpsCreepByLv, heroOf: getHeroInfoById })] }),
    postStart: (_fight, done, failed) => postMainTroop(troop.teams, { url: ServerMsg.hero_update_troop }, done, failed),
    showStatistics: showDamageStatistics,

    reportOf(fight) {
      const damage = fight.getTotalDamage();
      const boxes = boxesFor(damage);
      const offersOf = (rewards: Rewards, isRecord: boolean): Offers => ({
        page: (buttons) => (
          <BossEndPage
            bossType={bossType}
            damage={damage}
            rewards={rewards}
            isRecord={isRecord}
            {...buttons}
            boss={bossInfo}
            boxes={boxes.length}
          />
        ),
      });
      const report = endReport(HUNT_END, {
        win: true,
        body: `h=${damage}&check=${checkOf(fight)}`,
        offers: ({ rewards }, answer) => offersOf(rewards, Number(answer.new) > 0),
      });
      return {
        ...report,
        recover() {
          if (damage <= bestBefore || Data.CorpBossData.maxHurt !== damage) return undefined;
          const rewards = rewardsOfRows(boxes);
          return { win: true, rewards, ...offersOf(rewards, true) };
        },
      };
    },
  };
};
