import { expect, test } from 'vitest';
import { Label } from '#engine';
import { Data } from '#game/data/Data';
import { useLanguage } from '#game/i18n/language';
import { ViewType } from '#game/module/ViewType';
import { logIn } from '#tests/headless/logIn';

test('three heroes of one camp and two of another earn two bonds and five shares', async () => {
  const { stage } = await logIn();
  const ofCamp = (camp: number) => Data.heroCfg.filter(({ campsite }) => campsite === camp).map(({ uuid }) => uuid);
  await stage.open(ViewType.CampAddView, [...ofCamp(1).slice(0, 3), ...ofCamp(2).slice(0, 2)]);
  const earned = stage.findAll('line').map((line) => Number(line.getComponent(Label)?.bold));
  expect(earned).toEqual([0, 1, 1, 0, 0, 1, 1, 0, 0]);
  expect(stage.text('totals')).toBe('+15.0% ATK +13.0% HP');
  await useLanguage('zh');
  expect(stage.text('bonuses')).not.toMatch(/[a-z]/i);
});

test('an empty troop is told to deploy', async () => {
  const { stage } = await logIn();
  await stage.open(ViewType.CampAddView, [0, 0, 0, 0, 0]);
  expect([stage.shows('nobody'), stage.shows('bonuses')]).toEqual([true, false]);
  stage.tap('nobody');
  expect(stage.isOpen(ViewType.CampAddView)).toBe(false);
});
