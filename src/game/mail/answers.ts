/** What the answers of mail and notices must look like, and how to read a letter's type. */
import type { MailDetail, MailEntry, Notice } from '#game/data/records';
import { amount, each, type Fields, listOf, mark, recordWith, rewards, spare, text } from '#game/data/shapes';

export const MAILS = {
  list: spare(listOf(recordWith<MailEntry>({ ...each(['id', 'type', 'at'], amount), title: text, got: mark }))),
};
export const MAIL_DETAIL: Fields<MailDetail> = { content: text, rewards: spare(rewards), got: mark };
export const NOTICES = { list: spare(listOf(recordWith<Notice>({ title: text, content: text }))) };

const WITH_GOODS = 2;
/** Whether a letter has goods that are still to be claimed. */
export const holdsGoods = ({ type, got }: MailEntry) => type === WITH_GOODS && !got;
