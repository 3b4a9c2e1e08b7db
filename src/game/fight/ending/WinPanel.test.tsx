import { expect, test, vi } from 'vitest';
import { FIGURE_IDS } from '#config/figureIds';
import { heroRows } from '#config/heroes';
import { configFile } from '#config/index';
import { prefab, ref, Skeleton } from '#engine';
import { DownloadFailed } from '#engine/assets/loading';
import { HeadlessHost } from '#engine/headless/HeadlessHost';
import { BarrierRwdItem } from '#game/common/cells';
import { loadTables } from '#game/data/configuration';
import { openGame } from '#tests/headless/openGame';
import { WinPanel, WinPanelPart } from './WinPanel';

test('a hero who has just joined cheers with the troop and stands first; bonus gold follows the gold', async () => {
  const stage = await openGame();
  loadTables(structuredClone(configFile));
  const panel = ref(WinPanel);
  stage.mount(prefab(() => <WinPanelPart panel={panel} close={() => {}} />));
  const newcomer = `heroNew_${FIGURE_IDS.ribbit}`;
  panel.value.show([FIGURE_IDS.crumb], { rewards: { 'vld@gold': 1, gold: 5, [newcomer]: 1 } });
  const shown = stage.find('rewards').getComponentsInChildren(BarrierRwdItem);
  expect(shown.map(({ data }) => data.icon)).toEqual([newcomer, 'gold', 'vld@gold']);
  expect(panel.value.crowd.node.getComponentsInChildren(Skeleton)).toHaveLength(2);
});

test('a tap on the rewards closes the page too, and many rewards can be scrolled', async () => {
  const stage = await openGame();
  loadTables(structuredClone(configFile));
  const panel = ref(WinPanel);
  const close = vi.fn();
  stage.mount(prefab(() => <WinPanelPart panel={panel} close={close} />));
  panel.value.show([FIGURE_IDS.crumb], { rewards: { gold: 5 } });
  stage.tap('win/rewards');
  expect(close).toHaveBeenCalledOnce();

  const many = Object.fromEntries(heroRows.slice(0, 15).map(({ uuid }) => [`hero_${uuid}`, 1]));
  panel.value.show([FIGURE_IDS.crumb], { rewards: many });
  const [first] = stage.find('win/rewards').getComponentsInChildren(BarrierRwdItem);
  const { y } = first.node.toWorld();
  stage.drag('win/rewards', { x: 0, y: 100 });
  expect(first.node.toWorld().y).toBeGreaterThan(y + 50);
});

test('the win panel at the end of a chapter shows the troop even if the boss cannot be downloaded', async () => {
  const stage = await openGame();
  loadTables(structuredClone(configFile));
  vi.spyOn(HeadlessHost.prototype, 'readText').mockRejectedValue(new DownloadFailed('offline'));
  const panel = ref(WinPanel);
  stage.mount(prefab(() => <WinPanelPart panel={panel} close={() => {}} />));
  panel.value.show([FIGURE_IDS.crumb], { rewards: { gold: 5 }, boss: FIGURE_IDS.ribbit });
  const { children } = panel.value.crowd.node;
  expect(children).toHaveLength(1);
  await stage.play(4);
  expect(children.length).toBeGreaterThan(1);
});
