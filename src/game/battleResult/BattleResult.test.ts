import { expect, test } from 'vitest';
import { START } from '#config/start';
import { ViewType } from '#game/module/ViewType';
import { sideOf } from '#game/rules/enemySide';
import { logIn } from '#tests/headless/logIn';
import { HALF } from './stats/TwoColumns';

const [CRUMB, TWIG] = START.heroes;
const row = (heroId: number, attack: number) => ({ heroId, attack, reduceHp: 0, recover: 0 });
const data = {
  headMine: CRUMB,
  lvMine: 7,
  resultData: { 1: [[row(CRUMB, 99_999.9)]], 2: [[row(501, 199_999.8)]] },
};

test('both sides share one scale; rows without a hero and stats without a value stay empty', async () => {
  const { stage } = await logIn();
  const other = { headOther: 501, lvOther: 9, winMine: false, otherHeroData: sideOf([], 9) };
  await stage.open(ViewType.BattleResult1, { ...data, ...other });
  expect(['mine/row0', 'other/row0', 'mine/row1'].map((name) => stage.text(name))).toEqual([
    'Lv.7 99999 0 0',
    'Lv.9 199k 0 0',
    '0 0 0',
  ]);
  expect(stage.findAll('filled')).toHaveLength(2);
  expect(stage.find('mine/filled').width).toBeCloseTo(stage.find('other/filled').width / 2);
  // The largest value fills its bar, and does not reach beyond it.
  expect(stage.find('other/filled').width).toBeLessThan(HALF);
  expect(stage.text('leaderOther/outcome')).toBe('Win');

  const meanings = [0, 1, 2].map((colour) => {
    stage.tap(`legend${colour}`);
    const text = stage.text('legendTip');
    stage.tap('mine/row3');
    return text;
  });
  expect(meanings).toEqual(['Damage dealt', 'Damage Taken', 'Healing Done']);
  expect(stage.shows('legendTip')).toBe(false);
});

test('a second team that did not fight shows its heroes with zeros', async () => {
  const { stage } = await logIn();
  await stage.open(ViewType.BattleResult2, { ...data, starNum: 2, team2: [0, TWIG, 0, 0, 0] });
  expect([stage.text('other/row0'), stage.text('other/row1')]).toEqual(['0 0 0', 'Lv.7 0 0 0']);
});

test("when only the player's side is shown, it sets the scale", async () => {
  const { stage } = await logIn();
  await stage.open(ViewType.BattleResult3, { ...data, damageMax: 123_456 });
  expect(stage.text('damage')).toBe('123k');
  expect(stage.find('filled').width).toBeGreaterThan(400);
});
