/** Quests and achievements are offered only if the server has the feature that they ask for. */
import type { UnlockName } from '#config/unlocks';
import { keepers } from '../../core/Keeper';

export const NOTHING_TO_CLAIM = {
  en: 'There is nothing to claim.',
  zh: '没有可领取的奖励',
  tw: '沒有可領取的獎勵',
  id: 'Tidak ada yang bisa diklaim.',
};

export const isOffered = (unlock?: UnlockName) => !unlock || keepers().some(({ opens }) => opens?.includes(unlock));
