/** The whole loop by taps alone, from a new account through the tutorial into the second chapter. */
import { expect, test } from 'vitest';
import { idleProduction } from '#config/idle';
import { configFile } from '#config/index';
import { START } from '#config/start';
import { Track } from '#game/data/tables';
import { endpoints } from '#game/network/endpoints';
import { SYNC_PATH } from '#server/service/GameServer';
import type { FlakyLine } from '#server/testing/FlakyLine';
import { Ledger } from '../checks/Ledger';
import { launchGame } from './harness';
import { sharedChrome } from './harness/chrome';
import { HOURS_AWAY, Newcomer } from './Newcomer';
import { followHand } from './steps';

const NAME = 'Newcomer';
const FIRST_ALONE = 'Stage1-5';
const GUIDED_STAGES = 4;
const JOURNEY_MS = 900_000;
const FIRST_CHAPTER = configFile.barrierConfig.filter(({ map }) => map === 1);
const FIRST_GOALS = configFile.noviceBarrierTask.filter(({ display }) => display === 1);

/** Cuts off the answers to these requests. The server acts on them, but the client learns of it only later. */
function loseAnswers(line: FlakyLine) {
  const { barrier_end, novice_got, hangup_rewards_got, hero_new_levelUp } = endpoints;
  for (const path of [barrier_end, novice_got, hangup_rewards_got, hero_new_levelUp])
    line.next(path, { forGood: 'cutAnswer' });
}

// Side by side, since both spend most of their time waiting.
const journeys = test.concurrent.for(['good', 'bad']);

journeys('a new player gets into chapter 2 on a %s line', { timeout: JOURNEY_MS }, async (kind, { onTestFinished }) => {
  const game = await launchGame({ browser: await sharedChrome(), account: NAME, preset: 'new', showsOffer: true });
  onTestFinished(() => game.close());
  const { line, server } = game.site;
  const ledger = new Ledger(server, NAME);
  const newcomer = new Newcomer(game);
  if (kind === 'bad') line.goBad(0.4);
  await followHand(game);
  const guidedLevel = game.player.level;

  if (kind === 'bad') loseAnswers(line);
  newcomer.duringFight = async (stage) => {
    // On the bad line the answer to this stage's result is lost, which is trouble enough.
    if (stage === FIRST_ALONE) return;
    newcomer.duringFight = undefined;
    await game.reload();
    await game.calm();
    // On a busy machine the fight may have been won before the reload. Its win is then booked without a page.
    if (stage !== `Stage1-${game.player.barrier.largeLevel}`) newcomer.diary.won.push(stage);
  };

  await newcomer.playUntil(() => game.player.barrier.map === 2);
  await game.shot(`steps/journey-${kind}`);

  const { diary } = newcomer;
  const { player } = game;
  expect(newcomer.duringFight, 'the reload').toBeUndefined();
  expect(diary.won).toEqual(FIRST_CHAPTER.slice(GUIDED_STAGES).map(({ largeLevel }) => `Stage1-${largeLevel}`));
  expect(player.troop).not.toContain(0);
  expect(player.level).toBe(guidedLevel + diary.levels);

  ledger.expectEachBookedOnce();
  expect(player.claimedGoals).toEqual(FIRST_GOALS.map(({ uuid }) => uuid));
  const idleGold = ledger.of(endpoints.hangup_rewards_got).reduce((sum, { gold }) => sum + gold, 0);
  // The idle income rises within the chapter.
  const hourly = (section?: number) => idleProduction(Track.Normal, 1, section).gold;
  const hours = (server.now() - player.createdAt) / 3_600_000 + START.idleMinutes / 60;
  expect(idleGold).toBeGreaterThanOrEqual(diary.timesAway * HOURS_AWAY * hourly());
  expect(idleGold).toBeLessThanOrEqual(hours * hourly(FIRST_CHAPTER.at(-1)?.largeLevel));

  expect(line.count(SYNC_PATH) > 0).toBe(kind === 'bad');
  expect(game.problems).toEqual([]);
});
