/** A new player who taps wherever the hand points reaches the end of the tutorial, whatever goes wrong on the way. */
import { expect, test, vi } from 'vitest';
import { clock, director } from '#engine';
import { takeErrors } from '#engine/headless/stage';
import { listedHeroes } from '#game/common/heroFilter/heroOrder';
import { Const } from '#game/data/Const';
import { Data } from '#game/data/Data';
import { getGuideData, isGuide } from '#game/data/guideProgress';
import { GuideFirstStep } from '#game/data/guideSteps';
import { setGuideEnd, setGuideFirstEnd } from '#game/guide/guideEnd';
import { UIView } from '#game/module/UIView';
import { ServerMsg } from '#game/network/ServerMsg';
import { grant } from '#server/player/goods';
import type { Player } from '#server/player/Player';
import { atSection } from './campaign';
import { enterMainScene, type Game } from './enterMainScene';
import { type LoginOptions, plainProtocol } from './logIn';

const LONGEST_SECONDS = 200;
const WITH_HAND = GuideFirstStep.flatMap((name, step) => (name.startsWith('Battle_End') ? [] : step));
/** Buttons that close the pages which may appear between two steps of the tutorial. */
const WAYS_ON = [
  'ShopHighQView/confirm',
  'CommonRewardView/anywhere',
  'OnhookView/close',
  'HeroLvUpView/anywhere',
  'win/anywhere',
  'lose/anywhere',
];

const begin = (saved?: Player, options?: LoginOptions) =>
  enterMainScene({ preset: 'new', stage: { fps: 15 }, setUp: (player) => Object.assign(player, saved), ...options });

/** Returns the steps at which a hand was seen. `onStep` is called at each of them, before the tap. */
async function followHand({ stage, settle }: Game, onStep?: () => void, afterFailure: 'retry' | 'leave' = 'retry') {
  const seen: number[] = [];
  const waysOn = [...WAYS_ON, `FightView/${afterFailure}`];
  for (let seconds = 0; isGuide(); seconds += 0.6) {
    if (seconds > LONGEST_SECONDS)
      throw new Error(`Stuck at ${GuideFirstStep[getGuideData()]} after ${seen}: ${stage.text(director.scene)}`);
    await stage.play(0.6);
    const wayOn = waysOn.find((name) => stage.shows(name));
    if (stage.shows('FingerItem')) {
      if (seen.at(-1) !== getGuideData()) {
        seen.push(getGuideData());
        onStep?.();
      }
      stage.tapAt(stage.find('FingerItem').toWorld());
    } else if (wayOn) stage.tap(wayOn);
  }
  await settle();
  return seen;
}

/** Taps where the hand points, and closes the pages in between, until there is a button with this name. */
async function tapUntil(stage: Game['stage'], button: string, waysOn = ['win/anywhere']) {
  for (let seconds = 0; !stage.shows(button); seconds += 0.6) {
    if (seconds > LONGEST_SECONDS) throw new Error(`There is no ${button}: ${stage.text(director.scene)}`);
    await stage.play(0.6);
    const wayOn = waysOn.find((name) => stage.shows(name));
    if (stage.shows('FingerItem')) stage.tapAt(stage.find('FingerItem').toWorld());
    else if (wayOn) stage.tap(wayOn);
  }
}

function expectFinished({ player }: Game) {
  expect(player.clientData[Const.GUIDE_END]).toBe(1);
  expect([player.barrier.largeLevel, player.heroes.length >= 5, player.level >= 2]).toEqual([5, true, true]);
}

test('the hand leads through every step, and a reload at any of them goes on to the end with no stage left out', async () => {
  const game = await begin();
  /** The player at each step. */
  const saves = new Map<number, Player>();
  const seen = await followHand(game, () => saves.set(getGuideData(), game.player));
  expect(seen).toEqual(WITH_HAND);
  expectFinished(game);
  expect([game.player.signIn.taken, game.player.claimedGoals, game.player.troop.filter(Boolean).length]).toEqual([
    1,
    [103, 104],
    4,
  ]);

  const stageAt = (step: number) => saves.get(step)?.barrier.largeLevel;
  for (const saved of [...saves.values()].slice(1)) {
    const reloaded = await begin(saved);
    await followHand(reloaded, () => {
      const step = getGuideData();
      expect(reloaded.player.barrier.largeLevel, `the stage at ${GuideFirstStep[step]}`).toBe(stageAt(step));
    });
    expectFinished(reloaded);
  }
});

test('taps in the first half second do nothing, and later taps beside the highlighted button shake what they touch', async () => {
  const { stage, line } = await begin();
  await stage.until(() => stage.shows('FingerItem'));
  const [sent, scene] = [line.sent.length, director.scene];
  stage.tap('BattleView/challenge');
  await stage.play(1);
  const turned = ['signBtn', 'btn_card', 'MenuNode/player', 'BattleView/chest'].map((name) => {
    stage.tap(name);
    stage.run(0.06);
    return stage.find(name).angle !== 0;
  });
  expect(turned).toEqual([true, true, true, true]);
  await stage.play(1);
  expect([getGuideData(), line.sent.length, director.scene, stage.shows('FingerItem')]).toEqual([0, sent, scene, true]);
});

test('the hand comes while an answer is still to come', async () => {
  const { stage } = await begin();
  UIView._ins.waitNote.raise(stage);
  await stage.until(() => stage.shows('FingerItem'));
});

test('the narrator says her built-in lines if the server sends none', async () => {
  const game = await begin();
  const { stage } = game;
  Data.guideTalkConfig = {};
  await stage.until(() => stage.shows('FingerItem'));
  await stage.play(6);
  expect(stage.text('TalkItem/line')).toMatch(/^Ding! Welcome!/);
});

test('the narrator stays in sight when the screen gets lower', async () => {
  const { stage } = await begin(undefined, { stage: { fps: 15, height: 1700 } });
  await tapUntil(stage, 'OnhookView', WAYS_ON);
  await stage.until(() => stage.shows('TalkItem'));
  director.resize(1334);
  await stage.play(0.5);
  expect(stage.find('TalkItem').toWorld().y, 'the edge of her counter').toBeGreaterThan(200);
});

test.each([
  ['the rest of the tutorial for good', setGuideFirstEnd, 1],
  ['the steps of the tutorial', () => setGuideEnd('GuideFirst'), undefined],
])('skipping %s removes the hand as soon as the server has saved it', async (_, end, mark) => {
  const { stage, settle, line } = await begin();
  const saved = () => [Const.GUIDE_END, Const.GUIDE_HEAD].map((key) => Data.PlayerData.clientData[key]);
  await stage.until(() => stage.shows('FingerItem'));
  const before = saved();
  line.next(ServerMsg.player_set_client_data, { refuse: 40001 }, { refuse: 40001 });
  end();
  expect(saved()).toEqual(before);
  await settle();
  expect([saved(), isGuide()]).toEqual([before, true]);

  line.mend();
  setGuideEnd('GuideArtUnlock');
  end();
  await settle();
  await stage.play(2);
  expect([saved(), stage.shows('FingerItem'), isGuide()]).toEqual([[mark, GuideFirstStep.length], false, false]);
});

test('a refused win is reported again at the first tap', async () => {
  const { stage, line } = await begin();
  line.next(ServerMsg.barrier_end, { refuse: 40001 });
  await tapUntil(stage, 'FightView/retry');
  await stage.play(1);
  stage.tap('FightView/retry');
  await stage.until(() => stage.shows('win/anywhere'));
});

test('after the first win its hero is presented, even if the server also pays experience for heroes', async () => {
  const { stage, line } = await begin();
  const change = (answer: object) => ({ ...answer, rewards: { heroExp: 100, ...Reflect.get(answer, 'rewards') } });
  line.next(ServerMsg.barrier_end, { change });
  await tapUntil(stage, 'ShopHighQView/confirm');
  expect(stage.text('ShopHighQView/name')).toBe('Twig');
});

test('the tutorial waits for a tab whose screen is slow to load', async () => {
  const game = await begin();
  const preload = UIView._ins.preloadView.bind(UIView._ins);
  vi.spyOn(UIView._ins, 'preloadView').mockImplementation((...what) =>
    new Promise<void>((loaded) => clock.setTimeout(loaded, 6000)).then(() => preload(...what)),
  );
  const seen = await followHand(game);
  expect(seen).toEqual(WITH_HAND);
});

const REQUESTS = [
  ...['barrier_show', 'fight_update', 'barrier_end', 'hangup_rewards_show', 'hangup_rewards_got', 'hero_new_levelUp'],
  ...['shop_buy', 'novice_got', 'sign_got', 'player_set_client_data'],
] as const;
const FAULTS = { refused: { refuse: 40001 }, lost: { forGood: 'cutAnswer' } } as const;

test.each(REQUESTS.flatMap((request) => (['refused', 'lost'] as const).map((fault) => [request, fault] as const)))(
  'the tutorial reaches its end although one %s is %s',
  async (request, fault) => {
    const game = await begin();
    game.line.next(ServerMsg[request], FAULTS[fault]);
    await followHand(game);
    expect(game.line.sent.map(({ path }) => path)).toContain(ServerMsg[request]);
    expect(takeErrors()).toEqual([]);
    expectFinished(game);
  },
);

test('a player who leaves the first won fight before its report gets through still gets the hero that it brings', async () => {
  const game = await begin();
  game.line.next(ServerMsg.barrier_end, { forGood: 'cutRequest' });
  await followHand(game, undefined, 'leave');
  expectFinished(game);
});

test('the first hero is back in the next fight after being left out of a lost one', async () => {
  const game = await begin(undefined, {
    setUp(player) {
      atSection(1, 2)(player);
      grant(player, { hero_301: 1 });
      const [, second, newcomer] = player.heroes.map(({ uuid }) => uuid);
      player.troop = [second, newcomer, 0, 0, 0];
      Object.assign(player.clientData, {
        [Const.GUIDE_HEAD]: 3,
        [Const.GUIDE_TEAM]: second,
        [Const.GUIDE_TEAM + 1]: newcomer,
      });
    },
  });
  await followHand(game);
  expectFinished(game);
});

test.each([
  ['need not take a hero out of the troop', {}],
  ['gets the hero at whom the hand points into a full troop', { hero_201: 1, hero_206: 1, hero_302: 1 }],
])('a player who closes the game before the summon gets through %s', async (_, more) => {
  const game = await begin(undefined, {
    setUp(player) {
      atSection(1, 4)(player);
      grant(player, { hero_301: 1, ...more });
      player.level = 2;
      player.troop = Array.from({ length: 5 }, (_, slot) => player.heroes[slot]?.uuid ?? 0);
      player.clientData[Const.GUIDE_HEAD] = GuideFirstStep.indexOf('HeroGet_Close');
    },
  });
  let hasJoined = false;
  await followHand(game, () => {
    if (GuideFirstStep[getGuideData()] !== 'Battle_Click_4') return;
    const [{ uuid }] = listedHeroes({ by: 'campsite', value: 0 });
    hasJoined = Data.FightTeamTroop.includes(uuid);
  });
  const { clientData, barrier } = game.player;
  expect([hasJoined, clientData[Const.GUIDE_END], barrier.largeLevel]).toEqual([true, 1, 5]);
});

test('heroes who are tapped ahead of the hand stay in the troop, however slow the line is', async () => {
  const { stage, line } = await begin();
  line.next(ServerMsg.barrier_show, { delay: 6000 });
  await stage.until(() => stage.shows('FingerItem'));
  await stage.play(0.6);
  stage.tap('BattleView/challenge');
  await stage.until(() => {
    if (stage.shows('FightView')) for (const hero of stage.findAll('Hero')) stage.tapAt(hero.toWorld({ x: 40, y: 60 }));
    return stage.shows('FightView') && stage.shows('FingerItem');
  });
  expect(Data.FightTeamTroop.filter(Boolean)).toHaveLength(2);
});

test('a player who has won the last guided fight without the hand is not led into a harder one', async () => {
  const game = await begin(undefined, {
    setUp(player) {
      atSection(1, 5)(player);
      player.clientData[Const.GUIDE_HEAD] = GuideFirstStep.indexOf('Battle_Check_Hero_2');
    },
  });
  await game.stage.until(() => game.stage.shows('FingerItem'));
  expect(GuideFirstStep[getGuideData()]).toBe('Click_Sign');
});

test('the tutorial reaches its end even if a server with only the plain protocol loses the answer to a won fight', async () => {
  const game = await begin(undefined, { changeLogin: plainProtocol });
  game.line.next(ServerMsg.barrier_end, 'cutAnswer');
  await followHand(game);
  expectFinished(game);
});
