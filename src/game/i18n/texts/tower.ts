/** The four towers, their dialogs and their ranking. */
import type { Texts } from '../wording';

export default {
  THRONE_TIPS1: { en: 'Floor %{1}', zh: '第%{1}层', tw: '第%{1}層', id: 'Lantai %{1}' },
  THRONE_TIPS5: {
    en: "1. A lost or abandoned challenge costs 1 of the tower's own stamina. A win costs none.\n2. Defeat all enemies of a floor to get its clearance reward and to open the next floor.\n3. If a floor cannot be beaten, try another team.",
    zh: '1. 挑战失败或中途退出消耗1点登塔体力，挑战成功不消耗。\n2. 击败本层所有敌人，即可获得通关奖励并开启下一层。\n3. 遇到无法战胜的楼层，不妨换一套阵容。',
    tw: '1. 挑戰失敗或中途退出消耗1點登塔體力，挑戰成功不消耗。\n2. 擊敗本層所有敵人，即可獲得通關獎勵並開啟下一層。\n3. 遇到無法戰勝的樓層，不妨換一套陣容。',
    id: '1. Tantangan yang kalah atau ditinggalkan memakai 1 stamina menara. Yang menang tidak.\n2. Kalahkan semua musuh di satu lantai untuk mendapat hadiahnya dan membuka lantai berikutnya.\n3. Jika satu lantai terlalu sulit, coba susunan tim lain.',
  },
  THRONE_TIPS8: { en: 'Floor %{1}', zh: '第%{1}层', tw: '第%{1}層', id: 'Lantai %{1}' },
  THRONE_TIPS9: {
    en: '<color=#b9c4d8>Open (%{1}/%{2}/%{3})</color>',
    zh: '<color=#b9c4d8>开放（%{1}/%{2}/%{3}）</color>',
    tw: '<color=#b9c4d8>開放（%{1}/%{2}/%{3}）</color>',
    id: '<color=#b9c4d8>Buka (%{1}/%{2}/%{3})</color>',
  },
  THRONE_TIPS10: {
    en: '1. In %{1} all your %{2} heroes gain %{4} %{3} and %{6} %{5}.\n2. Defeat all enemies of a floor to get its clearance reward and to open the next floor.\n3. If a floor cannot be beaten, try another team.',
    zh: '1. 在%{1}中，我方所有%{2}英雄的%{3}提升%{4}，%{5}提升%{6}。\n2. 击败本层所有敌人，即可获得通关奖励并开启下一层。\n3. 遇到无法战胜的楼层，不妨换一套阵容。',
    tw: '1. 在%{1}中，我方所有%{2}英雄的%{3}提升%{4}，%{5}提升%{6}。\n2. 擊敗本層所有敵人，即可獲得通關獎勵並開啟下一層。\n3. 遇到無法戰勝的樓層，不妨換一套陣容。',
    id: '1. Di %{1}, semua hero %{2} milikmu mendapat %{3} +%{4} dan %{5} +%{6}.\n2. Kalahkan semua musuh di satu lantai untuk mendapat hadiahnya dan membuka lantai berikutnya.\n3. Jika satu lantai terlalu sulit, coba susunan tim lain.',
  },
  THRONE_TIPS11: { en: 'Valdors Hall', zh: '瓦尔多殿堂', tw: '瓦爾多殿堂', id: 'Aula Valdor' },
  THRONE_TIPS12: { en: 'Magic Ruins', zh: '魔法遗迹', tw: '魔法遺跡', id: 'Puing Sihir' },
  THRONE_TIPS13: { en: 'Hunter Temple', zh: '猎人神殿', tw: '獵人神殿', id: 'Kuil Pemburu' },
  THRONE_TIPS14: {
    en: 'Tip: Allied <color=#ffd75e>%{1}</color> Heroes <color=#b8f27a>%{2}+%{3}</color>, <color=#b8f27a>%{4} +%{5}</color>',
    zh: '提示：我方<color=#ffd75e>%{1}</color>英雄<color=#b8f27a>%{2}+%{3}</color>，<color=#b8f27a>%{4}+%{5}</color>',
    tw: '提示：我方<color=#ffd75e>%{1}</color>英雄<color=#b8f27a>%{2}+%{3}</color>，<color=#b8f27a>%{4}+%{5}</color>',
    id: 'Tips: Hero <color=#ffd75e>%{1}</color> milikmu <color=#b8f27a>%{2} +%{3}</color>, <color=#b8f27a>%{4} +%{5}</color>',
  },
  THRONE_TIPS15: {
    en: '<color=#ffffff>Open (%{1}/%{2}/%{3})</color>',
    zh: '<color=#ffffff>开放（%{1}/%{2}/%{3}）</color>',
    tw: '<color=#ffffff>開放（%{1}/%{2}/%{3}）</color>',
    id: '<color=#ffffff>Buka (%{1}/%{2}/%{3})</color>',
  },
  MINING_TIPS51: { en: 'Your stamina is full.', zh: '体力已满', tw: '體力已滿', id: 'Stamina sudah penuh.' },
  TOWER_ENERGY_FULL: { en: 'Full', zh: '已满', tw: '已滿', id: 'Penuh' },
  HERO_BUFF_127: { en: 'Blessing: ', zh: '祝福：', tw: '祝福：', id: 'Berkah: ' },
  HERO_BUFF_150: {
    en: 'No one is on the ranking list.',
    zh: '暂时无人上榜',
    tw: '暫時無人上榜',
    id: 'Belum ada yang masuk peringkat.',
  },
  MATCH_RANK_LIST: { en: 'Ranking', zh: '排行榜', tw: '排行榜', id: 'Peringkat' },
  HERO_BUFF_552: { en: 'Challenge Portal', zh: '挑战传送门', tw: '挑戰傳送門', id: 'Portal Tantangan' },
  HERO_BUFF_553: {
    en: 'Your power is far above what this floor needs. Jump straight to <color=#d8352f>Floor %{1}</color> and take all rewards?',
    zh: '你的战力远超本层所需，是否直接跳到<color=#d8352f>第%{1}层</color>并领取全部奖励？',
    tw: '你的戰力遠超本層所需，是否直接跳到<color=#d8352f>第%{1}層</color>並領取全部獎勵？',
    id: 'Kekuatanmu jauh di atas lantai ini. Langsung lompat ke <color=#d8352f>Lantai %{1}</color> dan ambil semua hadiah?',
  },
} satisfies Texts;
