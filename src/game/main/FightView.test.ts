import { describe, expect, test, vi } from 'vitest';
import { FIGURE_IDS } from '#config/figureIds';
import { configFile } from '#config/index';
import { START } from '#config/start';
import { audio, director, Node, prefab, storage } from '#engine';
import { BATTLE_TYPE } from '#game/data/Const';
import { Data } from '#game/data/Data';
import { updateData } from '#game/data/merge';
import { LayerType } from '#game/module/LayerType';
import { MaskProgress } from '#game/module/MaskProgress';
import { SoundType } from '#game/module/SoundType';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { ErrorCode } from '#game/network/envelope';
import { ServerMsg } from '#game/network/ServerMsg';
import { enemyOfStage, sideOf } from '#game/rules/enemySide';
import { rewardsOfRow } from '#game/rules/rewards';
import { features } from '#server/features';
import { handlers as stageFight } from '#server/features/fight/stageFight';
import { moveToStage } from '#server/player/campaign';
import { grant } from '#server/player/goods';
import { enterMainScene } from '#tests/headless/enterMainScene';
import { type LoginOptions, logIn } from '#tests/headless/logIn';
import type { FightView } from './FightView';

const { crumb: CRUMB, twig: TWIG, ribbit: RIBBIT } = FIGURE_IDS;
const TROOP = [CRUMB, TWIG, RIBBIT, 0, 0];
const [PAIL, CLUCK, BOOM] = [101, 105, 302];
const REFUSED = { refuse: ErrorCode.Refused };
const { barrier_show: SHOW, fight_update: BEGIN, barrier_end: END } = ServerMsg;

const stageRow = (id: number) => configFile.barrierConfig[id - 1];
const goldAfter = (id: number) => START.gold + rewardsOfRow(stageRow(id)).gold;

/**
 * Logs in at a stage, with a plain node in place of the home screen. With the default level, a fight is won at once.
 */
async function arrive({ id = 6, level = 60, ...options }: { id?: number; level?: number } & LoginOptions = {}) {
  const game = await logIn({
    ...options,
    stage: { fps: 15 },
    setUp(player) {
      moveToStage(player, stageRow(id));
      player.level = level;
      for (const id of [TWIG, PAIL, CLUCK, BOOM]) grant(player, { [`hero_${id}`]: 1 });
      Object.assign(player.heroes.find(({ uuid }) => uuid === TWIG) ?? {}, { star: 9 });
      player.troop = [...TROOP];
    },
  });
  const { stage } = game;
  stage.standIn(
    ViewType.BattleView,
    prefab(() => new Node()),
  );
  await stage.open(ViewType.BattleView);
  const see = (name: string) => stage.until(() => stage.shows(name), 120);
  const bannerGone = () => stage.until(() => !stage.shows('startBanner'));
  return Object.assign(game, {
    see,
    bannerGone,
    async open() {
      await stage.open(ViewType.FightView);
      await bannerGone();
    },
    async fight() {
      await this.open();
      stage.tap('start');
      await see('speed');
    },
  });
}

function startTutorial() {
  Data.PlayerData.clientData = {};
}

describe('choosing the troop', () => {
  test('a tapped hero takes the first free slot, and the store gets its own copy of the troop', async () => {
    const game = await arrive();
    const { stage } = game;
    await game.open();
    const power = stage.text('powerMine');
    for (const id of [TWIG, CLUCK, BOOM, TWIG]) stage.tap(`hero${id}`);
    stage.drag('heroList', { x: 0, y: 200 }, 0.1);
    await stage.play(1);
    stage.tap(`hero${PAIL}`);
    expect(Data.FightTeamTroop).toEqual([CRUMB, CLUCK, RIBBIT, BOOM, TWIG]);
    expect(stage.text('troopCount')).toMatch(/5 \/5/);
    expect(stage.view<FightView>(ViewType.FightView).editor.count.color, 'the count of a full troop').toBe('#77ea16');
    expect(Number(stage.text('powerMine').replace('k', '000'))).toBeGreaterThan(Number(power.replace('k', '000')));

    stage.tap('start');
    await game.see('speed');
    // During a fight, the heroes are sorted by stars first, then by quality.
    expect(
      stage
        .find('heads')
        .children.map(({ name }) => name)
        .slice(0, 2),
    ).toEqual([`head${TWIG}`, `head${CLUCK}`]);
    const { heroes } = enemyOfStage(configFile, stageRow(6)).enemyHeroes;
    const form = new URLSearchParams(game.line.sent.findLast(({ path }) => path === BEGIN)?.body);
    expect(Number(form.get('power')), "the enemy's power").toBe(heroes.reduce((sum, hero) => sum + hero.power, 0));
    expect(game.player.troop).toEqual([CRUMB, CLUCK, RIBBIT, BOOM, TWIG]);
    expect(Data.HeroData.troop).toEqual(game.player.troop);
    expect(Data.HeroData.troop).not.toBe(Data.FightTeamTroop);
  });

  test('the list is filtered by camp or class, and another kind of filter shows all again', async () => {
    const game = await arrive();
    const { stage } = game;
    await game.open();
    const listed = () => stage.find('heroList/content').children.flatMap((cell) => (cell.active ? cell.name : []));
    const all = listed();
    expect(all[0]).toBe(`hero${CLUCK}`);
    stage.tap('filter3');
    expect(listed()).toEqual([`hero${TWIG}`, `hero${RIBBIT}`]);
    stage.tap('filterKind');
    expect(listed()).toEqual(all);
    await stage.play(0.6);
    stage.tap('filter3');
    expect(listed()).toEqual([`hero${BOOM}`, `hero${TWIG}`]);
  });

  test("a long press opens the hero's page and leaves the troop as it is, but for what he gains there", async () => {
    const game = await arrive();
    await game.open();
    game.stage.hold(`hero${TWIG}`, 1.2);
    await game.see('HeroInfoView');
    expect(Data.FightTeamTroop).toEqual(TROOP);
    const power = game.stage.text('powerMine');
    updateData({ heroes: Data.HeroData.heroes.map((hero) => ({ ...hero, power: 2 * hero.power })) });
    await game.stage.play(1);
    expect(game.stage.text('powerMine')).not.toBe(power);
  });

  test('a pet that has changed its place on the board is still the chosen one', async () => {
    const game = await arrive({ id: 46 });
    Data.HeroData.pet = 2;
    Data.PetTeamTroop[1] = 2;
    Data.PetData.pets = [1, 2];
    await game.open();
    game.stage.tap('petMine/window');
    await game.stage.play(1);
    expect(['pet1/chosen', 'pet1002/chosen'].map((mark) => game.stage.shows(mark))).toEqual([false, true]);
  });

  test('an emptied troop does not start, and is forgotten on leaving, like a pet that was chosen', async () => {
    const game = await arrive();
    await game.open();
    game.stage.tap('reset');
    game.stage.tap('start');
    expect(game.stage.toasts).toContain('No deployed Heroes');
    await game.stage.play(1);
    expect(game.stage.text('powerMine')).toBe('0');
    Data.PetTeamTroop[1] = 5;
    game.stage.tap('back');
    expect(Data.PetTeamTroop[1]).toBe(0);
    expect(game.line.count(BEGIN)).toBe(0);
    expect(Data.HeroData.troop).toEqual(TROOP);
    expect(game.stage.isOpen(ViewType.BattleView)).toBe(true);
  });
});

describe('starting', () => {
  test('after a refused start the button works again ten seconds later; until the answer the troop stays as it is', async () => {
    const game = await arrive();
    const { stage, line } = game;
    await game.open();
    line.next(BEGIN, REFUSED, { delay: 2000 });
    stage.tap('start');
    await game.settle();
    await stage.play(9);
    stage.tap('start');
    expect(line.count(BEGIN)).toBe(1);
    await stage.play(1);
    for (const name of ['start', 'start', `hero${TWIG}`, 'reset']) stage.tap(name);
    await game.see('speed');
    expect(line.count(BEGIN)).toBe(2);
    expect(Data.FightTeamTroop).toEqual(TROOP);
  });

  test('a line-up that is still being saved is there when the player leaves and comes back', async () => {
    const game = await arrive({ id: 46 });
    const { stage, line } = game;
    game.server.edit('tester', ({ kennel }) => void kennel.board.splice(0, 1, 5));
    Data.PetData.pets = [5];
    await game.open();
    for (const id of [CLUCK, BOOM]) stage.tap(`hero${id}`);
    stage.tap('petMine/window');
    await stage.play(1);
    stage.tap('pet5');
    stage.tap('petPicker/confirm');
    await stage.play(1);
    line.next(BEGIN, { delay: 3000 });
    stage.tap('start');
    await stage.play(0.5);
    stage.tap('back');
    await game.open();
    await game.settle();
    expect([Data.FightTeamTroop, Data.PetTeamTroop[1]]).toEqual([[...TROOP.slice(0, 3), CLUCK, BOOM], 5]);
    expect([game.player.troop, game.player.pet]).toEqual([Data.FightTeamTroop, 5]);
  });

  test('without an enemy there is no fight, and the player may try again', async () => {
    let enemies = 0;
    const barrier_show: typeof stageFight.barrier_show = (call) =>
      enemies++
        ? stageFight.barrier_show?.(call)
        : { ...enemyOfStage(configFile, stageRow(1)), enemyHeroes: sideOf([], 1) };
    const others = features.filter((feature) => !feature.barrier_show);
    const game = await arrive({ features: [...others, { ...stageFight, barrier_show }] });
    game.line.next(SHOW, REFUSED);
    await game.open();
    for (let attempt = 0; attempt < 2; attempt++) {
      await game.stage.play(1);
      expect(game.stage.shows('start')).toBe(false);
      game.stage.tap('retry');
    }
    await game.stage.play(1);
    expect(game.line.count(END)).toBe(0);
    game.stage.tap('start');
    await game.see('win');
  });
});

test.each([
  { id: 4, stays: true },
  { id: 5, stays: false },
])(
  "a long press opens no hero's page in the first five stages, and the first four fights cannot be left: %o",
  async (section) => {
    const { id, stays } = section;
    const game = await arrive({ id });
    await game.open();
    game.stage.hold(`hero${TWIG}`, 1.2);
    expect(game.stage.isOpen(ViewType.HeroInfoView)).toBe(false);
    game.stage.tap('start');
    await game.see('speed');
    game.stage.tap('exit');
    expect([game.stage.isOpen(ViewType.FightView), game.stage.toasts]).toEqual([stays, stays ? ['Guiding…'] : []]);
    expect(game.line.count(END)).toBe(0);
  },
);

describe('the result', () => {
  test('a win shows its rewards, and "Next" fights on with the same troop at the speed that it has unlocked', async () => {
    const game = await arrive({ id: 3 });
    const { stage } = game;
    Data.constConfig.continuityBattle = 1;
    await game.fight();
    stage.tap('speed');
    expect(stage.toasts).toEqual(['Clear Stage 1-3 to unlock']);
    expect(director.timeScale).toBe(1);

    await game.see('win');
    expect(Data.PlayerData.gold).toBe(goldAfter(3));
    expect(stage.findAll('win/rewardCell')).toHaveLength(stageRow(3).rewardType.length);
    expect([SoundType.battle_won, SoundType.battle_lost].map((sound) => stage.sounds.includes(sound))).toEqual([
      true,
      false,
    ]);
    // In later stages, the next fight would start by itself within this time.
    await stage.play(5);
    expect([stage.shows('next'), stage.shows('nextTime')]).toEqual([true, false]);
    // Just the level that the next stage needs.
    Data.TeamData.level = stageRow(4).teamLevel;
    stage.tap('next');
    await game.see('speed');
    expect(director.timeScale).toBe(2);
    await game.see('win');
    expect([director.timeScale, game.player.barrier.id]).toEqual([1, 5]);
  });

  test('in later stages the next fight starts by itself, until a start fails or the statistics are opened', async () => {
    const game = await arrive({ id: configFile.constConfig.automaticBattle + 1, level: 80 });
    const { stage } = game;
    await game.fight();
    await game.see('win');
    expect(stage.text('nextTime')).toBe('(3s)');
    game.line.next(BEGIN, REFUSED);
    await game.see('start');
    await stage.play(10);
    stage.tap('start');
    await game.see('win');
    await stage.play(0.3);
    stage.tap('statistics');
    await stage.play(5);
    expect(stage.text('leaderMine/outcome')).toBe('Win');
    expect(stage.text('other/row0')).toContain(`Lv.${stageRow(Data.barrierData.id - 1).teamGrade} `);
    expect(game.line.count(SHOW)).toBe(2);
  });

  test.each([
    ["a chapter's last stage", 15],
    ['the stage that opens the benefits at home', configFile.constConfig.continuityBattle - 1],
  ])('a win in %s offers no "Next"', async (_, id) => {
    const game = await arrive({ id });
    await game.fight();
    await game.see('win');
    expect(game.stage.shows('next')).toBe(false);
  });

  test('a loss pays nothing and offers the editor again', async () => {
    const game = await arrive({ id: 17, level: 1 });
    await game.fight();
    await game.see('lose');
    await game.stage.play(0.3);
    expect(game.stage.shows('improveGear')).toBe(true);
    game.line.next(SHOW, { delay: 1000 });
    game.stage.tap('restart');
    await game.stage.play(0.6);
    // The health bars are full at once, before the next enemy has loaded.
    expect(game.stage.find('hpMine').getComponentsInChildren(MaskProgress)[0].Progress).toBe(1);
    await game.see('startBanner');
    await game.bannerGone();
    await game.stage.play(1);
    game.stage.tap('start');
    await game.see('speed');
    expect([game.player.goods.gold, game.player.barrier.id]).toEqual([START.gold, 17]);
  });

  test('a player who taps on the fighters to the end sees the result for a second before a tap on it counts', async () => {
    const game = await arrive({ id: 17, level: 1 });
    const { stage } = game;
    await game.fight();
    const tapAfter = async (seconds: number) => {
      await stage.play(seconds);
      stage.tapAt({ x: 375, y: 580 });
      return [stage.shows('lose'), stage.isOpen(ViewType.FightView)];
    };
    while (!stage.shows('lose')) await tapAfter(0.3);
    expect([await tapAfter(0), await tapAfter(0.5)]).toEqual(Array(2).fill([true, true]));
    expect(await tapAfter(0.6)).toEqual([false, false]);
  });

  test('a loss whose answer was lost is shown when it is sent again', async () => {
    const game = await arrive({ id: 17, level: 1 });
    await game.fight();
    game.line.next(END, { forGood: 'cutAnswer' });
    await game.see('retry');
    await game.stage.play(0.6);
    game.stage.tap('retry');
    await game.see('lose');
  });

  test('a win that the server does not believe is a loss', async () => {
    const game = await arrive();
    await game.fight();
    game.server.edit('tester', (player) => Object.assign(player, { fights: [] }));
    await game.see('lose');
    expect(game.stage.toasts).toHaveLength(1);
    expect(Data.PlayerData.gold).toBe(START.gold);
  });
});

describe('a win on a bad line is paid once and shown', () => {
  type Game = Awaited<ReturnType<typeof arrive>>;
  async function retry({ see, line, stage }: Game) {
    await see('trouble');
    await stage.play(0.6);
    line.mend();
    stage.tap('retry');
  }

  test.each<[string, (game: Game) => unknown]>([
    ['sent twice', ({ line }) => line.next(END, 'repeat')],
    [
      'answered late',
      ({ line, see }) => {
        line.next(END, { delay: 6000 });
        return see('waitNote');
      },
    ],
    ['booked, but never answered', ({ line }) => line.next(END, { forGood: 'cutAnswer' })],
    [
      'cut off, then sent again',
      (game) => {
        game.line.down = true;
        return retry(game);
      },
    ],
    [
      'failed by the server twice, and sent a third time',
      async (game) => {
        const fault = { refuse: ErrorCode.Fault };
        game.line.next(END, fault, fault);
        for (const sent of [1, 2]) {
          await game.stage.until(() => game.line.count(END) === sent, 120);
          await game.see('retry');
          await game.stage.play(0.6);
          game.stage.tap('retry');
        }
      },
    ],
    [
      'booked without an answer, then sent again',
      async (game) => {
        game.line.next(END, { forGood: 'cutAnswer' });
        await game.stage.until(() => game.line.count(END) > 0, 120);
        game.line.down = true;
        await retry(game);
      },
    ],
  ])('%s', async (_, disturb) => {
    const game = await arrive();
    await game.fight();
    await disturb(game);
    await game.see('win');
    expect(game.stage.shows('trouble')).toBe(false);
    expect(game.stage.findAll('win/rewardCell')).toHaveLength(stageRow(6).rewardType.length);
    expect([game.player.goods.gold, Data.PlayerData.gold]).toEqual([goldAfter(6), goldAfter(6)]);
    expect(Data.barrierData.id).toBe(7);
  });

  test.each([
    ['left behind on a dead line', true],
    ['still on its way', false],
  ])('%s, it is sent before the next fight, whose title is then up to date', async (_, isDown) => {
    const game = await arrive();
    const { stage, line } = game;
    await game.fight();
    line.down = isDown;
    if (!isDown) line.next(END, { delay: 3000 });
    await game.see(isDown ? 'trouble' : 'waitNote');
    UIView._ins.destroyView(ViewType.FightView);
    line.mend();
    await game.open();
    await stage.play(10);
    expect([stage.text('stageTitle'), game.player.goods.gold]).toEqual(['Stage1-7', goldAfter(6)]);
    stage.tap('start');
    await game.see('win');
  });

  test('left behind on a dead line, it is sent from home when the line returns', async () => {
    const setUp: LoginOptions['setUp'] = (player) => {
      moveToStage(player, stageRow(6));
      player.level = 60;
    };
    const { stage, line } = await enterMainScene({ stage: { fps: 15 }, setUp });
    await stage.open(ViewType.FightView);
    await stage.until(() => !stage.shows('startBanner'));
    stage.tap('start');
    await stage.until(() => stage.shows('speed'));
    line.down = true;
    await stage.until(() => stage.shows('trouble'), 120);
    await stage.play(0.6);
    stage.tap('leave');
    line.mend();
    await stage.until(() => Data.barrierData.id === 7, 90);
    expect(Data.PlayerData.gold).toBe(goldAfter(6));
  });

  test('it is sent as soon as the last enemy falls, before the heroes cheer', async () => {
    const game = await arrive();
    await game.fight();
    await game.stage.until(() => !game.stage.shows('speed'), 120);
    expect([game.line.count(END), game.stage.shows('win')]).toEqual([1, false]);
  });

  test('the player can leave a report that is refused for good, also in the first stages', async () => {
    const game = await arrive({ id: 1 });
    await game.fight();
    startTutorial();
    game.line.next(END, REFUSED, REFUSED);
    await game.see('retry');
    await game.stage.play(0.6);
    game.stage.tap('retry');
    await game.stage.play(1);
    expect(game.stage.shows('retry')).toBe(false);
    game.stage.tap('leave');
    expect(game.stage.isOpen(ViewType.BattleView)).toBe(true);
  });
});

test('on a slow line, a fight whose script is still loading asks for patience', async () => {
  const { stage } = await arrive();
  await UIView._ins.preloadView(ViewType.FightView, LayerType.uiLayer);
  UIView._ins.showView(ViewType.FightView, LayerType.uiLayer, { battleType: BATTLE_TYPE.TOWER });
  // Nothing arrives during these frames.
  stage.run(3);
  expect(stage.shows('waitNote')).toBe(true);
  UIView._ins.destroyView(ViewType.FightView);
});

test.each([
  ['startBanner', false],
  ['speed', false],
  ['waitNote', true],
  ['nextTime', true],
])('the fight screen leaves nothing behind when it is destroyed while "%s" shows', async (moment, isPaid) => {
  const game = await arrive({ id: configFile.constConfig.automaticBattle + 1, level: 80 });
  const { stage, line } = game;
  storage.set('doubleRate', '2');
  line.next(END, { delay: 3000 });
  await (moment === 'startBanner' ? stage.open(ViewType.FightView) : game.fight());
  const volume = audio.musicVolume;
  await game.see(moment);
  const stopEffect = vi.spyOn(audio, 'stopEffect');
  stopEffect.mockClear();
  UIView._ins.destroyView(ViewType.FightView);
  const [requests, sounds] = [line.sent.length, stage.sounds.length];
  await stage.play(20);

  expect([director.timeScale, UIView._ins.clickBlock.active]).toEqual([1, false]);
  expect([audio.music, audio.musicVolume]).toEqual(['audio/beijing', volume]);
  expect(stage.shows('waitNote')).toBe(false);
  expect([line.sent.length, stage.sounds.length]).toEqual([requests, sounds]);
  expect(stopEffect.mock.calls.length > 0).toBe(isPaid);
  expect(Data.PlayerData.gold).toBe(isPaid ? goldAfter(configFile.constConfig.automaticBattle + 1) : START.gold);
});
