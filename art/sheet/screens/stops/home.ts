import { atSection } from '#tests/headless/campaign';

import { given, hoursPass, open, type Stops, see, wait } from '../steps';

const patrol = [hoursPass(5), 'BattleView/chest', see('OnhookView')];

export default {
  'main/BattleView': [],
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
