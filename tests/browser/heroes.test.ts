/** Levels and stars in the built game, by taps. */
import { expect, test } from 'vitest';
import { configFile } from '#config/index';
import { EQUIPMENT_LEVELS } from '#config/unlocks';
import { moveToStage } from '#server/player/campaign';
import { grant } from '#server/player/goods';
import { markAsSeen } from '#server/player/presets';
import { shardsFor } from '#server/testing/shards';
import { play } from './harness/play';
import { fightResult, startFight } from './steps';

/** The first troop always loses this stage at level 1, and always wins it at `WINNING_LEVEL`. */
const STAGE = configFile.barrierConfig[4];
const WINNING_LEVEL = 25;

test('a stage that was lost is won after levelling', async () => {
  const game = await play({
    setUp(player) {
      moveToStage(player, STAGE);
      for (const { costGold, upgradeExp } of configFile.teamGrades.slice(1, WINNING_LEVEL)) {
        grant(player, { gold: costGold, exp: upgradeExp });
      }
    },
  });
  await startFight(game);
  expect(await fightResult(game)).toBe('lose');
  await game.tap('upgradeHeroes');

  while (game.player.level < WINNING_LEVEL) {
    const { level } = game.player;
    await game.hold('HeroView/levelUp', () => game.find('HeroLvUpView'));
    await game.see('HeroLvUpView/tapToClose');
    // The held button has asked for further levels before the answer came that opened the page.
    await game.calm();
    const hasNewSlot = EQUIPMENT_LEVELS.some((opening) => level < opening && opening <= game.player.level);
    await game.shot('hero/HeroLvUpView', 0);
    await game.tap('HeroLvUpView/anywhere');
    if (!hasNewSlot) continue;
    await game.see('HeroEquipActivationView/tapToClose');
    await game.tap('HeroEquipActivationView/anywhere');
  }
  await game.shot('hero/HeroView-short');

  await game.tap('MenuNode/btn_battle');
  await startFight(game);
  expect(await fightResult(game)).toBe('win');
  expect(game.player.barrier.id).toBeGreaterThan(STAGE.id);
  expect(game.problems).toEqual([]);
});

test('heroes are looked at and evolve, one alone and then all at once', async () => {
  const game = await play({
    setUp(player) {
      player.level = 37;
      markAsSeen(player);
      grant(player, { gold: 1_280_000, exp: 5410, hero_105: 9, hero_408: 3 });
      grant(player, { hero_302: 1 + shardsFor(302, 2, 7), hero_106: 1 + shardsFor(106, 3, 8) });
      grant(player, { hero_206: 1, hero_404: 1, hero_104: 1, hero_304: 1, hero_403: 1 });
    },
  });
  const look = async (button: string, screen: string, picture = screen) => {
    await game.tap(button);
    await game.see(screen);
    await game.shot(`hero/${picture}`);
  };
  const starsOf = (uuid: number) => game.player.heroes.find((hero) => hero.uuid === uuid)?.star;

  await look('MenuNode/btn_card', 'HeroView');
  await look('manual', 'collection', 'HeroView-manual');
  await look('card106', 'HeroInfoView', 'HeroInfoView-preview');
  await game.tap('HeroInfoView/back');
  await game.tap('ownHeroes');
  await look('card302', 'HeroInfoView');
  await look('HeroInfoView/skill', 'SkillInfoView');
  await game.tap('SkillInfoView/veil');
  await look('allAttributes', 'HeroPropView');
  await look('HeroPropView/repel', 'PropDescView');
  await game.tap('PropDescView/anywhere');
  await game.finger.tap(await game.see('HeroPropView/tapToClose'));

  await look('evolve', 'HeroStarUpView');
  await game.tap('HeroStarUpView/confirm', 10);
  await game.see('HeroStarUpEndView/tapToClose');
  await game.shot('hero/HeroStarUpEndView', 0);
  expect(starsOf(302)).toBe(3);
  await game.tap('HeroStarUpEndView/anywhere');
  await game.tap('HeroInfoView/back');

  await look('quickEvolve', 'HeroLevelUpView');
  await game.tap('hero105');
  await game.tap('evolveAll');
  await game.gone('HeroLevelUpView');
  expect([302, 106, 105].map(starsOf)).toEqual([7, 8, 3]);
  expect(game.problems).toEqual([]);
});
