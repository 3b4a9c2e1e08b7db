/** Reading, claiming and deleting mail, and the notices. `player/mail.ts` fills the mailbox. */
import { NEWEST_NOTICE, NOTICES } from '#config/notices';
import type { MailDetail, MailEntry, Notice, Rewards } from '#game/data/records';
import { clientDate } from '../core/clock';
import type { Call, Feature } from '../core/Feature';
import type { Keeper } from '../core/Keeper';
import { refuse, refuseSilently, wordingIn } from '../core/Refusal';
import { grant } from '../player/goods';
import { hasGoods, type Mail } from '../player/mail';
import type { Player } from '../player/Player';

declare module '../player/Player' {
  interface FeatureState {
    /** The newest notice that the player has been shown. */
    noticeSeen: number;
  }
}

const MAIL_TYPE = { plain: 1, withGoods: 2 };
const GONE = {
  en: 'This mail is gone.',
  zh: '该邮件已不存在',
  tw: '該郵件已不存在',
  id: 'Surat ini sudah tidak ada.',
};

export const keeper: Keeper = {
  /** A new player counts as having seen the older notices, so that they do not open by themselves. */
  start: () => ({ noticeSeen: NEWEST_NOTICE }),
  records: ({ mailbox, noticeSeen }) => ({
    mailDot: Number(mailbox.mails.some(({ got }) => !got)),
    noticeDot: Number(noticeSeen < NEWEST_NOTICE),
  }),
};

export const handlers: Feature = {
  mail_show: listed,

  mail_detail(call): MailDetail {
    const mail = chosen(call);
    if (!hasGoods(mail)) mail.got = true;
    return { content: wordingIn(mail.content, call.language), rewards: mail.rewards, got: Number(mail.got) };
  },

  mail_get(call) {
    const mail = chosen(call);
    if (mail.got) refuseSilently('Claimed already.');
    return { rewards: claim(call.player, [mail]) };
  },

  mail_get_all(call) {
    const waiting = call.player.mailbox.mails.filter((mail) => !mail.got && hasGoods(mail));
    return { rewards: claim(call.player, waiting), ...listed(call) };
  },

  mail_del_all(call) {
    const { mailbox } = call.player;
    mailbox.mails = mailbox.mails.filter(({ got }) => !got);
    return listed(call);
  },

  player_notice_show({ player, language }) {
    player.noticeSeen = NEWEST_NOTICE;
    const list = NOTICES.map(
      ({ title, content }): Notice => ({ title: wordingIn(title, language), content: wordingIn(content, language) }),
    );
    return { list, noticeDot: 0 };
  },
};

function listed({ player, language }: Call) {
  const entryOf = (mail: Mail): MailEntry => ({
    id: mail.id,
    title: wordingIn(mail.title, language),
    type: hasGoods(mail) ? MAIL_TYPE.withGoods : MAIL_TYPE.plain,
    got: Number(mail.got),
    at: clientDate(mail.at),
  });
  // A mail that was sent later may have fallen due earlier.
  return { list: player.mailbox.mails.toSorted((a, b) => b.at - a.at).map(entryOf) };
}

function chosen({ player, form }: Call<'id'>) {
  const wanted = form.int('id');
  return player.mailbox.mails.find(({ id }) => id === wanted) ?? refuse(GONE);
}

function claim(player: Player, mails: Mail[]) {
  const sum: Rewards = {};
  for (const mail of mails) {
    mail.got = true;
    for (const [key, count] of Object.entries(mail.rewards)) sum[key] = (sum[key] ?? 0) + count;
  }
  return grant(player, sum);
}
