/** Fights for which several teams are needed. */
import type { Texts } from '../wording';

export default {
  HERO_BUFF_616: {
    en: 'Need to get %{1} wins to pass.',
    zh: '需要获得%{1}场胜利才能通关',
    tw: '需要獲得%{1}場勝利才能通關',
    id: 'Perlu %{1} kemenangan untuk lolos.',
  },
  Elite_12: {
    en: 'More heroes can be deployed. Continue to battle?',
    zh: '还可以上阵更多英雄，是否继续战斗？',
    tw: '還可以上陣更多英雄，是否繼續戰鬥？',
    id: 'Masih ada hero yang bisa diturunkan. Lanjut bertarung?',
  },
} satisfies Texts;
