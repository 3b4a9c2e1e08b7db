/**
 * Every kind of fight is fought to its end and reported once, although in each moment in which it changes, the player
 * taps on with two thumbs, turns the phone, locks it or looks away. A last tap on the fighters comes as the result
 * appears, and does not close it.
 */
import { expect, test } from 'vitest';
import { director, Label, middleOf, touches } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { Data } from '#game/data/Data';
import { endpoints } from '#game/network/endpoints';
import { expectStoreInStep } from '../checks/inStep';
import { enterForTaps, followTaps } from './followTaps';
import { inReach, Monkey } from './Monkey';
import { silenceConsole } from './silenceConsole';
import { TAP_PATHS } from './tapPaths';
import { walkHome } from './walkHome';

/** Their last tap is that on the start. */
const FIGHTS = TAP_PATHS.filter(([endpoint]) =>
  /fight_(end|finish)|^barrier_end|hurt$|plunder$|revenge/.test(endpoint),
);
/** A button that only the page of a result has. */
const RESULT = 'statistics';
const [SHORT, TALL] = [1334, 1600];
const FIGHTERS = { x: 375, y: 600 };
const MOST_FRAMES = 1500;
/** What changes with a phase, or with a page that covers the fight. */
const SIGNS = 'startBanner troopEditor petPicker speed statistics'.split(' ');
const CONTROLS = 'start speed petMine/window campAddMine'.split(' ');
/** Closes what the thumbs have opened, or begins the fight. */
const ONWARD = 'CampAddView/anywhere petPicker/confirm EliteTroopLessView/confirm start'.split(' ');

test.each(FIGHTS.map(([endpoint], index) => [endpoint, index] as const))('%s', async (endpoint, index) => {
  silenceConsole(['debug']);
  const [, taps, account] = FIGHTS[index];
  const game = await enterForTaps(1, account);
  const { stage, line } = game;
  await stage.play(1);
  const listening = EventCenter.listeners;
  await followTaps(game, taps.slice(0, taps.lastIndexOf(' ')));

  const monkey = new Monkey(stage, 1);
  const tapBoth = () => {
    const [one, other = FIGHTERS] = CONTROLS.flatMap((name) => inReach(name) ?? []).map(middleOf);
    monkey.tapWithBoth(one ?? FIGHTERS, other);
  };
  const turn = () => {
    director.resize(director.scene.height === SHORT ? TALL : SHORT);
    Label.refreshAll();
  };
  const lock = () => {
    touches.cancel();
    stage.time.jump(90_000);
  };
  /** No frame runs meanwhile, but answers arrive. */
  const lookAway = () => stage.time.advance(5000);
  const disturbances = [tapBoth, turn, lock, tapBoth, lookAway];
  // Each kind of fight begins with another one.
  let next = index;
  let seen = '';
  for (let frame = 1; !stage.shows(RESULT); frame++) {
    expect(frame, 'frames of the fight').toBeLessThan(MOST_FRAMES);
    await stage.play(0.1);
    const now = SIGNS.filter((sign) => stage.shows(sign)).join();
    if (stage.shows(RESULT)) stage.tapAt(FIGHTERS);
    else if (now !== seen) disturbances[next++ % disturbances.length]();
    seen = now;
    const onward = frame % 10 === 0 && inReach(...ONWARD);
    if (onward) stage.tap(onward);
  }
  const reports = line.sent.filter(({ path }) => path === endpoints[endpoint]);
  expect(reports).toHaveLength(1);
  await walkHome(game, monkey);
  expect([director.timeScale, EventCenter.listeners]).toEqual([1, listening]);
  expectStoreInStep(Data, game);
});
