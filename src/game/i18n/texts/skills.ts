/** Hero skills: their names, descriptions and upgrades. The values come from the skill rows. */
import { heroSkill, type Upgrade } from '../skillTexts';
import type { Texts } from '../wording';

/** What a skill's upgrades say, by what they raise. */
export const UPGRADE = {
  damage: {
    line: { en: 'Skill damage +%{1}%.', zh: '技能伤害+%{1}%。', tw: '技能傷害+%{1}%。', id: 'Damage skill +%{1}%.' },
    byArtifact: {
      en: "+40% of this skill's base damage.",
      zh: '该技能的伤害提高基础值的40%。',
      tw: '該技能的傷害提高基礎值的40%。',
      id: 'Damage skill ini naik 40% dari nilai dasarnya.',
    },
  },
  healing: {
    line: { en: 'Healing +%{1}%.', zh: '治疗量+%{1}%。', tw: '治療量+%{1}%。', id: 'Pemulihan +%{1}%.' },
    byArtifact: {
      en: "+40% of this skill's base healing.",
      zh: '该技能的治疗量提高基础值的40%。',
      tw: '該技能的治療量提高基礎值的40%。',
      id: 'Pemulihan skill ini naik 40% dari nilai dasarnya.',
    },
  },
  shield: {
    line: {
      en: 'Shield +%{1}% of max HP.',
      zh: '护盾+%{1}%最大生命。',
      tw: '護盾+%{1}%最大生命。',
      id: 'Perisai +%{1}% HP maks.',
    },
    byArtifact: {
      en: "+40% of this skill's base shield.",
      zh: '该技能的护盾提高基础值的40%。',
      tw: '該技能的護盾提高基礎值的40%。',
      id: 'Perisai skill ini naik 40% dari nilai dasarnya.',
    },
  },
  seconds: {
    line: { en: 'Lasts %{1} s longer.', zh: '持续时间+%{1}秒。', tw: '持續時間+%{1}秒。', id: 'Durasi +%{1} detik.' },
    byArtifact: {
      en: "+40% of this skill's base duration.",
      zh: '该技能的持续时间提高基础值的40%。',
      tw: '該技能的持續時間提高基礎值的40%。',
      id: 'Durasi skill ini naik 40% dari nilai dasarnya.',
    },
  },
  effect: {
    line: { en: 'Effect +%{1}%.', zh: '效果+%{1}%。', tw: '效果+%{1}%。', id: 'Efek +%{1}%.' },
    byArtifact: {
      en: "+40% of this skill's base effect.",
      zh: '该技能的效果提高基础值的40%。',
      tw: '該技能的效果提高基礎值的40%。',
      id: 'Efek skill ini naik 40% dari nilai dasarnya.',
    },
  },
} satisfies Record<string, Upgrade>;

export default {
  HERO_TFM_1: { en: 'Lid Up!', zh: '举起锅盖', tw: '舉起鍋蓋', id: 'Angkat Tutup!' },
  HERO_TFM_2: { en: 'Pillow Fort', zh: '枕头堡垒', tw: '枕頭堡壘', id: 'Benteng Bantal' },
  HERO_TFM_5: { en: 'Pecking Order', zh: '啄击号令', tw: '啄擊號令', id: 'Patukan Komando' },
  HERO_TFM_8: { en: 'Riptide', zh: '激流斩', tw: '激流斬', id: 'Arus Deras' },
  HERO_TFM_12: { en: 'Hot from the Oven', zh: '新鲜出炉', tw: '新鮮出爐', id: 'Baru Matang' },
  HERO_TFM_19: { en: 'New Growth', zh: '枯木逢春', tw: '枯木逢春', id: 'Tunas Baru' },
  HERO_TFM_20: { en: 'Snow Blanket', zh: '雪绒被', tw: '雪絨被', id: 'Selimut Salju' },
  HERO_TFM_21: { en: 'Little Fright', zh: '吓你一跳', tw: '嚇你一跳', id: 'Kejutan Kecil' },
  HERO_TFM_22: { en: 'Forest Lullaby', zh: '森林摇篮曲', tw: '森林搖籃曲', id: 'Ninabobo Hutan' },
  HERO_TFM_25: { en: 'Second Helping', zh: '再来一碗', tw: '再來一碗', id: 'Tambah Seporsi' },
  HERO_TFM_26: { en: 'Royal Jelly', zh: '蜂王浆', tw: '蜂王漿', id: 'Madu Ratu' },
  HERO_TFM_27: { en: 'Encore', zh: '返场高歌', tw: '安可高歌', id: 'Sekali Lagi' },
  HERO_TFM_31: { en: 'Bullseye', zh: '正中靶心', tw: '正中靶心', id: 'Tepat Sasaran' },
  HERO_TFM_32: { en: 'Punch Line', zh: '爆笑一拳', tw: '爆笑一拳', id: 'Tinju Jenaka' },
  HERO_TFM_33: { en: 'Flying Fish', zh: '飞鱼箭', tw: '飛魚箭', id: 'Ikan Terbang' },
  HERO_TFM_34: { en: 'Anchors Aweigh', zh: '起锚', tw: '起錨', id: 'Angkat Sauh' },
  HERO_TFM_39: { en: 'Extra Spicy', zh: '加倍辣', tw: '加倍辣', id: 'Ekstra Pedas' },
  HERO_TFM_40: { en: 'Mind Your Ears', zh: '捂好耳朵', tw: '摀好耳朵', id: 'Tutup Telinga' },
  HERO_TFM_42: { en: 'Deep Dive', zh: '深海浪涌', tw: '深海浪湧', id: 'Selam Dalam' },
  HERO_TFM_47: { en: 'Hocus Pocus', zh: '胡乱咒语', tw: '胡亂咒語', id: 'Simsalabim' },
  HERO_TFM_48: { en: 'Midnight Snack', zh: '午夜点心', tw: '午夜點心', id: 'Camilan Malam' },
  HERO_TFM_50: { en: 'Creeping Mold', zh: '霉菌蔓延', tw: '黴菌蔓延', id: 'Jamur Merambat' },
  HERO_TFM_51: { en: 'Thunder Croak', zh: '雷鸣蛙声', tw: '雷鳴蛙聲', id: 'Kuak Guntur' },
  HERO_TFM_52: { en: 'Flare-Up', zh: '烈焰迸发', tw: '烈焰迸發', id: 'Kobaran Api' },
  ...heroSkill(101, UPGRADE.shield, {
    en: 'Ducks behind the lid at the start and every %{2} s: a shield of %{1}% of max HP.',
    zh: '开战时及每%{2}秒躲到锅盖后，获得最大生命%{1}%的护盾。',
    tw: '開戰時及每%{2}秒躲到鍋蓋後，獲得最大生命%{1}%的護盾。',
    id: 'Berlindung di balik tutup di awal dan tiap %{2} detik: perisai %{1}% HP maks.',
  }),
  ...heroSkill(102, UPGRADE.effect, {
    en: 'Builds a fort at the start and again after %{2} s: takes %{1}% less damage, fading over %{3} s.',
    zh: '开战时及%{2}秒后各搭一次堡垒：受到的伤害降低%{1}%，在%{3}秒内逐渐减弱。',
    tw: '開戰時及%{2}秒後各搭一次堡壘：受到的傷害降低%{1}%，在%{3}秒內逐漸減弱。',
    id: 'Membangun benteng di awal dan setelah %{2} detik: damage diterima turun %{1}%, memudar dalam %{3} detik.',
  }),
  ...heroSkill(105, UPGRADE.effect, {
    en: 'Ruffled feathers! Every %{2}% of HP lost adds %{1}% ATK, up to %{3} times.',
    zh: '炸毛了！每损失%{2}%生命，攻击力提升%{1}%，最多%{3}层。',
    tw: '炸毛了！每損失%{2}%生命，攻擊力提升%{1}%，最多%{3}層。',
    id: 'Bulunya berdiri! Tiap kehilangan %{2}% HP, ATK naik %{1}%, hingga %{3} kali.',
  }),
  ...heroSkill(108, UPGRADE.damage, {
    en: 'Each swing has a %{2}% chance to send a wave through up to three enemies for %{1}% of ATK.',
    zh: '挥砍时有%{2}%的概率掀起海浪，对最多三名敌人造成%{1}%攻击力的伤害。',
    tw: '揮砍時有%{2}%的機率掀起海浪，對最多三名敵人造成%{1}%攻擊力的傷害。',
    id: 'Tiap ayunan berpeluang %{2}% mengirim ombak ke hingga tiga musuh sebesar %{1}% ATK.',
  }),
  ...heroSkill(112, UPGRADE.damage, {
    en: 'After every %{2} swings, a hot loaf strikes for %{1}% of ATK and stuns for %{3} s.',
    zh: '每挥击%{2}次后，用热面包造成%{1}%攻击力的伤害并眩晕%{3}秒。',
    tw: '每揮擊%{2}次後，用熱麵包造成%{1}%攻擊力的傷害並暈眩%{3}秒。',
    id: 'Setelah tiap %{2} ayunan, roti panas menghantam %{1}% ATK dan membuat pusing %{3} detik.',
  }),
  ...heroSkill(119, UPGRADE.healing, {
    en: 'Felled, but not for long: once a battle, sprouts back with HP worth %{1}% of ATK and ignores hits for %{2} s.',
    zh: '倒下也能发芽：每场战斗一次，以%{1}%攻击力的生命复苏，并免伤%{2}秒。',
    tw: '倒下也能發芽：每場戰鬥一次，以%{1}%攻擊力的生命復甦，並免傷%{2}秒。',
    id: 'Tumbang, tapi tak lama: sekali per pertempuran, bertunas lagi dengan HP %{1}% ATK dan kebal %{2} detik.',
  }),
  ...heroSkill(120, UPGRADE.effect, {
    en: 'Every %{2} s, tucks all allies in: they take %{1}% less damage for %{3} s.',
    zh: '每%{2}秒给所有队友盖上雪被，%{3}秒内受到的伤害降低%{1}%。',
    tw: '每%{2}秒給所有隊友蓋上雪被，%{3}秒內受到的傷害降低%{1}%。',
    id: 'Tiap %{2} detik menyelimuti semua rekan: damage diterima turun %{1}% selama %{3} detik.',
  }),
  ...heroSkill(121, UPGRADE.effect, {
    en: 'Boo! At the start and every %{2} s, the strongest enemy loses %{1}% ATK for %{3} s.',
    zh: '哇！开战时及每%{2}秒吓唬攻击最高的敌人，使其攻击力降低%{1}%，持续%{3}秒。',
    tw: '哇！開戰時及每%{2}秒嚇唬攻擊最高的敵人，使其攻擊力降低%{1}%，持續%{3}秒。',
    id: 'Dor! Di awal dan tiap %{2} detik, musuh terkuat kehilangan %{1}% ATK selama %{3} detik.',
  }),
  ...heroSkill(122, UPGRADE.healing, {
    en: 'Hums all battle long. Morel and allies in earshot regain %{1}% of max HP every second.',
    zh: '整场哼着歌，自己和附近的队友每秒恢复%{1}%最大生命。',
    tw: '整場哼著歌，自己和附近的隊友每秒恢復%{1}%最大生命。',
    id: 'Bersenandung sepanjang laga. Ia dan rekan di dekatnya pulih %{1}% HP maks tiap detik.',
  }),
  ...heroSkill(125, UPGRADE.healing, {
    en: 'Every %{2} attacks, feeds the most wounded ally instead: heals %{1}% of ATK, and %{4}% more below %{3}% HP.',
    zh: '每%{2}次攻击改为给伤势最重的队友加餐，恢复%{1}%攻击力的生命；生命低于%{3}%时再加%{4}%。',
    tw: '每%{2}次攻擊改為給傷勢最重的隊友加餐，恢復%{1}%攻擊力的生命；生命低於%{3}%時再加%{4}%。',
    id: 'Tiap %{2} serangan, ganti menyuapi rekan paling terluka: HP pulih %{1}% ATK, tambah %{4}% jika HP di bawah %{3}%.',
  }),
  ...heroSkill(126, UPGRADE.healing, {
    en: 'Every %{2} s, a spoonful for the front ally: %{4}% more ATK for %{3} s, and healing of %{1}% of ATK at once and every second.',
    zh: '每%{2}秒喂最前排的队友一勺：%{3}秒内攻击力提升%{4}%，立即并每秒恢复%{1}%攻击力的生命。',
    tw: '每%{2}秒餵最前排的隊友一勺：%{3}秒內攻擊力提升%{4}%，立即並每秒恢復%{1}%攻擊力的生命。',
    id: 'Tiap %{2} detik, sesendok untuk rekan terdepan: selama %{3} detik ATK naik %{4}% dan HP pulih %{1}% ATK seketika dan tiap detik.',
  }),
  ...heroSkill(127, UPGRADE.healing, {
    en: 'Every %{2} s, one more song: heals all allies for %{1}% of ATK, and they take aim %{3}% faster for %{4} s.',
    zh: '每%{2}秒再唱一曲：为所有队友恢复%{1}%攻击力的生命，瞄准速度提升%{3}%，持续%{4}秒。',
    tw: '每%{2}秒再唱一曲：為所有隊友恢復%{1}%攻擊力的生命，瞄準速度提升%{3}%，持續%{4}秒。',
    id: 'Tiap %{2} detik, satu lagu lagi: memulihkan HP semua rekan %{1}% ATK, dan mereka membidik %{3}% lebih cepat selama %{4} detik.',
  }),
  ...heroSkill(131, UPGRADE.damage, {
    en: 'Every %{2} shots, fires three arrows at once, each for %{1}% of ATK.',
    zh: '每射击%{2}次连发三箭，每箭造成%{1}%攻击力的伤害。',
    tw: '每射擊%{2}次連發三箭，每箭造成%{1}%攻擊力的傷害。',
    id: 'Tiap %{2} tembakan, melepas tiga panah sekaligus, masing-masing %{1}% ATK.',
  }),
  ...heroSkill(132, UPGRADE.damage, {
    en: '%{2}% of shots play a prank: poison for %{1}% of ATK a second, %{3}% more damage taken, or a freeze of %{4} s.',
    zh: '射击有%{2}%的概率恶作剧：每秒%{1}%攻击力的中毒、受伤增加%{3}%或冰冻%{4}秒。',
    tw: '射擊有%{2}%的機率惡作劇：每秒%{1}%攻擊力的中毒、受傷增加%{3}%或冰凍%{4}秒。',
    id: '%{2}% tembakan berisi kejahilan: racun %{1}% ATK per detik, damage diterima naik %{3}%, atau beku %{4} detik.',
  }),
  ...heroSkill(133, UPGRADE.damage, {
    en: '%{2}% of shots are frozen fish: %{1}% of ATK as extra magic damage, and slowed for %{3} s.',
    zh: '有%{2}%的概率射出冻鱼，额外造成%{1}%攻击力的法术伤害并减速%{3}秒。',
    tw: '有%{2}%的機率射出凍魚，額外造成%{1}%攻擊力的法術傷害並減速%{3}秒。',
    id: '%{2}% tembakan berupa ikan beku: damage sihir ekstra %{1}% ATK dan melambat %{3} detik.',
  }),
  ...heroSkill(134, UPGRADE.damage, {
    en: 'Every %{2} shots, a harpoon pierces up to three enemies for %{1}% of ATK and cuts their healing by %{3}% for %{4} s.',
    zh: '每射击%{2}次，鱼叉贯穿最多三名敌人，造成%{1}%攻击力的伤害，%{4}秒内受到的治疗降低%{3}%。',
    tw: '每射擊%{2}次，魚叉貫穿最多三名敵人，造成%{1}%攻擊力的傷害，%{4}秒內受到的治療降低%{3}%。',
    id: 'Tiap %{2} tembakan, harpun menembus hingga tiga musuh sebesar %{1}% ATK dan memotong pemulihan %{3}% selama %{4} detik.',
  }),
  ...heroSkill(139, UPGRADE.damage, {
    en: 'Every %{2} shots, a chili sets the target alight: %{1}% of ATK a second for %{3} s.',
    zh: '每射击%{2}次，辣椒点燃目标，每秒造成%{1}%攻击力的伤害，持续%{3}秒。',
    tw: '每射擊%{2}次，辣椒點燃目標，每秒造成%{1}%攻擊力的傷害，持續%{3}秒。',
    id: 'Tiap %{2} tembakan, cabai membakar target: %{1}% ATK per detik selama %{3} detik.',
  }),
  ...heroSkill(140, UPGRADE.damage, {
    en: 'Every %{2} shots, sticks a bomb on the target. It bursts for %{1}% of ATK on all enemies near it.',
    zh: '每射击%{2}次给目标粘上炸弹，爆炸时对附近所有敌人造成%{1}%攻击力的伤害。',
    tw: '每射擊%{2}次給目標黏上炸彈，爆炸時對附近所有敵人造成%{1}%攻擊力的傷害。',
    id: 'Tiap %{2} tembakan menempelkan bom yang meledak sebesar %{1}% ATK ke semua musuh di dekatnya.',
  }),
  ...heroSkill(142, UPGRADE.damage, {
    en: 'Every %{2} attacks, a cold splash hits a group for %{1}% of ATK and freezes it for %{3} s.',
    zh: '每攻击%{2}次，冰冷的浪花对一片敌人造成%{1}%攻击力的伤害并冰冻%{3}秒。',
    tw: '每攻擊%{2}次，冰冷的浪花對一片敵人造成%{1}%攻擊力的傷害並冰凍%{3}秒。',
    id: 'Tiap %{2} serangan, cipratan dingin menghantam sekelompok musuh %{1}% ATK dan membekukannya %{3} detik.',
  }),
  ...heroSkill(147, UPGRADE.seconds, {
    en: 'Oops! %{2}% of spells turn the target into a sheep for %{1} s, with %{3}% less ATK.',
    zh: '哎呀！法术有%{2}%的概率把目标变成绵羊%{1}秒，攻击力降低%{3}%。',
    tw: '哎呀！法術有%{2}%的機率把目標變成綿羊%{1}秒，攻擊力降低%{3}%。',
    id: 'Ups! %{2}% mantra mengubah target jadi domba selama %{1} detik, ATK turun %{3}%.',
  }),
  ...heroSkill(148, UPGRADE.healing, {
    en: '%{2}% of attacks are a snack: heals %{1}% of the damage and adds %{3}% ATK, up to %{4} times. Starts with one helping.',
    zh: '攻击有%{2}%的概率加餐：恢复伤害%{1}%的生命，攻击力提升%{3}%，最多%{4}层。开战自带一层。',
    tw: '攻擊有%{2}%的機率加餐：恢復傷害%{1}%的生命，攻擊力提升%{3}%，最多%{4}層。開戰自帶一層。',
    id: '%{2}% serangan jadi camilan: pulih %{1}% dari damage dan ATK naik %{3}%, hingga %{4} kali. Mulai dengan satu porsi.',
  }),
  ...heroSkill(150, UPGRADE.damage, {
    en: '%{2}% of attacks leave mold: %{1}% of ATK a second for %{3} s, up to %{4} patches at once.',
    zh: '攻击有%{2}%的概率留下霉菌，每秒造成%{1}%攻击力的伤害，持续%{3}秒，最多%{4}层。',
    tw: '攻擊有%{2}%的機率留下黴菌，每秒造成%{1}%攻擊力的傷害，持續%{3}秒，最多%{4}層。',
    id: '%{2}% serangan meninggalkan jamur: %{1}% ATK per detik selama %{3} detik, hingga %{4} lapis.',
  }),
  ...heroSkill(151, UPGRADE.damage, {
    en: "At the start and every %{2} s, lightning takes %{1}% of the healthiest enemy's HP, at most %{3}% of ATK.",
    zh: '开战时及每%{2}秒，闪电夺走生命最多的敌人%{1}%的当前生命，至多为%{3}%攻击力。',
    tw: '開戰時及每%{2}秒，閃電奪走生命最多的敵人%{1}%的目前生命，至多為%{3}%攻擊力。',
    id: 'Di awal dan tiap %{2} detik, petir mengambil %{1}% HP musuh tersehat, paling banyak %{3}% ATK.',
  }),
  ...heroSkill(152, UPGRADE.damage, {
    en: 'Every %{2} attacks, the ground melts for %{3} s: enemies on it are slowed and take %{1}% of ATK a second.',
    zh: '每攻击%{2}次熔化地面%{3}秒，其上的敌人被减速，每秒受到%{1}%攻击力的伤害。',
    tw: '每攻擊%{2}次熔化地面%{3}秒，其上的敵人被減速，每秒受到%{1}%攻擊力的傷害。',
    id: 'Tiap %{2} serangan, tanah meleleh %{3} detik: musuh di atasnya melambat dan terkena %{1}% ATK per detik.',
  }),
} satisfies Texts;
