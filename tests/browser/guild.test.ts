import { expect, test } from 'vitest';
import { endpoints } from '#game/network/endpoints';
import type { Game } from './harness/index';
import { play } from './harness/play';

const MARKUP = '<color=#f00>tea</color> & <img src="x"/>';

async function say(game: Game, words: string) {
  await game.type('chatBox', words);
  await game.tap('CorpsMainNode/send');
}

const hears = (game: Game, words: string) =>
  game.until(async () => (await game.text('CorpsMainNode/messages')).includes(words), `the chat says ${words}`);

test('one player founds a guild and lets another in; they chat and help each other, also after the socket was cut', async () => {
  const ann = await play({ preset: 'day1', account: 'ann' });
  await ann.tap('MenuNode/btn_soon');
  await ann.tap('CorpsJoinNode/create');
  await ann.type('CorpsCreateView/nameBox', '<b>Owls</b>');
  await ann.tap('verify/right');
  await ann.tap('CorpsCreateView/create');
  await ann.tap('CorpsFirstInView/close');

  const keepSockets = () => {
    window.WebSocket = class extends WebSocket {
      constructor(...[address, protocols]: ConstructorParameters<typeof WebSocket>) {
        super(address, protocols);
        if (String(address).endsWith('/ws')) window.addEventListener('cutSockets', () => this.close());
      }
    };
  };
  const bob = await play({
    preset: 'day1',
    account: 'bob',
    beside: ann,
    beforeLoad: (page) => page.addInitScript(keepSockets),
  });
  await bob.tap('MenuNode/btn_soon');
  await bob.see('corps20001/name', '<b>Owls</b>');
  await bob.tap('corps20001/join');
  await bob.see('corps20001/join', 'Requested');

  await ann.tap('CorpsMainNode/members');
  await ann.tap('CorpsMenberView/applications');
  await ann.tap(`applicant${bob.player.uid}/accept`);
  await ann.tap('CorpsApplicationView/close');
  await ann.tap('CorpsMenberView/close');
  await bob.tap('CorpsFirstInView/close');

  await say(bob, MARKUP);
  await hears(ann, MARKUP);
  const listensAgain = bob.page.waitForEvent('websocket').then((socket) => socket.waitForEvent('framesent'));
  await bob.page.evaluate(() => window.dispatchEvent(new Event('cutSockets')));
  await listensAgain;
  await say(ann, 'Are you there?');
  await hears(bob, 'Are you there?');

  await bob.tap('CorpsMainNode/sign');
  await bob.tap('CorpsSignView/sign');
  await bob.tap('CommonRewardView/anywhere');
  await bob.tap('CorpsMainNode/ask');
  await ann.tap(`ask${bob.player.uid}/help`);
  await bob.see(`ask${bob.player.uid}/helps`, /^1\//);
  await ann.gone(`ask${bob.player.uid}`);
  await bob.shot('corps/two-players');
  expect([...ann.problems, ...bob.problems]).toEqual([]);
});

test("the guild's boss is fought, its boxes are counted, and the shop shows the coins that it brought", async () => {
  const game = await play({ preset: 'day3' });
  await game.tap('MenuNode/btn_soon');
  await game.tap('CorpsMainNode/trial');
  await game.tap('CorpsBossView/challenge');
  await game.tap('FightView/start');
  await game.see('flyingBox');
  await game.fastForward(() => game.see('bossEndNode/record'));
  await game.see('bossEndNode/boxes', `X${game.player.guild.paidBoxes.length}`);
  await game.tap('bossEndNode/confirm');
  await game.see('CorpsBossView/best', String(game.player.guild.best));
  await game.tap('CorpsBossView/back');
  await game.tap('CorpsMainNode/shop');
  await game.see('AbyssShopView/coins', String(game.player.goods.legionCoin));
  expect(game.problems).toEqual([]);
});

test("the chat field stays above a phone's keyboard, which does not close before a slow finger has sent the message", async () => {
  const game = await play({ preset: 'leader' });
  await game.tap('MenuNode/btn_soon');
  await game.tap('chatBox');
  const field = game.page.locator('input:focus');
  await field.fill('Good night');
  const foot = async () => {
    const { y = 0, height = 0 } = (await field.boundingBox()) ?? {};
    return y + height;
  };
  await game.page.setViewportSize({ width: 750, height: 700 });
  await game.until(async () => (await foot()) < 700);
  await game.page.setViewportSize({ width: 750, height: 1334 });
  await game.until(async () => (await foot()) > 1100);

  // Most keyboards only cover the bottom of the window. Some browsers push the page up for them.
  const show = (height: number, offsetTop = 0) =>
    game.page.evaluate(
      (part) => {
        for (const [name, value] of Object.entries(part)) {
          Object.defineProperty(window.visualViewport, name, { value, configurable: true });
        }
        window.visualViewport?.dispatchEvent(new Event('resize'));
      },
      { height, offsetTop },
    );
  await show(700, 200);
  expect(await foot()).toBeLessThan(900);
  expect(await foot()).toBeGreaterThan(850);

  game.site.line.next(endpoints.corps_send, { delay: 1000 });
  await game.finger.down(await game.see('CorpsMainNode/send'));
  expect(await field.count()).toBe(1);
  await game.finger.up();
  await show(1334);
  expect((await game.see('CorpsMainNode/send')).y).toBeGreaterThan(1100);
  // If a player goes on typing, the field is empty once the message is sent.
  await game.tap('chatBox');
  await hears(game, 'Good night');
  expect(await field.inputValue()).toBe('');
});

test('a word that is being composed when the last message appears is sent without that message', async () => {
  const game = await play({ preset: 'leader' });
  await game.tap('MenuNode/btn_soon');
  game.site.line.next(endpoints.corps_send, { delay: 1000 });
  await say(game, 'Good night');
  await game.tap('chatBox');
  await game.finger.compose(' sle');
  await hears(game, 'Good night');
  await game.finger.compose(' sleep');
  await game.tap('CorpsMainNode/send');
  await hears(game, 'sleep');
  expect(await game.text('CorpsMainNode/messages')).not.toContain('Good night sleep');
});

test("a name's field takes what keyboards send, and shows what counts of it", async () => {
  const game = await play({ preset: 'day1' });
  const { finger } = game;
  await game.tap('MenuNode/btn_soon');
  await game.type('searchBox', 'owls');
  await game.tap('CorpsJoinNode/clear');
  await game.see('searchBox', /^Please/);

  await game.tap('CorpsJoinNode/create');
  await game.tap('CorpsCreateView/nameBox');
  const field = game.page.locator('input:focus');
  await finger.compose('mao tou ying');
  await finger.choose('猫头鹰猫头鹰猫头鹰');
  expect(await field.inputValue()).toBe('猫头鹰猫头鹰猫头');
  // In Safari the return key that confirms the characters comes as a key press, too. Only the next one ends the typing.
  await field.dispatchEvent('keydown', { key: 'Enter', keyCode: 229 });
  expect(await field.count()).toBe(1);
  await field.press('Enter');
  expect(await field.count()).toBe(0);

  // A player who deletes again sees the same letters in the field and in what counts.
  await game.type('CorpsCreateView/nameBox', 'h'.repeat(20));
  await finger.compose('h'.repeat(9));
  await game.see('CorpsCreateView/nameBox', 'h'.repeat(9));
  // Android's keyboards send the return key while they compose.
  await field.press('Enter');
  expect(await field.count()).toBe(0);

  await game.type('CorpsCreateView/nameBox', 'Owls ');
  await finger.choose('👨‍👩‍👧‍👦👨‍👩‍👧‍👦');
  expect(await field.inputValue()).toBe('Owls 👨‍👩‍👧‍👦');
  await field.evaluate((input: HTMLInputElement) => input.setSelectionRange(2, 2));
  await finger.choose('\t');
  await finger.choose('l');
  expect(await field.inputValue()).toBe('Ow lls 👨‍👩‍👧‍👦');

  // The Escape key closes the field, and not the dialog.
  await field.press('Escape');

  // A mouse that selects text may leave the field before its button comes up.
  const { x, y } = await game.see('CorpsCreateView/nameBox');
  const { mouse } = game.page;
  await mouse.click(x, y);
  await mouse.down();
  await mouse.move(x, y + 200);
  await mouse.up();
  expect(await field.count()).toBe(1);
});
