/** The abyss's screens against the real server. */
import { expect, test } from 'vitest';
import { SWEEP_TO_FLOOR } from '#config/abyss';
import { configFile } from '#config/index';
import { isReachable } from '#engine/locate';
import { CAMP } from '#game/battle/rules/constants';
import { BarrierRwdItem } from '#game/common/cells';
import { announceChanges } from '#game/data/changes';
import { Data } from '#game/data/Data';
import { AbyssMode } from '#game/data/tables';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { Http } from '#game/network/Http';
import { RequestLock } from '#game/network/RequestLock';
import { ServerMsg } from '#game/network/ServerMsg';
import { fullLife } from '#game/rules/abyss';
import { secondsToNextDay } from '#server/core/calendar';
import type { Player } from '#server/player/Player';
import { isWritten, textsUnder } from '#tests/checks/promises';
import { enterMainScene } from '#tests/headless/enterMainScene';
import { logIn } from '#tests/headless/logIn';
import type { AbyssBarrierView } from './AbyssBarrierView';
import type { AbyssFightView } from './AbyssFightView';
import tile from './abyss.tile';
import { AbyssBuffItem } from './buffs/AbyssBuffItem';

type Round = Partial<Player['abyss']>;

/** Logs in and opens the map, with guards that are far weaker than the player. */
async function enter(roundOf: (player: Player) => Round = () => ({}), begin = logIn) {
  const game = await begin({ preset: 'day3', stage: { fps: 15 } });
  const change = async (edit: (player: Player) => void) => {
    game.server.edit('tester', edit);
    Http._ins.refetchState();
    await game.settle();
  };
  await change((player) => Object.assign(player.abyss, { mode: AbyssMode.Normal, distance: 20 }, roundOf(player)));
  await game.stage.open(ViewType.AbyssView);
  const tap = async (...names: string[]) => {
    for (const name of names) {
      await game.stage.until(() => game.stage.shows(name));
      await game.stage.play(0.7);
      game.stage.tap(name);
    }
    await game.stage.play(0.7);
  };
  return Object.assign(game, { tap, change });
}

const fightShown = () => UIView._ins.getViewComponent<AbyssFightView>(ViewType.AbyssFightView)?.bout?.fight;

test("a fight in the abyss begins with the round's wounds and buffs, and a win offers another buff", async () => {
  const [ALL_LIFE_18_PERCENT, FIGHTERS_LIFE_12_PERCENT] = [24, 51];
  const game = await enter(({ troop }) => ({
    blood: { [troop[0]]: 0, [troop[1]]: 900 },
    buffs: [ALL_LIFE_18_PERCENT, FIGHTERS_LIFE_12_PERCENT],
  }));
  const { stage, tap } = game;
  const [fallen, wounded] = game.player.troop;
  await tap('floor1', 'AbyssBarrierView/challenge');
  await stage.play(2);
  const unit = (id: number) =>
    fightShown()
      ?.campOf(CAMP.MINE)
      .find(({ heroId }) => heroId === id);
  expect([unit(fallen), unit(wounded)?.heroHp]).toEqual([undefined, 900]);

  await tap(`hero${fallen}`, 'AbyssHeroReviveView/confirm', `hero${fallen}`);
  const [life] = Data.HeroData.heroes.filter(({ uuid }) => uuid === fallen).map(fullLife);
  expect(unit(fallen)?.heroHp).toBe(life);
  expect(fightShown()?.modeBonuses).toEqual([
    { target: '10', attributes: ['lifeLimit'], nums: [0.18] },
    { target: '1', attributes: ['lifeLimit'], nums: [0.12] },
  ]);

  await tap('AbyssFightView/start');
  await stage.until(() => stage.shows('win/anywhere'), 120);
  await tap('win/anywhere');
  const chosen = game.player.abyss.offer[1];
  await tap('card2');
  const buffs = [ALL_LIFE_18_PERCENT, FIGHTERS_LIFE_12_PERCENT, chosen];
  expect(game.player.abyss).toMatchObject({ cleared: 1, offer: [], buffs });
  expect(game.player.abyss.blood[wounded]).toBeGreaterThan(0);
  expect([stage.shows('floor1'), stage.isOpen(ViewType.Abyss3to1View)]).toEqual([false, false]);
});

test('a fallen guard stands grey before the next fight', async () => {
  const { stage, tap, change } = await enter();
  const guards = () => stage.view<AbyssBarrierView>(ViewType.AbyssBarrierView);
  await tap('floor1');
  const { troop } = guards().data.enemyHeroes;
  const { gold = 0 } = guards().data.rewards;
  expect(isWritten(gold, textsUnder(stage.find('AbyssBarrierView'))), `${gold} gold`).toBe(true);
  await tap('AbyssBarrierView/close');
  await change(({ abyss }) => Object.assign(abyss, { guardBlood: { [troop[1]]: 0 } }));
  await tap('floor1');
  expect(guards().figures.map(({ node }) => node.grey)).toEqual([false, true, false, false, false]);
});

test('a win whose answers are all lost shows what was paid: gold and the goods of the floor', async () => {
  const game = await enter();
  game.line.next(ServerMsg.abyss_fight_end, { forGood: 'cutAnswer' });
  const before = { ...game.player.goods };
  await game.tap('floor1', 'AbyssBarrierView/challenge');
  await game.stage.play(2);
  await game.tap('AbyssFightView/start');
  await game.stage.until(() => game.stage.shows('win/rewards'), 200);
  const shown = game.stage.find('win/rewards').getComponentsInChildren(BarrierRwdItem);
  const paid = ['gold', 'abyss'].map((icon) => ({ icon, num: game.player.goods[icon] - (before[icon] ?? 0) }));
  expect(shown.map(({ data }) => data)).toEqual(
    expect.arrayContaining(paid.map((one) => expect.objectContaining(one))),
  );
});

test('a win whose report was lost is sent again from the map, and its offer follows', async () => {
  const game = await enter(undefined, enterMainScene);
  game.line.next(ServerMsg.abyss_fight_end, { forGood: 'cutRequest' }, { forGood: 'cutRequest' });
  await game.tap('floor1', 'AbyssBarrierView/challenge');
  await game.stage.play(2);
  await game.tap('AbyssFightView/start');
  await game.stage.until(() => game.line.count(ServerMsg.abyss_fight_end) > 0, 200);
  UIView._ins.onBackPressed();
  await game.stage.until(() => game.stage.isOpen(ViewType.Abyss3to1View), 200);
  expect(game.player.abyss.cleared).toBe(1);
});

test('a loss whose report was lost still leaves its wounds, and the fallen leave the main troop', async () => {
  const game = await enter(({ troop }) => ({
    distance: 200,
    blood: { ...Object.fromEntries(troop.map((id) => [id, 1])), [troop[4]]: 0 },
  }));
  const { line, stage } = game;
  const { troop } = game.player;
  const [first] = troop;
  line.next(ServerMsg.abyss_fight_end, { forGood: 'cutRequest' });
  await game.tap('floor1', 'AbyssBarrierView/challenge');
  await stage.play(2);
  await game.tap('AbyssFightView/start');
  await stage.until(() => stage.shows('retry'), 200);
  UIView._ins.onBackPressed();
  await stage.until(() => Data.AbyssData.blood[first] === 0, 60);
  expect(game.player.abyss.guardBlood).not.toEqual({});
  expect([Data.HeroData.troop, game.player.troop]).toEqual([troop.with(4, 0), troop.with(4, 0)]);
});

test('an offer of buffs shows only its cards and whom a buff favours, ignores the back key, and closes when the server has dropped it', async () => {
  const game = await enter(() => ({ cleared: 1, offer: [12, 11] }));
  const { stage } = game;
  await stage.until(() => stage.isOpen(ViewType.Abyss3to1View));
  UIView._ins.onBackPressed();
  expect(stage.text('card1/effect')).toMatch('by 9%');
  expect(['card2', 'card3', 'Abyss3to1View/all'].map((name) => stage.shows(name))).toEqual([true, false, false]);

  Data.AbyssData.remainCnt = 0;
  await game.tap('Abyss3to1View/refresh');
  expect(stage.toasts).toEqual(['Daily refresh limit reached.']);

  const [card] = stage.find('card1').getComponentsInChildren(AbyssBuffItem);
  for (const buff of Data.abyssBuffsConfig) {
    card.show(buff);
    expect(
      [card.allNode, card.occubg.node].filter(({ active }) => active),
      `whom ${buff.name} favours`,
    ).toHaveLength(1);
  }

  game.server.edit('tester', ({ abyss }) => Object.assign(abyss, { offer: [] }));
  await game.tap('card1');
  await stage.play(2);
  expect([stage.isOpen(ViewType.Abyss3to1View), game.player.abyss.buffs]).toEqual([false, []]);
});

test('a sweep needs its privilege, and is still offered on its last floor', async () => {
  const game = await enter(() => ({ cleared: SWEEP_TO_FLOOR - 1 }));
  await game.tap('AbyssView/sweep');
  expect([game.stage.toasts.length, game.stage.isOpen(ViewType.CommonTipView)]).toEqual([1, false]);
  await game.change(({ goods }) => Object.assign(goods, { vipExp: 1000 }));
  await game.tap('AbyssView/sweep', 'CommonTipView/confirm', 'CommonRewardView/anywhere');
  expect(game.player.abyss.cleared).toBe(SWEEP_TO_FLOOR);
});

test('a floor that opens late, during a sweep, closes with it: its fight would no longer count', async () => {
  const game = await enter();
  await game.change(({ goods }) => Object.assign(goods, { vipExp: 1000 }));
  game.line.goBad(1, [{ delay: 5000 }]);
  await game.tap('floor1');
  await game.stage.play(2);
  await game.tap('AbyssView/sweep', 'CommonTipView/confirm', 'CommonRewardView/anywhere');
  expect([game.line.count(ServerMsg.abyss_fight_show), game.stage.isOpen(ViewType.AbyssBarrierView)]).toEqual([
    1,
    false,
  ]);
});

test('a player with VIP refreshes the offer of a sweep box, and takes all of its buffs', async () => {
  const game = await enter(() => ({ cleared: 3, sweepOffers: { 2: [11, 21, 31], 3: [12, 22, 32] } }));
  await game.change(({ vip }) => Object.assign(vip, { until: Number.MAX_SAFE_INTEGER }));
  await game.tap('sweepBox3', 'Abyss3to1View/refresh');
  const offered = game.player.abyss.sweepOffers[3];
  expect([offered?.includes(12), game.stage.text('Abyss3to1View/remaining')]).toEqual([
    false,
    expect.stringMatching('2'),
  ]);
  await game.tap('Abyss3to1View/all');
  expect(game.player.abyss.buffs).toEqual(offered);
  expect(['sweepBox2', 'sweepBox3'].map((name) => game.stage.shows(name))).toEqual([true, false]);
});

test('a sweep box makes its offer although the answer does not list the boxes', async () => {
  const game = await enter(() => ({ cleared: 3, sweepOffers: { 3: [12, 22, 32] } }));
  const change = (answer: unknown) => {
    const { abyss } = answer as { abyss: object };
    return { abyss: { ...abyss, sweep: undefined } };
  };
  game.line.next(ServerMsg.abyss_show_sweep_buff, { change });
  await game.tap('sweepBox3', 'card2');
  expect(game.player.abyss.buffs).toEqual([22]);
});

test('the final box is gone once it has paid, although the answer brings nothing but the rewards', async () => {
  const game = await enter(() => ({ cleared: 15 }));
  game.line.next(ServerMsg.abyss_open_box, { change: (answer) => ({ ...Object(answer), abyss: undefined }) });
  await game.tap('finalBox');
  expect(['finalBox', 'activityFinger'].filter((name) => game.stage.shows(name))).toEqual([]);
});

test('the final box opens once, and a new round puts box, arrow and grey layer back', async () => {
  const game = await enter(() => ({ cleared: 15 }));
  const shown = () =>
    ['finalBox', 'activityFinger', 'arrow', 'grey', 'floor15'].filter((name) => game.stage.shows(name));
  expect(shown()).toEqual(['finalBox', 'activityFinger']);
  await game.tap('finalBox');
  expect([game.player.abyss.isBoxOpen, shown()]).toEqual([true, []]);
  await game.change(({ abyss }) => Object.assign(abyss, { cleared: 0, isBoxOpen: false }));
  expect(shown()).toEqual(['finalBox', 'arrow', 'grey', 'floor15']);
});

test('the hero list fetches the round once when a hero has changed, and revives no more heroes than there are potions', async () => {
  const game = await enter((player) => {
    player.goods.drug = 1;
    return { blood: { [player.troop[0]]: 0, [player.troop[1]]: 0 } };
  });
  const [second, first] = game.player.troop;
  await game.tap('AbyssView/heroes');
  announceChanges(['heroes']);
  game.line.next(ServerMsg.abyss_revival, { delay: 3000 });
  await game.tap(`hero${first}`, 'AbyssHeroReviveView/confirm', 'AbyssHeroReviveView/close', `hero${first}`);
  await game.settle();
  // The question that was opened anew before the answer.
  expect(game.stage.isOpen(ViewType.AbyssHeroReviveView)).toBe(false);
  await game.tap(`hero${second}`, 'AbyssHeroReviveView/confirm');
  expect([ServerMsg.abyss_show, ServerMsg.abyss_revival].map((url) => game.line.count(url))).toEqual([1, 1]);
  expect([game.stage.text('AbyssHeroView/drug'), game.player.abyss.blood]).toEqual(['0', { [second]: 0 }]);
});

test('after midnight the open map still shows the old mode, and a tap on a floor says that the round has ended', async () => {
  const game = await enter(() => ({ cleared: 3 }));
  const { stage, tap } = game;
  stage.time.jump(secondsToNextDay(stage.time.now()) * 1000);
  Http._ins.getReq(ServerMsg.backpack_show, '');
  await game.settle();
  await tap('floor1');
  expect([stage.text('AbyssView/mode'), stage.toasts]).toEqual([
    'Normal',
    [expect.stringContaining('round has ended')],
  ]);
});

test.each([
  [1, ViewType.AbyssView],
  [0, ViewType.AbyssDiffSelView],
])('%i level below the one that unlocks the nightmare mode, a new round opens %s', async (missing, screen) => {
  const game = await logIn({
    preset: 'day3',
    setUp: (player) => Object.assign(player.abyss, { mode: AbyssMode.None }),
  });
  Data.TeamData.level = Data.constConfig.nightmare - missing;
  tile.open(new RequestLock());
  await game.stage.until(() => game.stage.isOpen(screen));
});

test('a new round is played in the mode whose door was tapped', async () => {
  const game = await logIn({
    preset: 'day3',
    setUp(player) {
      player.level = configFile.constConfig.nightmare;
      player.abyss.mode = AbyssMode.None;
    },
  });
  await game.stage.open(ViewType.AbyssDiffSelView);
  game.stage.tap('AbyssDiffSelView/nightmare');
  await game.stage.play(1);
  game.stage.tap('CommonTipView/confirm');
  await game.settle();
  expect(game.player.abyss.mode).toBe(AbyssMode.Nightmare);
});

test('the shop button opens the shop for abyss coins; a tap on the header does not reach the floor behind it', async () => {
  const { stage, line, tap } = await enter();
  await tap('AbyssView/shop');
  expect(line.count(ServerMsg.abyss_shop_show)).toBe(1);
  UIView._ins.destroyView(ViewType.AbyssShopView);
  expect(['floor1', 'floor9'].map((floor) => isReachable(stage.find(floor)))).toEqual([true, false]);
});
