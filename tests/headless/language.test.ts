/** Screens that stay open while the language changes show the same texts as if they were opened after it. */
import { expect, test } from 'vitest';
import { director, Label } from '#engine';
import { useLanguage } from '#game/i18n/language';
import { ViewType } from '#game/module/ViewType';
import { sendMail } from '#server/player/mail';
import type { Player } from '#server/player/Player';
import { markAsSeen } from '#server/player/presets';
import { atSection } from './campaign';
import { enterMainScene } from './enterMainScene';
import { enterForTaps, followTaps } from './followTaps';
import { silenceConsole } from './silenceConsole';
import { type Account, TAP_PATHS } from './tapPaths';

async function pages(switches: 'first' | 'last') {
  const { stage } = await enterMainScene({
    setUp(player) {
      atSection(1, 7)(player);
      markAsSeen(player);
    },
    stage: { fps: 20 },
  });
  const look = async () => {
    const texts = [];
    for (const [button, screen] of [
      ['btn_card', 'HeroView'],
      ['manual', 'HeroView'],
      ['btn_battle', 'BattleView/goal'],
    ]) {
      stage.tap(button);
      await stage.play(1);
      texts.push(stage.text(screen), stage.text('MenuNode'));
    }
    return texts;
  };
  if (switches === 'last') await look();
  await useLanguage('zh');
  return [stage.text('BattleView/challenge'), ...(await look())];
}

test('home, roster, collection and menu follow a change of language', async () => {
  const switched = await pages('last');
  expect(switched).toEqual(await pages('first'));
  expect(switched.join(' ').replace(/tester|Lv\./g, '')).not.toMatch(/[a-z]{3}/i);
});

const LATE: Account = { preset: 'day30', setUp: undefined };
const withoutGoods = (player: Player) => void Object.assign(player, { goods: {} });
const withMail = (player: Player) => sendMail(player, { title: 'Hello', content: 'A present' }, player.createdAt);
/** Dialogs that no tap path passes. */
const DIALOGS: [view: string, taps: string, account?: Account][] = [
  ['MCHelpView', 'btnMarket fundsPage cardRules', LATE],
  ['CommonTipView', 'rightArrowNode btnMail deleteAll', { setUp: withMail }],
  ['CommonTipView', 'MenuNode/btn_shop heroic/btnHeroBoxOne', { ...LATE, setUp: withoutGoods }],
  ['CommonUnlockTipView', 'smithyNode', { preset: 'guided' }],
];
/** Texts that a change of language leaves as they are: from the server, from players, and short messages. */
const STAYS = /\/(Toast|notice|motto|said)\b/;

const chineseTexts = () =>
  director.scene
    .getComponentsInChildren(Label)
    .filter(({ node, string }) => node.activeInHierarchy && /\p{Script=Han}/u.test(string))
    .map(({ node, string }) => `${node.path}: ${string}`)
    .filter((text) => !STAYS.test(text));

/** Whether another path begins with all the taps of this one, so that it shows the same screens. */
const isPartOfAnother = ([, taps, account]: (typeof TAP_PATHS)[number]) =>
  TAP_PATHS.some(([, others, its]) => others.startsWith(`${taps} `) && its === account);

test.each([...TAP_PATHS.filter((path) => !isPartOfAnother(path)), ...DIALOGS])(
  'no text stays Chinese after a switch to English on the way to %s',
  async (aim, taps, account) => {
    silenceConsole();
    const game = await enterForTaps(1, account);
    await useLanguage('zh');
    const left = new Set<string>();
    await followTaps(game, taps, async () => {
      await useLanguage('en');
      for (const text of chineseTexts()) left.add(text);
      await useLanguage('zh');
    });
    expect([...left]).toEqual([]);
    if (aim in ViewType) expect(game.stage.shows(aim)).toBe(true);
  },
);
