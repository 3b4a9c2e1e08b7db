/**
 * Each red dot on the home screen leads to something that can be taken, and goes out when all of it is taken. The
 * menu's own tabs are left out where a dot means that the player can afford something.
 */
import { expect, test } from 'vitest';
import { STATUE } from '#config/statue';
import { Button, director, type Node, ScrollView } from '#engine';
import { activeUnder, findActive, isReachable, middleOf, textOf } from '#engine/locate';
import { tileOf } from '#game/common/modes';
import { ACTIVITY_UUID } from '#game/data/Const';
import { Data } from '#game/data/Data';
import { Global } from '#game/data/Global';
import { TRIALS } from '#game/data/tables/trials';
import { declaredEntries } from '#game/main/home/entries/declared';
import { Http } from '#game/network/Http';
import type { EventName } from '#server/core/calendar';
import { addDeed } from '#server/player/deeds';
import { FESTIVALS, themeAt } from '#server/player/festivals';
import { grant } from '#server/player/goods';
import { sendMail } from '#server/player/mail';
import type { Player } from '#server/player/Player';
import type { PresetName } from '#server/player/presets';
import { withBoard } from '#server/testing/bossBoard';
import { dotOn } from '../checks/promises';
import { enterMainScene, type Game } from './enterMainScene';
import { enterForTaps } from './followTaps';
import { inReach, Monkey } from './Monkey';
import { silenceConsole } from './silenceConsole';
import { walkHome } from './walkHome';

/** This entry's dot is lit until the day's golems are beaten. Only the test of the events begins with beaten golems. */
const LEFT_OUT = ['btnSnow'];
const HUBS = ['btn_active', 'btn_pk'];
const ENTRIES = [...declaredEntries.map(({ name }) => name), ...HUBS].filter((name) => !LEFT_OUT.includes(name));
/** The button that unfolds the second column. */
const ARROW = 'rightArrowNode';
/** Buttons that give something are known by their words, as some have no dot of their own. */
const GIVES = /^(claim|free|collect)/i;
const LEADS_ON = ['MarketPrivilegeView/left', 'TaskView/levelUp'];
const PRIZE = ['tapToClose', 'anywhere'];
const MOST_TAPS = 60;
const MOST_VISITS = 12;

function withNews(player: Player) {
  for (const diamond of [5, 6])
    sendMail(player, { title: 'Hello', content: 'A present', rewards: { diamond } }, player.createdAt);
  grant(player, { fragment_105: 60 });
}

/** Uses up the free tries: they light a dot, but would have to be fought. */
function withoutTries({ trials }: Player) {
  for (const trial of TRIALS) trials.used[trial] = 99;
}

/** The statue cannot be raised any more, though its points still come in. */
function atTheTop(player: Player) {
  player.statue.level = STATUE.topLevel;
  addDeed(player, 'statuePoints', 100_000);
}

test.each<[string, PresetName, ((player: Player) => void)?]>([
  ['a young account', 'day3', withNews],
  ['a payer', 'payer'],
  ['an account at the top', 'day3', atTheTop],
])('red dots on the home screen go out when everything is taken: %s', async (_who, preset, setUp) => {
  silenceConsole();
  const game = await enterForTaps(1, { preset, setUp });
  // After the login, which may have begun a new day.
  game.server.edit('tester', withoutTries);
  Http._ins.refetchState();
  await game.settle();
  await followDots(game, ENTRIES);
});

/** Goals are reached, and nothing is left that would have to be fought or dug for. */
function atTheGoals(player: Player, now: number) {
  for (const deed of ['golem', 'quickPatrol', 'summon', 'wish', 'payment'] as const) addDeed(player, deed, 30);
  addDeed(player, 'arenaFight', 30, 'won');
  addDeed(player, 'heroGained', 30, 5);
  for (const golem of [1, 2, 3, 4]) FESTIVALS[themeAt(now)].note(player, 'golems', golem, now);
  player.mining.grade = 2;
  player.goods.hoe = 0;
  withBoard(player, {}, { drumstick: 0, drawing: 0 });
}

test.each<[EventName, string]>([
  ['holiday', 'btnNational'],
  ['topUp', 'btnAccrued'],
  ['cyclePages', 'cycleNode'],
  ['island', 'btnSnow'],
  ['snow', 'btnSnow'],
])('the red dot of the event "%s" goes out when everything is taken', async (event, entry) => {
  silenceConsole();
  // A free pack looks like one for money until a store has named its prices, and here is none.
  const prepare = () => Object.assign(Global, { isTW: false });
  const game = await enterForTaps(1, { preset: 'day3', setUp: () => {}, prepare, during: [event, () => {}] });
  game.server.edit('tester', (player) => atTheGoals(player, game.server.now()));
  Http._ins.refetchState();
  await game.settle();
  await followDots(game, [entry]);
});

async function followDots(game: Game, entries: string[]) {
  const { stage } = game;
  await stage.play(2);
  if (inReach(ARROW)) stage.tap(ARROW);
  await stage.play(1);
  const lit = entries.filter((name) => inReach(name) && hasDot(name));
  expect(lit).not.toEqual([]);
  for (const name of lit) {
    const trail: string[] = [];
    const inVain = new Set<string>();
    for (let visits = 0; hasDot(name) && visits < MOST_VISITS; visits++) {
      const before = recordOf(game);
      if (!inReach(name)) stage.tap(ARROW);
      await stage.until(() => inReach(name));
      stage.tap(name);
      await stage.play(1.5);
      await takeAll(game, inVain, trail);
      if (recordOf(game) !== before) inVain.clear();
      await walkHome(game, new Monkey(stage, 1));
    }
    expect.soft(hasDot(name), `${name} keeps its dot after ${trail.join(' ')}`).toBe(false);
  }
}

/** Records whose dots show on a tab or page of the screen behind the entry, in the menu, or nowhere. */
const WITHIN_A_SCREEN =
  /^(Corp|PerksData|NewZoneData|PetData|NoviceGoal|BackpackData.(box|art)|SmithyData.smithyTool|PlayerData.(shop|hero|equip|task|weekly|fastFight|rankFight|treasure|illustrate|mining|pinnacle))/;

test('each dot in the records lights an entry or a mode', async () => {
  await enterMainScene({ preset: 'day30' });
  const dots = dotsIn(Data, '').filter(({ place }) => !WITHIN_A_SCREEN.test(place));
  for (const { record, key } of dots) Reflect.set(record, key, 0);
  const modes = Object.values(ACTIVITY_UUID).map((uuid) => tileOf(Number(uuid)));
  const lit = () => [...declaredEntries, ...modes].filter((one) => one?.hasDot?.()).length;
  const others = lit();
  const dark = dots.filter(({ record, key }) => {
    Reflect.set(record, key, 1);
    const isDark = lit() === others;
    Reflect.set(record, key, 0);
    return isDark;
  });
  expect(dots.length).toBeGreaterThan(30);
  expect(dark.map(({ place }) => place)).toEqual([]);
});

function dotsIn(record: object, path: string): { record: object; key: string; place: string }[] {
  return Object.entries(record).flatMap(([key, value]) => {
    const place = path ? `${path}.${key}` : key;
    if (value && typeof value === 'object' && !Array.isArray(value)) return dotsIn(value, place);
    return /dot$/i.test(key) && typeof value === 'number' ? [{ record, key, place }] : [];
  });
}

const recordOf = ({ player }: Game) => JSON.stringify(player);

function hasDot(entry: string) {
  const node = findActive(entry);
  return Boolean(node && dotOn(node));
}

/** Taps each thing that promises something, and again only if that has changed the server's record. */
async function takeAll(game: Game, inVain: Set<string>, trail: string[]) {
  const { stage } = game;
  const find = () =>
    inReach(...PRIZE) ?? promising().find((node) => !inVain.has(placeOf(node))) ?? inReach(...LEADS_ON);
  for (let taps = 0; taps < MOST_TAPS; taps++) {
    if (!find()) await stage.play(1.5);
    if (!find()) for (const list of director.scene.getComponentsInChildren(ScrollView)) list.scrollToTop();
    const next = find();
    if (!next) return;
    const [place, before] = [placeOf(next), recordOf(game)];
    trail.push(next.path.split('/').slice(-2).join('/'));
    stage.tap(next);
    await stage.play(0.8);
    await game.settle();
    if (next.name === 'left') inVain.clear();
    else if (recordOf(game) === before) inVain.add(place);
  }
}

function promising() {
  const open = activeUnder(director.scene).filter(({ path }) => !/BattleView|MenuNode/.test(path));
  const touchable = open.filter((node) => node.listensTo('touch'));
  const givers = touchable.filter((node) => ['claim', 'use'].includes(node.name) || GIVES.test(textOf(node)));
  const dotted = open.filter(({ name }) => name === 'red').map(touchableAround);
  // These come last: a prize that is not due yet opens a preview, which covers the rest.
  const prizes = touchable.filter(({ name }) => name === 'take');
  return [...givers, ...dotted, ...prizes].filter((node): node is Node => Boolean(node && isReachable(node)));
}

/** Tells nodes apart whose rows share a name, or whose pages share a place. */
const placeOf = (node: Node) => [node.path, JSON.stringify(middleOf(node)), textOf(node.parent ?? node)].join();

/** A dot may stand beside its button. */
function touchableAround(dot: Node) {
  for (let node: Node | null = dot; node; node = node.parent) {
    const [button] = node.getComponentsInChildren(Button);
    if (button) return button.node;
  }
}
