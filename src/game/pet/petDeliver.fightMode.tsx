/** The fight for a caged pet. The server hears only of a win. */
import { ref } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import type { Fight } from '#game/battle/rules/Fight';
import { landOf } from '#game/common/scenery/places';
import { BATTLE_TYPE } from '#game/data/Const';
import { Data } from '#game/data/Data';
import { ENEMY } from '#game/data/recordShapes';
import type { Rewards } from '#game/data/records';
import { optional, rewards } from '#game/data/shapes';
import type { FightModeMaker } from '#game/fight/FightMode';
import { checkOf, END_FIELDS, endReport, type FightEnd, localReport } from '#game/fight/requests/endReport';
import { mainTroop } from '#game/fight/requests/mainTroop';
import { ViewType } from '#game/module/ViewType';
import { expecting } from '#game/network/expecting';
import { Http } from '#game/network/Http';
import { ServerMsg } from '#game/network/ServerMsg';
import { Cage, CagePart } from './delivery/Cage';
import { RescuePage } from './delivery/RescuePage';

const LAND = 3;

/** The rewards are optional, as not every server tells them before the fight. */
const CAPTORS = { ...ENEMY, rewards: optional(rewards) };

const isPetWaiting = () => Data.PlayerData.petsTrigger > 0;

const DELIVERY_END = {
  url: ServerMsg.pets_fight_end,
  fields: END_FIELDS,
  announce: () => EventCenter.dispatchEvent(EventConst.UPDATE_PET_DELIVER),
  // If a pet is waiting, the store cannot tell: it may be the next one.
  isOpen: () => (isPetWaiting() ? undefined : false),
} satisfies FightEnd;

export const fightMode: FightModeMaker = (screen) => {
  const troop = mainTroop();
  const cage = ref(Cage);
  let gift: Rewards | undefined;
  return {
    ...troop,
    battleType: BATTLE_TYPE.PET_DELIVER,
    ownScreen: ViewType.BattleView,

    backdrop: () => <CagePart cage={cage} />,
    redraw({ fight }) {
      cage.value.sign.active = !fight || fight.phase === 'waiting';
    },
    prepare(start) {
      troop.prepare(start);
      cage.value.hangUp();
    },
    title: () => '',
    land: () => landOf(LAND),

    fetchEnemy(done, failed) {
      const onCaptors = expecting(CAPTORS, (captors) => {
        gift = captors.rewards;
        done(captors);
      });
      // A kept report of an earlier win may have freed the pet just now.
      if (!isPetWaiting()) screen.leave();
      else Http._ins.getReq(ServerMsg.pets_fight_show, '', onCaptors, failed);
    },
    reportOf: (fight) => reportOf(fight, gift),
  };
};

function reportOf(fight: Fight, gift?: Rewards) {
  if (!fight.outcome?.win) return localReport({ win: false, rewards: {}, offersRestart: true });
  return endReport(DELIVERY_END, {
    win: true,
    body: `win=true&check=${checkOf(fight)}`,
    lostAnswer: { rewards: gift },
    offers: ({ win, rewards }) =>
      win ? { page: (buttons) => <RescuePage {...buttons} rewards={rewards} /> } : { offersRestart: true },
  });
}
