/** The skills of all bosses, and the names of those of the guild and the snow festival. */
import { marked } from '../marked';
import type { Texts } from '../wording';

export default {
  HERO_6010: { en: 'Old Thunderhoof', zh: '雷蹄老牛', tw: '雷蹄老牛', id: 'Si Kuku Guntur' },
  HERO_6011: { en: 'King Dustbones', zh: '尘骨大王', tw: '塵骨大王', id: 'Raja Tulang Debu' },
  HERO_6015: { en: 'Frostnose', zh: '冻鼻子', tw: '凍鼻子', id: 'Hidung Beku' },
  HERO_6016: { en: 'Sleetbeard', zh: '雪胡子', tw: '雪鬍子', id: 'Janggut Salju' },
  HERO_6017: { en: 'Drowsydrift', zh: '瞌睡雪堆', tw: '瞌睡雪堆', id: 'Salju Kantuk' },
  HERO_6018: { en: 'Big Mitten', zh: '大手套', tw: '大手套', id: 'Sarung Tangan Besar' },
  HERO_6019: { en: 'Frostlet', zh: '小霜团', tw: '小霜團', id: 'Embun Beku' },
  HERO_6020: { en: 'Sleetlet', zh: '小雪粒', tw: '小雪粒', id: 'Butir Salju' },
  HERO_6021: { en: 'Driftlet', zh: '小雪堆', tw: '小雪堆', id: 'Gundukan Kecil' },
  HERO_6022: { en: 'Mittlet', zh: '小手套', tw: '小手套', id: 'Sarung Kecil' },
  HERO_TFM_201: { en: 'Stampede', zh: '横冲直撞', tw: '橫衝直撞', id: 'Serudukan' },
  HERO_TFM_202: { en: 'Bad Loser', zh: '输不起', tw: '輸不起', id: 'Tak Mau Kalah' },
  HERO_TFM_203: { en: 'Cold Shoulder', zh: '冷脸相待', tw: '冷臉相待', id: 'Sikap Dingin' },
  HERO_TFM_204: { en: 'Numb Fingers', zh: '冻僵手指', tw: '凍僵手指', id: 'Jari Kaku' },
  HERO_TFM_205: { en: 'Winter Sleep', zh: '冬眠', tw: '冬眠', id: 'Tidur Musim Dingin' },
  HERO_TFM_206: { en: 'Packed Snowball', zh: '实心雪球', tw: '實心雪球', id: 'Bola Salju Padat' },
  HERO_TFM_211: { en: 'Thick Skin', zh: '厚脸皮', tw: '厚臉皮', id: 'Kulit Tebal' },
  HERO_TFM_212: { en: 'Big Stomp', zh: '大跺脚', tw: '大跺腳', id: 'Injakan Besar' },
  HERO_TFM_213: { en: 'Hot Floor', zh: '烫脚地板', tw: '燙腳地板', id: 'Lantai Panas' },
  HERO_ZJN_201: marked({
    en: 'Never stops to think. Every %{2} s it gains %{1}% ATK and pushes harder.',
    zh: '从来不动脑子。每%{2}秒攻击力提升%{1}%，撞得更远。',
    tw: '從來不動腦子。每%{2}秒攻擊力提升%{1}%，撞得更遠。',
    id: 'Tak pernah sempat berpikir. Tiap %{2} detik ATK naik %{1}% dan dorongannya menguat.',
  }),
  HERO_ZJN_202: marked({
    en: 'Gains %{1}% ATK whenever its side has lost another %{2}% of its max HP, up to %{3} times.',
    zh: '己方每损失%{2}%最大生命，攻击力提升%{1}%，最多%{3}层。',
    tw: '己方每損失%{2}%最大生命，攻擊力提升%{1}%，最多%{3}層。',
    id: 'ATK naik %{1}% tiap kali pihaknya kehilangan lagi %{2}% dari HP maksnya, hingga %{3} kali.',
  }),
  HERO_ZJN_203: marked({
    en: 'Every %{2} s, freezes the enemy with the least HP for %{1} s and gains %{3}% ATK for %{4} s.',
    zh: '每%{2}秒冰冻生命最少的敌人%{1}秒，攻击力提升%{3}%，持续%{4}秒。',
    tw: '每%{2}秒冰凍生命最少的敵人%{1}秒，攻擊力提升%{3}%，持續%{4}秒。',
    id: 'Tiap %{2} detik membekukan musuh ber-HP terendah %{1} detik dan ATK naik %{3}% selama %{4} detik.',
  }),
  HERO_ZJN_204: marked({
    en: 'Every %{2} s, all enemies take aim %{1}% slower and it takes aim %{3}% faster for %{4} s.',
    zh: '每%{2}秒使所有敌人瞄准速度降低%{1}%，自身瞄准速度提升%{3}%，持续%{4}秒。',
    tw: '每%{2}秒使所有敵人瞄準速度降低%{1}%，自身瞄準速度提升%{3}%，持續%{4}秒。',
    id: 'Tiap %{2} detik, semua musuh membidik %{1}% lebih lambat dan ia %{3}% lebih cepat selama %{4} detik.',
  }),
  HERO_ZJN_205: marked({
    en: 'Every %{2} s, puts the strongest enemy to sleep for %{1} s and gains %{3}% Crit Chance for %{4} s.',
    zh: '每%{2}秒使攻击最高的敌人沉睡%{1}秒，暴击率提升%{3}%，持续%{4}秒。',
    tw: '每%{2}秒使攻擊最高的敵人沉睡%{1}秒，暴擊率提升%{3}%，持續%{4}秒。',
    id: 'Tiap %{2} detik menidurkan musuh terkuat %{1} detik dan peluang kritis naik %{3}% selama %{4} detik.',
  }),
  HERO_ZJN_206: marked({
    en: 'Every %{2} throws, a snowball sticks and bursts for %{1}% of ATK. It takes %{3}% less damage for %{4} s.',
    zh: '每投掷%{2}次，雪球粘住目标后炸开，造成%{1}%攻击力的伤害；自身受伤降低%{3}%，持续%{4}秒。',
    tw: '每投擲%{2}次，雪球黏住目標後炸開，造成%{1}%攻擊力的傷害；自身受傷降低%{3}%，持續%{4}秒。',
    id: 'Tiap %{2} lemparan, bola salju menempel lalu pecah sebesar %{1}% ATK. Damage yang ia terima turun %{3}% selama %{4} detik.',
  }),
  HERO_ZJN_211: marked({
    en: 'Once, below %{2}% HP, puffs up a shield of %{1}% of max HP for %{3} s.',
    zh: '生命首次低于%{2}%时鼓起最大生命%{1}%的护盾，持续%{3}秒。',
    tw: '生命首次低於%{2}%時鼓起最大生命%{1}%的護盾，持續%{3}秒。',
    id: 'Sekali, di bawah %{2}% HP, mengembangkan perisai %{1}% HP maks selama %{3} detik.',
  }),
  HERO_ZJN_212: marked({
    en: 'After every %{2} swings, strikes for %{1}% of ATK and stuns all enemies for %{3} s.',
    zh: '每挥击%{2}次后，造成%{1}%攻击力的伤害并眩晕所有敌人%{3}秒。',
    tw: '每揮擊%{2}次後，造成%{1}%攻擊力的傷害並暈眩所有敵人%{3}秒。',
    id: 'Setelah tiap %{2} ayunan, menghantam %{1}% ATK dan membuat semua musuh pusing %{3} detik.',
  }),
  HERO_ZJN_213: marked({
    en: 'Every %{2} s, floods the far side with lava for %{3} s: %{1}% of ATK a second.',
    zh: '每%{2}秒让对面涌出熔岩%{3}秒，每秒造成%{1}%攻击力的伤害。',
    tw: '每%{2}秒讓對面湧出熔岩%{3}秒，每秒造成%{1}%攻擊力的傷害。',
    id: 'Tiap %{2} detik membanjiri sisi lawan dengan lava selama %{3} detik: %{1}% ATK per detik.',
  }),
} satisfies Texts;
