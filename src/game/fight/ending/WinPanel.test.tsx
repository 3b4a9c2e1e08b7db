import { expect, test, vi } from 'vitest';
import { FIGURE_IDS } from '#config/figureIds';
import { configFile } from '#config/index';
import { prefab, ref, Skeleton } from '#engine';
import { DownloadFailed } from '#engine/assets/loading';
import { HeadlessHost } from '#engine/headless/HeadlessHost';
import { BarrierRwdItem } from '#game/common/cells';
import { loadTables } from '#game/data/configuration';
import { openGame } from '#tests/headless/openGame';
import { WinPanel, WinPanelPart } from './WinPanel';

test('a hero who has just joined cheers with the troop, and stands first among the rewards', async () => {
  const stage = await openGame();
  loadTables(structuredClone(configFile));
  const panel = ref(WinPanel);
  stage.mount(prefab(() => <WinPanelPart panel={panel} close={() => {}} />));
  const newcomer = `heroNew_${FIGURE_IDS.ribbit}`;
  panel.value.show([FIGURE_IDS.crumb], { rewards: { gold: 5, [newcomer]: 1 } });
  const shown = stage.find('rewards').getComponentsInChildren(BarrierRwdItem);
  expect(shown.map(({ data }) => data.icon)).toEqual([newcomer, 'gold']);
  expect(panel.value.crowd.node.getComponentsInChildren(Skeleton)).toHaveLength(2);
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
