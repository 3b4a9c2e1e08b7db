/** The whole state of a player, for a login or for a client that fetches it again. */
import { IDLE } from '#config/idle';
import type { EnvConf, LoginAnswer } from '#game/data/records';
import { clientDate } from '../core/clock';
import { keepers, type RecordParts } from '../core/Keeper';
import type { World } from '../world/World';
import { countOf } from './goods';
import { idleSeconds } from './idleIncome';
import type { Player } from './Player';
import { mergeLayers, records } from './records';
import { unusedAtLogin } from './unused';

export const envConf: EnvConf = {
  vip: '1',
  first: '1',
  gift: '1',
  qq: 'https://example.com/community',
  qq1: 'https://example.com/community/en',
  kfqq: 'help@example.com',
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

type WholeState = Omit<LoginAnswer, 'token' | 'newUser' | 'configUrl'>;

export function wholeState(player: Player, now: number, world: World): WholeState {
  const { heroes, heroExp, blue, purple, yellow, super1, super2, super3, super4, props, ...others } = records(
    player,
    now,
    world,
  );
  const { pet = 0, petAdd = {}, petStatueLvl = 0, ...rest } = others;
  const own: RecordParts<WholeState> = {
    uid: player.uid,
    name: player.name,
    headImg: player.headImg,
    zone: player.zone,
    openId: String(player.uid),
    channel: '',
    create: clientDate(player.createdAt),
    ip: '127.0.0.1',
    shareCode: player.uid.toString(36),
    clientData: player.clientData,
    envConf,
    hangup_time: idleSeconds(player, now),
    hangLimitTime: IDLE.limitHours,
    bread: countOf(player, 'bread'),
    newHero: {
      heroes,
      heroExp,
      blue,
      purple,
      yellow,
      super1,
      super2,
      super3,
      super4,
      props,
      hasGot: heroes,
      hasNotGot: rest.illustrate.filter(({ uuid }) => !heroes.some((hero) => hero.uuid === uuid)),
      troop: player.troop,
      resetScroll: countOf(player, 'resetScroll'),
      pet,
      petAdd,
      petStatueLvl,
    },
  };
  return mergeLayers(
    unusedAtLogin,
    rest,
    own,
    ...keepers().map((keeper) => keeper.atLogin?.(player, now, world) ?? {}),
  );
}
