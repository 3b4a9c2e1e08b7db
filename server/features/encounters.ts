/** The caged pet and the bat. Each comes once a day, for claimed quests, and waits until it is dealt with. */
import { BAT, DELIVERY } from '#config/encounters';
import { enemiesWith } from '#config/enemies';
import { par, parLevel } from '#config/par';
import type { Enemy } from '#game/data/records';
import { sideOf } from '#game/rules/enemySide';
import type { Feature } from '../core/Feature';
import type { Keeper } from '../core/Keeper';
import { refuse, refuseSilently } from '../core/Refusal';
import { distanceOf } from '../player/campaign';
import { deedsToday } from '../player/deeds';
import { endFight } from '../player/fights';
import { grant } from '../player/goods';
import { idleHours } from '../player/idleIncome';
import type { Player } from '../player/Player';
import { isUnlocked } from '../player/unlocks';

interface Visitor {
  isWaiting: boolean;
  cameToday: boolean;
}

declare module '../player/Player' {
  interface FeatureState {
    encounters: { delivery: Visitor; bat: Visitor; rescues: number };
  }
}

const NO_DELIVERY = {
  en: 'Nobody needs rescuing right now.',
  zh: '当前没有需要解救的精灵',
  tw: '目前沒有需要解救的精靈',
  id: 'Tidak ada yang perlu diselamatkan saat ini.',
};
const NO_BAT = {
  en: 'The bat has flown away.',
  zh: '蝙蝠已经飞走了',
  tw: '蝙蝠已經飛走了',
  id: 'Kelelawarnya sudah pergi.',
};

const absent = (): Visitor => ({ isWaiting: false, cameToday: false });

export const keeper: Keeper = {
  start: () => ({ encounters: { delivery: absent(), bat: absent(), rescues: 0 } }),

  newDay({ encounters }) {
    encounters.delivery.cameToday = false;
    encounters.bat.cameToday = false;
  },

  after({ player }) {
    const claimed = deedsToday(player, 'dailyTask');
    if (claimed >= DELIVERY.afterQuests && isUnlocked(player, 'pets')) invite(player.encounters.delivery);
    if (claimed >= BAT.afterQuests) invite(player.encounters.bat);
  },

  records: ({ encounters }) => ({
    petsTrigger: Number(encounters.delivery.isWaiting),
    bossTrigger: Number(encounters.bat.isWaiting),
  }),
};

export const handlers: Feature = {
  /** Already names the gift, so that the client can show it even if the answer to the win is lost. */
  pets_fight_show: ({ player }) => ({ ...captors(player), rewards: DELIVERY.pay }),

  pets_fight_end(call) {
    const { player } = call;
    if (!player.encounters.delivery.isWaiting) refuseSilently('Rescued already.');
    const { isWon, flag } = endFight(call, { enemies: captors(player).enemyHeroes.heroes });
    if (!isWon) return { rewards: {}, flag };
    player.encounters.delivery.isWaiting = false;
    player.encounters.rescues++;
    return { rewards: grant(player, DELIVERY.pay), flag };
  },

  /** This fight cannot be lost, so the server does not check the report. */
  pets_fight_boss({ player, form }) {
    const { bat } = player.encounters;
    if (!bat.isWaiting) refuse(NO_BAT);
    if (!form.flag('win')) return { rewards: {} };
    bat.isWaiting = false;
    return { rewards: grant(player, { gold: idleHours(player, 'gold', BAT.goldHours) }) };
  },
};

function invite(visitor: Visitor) {
  if (!visitor.cameToday) Object.assign(visitor, { isWaiting: true, cameToday: true });
}

function captors(player: Player): Enemy {
  const { delivery, rescues } = player.encounters;
  if (!delivery.isWaiting) refuse(NO_DELIVERY);
  const distance = distanceOf(player);
  const gang = DELIVERY.gangs[rescues % DELIVERY.gangs.length];
  return {
    enemyHeroes: sideOf(enemiesWith(gang, DELIVERY.shareOfPar * par(distance), distance), parLevel(distance)),
    enemyPlayer: { name: '', headImg: gang[0], statueAdd: {} },
  };
}
