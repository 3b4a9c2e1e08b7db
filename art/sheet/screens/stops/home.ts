import { markAsSeen } from '#server/player/presets';
import type { Game } from '#tests/browser/harness/index';
import { atSection } from '#tests/headless/campaign';
import { given, hoursPass, open, type Stops, see, wait } from '../steps';

/** Brings every entry to the home screen: all features are open, and all events run at once. */
const everyEntry = [
  given((player) => {
    atSection(5, 3, { taskId: 12 })(player);
    markAsSeen(player);
  }),
  (game: Game) =>
    game.page.evaluate(() => {
      const { Data, UIView } = window.game;
      Data.VipData.lp2 = [{ id: 1, pc: 1, pv: 42_128, uus: [1] }];
      Data.PaymentData.countdown = Data.PracticeData.valid = 90_000;
      Object.assign(Data.PlayerData, { grandCountdown: 90_000, grandTip: 1 });
      Data.DEggData.on = 1;
      UIView._ins.getViewComponent<{ updateRedDot(): void }>('main/BattleView')?.updateRedDot();
    }),
  wait(0.5),
];
const patrol = [hoursPass(5), 'BattleView/chest', see('OnhookView')];

export default {
  'main/BattleView': [],
  'main/BattleView-everyEntry': everyEntry,
  'main/BarrierView': ['pin'],
  'main/BarrierView-ahead': ['section10', 'rewardCell'],
  'main/OnhookView-empty': ['BattleView/chest'],
  'main/OnhookView': patrol,
  'main/OnhookPreviewView': [...patrol, 'preview'],
  'main/OnhookTipQuickView': [...patrol, 'quick'],
  'main/BattleView-start': [given(atSection(1, 1, { taskId: 1 }))],
  'main/FingerShow': [given(atSection(1, 15, { next: 1, taskId: 3 })), wait(1)],
  'main/BarrierNextView': [given(atSection(1, 15, { next: 1 })), 'nextChapter'],
  'main/NextMapAddView': [given(atSection(1, 15, { next: 1 })), 'nextChapter', see('NextMapAddView/finds')],
  'main/BattleView-difficulty': [open('HardNextView', { hard: 1 })],
} satisfies Stops;
