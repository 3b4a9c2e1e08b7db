import { expect, test } from 'vitest';
import { Label } from '#engine';
import { Data } from '#game/data/Data';
import { useLanguage } from '#game/i18n/language';
import { ViewType } from '#game/module/ViewType';
import { logIn } from '#tests/headless/logIn';

test('bonuses come from the number of heroes of a camp and from each hero, and are summed up at the top', async () => {
  const { stage } = await logIn();
  const ofCamp = (camp: number) => Data.heroCfg.filter(({ campsite }) => campsite === camp).map(({ uuid }) => uuid);
  await stage.open(ViewType.CampAddView, [...ofCamp(1).slice(0, 3), ...ofCamp(2).slice(0, 1)]);
  const lines = stage.findAll('line');
  const [lone, , three, , , ofFirst, ofSecond] = lines.map((line) => stage.text(line));
  expect(lines.map((line) => Number(line.getComponent(Label)?.bold))).toEqual([1, 0, 1, 0, 0, 1, 1, 0, 0]);
  const sumsIn = (text: string) => {
    const sums: Record<string, number> = {};
    for (const [, percent, name] of text.matchAll(/([\d.]+)% +(\w+)/g))
      sums[name] = (sums[name] ?? 0) + Number(percent);
    return sums;
  };
  expect(sumsIn(stage.text('totals'))).toEqual(sumsIn([lone, three, ofFirst, ofFirst, ofFirst, ofSecond].join()));
  await useLanguage('zh');
  expect(stage.text('bonuses')).not.toMatch(/[a-z]/i);
});

test('for an empty troop a hint is shown instead of the bonuses', async () => {
  const { stage } = await logIn();
  await stage.open(ViewType.CampAddView, [0, 0, 0, 0, 0]);
  expect([stage.shows('nobody'), stage.shows('bonuses')]).toEqual([true, false]);
  stage.tap('nobody');
  expect(stage.isOpen(ViewType.CampAddView)).toBe(false);
});
