import { expect, it, vi } from 'vitest';
import { Const } from '#game/data/Const';
import { Data } from '#game/data/Data';
import { Global } from '#game/data/Global';
import { ViewType } from '#game/module/ViewType';
import type { ScreenRecorder } from '#game/platform/adapter';
import { FakePlatform } from '#game/platform/FakePlatform';
import { usePlatform } from '#game/platform/Platform';
import { logIn } from '#tests/headless/logIn';
import { openGame } from '#tests/headless/openGame';
import { RecordButton } from './recorder/RecordButton';

it.each([
  { button: 'satisfied', isTW: true, mark: 100, rated: true, staysOpen: false },
  { button: 'satisfied', isTW: false, mark: 100, rated: true, staysOpen: true },
  { button: 'unsatisfied', isTW: true, mark: 100, rated: false, staysOpen: false },
  { button: 'close', isTW: true, mark: undefined, rated: false, staysOpen: false },
])(
  'the button "$button" of the survey opens the store rating: $rated (Taiwan edition: $isTW)',
  async ({ button, isTW, ...expected }) => {
    const host = usePlatform(new FakePlatform());
    const { stage, settle } = await logIn();
    Global.isTW = isTW;
    await stage.open(ViewType.SatisfactionView);
    stage.tap(button);
    await settle();
    expect({
      mark: Data.PlayerData.clientData[Const.SATISFACTION_RECORD],
      rated: host.calls.includes('rateApp'),
      staysOpen: stage.isOpen(ViewType.SatisfactionView),
    }).toEqual(expected);
  },
);

it('the record button is hidden where the host has no recorder', async () => {
  const stage = await openGame();
  usePlatform(new FakePlatform());
  stage.mount(<RecordButton />);
  expect(stage.shows('record')).toBe(false);
});

it('the record button records between two taps, then offers the clip or says that it is too short', async () => {
  const stage = await openGame();
  let watcher: Parameters<ScreenRecorder['watch']>[0];
  const share = vi.fn<ScreenRecorder['share']>(async () => 'tooShort');
  usePlatform(new FakePlatform()).recorder = {
    watch: (one) => {
      watcher = one;
    },
    start: () => watcher.started(),
    stop: () => watcher.stopped('clip.mp4'),
    share,
  };
  stage.mount(<RecordButton />);

  stage.tap('record');
  expect(stage.shows('recording')).toBe(true);
  stage.tap('record');
  await stage.play(0.6);
  stage.tap('CommonTipView/confirm');
  await stage.settle();

  expect(stage.shows('recording')).toBe(false);
  expect(share).toHaveBeenCalledWith('clip.mp4');
  expect(stage.toasts).toEqual(['A recording must last at least 3 seconds.']);
});
