import { expect, test, vi } from 'vitest';
import { FIGURE_IDS } from '#config/figureIds';
import { configFile } from '#config/index';
import { prefab, ref } from '#engine';
import { DownloadFailed } from '#engine/assets/loading';
import { HeadlessHost } from '#engine/headless/HeadlessHost';
import { loadTables } from '#game/data/configuration';
import { openGame } from '#tests/headless/openGame';
import { WinPanel, WinPanelPart } from './WinPanel';

test('the end of a chapter pays and can be left, also while its boss cannot be downloaded', async () => {
  const stage = await openGame();
  loadTables(structuredClone(configFile));
  vi.spyOn(HeadlessHost.prototype, 'readText').mockRejectedValue(new DownloadFailed('offline'));
  const [panel, close] = [ref(WinPanel), vi.fn()];
  stage.mount(prefab(() => <WinPanelPart panel={panel} close={close} />));
  const feat = { boss: FIGURE_IDS.ribbit, name: 'COMMON_WIN' };
  panel.value.show([FIGURE_IDS.crumb], { rewards: { gold: 5 }, feat });
  const { hold, prizes } = panel.value;
  const state = () => [hold.active, stage.shows('tapToClose'), prizes.node.active];
  expect(state()).toEqual([true, false, false]);
  await stage.play(4);
  expect(state()).toEqual([false, true, true]);
});
