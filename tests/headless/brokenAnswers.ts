/**
 * One value of a real answer is spoiled while its screens are open. The player must get home again, and the store must
 * end as the server has it. `SPOILED_RUNS=200` gives each path more runs than the usual few. In each fourth the server
 * speaks only the plain protocol.
 */
import { expect, test } from 'vitest';
import { seededRandom } from '#engine';
import { takeErrors } from '#engine/headless/stage';
import { Data } from '#game/data/Data';
import { isGiven } from '#game/data/shapes';
import { endpoints } from '#game/network/endpoints';
import { Http } from '#game/network/Http';
import { expectStoreInStep } from '../checks/inStep';
import { isSpare } from '../checks/otherServers';
import { enterForTaps, followTaps } from './followTaps';
import { plainProtocol } from './logIn';
import { Monkey } from './Monkey';
import { type Quarter, quarterOf } from './quarters';
import { silenceConsole } from './silenceConsole';
import { type Spoiled, spoil } from './spoil';
import { TAP_PATHS } from './tapPaths';
import { walkHome } from './walkHome';

const RUNS = Number(process.env.SPOILED_RUNS ?? 4);

/**
 * No client can tell these from a sound answer: a record that is absent or null, or a field of the bag that is absent,
 * counts as unchanged, and a map by id or goods key may have any entries. The shop's and the festival's fields may be
 * left out, also as null, and so may a sweep's boxes and whatever is not set. Any value may mark what was claimed. A
 * text or nothing stands for an answer without records.
 */
function looksSound(answer: string, { path, value }: Spoiled) {
  if (path === '') return !isGiven(value) || typeof value === 'string';
  if (/(got|info|reward|click)\.\d+$/i.test(path)) return true;
  if (isGiven(value)) return false;
  const isMapEntry = /\.(attr|ceil|\d+\.randAttrs\.\d+|(boxes|tools|artifacts)\.\d+)\.\w+$|[a-z]\.\d+$/.test(path);
  return isMapEntry || /^\w+$|^(backpack|snow)\.\w+$|^shop\.|^abyss\.sweep$/.test(path) || isSpare(answer, path);
}

const runs = TAP_PATHS.flatMap(([endpoint, taps, account]) =>
  Array.from({ length: RUNS }, (_, run) => ({ endpoint, taps, account, seed: run + 1 })),
);

export function testBrokenAnswers(quarter: Quarter) {
  test.each(quarterOf(runs, quarter))('$endpoint, spoiled by seed $seed', async ({ endpoint, taps, account, seed }) => {
    silenceConsole();
    // An event's account is set up after its login, by fetching the whole state. The plain protocol cannot do that.
    const isPlain = seed % 4 === 0 && !account?.during;
    const game = await enterForTaps(seed, isPlain ? { ...account, changeLogin: plainProtocol } : account);
    const { stage } = game;
    const random = seededRandom(seed * 7919 + endpoint.length);
    let spoiled: Spoiled | undefined;
    const change = (data: object) => {
      spoiled = spoil(data, random);
      return spoiled.data;
    };

    game.line.next(endpoints[endpoint], { change });
    await followTaps(game, taps);
    await stage.until(() => spoiled, 200);
    await stage.play(3);
    const what = JSON.stringify({ path: spoiled?.path, value: spoiled?.value });
    // Only the request may fail: a broken value that got further would show as an error of a screen or a listener.
    expect(
      takeErrors().filter((error) => !error.includes('The answer has no readable')),
      what,
    ).toEqual([]);
    const isUnnoticed = spoiled && looksSound(endpoints[endpoint], spoiled);
    if (isUnnoticed) Http._ins.refetchState();
    await game.settle();
    if (!isUnnoticed || !isPlain) expect(() => expectStoreInStep(Data, game), what).not.toThrow();
    await walkHome(game, new Monkey(stage, seed));
  });
}
