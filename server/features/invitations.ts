/** Daily shares, which the server cannot check, and invited friends, who count at their first login by the link. */
import { DIAMONDS_PER_SHARE, inviteNewConfig, MOST_COMPUTER_GUESTS, shareRewards } from '#config/invitations';
import type { DailyShare, InvitedPlayer, InviteInfo } from '#game/data/records';
import { sharesNeeded } from '#game/rules/dailyShare';
import { rewardsOfRow } from '#game/rules/rewards';
import { pick } from '../core/dice';
import type { Feature } from '../core/Feature';
import type { Keeper } from '../core/Keeper';
import { refuse, refuseSilently } from '../core/Refusal';
import { addDeed, deedsToday } from '../player/deeds';
import { grant } from '../player/goods';
import type { Player } from '../player/Player';
import { NOT_REACHED } from '../player/refusals';
import { isUnlocked, requireUnlocked } from '../player/unlocks';
import { RIVALS, rivalOf } from '../world/rivals';
import type { World } from '../world/World';

declare module '../player/Player' {
  interface FeatureState {
    invitations: {
      /** The invited friends who came, and the rewards that are claimed. */
      guests: number[];
      claimed: number[];
      /** The last day on which a computer player came. */
      guestDay: number;
      today: DailyShare;
    };
  }
}

declare module '../world/World' {
  interface Letters {
    guest: { uid: number };
  }
}

const SHARES_PER_DAY = sharesNeeded(shareRewards, shareRewards.length);
/** The most guests that the list shows. */
const LISTED = 100;
const SHARE_CODE = /^[\da-z]{1,6}$/;
const GONE: InvitedPlayer = { name: '?', headImg: '' };

export const keeper: Keeper = {
  opens: ['invitations'],
  start: () => ({ invitations: { guests: [], claimed: [], guestDay: 0, today: { shares: 0, gotInfo: 0 } } }),
  newDay: ({ invitations }) => Object.assign(invitations.today, { shares: 0, gotInfo: 0 }),
  atLogin: (player, _now, world) => ({ inviteInfo: inviteInfo(player, world) }),
  receive: { guest: ({ invitations }, { uid }) => invitations.guests.push(uid) },

  seed(player, _d, { day }) {
    if (!isUnlocked(player, 'invitations')) return;
    player.invitations.guests = RIVALS.slice(0, Math.min(day - 2, MOST_COMPUTER_GUESTS)).map(({ uid }) => uid);
    player.invitations.claimed = waitingRows(player).map(({ id }) => id);
  },

  welcome({ uid }, form, { world, push }) {
    const code = form.optional('shareCode') ?? '';
    const host = SHARE_CODE.test(code) ? world.other(Number.parseInt(code, 36)) : undefined;
    if (!host || host.uid === uid) return;
    world.post(host.uid, 'guest', { uid });
    // Adds the guests who came since the host's last request.
    host.invitations.guests.push(...world.waitingLetters(host.uid, 'guest').map((guest) => guest.uid));
    if (waitingRows(host).length > 0) push(host.uid, 'inviteDot');
  },

  after({ player, random, push }) {
    const { guests, guestDay } = player.invitations;
    if (guestDay === player.day || !deedsToday(player, 'share') || !isUnlocked(player, 'invitations')) return;
    player.invitations.guestDay = player.day;
    if (guests.filter(rivalOf).length >= MOST_COMPUTER_GUESTS) return;
    const strangers = RIVALS.filter(({ uid }) => !guests.includes(uid));
    guests.push(pick(random, strangers).uid);
    if (waitingRows(player).length > 0) push(player.uid, 'inviteDot');
  },
};

export const handlers: Feature = {
  invite_show: ({ player, world }) => ({ inviteInfo: inviteInfo(player, world) }),

  invite_got({ player, form, world }) {
    const row = form.row('bid', inviteNewConfig, 'id');
    requireUnlocked(player, 'invitations');
    if (player.invitations.claimed.includes(row.id)) refuseSilently('Claimed already.');
    if (!waitingRows(player).includes(row)) refuse(NOT_REACHED);
    player.invitations.claimed.push(row.id);
    return { rewards: grant(player, rewardsOfRow(row)), inviteInfo: inviteInfo(player, world) };
  },

  share_show: ({ player, world }) => ({ ...player.invitations.today, inviteInfo: inviteInfo(player, world) }),

  /** Shares beyond what the last stage needs are accepted, but neither counted nor paid. */
  share_share_one({ player }) {
    const { today } = player.invitations;
    requireUnlocked(player, 'invitations');
    addDeed(player, 'share');
    if (today.shares >= SHARES_PER_DAY) return { ...today, rewards: {} };
    today.shares++;
    return { ...today, rewards: grant(player, { diamond: DIAMONDS_PER_SHARE }) };
  },

  share_got({ player, form }) {
    const { today } = player.invitations;
    const stage = form.row('id', shareRewards, 'id');
    if (stage.id <= today.gotInfo) refuseSilently('Claimed already.');
    if (stage.id > today.gotInfo + 1 || today.shares < sharesNeeded(shareRewards, stage.id)) refuse(NOT_REACHED);
    today.gotInfo = stage.id;
    return { ...today, rewards: grant(player, rewardsOfRow(stage)) };
  },
};

const waitingRows = ({ invitations: { guests, claimed } }: Player) =>
  inviteNewConfig.filter(({ id, accInvitationNum }) => accInvitationNum <= guests.length && !claimed.includes(id));

function inviteInfo(player: Player, world: World): InviteInfo {
  const { guests, claimed } = player.invitations;
  const faceOf = (uid: number): InvitedPlayer => {
    const { name, headImg } = rivalOf(uid) ?? world.get('card', uid) ?? GONE;
    return { name, headImg };
  };
  return {
    totalNum: guests.length,
    gotInfo: Object.fromEntries(claimed.map((id) => [id, 1])),
    invitedList: guests.slice(0, LISTED).map(faceOf),
    inviteDot: Number(waitingRows(player).length > 0),
  };
}
