/** The stage screen. */
import { expect, test, vi } from 'vitest';
import { HeroItem } from '#game/common/cells';
import { BATTLE_TYPE } from '#game/data/Const';
import { Data } from '#game/data/Data';
import { getBarrierCfgByMap, getHardBarrierCfgByMap } from '#game/data/lookups/campaign';
import { LayerType } from '#game/module/LayerType';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { ServerMsg } from '#game/network/ServerMsg';
import { atSection } from '#tests/headless/campaign';
import { logIn } from '#tests/headless/logIn';
import type { BarrierView } from './BarrierView';
import { currentStageRow } from './home/campaign';
import { announceStageEnd } from './stage.end';

async function section(...place: Parameters<typeof atSection>) {
  const game = await logIn({ setUp: atSection(...place) });
  await game.stage.open(ViewType.BarrierView, { map: place[0], bigLv: place[1] });
  vi.spyOn(UIView._ins, 'isShow').mockReturnValue(true); // the home screen, below this one
  return Object.assign(game, { showView: vi.spyOn(UIView._ins, 'showView').mockResolvedValue() });
}

test('a tab shows the enemies of its stage; the rewards are those of the section', async () => {
  const { stage } = await section(1, 15, { full: 1, hardMap: 1, hardLevel: 15 });
  const heads = () => stage.find('enemies').getComponentsInChildren(HeroItem);
  const enemies = () => heads().flatMap((head) => (head.node.active ? head.data.uuid : []));
  const [first, last] = [1, 3].map((index) => getHardBarrierCfgByMap(1, 15, index));
  expect(enemies()).toEqual(first?.heroId.filter(Boolean));
  expect(stage.find('rewards').children).toHaveLength(last?.rewardType.length ?? -1);
  const size = heads()[0].node.scale;
  const heroStar = [1, 2, 3, 4, 5];
  const level = 77;
  Object.assign(last ?? {}, { heroStar, teamGrade: level });
  stage.tap('stage3');
  expect(stage.view<BarrierView>(ViewType.BarrierView).tabs.marks.findIndex(({ active }) => active)).toBe(2);
  expect(enemies()).toEqual(last?.heroId.filter(Boolean));
  expect(heads().flatMap(({ node, data }) => (node.active ? [[data.level, data.star]] : []))).toEqual(
    heroStar.filter((_, slot) => last?.heroId[slot]).map((star) => [level, star]),
  );
  stage.run(1);
  expect(heads()[0].node.scale).toBeCloseTo(size);
  expect(stage.shows('stage4')).toBe(false);
});

test('a section whose win is booked while it is open can no longer be challenged', async () => {
  const { stage } = await section(1, 7);
  await stage.play(1);
  expect([stage.shows('challenge'), stage.shows('hand')]).toEqual([true, true]);
  Data.barrierData.largeLevel++;
  announceStageEnd({ win: true });
  expect([stage.shows('challenge'), stage.shows('hand')]).toEqual([false, false]);
});

test('a tap on a reward says what it is, until the paper is tapped', async () => {
  const { stage } = await section(1, 2);
  expect(stage.shows('stages')).toBe(false);
  stage.tap(stage.find('rewards').children[0]);
  stage.run(0.4);
  expect(stage.text('goodsTip')).toMatch(/^Gold/);
  stage.tap('land');
  stage.run(0.4);
  expect(stage.shows('goodsTip')).toBe(false);
});

test('a team below the level of the stage is told so and stays out', async () => {
  const { stage, showView } = await section(4, 1);
  stage.tap('challenge');
  expect(stage.toasts).toEqual([expect.stringContaining(`Level ${getBarrierCfgByMap(4, 1, 1)?.teamLevel}`)]);
  expect(showView).not.toHaveBeenCalled();
});

test.each([
  ['normal', {}, BATTLE_TYPE.BARRIER, 0],
  ['hard', { full: 1, hardMap: 1, hardLevel: 7 }, BATTLE_TYPE.DIFFCULT_BARRIER, 1],
])('Challenge opens the %s fight at the level that it asks for', async (_, state, battleType, clearings) => {
  const { stage, showView, line, settle } = await section(1, 7, state);
  Data.TeamData.level = currentStageRow()?.teamLevel ?? 0;
  stage.tap('challenge');
  await settle();
  expect(showView).toHaveBeenCalledExactlyOnceWith(ViewType.FightView, LayerType.uiLayer, { battleType });
  expect(line.count(ServerMsg.barrier_clear_record)).toBe(clearings);
});
