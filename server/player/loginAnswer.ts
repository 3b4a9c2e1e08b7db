/** The whole picture of a player, as a login and a re-sync hand it out. */
import { IDLE } from '#config/idle';
import type { EnvConf, LoginAnswer } from '#game/data/records';
import { closedFeatures } from './closedFeatures';
import { countOf } from './goods';
import type { Player } from './Player';
import { records } from './records';

/** The entries of VIP, first top-up and gifts stay off until their screens exist. */
export const envConf: EnvConf = {
  vip: '0',
  first: '0',
  gift: '0',
  qq: '',
  qq1: '',
  kfqq: '',
  facebook: '',
  facebook2: '',
  qqPrivateVersion: '1',
  shareLimitTime: '2500',
  shareLimitMinTime: '1800',
  bannerAd: 'false',
  bannerAdRefresh: '60000',
  payNotReportAF: '[]',
  payNotReportFB: '[]',
};

/** Seconds of idle income that wait to be collected. */
export function idleSeconds(player: Player, now: number): number {
  return Math.min(Math.max(Math.floor((now - player.idleSince) / 1000), 0), IDLE.limitHours * 3600);
}

export function wholeState(player: Player, now: number): Omit<LoginAnswer, 'token' | 'newUser' | 'configUrl'> {
  const { heroes, heroExp, blue, purple, yellow, super1, super2, super3, super4, props, ...rest } = records(
    player,
    now,
  );
  return {
    ...closedFeatures,
    ...rest,
    uid: player.uid,
    name: player.name,
    headImg: player.headImg,
    zone: 1,
    openId: String(player.uid),
    channel: '',
    create: Math.floor(player.createdAt / 1000),
    ip: '127.0.0.1',
    shareCode: player.uid.toString(36),
    clientData: player.clientData,
    envConf,
    hangup_time: idleSeconds(player, now),
    hangLimitTime: IDLE.limitHours,
    newHero: {
      ...{ heroes, heroExp, blue, purple, yellow, super1, super2, super3, super4, props },
      hasGot: heroes,
      hasNotGot: rest.illustrate.filter(({ uuid }) => !heroes.some((hero) => hero.uuid === uuid)),
      troop: player.troop,
      resetScroll: countOf(player, 'resetScroll'),
      pet: 0,
      petAdd: {},
      petStatueLvl: 0,
    },
  };
}
