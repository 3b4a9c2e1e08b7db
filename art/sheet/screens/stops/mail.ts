/** Mail, notices and the report of a player. */
import type { Rewards } from '#game/data/records';
import { sendMail } from '#server/player/mail';
import { given, open, type Step, type Stops, see, wait } from '../steps';

const HOUR_MS = 3_600_000;
const SHEEP =
  'Last night a sheep sat down on the server. It was warm there, and nobody had the heart to wake it. At seven it left by itself, well rested. For the time you spent waiting we enclose a little something. The sheep sends its regards and a bit of wool.';
const GIFT = { diamond: 200, legendScroll: 2, gold: 50_000, dust1: 10 };
const LETTERS: { title: string; hours: number; rewards?: Rewards; got?: boolean }[] = [
  { title: 'Version 3.0.6', hours: 150, got: true },
  { title: 'A letter from your socks', hours: 50, got: true },
  { title: 'Arena: your prize of the week', hours: 26, rewards: { ...GIFT, arenaCoin: 300, blue: 40 }, got: true },
  { title: 'Welcome to the Legion', hours: 5 },
  { title: 'Sorry about the sheep', hours: 3, rewards: { diamond: 200, legendScroll: 2, gold: 50_000 } },
  { title: 'Ranking rewards: Legion Trial', hours: 0.2, rewards: { diamond: 40 } },
];

const mailbox = (letters: typeof LETTERS): Step[] => [
  (game) =>
    given((player) => {
      player.mailbox = { lastId: 0, mails: [] };
      for (const { hours, got = false, ...letter } of letters) {
        sendMail(player, { ...letter, content: SHEEP }, game.site.server.now() - hours * HOUR_MS);
        player.mailbox.mails[0].got = got;
      }
    })(game),
  open('mail/MailView'),
  see('MailView/claimAll'),
  wait(0.5),
];
const letter = (id: number) => [...mailbox(LETTERS), `mail${id}`, see('MailContentView'), wait(0.5)];

export default {
  'mail/MailView': mailbox(LETTERS),
  'mail/MailView-empty': mailbox([]),
  'mail/MailView-news': [...mailbox(LETTERS), 'noticeTab', see('MailView/notice')],
  'mail/MailContentView': letter(5),
  'mail/MailContentView-claimed': letter(3),
  'mail/MailContentView-plain': letter(4),
  'common/GratitudeView-chosen': [open('common/GratitudeView', 1001), 'reason3'],
} satisfies Stops;
