import { expect, test } from 'vitest';
import { ELITE_TICKETS } from '#config/elite';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { VIDEO_SLOT } from '#game/data/Const';
import { Data } from '#game/data/Data';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { ServerMsg } from '#game/network/ServerMsg';
import type { Player } from '#server/player/Player';
import { isWritten, textsUnder } from '#tests/checks/promises';
import { logIn } from '#tests/headless/logIn';
import type { EliteBarrierView } from './EliteBarrierView';
import type { EliteFightView } from './EliteFightView';
import type { EliteView } from './EliteView';
import { getLevelList } from './stages';

async function atStages(setUp: (player: Player) => void) {
  const game = await logIn({
    preset: 'day3',
    stage: { fps: 15 },
    setUp(player) {
      Object.assign(player.elite, { met: {}, openedBoxes: [] });
      setUp(player);
    },
  });
  const { stage } = game;
  async function tap(...names: string[]) {
    for (const name of names) {
      await stage.until(() => stage.shows(name), 240);
      await stage.play(1);
      stage.tap(name);
      await game.settle();
    }
  }
  await stage.open(ViewType.EliteView);
  return Object.assign(game, { tap });
}

const TO_THE_FIGHT = ['stage1/challenge', 'EliteBarrierView/challenge'];

test('a change of tab keeps both troops as edited, the first one fights first, and the main troop does not change', async () => {
  const game = await atStages((player) => {
    player.level = 100;
    player.elite.troops[1] = [0, 0, 0, 0, 0];
  });
  const { stage, tap } = game;
  const { troop, pet } = game.player;
  const moved = troop[4];
  const fielded: number[] = [];
  EventCenter.onEvent(EventConst.ELITE_TROOP_CHANGE, (team) => fielded.push(team), stage);
  await tap(...TO_THE_FIGHT, 'team1', `hero${moved}`);
  expect(stage.toasts).toEqual(['This is the hero in Team 1.']);
  await tap('team0', `hero${moved}`, 'team1', `hero${moved}`, 'EliteFightView/start', 'EliteTroopLessView/cancel');
  expect(stage.shows('EliteFightView/start'), 'the fight waits after "Cancel"').toBe(true);
  await tap('EliteFightView/start', 'EliteTroopLessView/confirm');
  await stage.until(() => stage.shows(`head${troop[0]}`));
  expect(fielded).toEqual([0, 1, 0, 1, 0]);
  await tap('win/anywhere');
  expect(game.player).toMatchObject({
    troop,
    pet,
    elite: { tickets: ELITE_TICKETS.perDay - 1, troops: [troop.with(4, 0), [moved, 0, 0, 0, 0]] },
  });

  // While the stars fly, the box takes no tap.
  await stage.play(0.5);
  stage.tap('EliteView/box');
  expect([stage.text('EliteView/progress'), stage.isOpen(ViewType.EliteBoxView)]).toEqual(['0/3', false]);
  await stage.until(() => stage.shows('box/ready'));
  await stage.open(ViewType.EliteBoxView);
  expect(['box1/claim', 'box2/claim'].map((name) => stage.shows(name))).toEqual([true, false]);
  UIView._ins.destroyView(ViewType.EliteBoxView);
  await tap('EliteView/box');
  expect(game.player.elite.openedBoxes).toEqual([1]);
  // The progress to the next box begins at 0.
  await stage.play(1);
  expect([stage.text('EliteView/progress').split('/')[0], stage.shows('box/ready')]).toEqual(['0', false]);
});

test('on a slow line a second stage that was tapped does not open over the fight for the first', async () => {
  const { stage, line, settle } = await atStages(() => {});
  line.goBad(1, [{ delay: 4000 }]);
  for (const name of ['stage1/challenge', 'stage2/challenge', 'EliteBarrierView/challenge']) {
    stage.tap(name);
    await stage.play(3);
  }
  await settle();
  await stage.play(1);
  const pages = [ViewType.EliteFightView, ViewType.EliteBarrierView];
  expect(pages.map((page) => stage.isOpen(page))).toEqual([true, false]);
});

test('a win that the server refused is sent again when the stages open, and the star box is ready at once', async () => {
  const game = await atStages((player) => Object.assign(player, { level: 100 }));
  const { stage, tap, line } = game;
  Data.counterpartStarBoxesConfig[0].starNum = 0;
  await tap(...TO_THE_FIGHT, 'EliteFightView/start');
  line.next(ServerMsg.counterpart_fight_end, { refuse: 1 });
  await tap('EliteFightView/leave');
  await stage.play(3);
  await tap('EliteView/box');
  expect(game.player.elite).toMatchObject({ met: { 1: { length: 3 } }, openedBoxes: [1] });
});

const [CLEARED, NOBODY_FALLS, IN_SECONDS, BY_FIRST_TROOP] = [1, 2, 10, 13];

test.each([
  ['only the star for the win, if the first has fallen', [CLEARED], 90],
  ['also the star for losing nobody, if the first has only run out of time', [CLEARED, NOBODY_FALLS], 3],
])('a win by the second troop earns %s', async (_, met, seconds) => {
  const game = await atStages((player) => {
    player.elite.met = { 4: [NOBODY_FALLS] };
    const [one, ...others] = player.heroes.map(({ uuid }) => uuid);
    // One hero alone loses at this level, five win.
    player.level = 75;
    player.elite.troops = [[one, 0, 0, 0, 0], others.slice(0, 5)];
  });
  const { stage, tap } = game;
  Data.counterpartBarriersConfig[3].threeStarsCondition = [CLEARED, NOBODY_FALLS, IN_SECONDS, BY_FIRST_TROOP];
  Object.assign(Data.counterpartStarConditionsConfig.find(({ id }) => id === IN_SECONDS) ?? {}, { num: 1 });
  await tap('stage4/challenge');
  expect(['stage4/star', 'EliteBarrierView/won/star'].map((star) => stage.findAll(star).length)).toEqual([1, 1]);
  const { power } = stage.view<EliteBarrierView>(ViewType.EliteBarrierView).data;
  expect(isWritten(power, textsUnder(stage.find('EliteBarrierView'))), `power ${power}`).toBe(true);
  await tap('EliteBarrierView/challenge', 'EliteFightView/start', 'EliteTroopLessView/confirm');
  const { bout } = stage.view<EliteFightView>(ViewType.EliteFightView);
  const setTimeLimit = (countDown: number) => Object.assign(bout?.fight?.constants ?? {}, { countDown });
  setTimeLimit(seconds);
  await stage.until(() => bout?.phase === 'handOver', 240);
  setTimeLimit(90);
  await stage.until(() => stage.shows('win'), 240);
  const report = game.line.sent.findLast(({ path }) => path === ServerMsg.counterpart_fight_end);
  expect(new URLSearchParams(report?.body).get('con')).toBe(`[${met}]`);
  // The page also shows the stars of earlier wins.
  const lit = [CLEARED, NOBODY_FALLS, IN_SECONDS, BY_FIRST_TROOP].filter((id) =>
    stage.shows(`win/condition${id}/star`),
  );
  expect(lit).toEqual([CLEARED, NOBODY_FALLS]);
});

test('the last ticket opens the fight; without one a video is offered, and after the last of the day nothing', async () => {
  const { stage, tap } = await atStages(() => {});
  Data.CounterpartData.fightCoin = 0;
  await tap(...TO_THE_FIGHT, 'EliteCntGetView/claim');
  await stage.until(() => !stage.isOpen(ViewType.EliteCntGetView));
  expect([Data.CounterpartData.fightCoin > 0, Data.ADCDList[VIDEO_SLOT.eliteTicket] > 0]).toEqual([true, true]);
  Object.assign(Data.CounterpartData, { fightCoin: 0, vRemainCnt: 0 });
  await tap('EliteBarrierView/challenge');
  expect([stage.isOpen(ViewType.EliteCntGetView), stage.isOpen(ViewType.EliteFightView)]).toEqual([false, false]);
  Data.CounterpartData.fightCoin = 1;
  await tap('EliteBarrierView/challenge');
  expect(stage.isOpen(ViewType.EliteFightView)).toBe(true);
});

test('only the next stages to open say what opens them, the end of the normal track opens the last, and a tile after it promises more', async () => {
  const { stage } = await atStages(() => {});
  const hinted = () => getLevelList().flatMap(({ id, _showChapter }) => (_showChapter ? id : []));
  const sixth = Data.counterpartBarriersConfig[5].unlockCondition;
  Object.assign(Data.barrierData, { id: sixth, next: 0 });
  expect(hinted()).toEqual([6]);
  Data.barrierData.next = 1;
  expect(hinted()).toEqual([7]);
  Object.assign(Data.barrierData, { id: Data.barrierConfig.length, next: 0, full: 1 });
  expect(hinted()).toEqual([]);
  stage.view<EliteView>(ViewType.EliteView).list.scrollToIndex(Data.counterpartBarriersConfig.length);
  expect(stage.shows('more')).toBe(true);
});
