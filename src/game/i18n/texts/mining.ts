/** The mining game of the snow festival. */
import type { Texts } from '../wording';

export default {
  christma_44: {
    en: 'Unable to operate in blank squares',
    zh: '这里已经挖空了',
    tw: '這裡已經挖空了',
    id: 'Tidak bisa dipakai di petak kosong',
  },
  christma_46: {
    en: 'Unable to use in the dark',
    zh: '太黑了，先挖开旁边的格子',
    tw: '太黑了，先挖開旁邊的格子',
    id: 'Tidak bisa dipakai dalam gelap',
  },
  christma_49: {
    en: 'Mega Bomb or Drill must be placed in a blank position',
    zh: '炸弹和钻头要放在挖空的格子里',
    tw: '炸彈和鑽頭要放在挖空的格子裡',
    id: 'Bom Besar atau Bor harus ditaruh di petak kosong',
  },
  christma_51: { en: 'Treasure Chest', zh: '无限宝箱', tw: '無限寶箱', id: 'Peti Harta' },
  christma_52: {
    en: 'After reaching the full level, use %{1} Pickaxes to obtain Treasure Chest',
    zh: '满级后，每使用%{1}把矿镐可获得1个无限宝箱',
    tw: '滿級後，使用%{1}個礦鎬後，即可獲得1個無限寶箱',
    id: 'Setelah level penuh, pakai %{1} Beliung untuk mendapat Peti Harta',
  },
  christma_54: {
    en: 'Obtain the following items randomly',
    zh: '随机获得以下道具',
    tw: '隨機獲得以下道具',
    id: 'Dapatkan item berikut secara acak',
  },
  christma_55: {
    en: 'You can only claim rewards after unlocking the luxury rewards',
    zh: '解锁豪华奖励后才能领取',
    tw: '解鎖豪華獎勵後才能領取',
    id: 'Hadiah hanya bisa diklaim setelah hadiah mewah dibuka',
  },
  christma_56: { en: 'Ranking Reward', zh: '排名奖励', tw: '排名獎勵', id: 'Hadiah Peringkat' },
  christma_58: { en: 'Layer %{1}', zh: '第%{1}层', tw: '第%{1}層', id: 'Lantai %{1}' },
  christma_59: {
    en: 'Rewards are given out via mail when the event ends.',
    zh: '活动结束后，奖励将通过邮件发放。',
    tw: '活動結束後，獎勵將透過郵件發放。',
    id: 'Hadiah dikirim lewat surat saat event berakhir.',
  },
  christma_60: { en: 'Use %{1} Pickaxe(s)', zh: '再用%{1}把矿镐', tw: '使用%{1}次礦鎬', id: 'Pakai %{1} Beliung lagi' },
  christma_62: { en: 'Mining Pass', zh: '挖矿通行证', tw: '挖礦通行證', id: 'Pass Tambang' },
  mining_15: { en: 'Mining Master', zh: '挖矿大师', tw: '挖礦大師', id: 'Master Tambang' },
  mining_16: {
    en: 'Players are ranked by the floors of the Mines they have reached. Rewards are given out via mail when the event ends.',
    zh: '按到达的雪洞层数排名。活动结束后，奖励将通过邮件发放。',
    tw: '按到達的雪洞層數排名。活動結束後，獎勵將透過郵件發放。',
    id: 'Pemain diurutkan menurut lantai tambang yang dicapai. Hadiah dikirim lewat surat saat event berakhir.',
  },
  mining_18: {
    en: '<b>Spend <outline color=#000000 width=2><color=#3C7FCE>%{1}</c></o> Gems to get to the next level?</b>',
    zh: '<b>花费<outline color=#000000 width=2><color=#3C7FCE>%{1}</c></o>钻石升到下一级？</b>',
    tw: '<b>花費<outline color=#000000 width=2><color=#3C7FCE>%{1}</c></o>鑽石升到下一級？</b>',
    id: '<b>Pakai <outline color=#000000 width=2><color=#3C7FCE>%{1}</c></o> Permata untuk naik ke level berikutnya?</b>',
  },
  mining_19: { en: 'Free\nRewards', zh: '免费\n奖励', tw: '免費\n獎勵', id: 'Hadiah\nGratis' },
  MINING_COUNT_RANGE: { en: '%{1}～%{2}', zh: '%{1}～%{2}', tw: '%{1}～%{2}', id: '%{1}～%{2}' },
} satisfies Texts;
