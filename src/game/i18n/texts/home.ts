/** The home screen, the stage screen and the change of chapter. */
import type { Texts } from '../wording';

export default {
  BARRIER_CHALLENGE: { en: 'Challenge', zh: '挑战', tw: '挑戰', id: 'Tantang' },
  BARRIER_NEXT_CHAPTER: { en: 'Next Chapter', zh: '下一章', tw: '下一章', id: 'Bab Berikutnya' },
  HERO_BUFF_611: { en: 'Next Difficulty', zh: '下一难度', tw: '下一難度', id: 'Kesulitan Berikutnya' },
  BARRIER_COMPLETE: { en: 'Stage Cleared', zh: '已通关', tw: '已通關', id: 'Stage Selesai' },

  BARRIER_NUM: { en: 'Stage: %{1}', zh: '关卡：%{1}', tw: '關卡：%{1}', id: 'Stage: %{1}' },
  HERO_BUFF_615: { en: 'Difficult stage: %{1}', zh: '困难关卡：%{1}', tw: '困難關卡：%{1}', id: 'Stage sulit: %{1}' },
  EM_GK_3: { en: 'Nightmare level: %{1}', zh: '噩梦关卡：%{1}', tw: '噩夢關卡：%{1}', id: 'Mimpi buruk: %{1}' },
  BARRIER_ENEMY_TROOP: { en: 'Enemy Lineup', zh: '敌方阵容', tw: '敵方陣容', id: 'Formasi Musuh' },
  BARRIER_PASS_RWD: { en: 'Clear Rewards', zh: '通关奖励', tw: '通關獎勵', id: 'Hadiah Kemenangan' },
  BATTLE_ZDXQ1: { en: 'Boss', zh: '首领', tw: '首領', id: 'Bos' },

  KNGk_4: { en: 'Difficult mode', zh: '困难模式', tw: '困難模式', id: 'Mode sulit' },
  HERO_BUFF_56: { en: 'Nightmare', zh: '噩梦', tw: '噩夢', id: 'Mimpi Buruk' },
} satisfies Texts;
