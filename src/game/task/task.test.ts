/** The quest book and the goals against the real server. */
import { expect, test } from 'vitest';
import { CHORES, type ChoreName } from '#config/chores';
import { DAILY_PLAN, POINTS_PER_BOX, WEEKLY_PLAN } from '#config/quests';
import { ACHIEVEMENTS, STATUE } from '#config/statue';
import { clock, middleOf, touches } from '#engine';
import { CommonRewardItem } from '#game/common/cells';
import { Data } from '#game/data/Data';
import { updateData } from '#game/data/merge';
import { ViewType } from '#game/module/ViewType';
import { Http } from '#game/network/Http';
import { ServerMsg } from '#game/network/ServerMsg';
import { secondsToNextDay } from '#server/core/calendar';
import { achievementProgress } from '#server/features/tasks/achievements';
import { addDeed } from '#server/player/deeds';
import { watchDeeds } from '#tests/checks/deeds';
import { textsUnder } from '#tests/checks/promises';
import { atSection } from '#tests/headless/campaign';
import { enterMainScene } from '#tests/headless/enterMainScene';
import { logIn } from '#tests/headless/logIn';
import { listedGoals } from './goals/listedGoals';
import { goToTask } from './goToTask';
import { listedQuests } from './quests/listedQuests';
import { PERIODS } from './quests/periods';
import { TaskItem } from './quests/TaskItem';
import { StatueTaskItem } from './statue/StatueTaskItem';
import type { TaskView } from './TaskView';

async function book(options?: Parameters<typeof logIn>[0]) {
  const game = await logIn(options);
  game.server.edit('tester', (player) => addDeed(player, 'fight', 5));
  await game.stage.open(ViewType.TaskView);
  await game.settle();
  await game.stage.play(1);
  return game;
}

test('quests stand in the order: to claim, under way, locked, done; a hidden one is left out', async () => {
  await logIn({ setUp: atSection(1, 5) });
  Data.taskConfig = [1, 2, 3, 7, 8].map((id) => ({ id, unlockCondition: [1, id === 2 ? 5 : 4] }));
  const quest = (id: number, nowCnt: number, got = 0, hide = 0) => ({
    id,
    nowCnt,
    got,
    hide,
    needCnt: 1,
    des: '',
    score: 0,
    jump: 1,
  });
  const quests = [quest(1, 1, 1), quest(2, 0), quest(3, 0), quest(7, 1), quest(8, 1, 0, 1)];
  expect(listedQuests(quests, PERIODS[0]).map(({ id }) => id)).toEqual([7, 3, 2, 1]);
});

test('an achievement that auto-forge fulfils behind the open book can be claimed there', async () => {
  const { stage, server, settle } = await logIn({ preset: 'day3' });
  server.edit('tester', (player) => {
    player.statue.claimed = Object.fromEntries(ACHIEVEMENTS.map(({ key, goals }) => [key, goals.length]));
    player.statue.claimed.forge = 0;
    player.deeds.forge = 39;
  });
  Http._ins.refetchState();
  await settle();
  await stage.open(ViewType.TaskView, { index: 3 });
  await stage.play(1);
  expect(stage.shows('TaskView/claim')).toBe(false);
  Http._ins.postReq(ServerMsg.smithy_forge_equip, '', updateData);
  await settle();
  expect(stage.shows('TaskView/claim')).toBe(true);
});

test('if the quests cannot be fetched after a claim, a message says so', async () => {
  const { stage, line, settle } = await book();
  line.next(PERIODS[0].show, { refuse: 40001 });
  stage.tap('TaskView/claim');
  await settle();
  expect(stage.toasts).toHaveLength(1);
});

test('two quick taps on reached achievements are one claim, which pays what both rows say', async () => {
  const game = await book({ preset: 'day3' });
  const { stage, server, line, settle } = game;
  server.edit('tester', (player) => {
    for (const plan of ACHIEVEMENTS) {
      const passed = plan.goals.filter((goal) => goal <= achievementProgress(player, plan)).length;
      player.statue.claimed[plan.key] = ['stage', 'level'].includes(plan.key) ? passed - 1 : passed;
    }
  });
  Http._ins.refetchState();
  await settle();
  stage.tap('achievements');
  await stage.play(1);
  const claims = stage.view<TaskView>(ViewType.TaskView).scrollViewA.content.children.slice(0, 2);
  const texts = claims.flatMap(textsUnder);
  const sumOfThose = (form: RegExp) => texts.reduce((sum, text) => sum + (form.test(text) ? Number(text) : 0), 0);
  const { deeds, stop } = watchDeeds(server, 'tester');
  for (const row of claims) {
    const button = middleOf(row.getComponentsInChildren(StatueTaskItem)[0].getNode);
    touches.start(button);
    touches.end(button);
  }
  await settle();
  stop();
  expect([line.count(ServerMsg.statue_got), stage.toasts]).toEqual([1, []]);
  expect(Data.StatueData.tasks.some(({ dot }) => dot)).toBe(false);
  const { statuePoints, ...goods } = deeds[0].gained;
  expect(statuePoints).toBe(sumOfThose(/^\+\d+$/));
  expect(Object.values(goods).reduce((sum, count = 0) => sum + count, 0)).toBe(sumOfThose(/^\d+$/));
});

test('quests whose time ends in the middle of the day are fetched again', async () => {
  const { stage, line } = await logIn();
  line.next(PERIODS[0].show, { change: (record: object) => ({ ...record, remainTime: 2 }) });
  await stage.open(ViewType.TaskView);
  await stage.play(20);
  expect(line.count(PERIODS[0].show)).toBe(2);
  expect(stage.text('TaskView')).toContain('Clear Stage 1-12 to unlock');
  expect(PERIODS[1].timeLeft(183_840).replace(/<.*?>/g, '')).toBe('Refresh in 2d 3h 4m');
});

test('right after a change of tabs "Go" works', async () => {
  const { stage, settle } = await book({ preset: 'guided' });
  for (const tab of ['weekly', 'daily']) {
    stage.tap(tab);
    await settle();
    await stage.play(0.1);
  }
  stage.tap(`quest${CHORES.idleClaim.id}/go`);
  await stage.play(0.7);
  expect(stage.isOpen(ViewType.TaskView)).toBe(false);
});

test('"Go" leads to where each quest is done', async () => {
  const { stage } = await enterMainScene({ preset: 'day3', setUp: atSection(2, 3) });
  const places: Record<string, ChoreName[]> = {
    btnHeroBoxOne: ['summon', 'wish'],
    'HeroView/levelUp': ['equipUp'],
    'ActivityView/trials': ['trial', 'abyssFloor', 'abyssClear', 'caveLoot'],
    'BattleView/chest': ['login', 'shopBuy', 'arenaFight', 'pinnacleFight', 'hatch', 'guildSign', 'forge', 'dailyTask'],
    'BarrierView/challenge': ['fight'],
    collect: ['idleClaim', 'quickPatrol'],
  };
  expect(Object.values(places).flat().sort(), '`places` has to list each deed of CHORES').toEqual(
    Object.keys(CHORES).sort(),
  );
  for (const [place, chores] of Object.entries(places)) {
    const [jump, ...others] = new Set(chores.map((chore) => CHORES[chore].jump));
    expect(others, `${chores} lead to one place`).toEqual([]);
    goToTask(jump);
    await stage.until(() => stage.shows(place), 5).catch(() => expect.fail(`${chores} do not lead to ${place}`));
  }
});

test('a new level of the statue shows what it pays, and how far the bonuses have risen', async () => {
  const { stage, server, settle } = await logIn({
    preset: 'day3',
    setUp({ statue, deeds }) {
      // Every fifth level pays something else.
      Object.assign(statue, { level: 4, spent: 0 });
      deeds.statuePoints = STATUE.pointsToLeave(4);
    },
  });
  await stage.open(ViewType.TaskView, { index: 4 });
  await stage.play(1);
  expect(stage.shows('statueTab/red')).toBe(true);
  const bonuses = () => ['heart', 'sword', 'staff'].map((mark) => stage.text(`TaskView/${mark}/bonus`));
  const before = bonuses();
  const { deeds, stop } = watchDeeds(server, 'tester');
  stage.tap('levelUp');
  await settle();
  stop();
  await stage.play(1);
  const shown = (side: string) =>
    stage
      .findAll(`StatueLvUpView/${side}`)
      .sort((a, b) => b.toWorld().y - a.toWorld().y)
      .map((label) => stage.text(label));
  expect([shown('before'), shown('after')]).toEqual([before, bonuses()]);
  const { progress } = Data.StatueData;
  expect(stage.text('TaskView/points')).toBe(progress.join('/'));
  expect(stage.view<TaskView>(ViewType.TaskView).statue.bar.Progress).toBeCloseTo(progress[0] / progress[1]);
  const cells = stage.find('StatueLvUpView/rewards').getComponentsInChildren(CommonRewardItem);
  expect(Object.fromEntries(cells.map(({ data }) => [data.icon, data.num]))).toEqual(deeds[0].gained);
});

test('achievements show their progress and points; a text that names one number names the second of two', async () => {
  const { stage } = await logIn({ preset: 'day3' });
  Object.assign(Data.StatueData.tasks[0], { taskCond: 11, des: 'STATUE_TASK_QD', conditionNum: [3, 20] });
  await stage.open(ViewType.TaskView, { index: 3 });
  await stage.play(0.5);
  const rows = stage.findAll('achievement').map((row) => stage.text(row));
  expect(rows[0]).toContain('Signed in 20 day');
  for (const [index, row] of rows.entries()) {
    const { progress, exp } = Data.StatueData.tasks[index];
    expect(row).toContain(` ${progress.join('/')} `);
    expect(row).toContain(`+${exp}`);
  }
});

test('quests and boxes name their points, and a box shows what it holds until the claimed quests reach it', async () => {
  const { stage, server, settle } = await book();
  stage.tap('box1');
  expect([stage.shows('chestTip'), stage.shows('chestTip/taken')]).toEqual([true, false]);
  await stage.play(0.4);
  stage.tap('fullBtn');
  await stage.play(0.4);
  stage.tap('box1');
  for (const [tab, { boxes }] of [
    ['weekly', WEEKLY_PLAN],
    ['daily', DAILY_PLAN],
  ] as const) {
    await stage.play(0.4);
    stage.tap(tab);
    await settle();
    expect(stage.shows('chestTip')).toBe(false);
    const { title, quests } = stage.view<TaskView>(ViewType.TaskView);
    expect(title.string.toLowerCase()).toContain(tab);
    for (const { data, node } of quests.list.items.flatMap((row) => row.getComponent(TaskItem) ?? [])) {
      const { score, needCnt, nowCnt, unlock } = data;
      const state = unlock ? `${nowCnt}/${needCnt}` : 'Clear Stage';
      expect(stage.text(node)).toMatch(new RegExp(`^${score} .*\\b${needCnt}\\b.* ${state}`));
    }
    expect(boxes.map((_, index) => stage.text(`box${index + 1}`))).toEqual(
      boxes.map((_, index) => String(POINTS_PER_BOX * (index + 1))),
    );
    stage.tap('box5');
    expect(stage.text('chestTip')).toBe(Object.values(boxes[4]).join(' '));
  }
  await stage.play(0.4);
  stage.tap('fullBtn');
  await stage.play(0.4);
  stage.tap('TaskView/claim');
  await settle();
  expect([stage.text('score'), stage.shows('TaskView/claim')]).toEqual(['20', false]);
  expect(stage.view<TaskView>(ViewType.TaskView).quests.boxes.bar.Progress).toBe(20 / (5 * POINTS_PER_BOX));
  stage.tap('box1');
  await settle();
  await stage.until(() => stage.isOpen(ViewType.CommonRewardView));
  expect(Data.PlayerData.taskDot).toBe(0);

  server.edit('tester', (player) => addDeed(player, 'fight', 300));
  Http._ins.refetchState();
  await settle();
  expect(['daily', 'weekly'].map((tab) => stage.shows(`${tab}/red`))).toEqual([false, true]);
});

test("a box's points fill the pass, whose panel leads to the market", async () => {
  const { stage, server, settle } = await book({ preset: 'day3' });
  const { pass } = stage.view<TaskView>(ViewType.TaskView);
  const before = pass.bar.Progress;
  server.edit('tester', ({ quests }) => quests.day.quests.push(1, 2));
  for (const button of ['weekly', 'daily', 'box1']) {
    stage.tap(button);
    await settle();
    await stage.play(0.4);
  }
  await stage.play(3);
  const { remainScore = 0, fullScore = 0 } = Data.PlayerData.battlePass;
  expect([pass.count.string, pass.bar.Progress]).toEqual([`${remainScore}/${fullScore}`, remainScore / fullScore]);
  expect(pass.bar.Progress).not.toBe(before);
  stage.tap('CommonRewardView/anywhere');
  await stage.play(1);
  stage.tap('bpNode');
  await stage.until(() => stage.shows('MarketView/buyPass'));
  expect(stage.isOpen(ViewType.TaskView)).toBe(false);
});

test("a late answer for the day does not fill the week's page", async () => {
  const { stage, line, settle } = await book();
  line.next(ServerMsg.week_show, { refuse: 40001 });
  stage.tap('weekly');
  await settle();
  stage.tap('daily');
  line.next(ServerMsg.week_show, { refuse: 40001 });
  stage.tap('weekly');
  await settle();
  expect(stage.shows('description')).toBe(false);
});

test('at midnight the open book fetches the new day', async () => {
  const game = await enterMainScene({ preset: 'guided' });
  game.stage.time.jump((secondsToNextDay(clock.now()) - 3) * 1000);
  await game.stage.open(ViewType.TaskView);
  await game.stage.play(1);
  expect(game.stage.text('timeLeft')).toMatch(/00:00:0/);
  await game.stage.play(8);
  expect(game.stage.text('timeLeft')).toMatch(/23:59:5/);
});

test.each([
  [{}, [1, 1, 1 / 3, 0, 0]],
  [{ next: 1 }, [1, 1, 2 / 3, 0, 0]],
])("at stage 1-6 with %o each goal's bar begins at the goal before it", async (more, shares) => {
  await logIn({ setUp: atSection(1, 6, more) });
  expect(listedGoals().map(({ share }) => share)).toEqual(shares);
});

test('a goal is claimed if the server lists it, with whatever value', async () => {
  await logIn({ setUp: atSection(1, 6) });
  const [first, second] = listedGoals();
  const noviceGot = { [first.uuid]: 0, [second.uuid]: '2026-12-30' };
  updateData({ noviceGoalInfo: { ...Data.NoviceGoalData, noviceGot } });
  expect(listedGoals().map(({ isTaken }) => isTaken)).toEqual([true, true, false, false, false]);
});

test('the next chapter of goals opens when the rewards of the last have been seen', async () => {
  const { stage, line, settle } = await logIn({ preset: 'day1', setUp: atSection(4, 1) });
  await stage.open(ViewType.StatueView);
  // A single prize has no number.
  const prizes = stage.findAll('StatueView/goal').map((row) => Number(stage.text(row).match(/ (\d+)$/)?.[1] ?? 1));
  expect(prizes).toEqual(listedGoals().map(({ rewardNum }) => rewardNum));
  line.next(ServerMsg.novice_got, { refuse: 40001 });
  for (const _attempt of ['refused', 'paid']) {
    stage.tap('StatueView/claim');
    await settle();
  }
  await stage.play(3);
  expect(stage.text('headline')).toBe('Complete Chapter 3');
  stage.tap('CommonRewardView/anywhere');
  await stage.play(1);
  expect([stage.text('headline'), stage.shows('StatueView/go')]).toEqual(['Complete Chapter 4', true]);
});

test('a chapter whose reward is still coming is claimed once, also on a reopened page', async () => {
  const { stage, line, settle } = await logIn({ preset: 'day1', setUp: atSection(4, 1) });
  line.next(ServerMsg.novice_got, { delay: 3000 });
  for (const _opening of ['first', 'second']) {
    await stage.open(ViewType.StatueView);
    stage.tap('StatueView/claim');
    await stage.play(0.5);
    stage.tap('StatueView/close');
    await stage.play(0.5);
  }
  await settle();
  await stage.play(1);
  expect([line.count(ServerMsg.novice_got), line.refused, stage.shows('CommonRewardView/anywhere')]).toEqual([
    1,
    [],
    true,
  ]);
});
