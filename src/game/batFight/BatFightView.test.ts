/** The bat's fight, from the home screen and against the real server. */
import { expect, test } from 'vitest';
import { screen } from '#engine';
import { Data } from '#game/data/Data';
import { SoundType } from '#game/module/SoundType';
import { ViewType } from '#game/module/ViewType';
import { ServerMsg } from '#game/network/ServerMsg';
import { withVisitors } from '#server/testing/visitors';
import { enterMainScene } from '#tests/headless/enterMainScene';
import type { BatFightView } from './BatFightView';

async function atTheBat() {
  const game = await enterMainScene({ preset: 'guided', setUp: withVisitors, stage: { fps: 30 } });
  const { stage } = game;
  async function enter() {
    await stage.play(0.5);
    stage.tap('BattleView/batNode');
    await stage.until(() => stage.shows('BatFightView'));
    return stage.view<BatFightView>(ViewType.BatFightView);
  }
  return { game, stage, enter, view: await enter() };
}

test('shooters and fighters all hurt the boss; leaving restores his health, and beating him pays gold', async () => {
  const { game, stage, enter, view } = await atTheBat();
  const { boss } = view;
  const attackers = new Set<unknown>();
  const takeHit = boss.takeHit.bind(boss);
  boss.takeHit = (attacker, place) => {
    attackers.add(attacker);
    takeHit(attacker, place);
  };
  await stage.play(5);
  expect(attackers.size).toBe(5);
  stage.tap('BatFightView/back');

  const again = await enter();
  expect(again.boss.heroHp).toBe(boss.heroTotalHp);
  const gold = Data.PlayerData.gold;
  await stage.until(() => stage.shows('win/rewardCell'), 40);
  expect([stage.text('bossHpLab'), game.player.encounters.bat.isWaiting]).toEqual(['0', false]);
  expect(Data.PlayerData.gold).toBeGreaterThan(gold);
  expect(stage.sounds).toContain(SoundType.battle_won);
  await stage.play(1);
  stage.tap('win/anywhere');
  await stage.play(0.5);
  expect([stage.shows('BattleView'), stage.shows('batNode')]).toEqual([true, false]);
});

test('swiping makes the heroes attack faster, up to a limit, for as long as the finger moves', async () => {
  const { stage, view } = await atTheBat();
  const pace = () => view.heroes[0].getSecondDamage();
  // The hand that shows how to swipe stays on the screen.
  const hand = stage.find('hand');
  for (let time = 0; time < 1.2; time += 0.1) {
    await stage.play(0.1);
    expect(Math.abs(hand.toWorld().x - screen.width / 2)).toBeLessThan(300);
  }
  const resting = pace();
  const swipe = (seconds: number) => {
    for (let time = 0; time < 1.2; time += seconds) stage.drag('swipes', { x: 300, y: 0 }, seconds);
    return pace() / resting;
  };
  expect(swipe(0.3)).toBeGreaterThan(1.05);
  view.heroes[0].updateGameSpeed(99);
  expect(pace() / resting).toBeCloseTo(Data.petsConstConfig.shooterInterval / 0.1);
  await stage.play(1.2);
  expect(pace()).toBe(resting);
});

test('a refused win opens no page, and the bat stays', async () => {
  const { game, stage, view } = await atTheBat();
  game.line.next(ServerMsg.pets_fight_boss, { refuse: 40001 });
  view.boss.setHeroHp(0);
  await stage.play(3);
  expect(stage.shows('win')).toBe(false);
  stage.tap('BatFightView/back');
  await stage.play(0.5);
  expect(stage.shows('BattleView/batNode')).toBe(true);
});
