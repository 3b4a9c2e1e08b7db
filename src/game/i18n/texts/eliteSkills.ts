/** What the skills of elite heroes do. Their names are those of the normal heroes' skills. */
import { marked } from '../marked';
import type { Texts } from '../wording';

export default {
  HERO_ZJN_401: marked({
    en: 'At the start and every %{2} s: a shield of %{1}% of max HP, and %{3}% more RES of both kinds for %{4} s.',
    zh: '开战时及每%{2}秒获得最大生命%{1}%的护盾，两种抗性提升%{3}%，持续%{4}秒。',
    tw: '開戰時及每%{2}秒獲得最大生命%{1}%的護盾，兩種抗性提升%{3}%，持續%{4}秒。',
    id: 'Di awal dan tiap %{2} detik: perisai %{1}% HP maks, dan kedua RES naik %{3}% selama %{4} detik.',
  }),
  HERO_ZJN_402: marked({
    en: 'At the start and after %{2} s: takes %{1}% less damage, fading over time, and puts the strongest enemy to sleep for %{3} s, with nightmares of %{4}% of ATK a second.',
    zh: '开战时及%{2}秒后：受到的伤害降低%{1}%并逐渐减弱；攻击最高的敌人沉睡%{3}秒，噩梦每秒造成%{4}%攻击力的伤害。',
    tw: '開戰時及%{2}秒後：受到的傷害降低%{1}%並逐漸減弱；攻擊最高的敵人沉睡%{3}秒，噩夢每秒造成%{4}%攻擊力的傷害。',
    id: 'Di awal dan setelah %{2} detik: damage diterima turun %{1}% lalu memudar, dan musuh terkuat tidur %{3} detik dengan mimpi buruk %{4}% ATK per detik.',
  }),
  HERO_ZJN_405: marked({
    en: 'Every %{2}% of HP lost adds %{1}% ATK, up to %{3} times. It then charges for %{4} s, and no debuff sticks for %{5} s.',
    zh: '每损失%{2}%生命，攻击力提升%{1}%，最多%{3}层；随后冲锋%{4}秒，并免疫减益%{5}秒。',
    tw: '每損失%{2}%生命，攻擊力提升%{1}%，最多%{3}層；隨後衝鋒%{4}秒，並免疫減益%{5}秒。',
    id: 'Tiap kehilangan %{2}% HP, ATK naik %{1}%, hingga %{3} kali. Lalu ia menyerbu selama %{4} detik dan kebal debuff selama %{5} detik.',
  }),
  HERO_ZJN_408: marked({
    en: '%{2}% of swings sweep: everybody they touch takes %{1}% of ATK and stays down for %{3} s after the knockback.',
    zh: '挥砍时有%{2}%的概率横扫：触及的所有敌人受到%{1}%攻击力的伤害，被击退后倒地%{3}秒。',
    tw: '揮砍時有%{2}%的機率橫掃：觸及的所有敵人受到%{1}%攻擊力的傷害，被擊退後倒地%{3}秒。',
    id: '%{2}% ayunan menyapu: semua yang tersentuh terkena %{1}% ATK dan tetap tergeletak %{3} detik setelah terpental.',
  }),
  HERO_ZJN_412: marked({
    en: 'After every %{2} swings, strikes for %{1}% of ATK, stuns for %{3} s and gains %{4}% ATK for %{5} s.',
    zh: '每挥击%{2}次后，造成%{1}%攻击力的伤害并眩晕%{3}秒，攻击力提升%{4}%，持续%{5}秒。',
    tw: '每揮擊%{2}次後，造成%{1}%攻擊力的傷害並暈眩%{3}秒，攻擊力提升%{4}%，持續%{5}秒。',
    id: 'Setelah tiap %{2} ayunan, menghantam %{1}% ATK, membuat pusing %{3} detik, dan ATK naik %{4}% selama %{5} detik.',
  }),
  HERO_ZJN_419: marked({
    en: 'Once a battle, falls with a bang that hits all near it for %{3}% of ATK, and sprouts back with HP worth %{1}% of ATK, ignoring hits for %{2} s.',
    zh: '每场战斗一次，倒下时爆裂，对附近所有敌人造成%{3}%攻击力的伤害，再以%{1}%攻击力的生命复苏，并免伤%{2}秒。',
    tw: '每場戰鬥一次，倒下時爆裂，對附近所有敵人造成%{3}%攻擊力的傷害，再以%{1}%攻擊力的生命復甦，並免傷%{2}秒。',
    id: 'Sekali per pertempuran, tumbang dengan ledakan %{3}% ATK ke semua di dekatnya, lalu bertunas lagi dengan HP %{1}% ATK dan kebal %{2} detik.',
  }),
  HERO_ZJN_420: marked({
    en: 'Every %{2} s: allies take %{1}% less damage for %{3} s, it wears a shield of %{4}% of max HP, and its next hit takes %{5}% ATK away.',
    zh: '每%{2}秒：队友在%{3}秒内受到的伤害降低%{1}%，自身获得最大生命%{4}%的护盾，下一击使目标攻击力降低%{5}%。',
    tw: '每%{2}秒：隊友在%{3}秒內受到的傷害降低%{1}%，自身獲得最大生命%{4}%的護盾，下一擊使目標攻擊力降低%{5}%。',
    id: 'Tiap %{2} detik: damage yang diterima rekan turun %{1}% selama %{3} detik, ia mendapat perisai %{4}% HP maks, dan pukulan berikutnya memotong ATK %{5}%.',
  }),
  HERO_ZJN_421: marked({
    en: 'At the start and every %{2} s, the strongest enemy loses %{1}% ATK and the one opposite takes %{3}% more damage, immune to debuffs or not.',
    zh: '开战时及每%{2}秒，攻击最高的敌人攻击力降低%{1}%，对位的敌人受伤增加%{3}%，且无视减益免疫。',
    tw: '開戰時及每%{2}秒，攻擊最高的敵人攻擊力降低%{1}%，對位的敵人受傷增加%{3}%，且無視減益免疫。',
    id: 'Di awal dan tiap %{2} detik, ATK musuh terkuat turun %{1}% dan yang di seberangnya menerima %{3}% damage lebih. Kekebalan tak berguna.',
  }),
  HERO_ZJN_422: marked({
    en: 'Hums all battle long: allies in earshot regain %{1}% of max HP every second. All allies have %{2}% more RES for the first %{3} s.',
    zh: '整场哼着歌，附近的队友每秒恢复%{1}%最大生命；开战时队友抗性提升%{2}%，持续%{3}秒。',
    tw: '整場哼著歌，附近的隊友每秒恢復%{1}%最大生命；開戰時隊友抗性提升%{2}%，持續%{3}秒。',
    id: 'Bersenandung sepanjang laga: rekan di dekatnya pulih %{1}% HP maks tiap detik. Di awal RES rekan naik %{2}% selama %{3} detik.',
  }),
  HERO_ZJN_425: marked({
    en: 'Every %{2} attacks, feeds the most wounded ally instead: heals %{1}% of ATK and adds %{3}% Physical RES for %{4} s.',
    zh: '每%{2}次攻击改为给伤势最重的队友加餐，恢复%{1}%攻击力的生命，物理抗性提升%{3}%，持续%{4}秒。',
    tw: '每%{2}次攻擊改為給傷勢最重的隊友加餐，恢復%{1}%攻擊力的生命，物理抗性提升%{3}%，持續%{4}秒。',
    id: 'Tiap %{2} serangan, ganti menyuapi rekan paling terluka: HP pulih %{1}% ATK dan RES Fisik naik %{3}% selama %{4} detik.',
  }),
  HERO_ZJN_426: marked({
    en: 'Every %{2} s, hangs up a hive near which allies take %{4}% less damage, and the front ally heals %{1}% of ATK at once and every second for %{3} s.',
    zh: '每%{2}秒挂起蜂巢，附近队友受到的伤害降低%{4}%；最前排的队友立即并每秒恢复%{1}%攻击力的生命，持续%{3}秒。',
    tw: '每%{2}秒掛起蜂巢，附近隊友受到的傷害降低%{4}%；最前排的隊友立即並每秒恢復%{1}%攻擊力的生命，持續%{3}秒。',
    id: 'Tiap %{2} detik menggantung sarang: damage yang diterima rekan di dekatnya turun %{4}%, dan HP rekan terdepan pulih %{1}% ATK seketika dan tiap detik selama %{3} detik.',
  }),
  HERO_ZJN_427: marked({
    en: 'Every %{2} s, heals all allies for %{1}% of ATK; they gain %{4}% ATK and take aim %{3}% faster. Its next hit slows all enemies by %{5}%.',
    zh: '每%{2}秒为所有队友恢复%{1}%攻击力的生命，攻击力提升%{4}%，瞄准速度提升%{3}%；下一击使所有敌人减速%{5}%。',
    tw: '每%{2}秒為所有隊友恢復%{1}%攻擊力的生命，攻擊力提升%{4}%，瞄準速度提升%{3}%；下一擊使所有敵人減速%{5}%。',
    id: 'Tiap %{2} detik memulihkan HP semua rekan %{1}% ATK; ATK mereka naik %{4}% dan membidik %{3}% lebih cepat. Pukulan berikutnya memperlambat semua musuh %{5}%.',
  }),
  HERO_ZJN_431: marked({
    en: 'Every %{2} shots, draws deep: %{3}% more ATK, %{4}% more Crit Chance, and three arrows at once, each for %{1}% of ATK.',
    zh: '每射击%{2}次拉满弓：攻击力提升%{3}%，暴击率提升%{4}%，并连发三箭，每箭造成%{1}%攻击力的伤害。',
    tw: '每射擊%{2}次拉滿弓：攻擊力提升%{3}%，暴擊率提升%{4}%，並連發三箭，每箭造成%{1}%攻擊力的傷害。',
    id: 'Tiap %{2} tembakan menarik busur penuh: ATK naik %{3}%, peluang kritis naik %{4}%, dan tiga panah sekaligus, masing-masing %{1}% ATK.',
  }),
  HERO_ZJN_432: marked({
    en: '%{1}% of shots play a prank: poison for %{2}% of ATK a second, %{3}% more damage taken or a freeze of %{4} s. Or the joke is on you: it takes aim %{5}% faster, or gains %{6}% Crit Chance or more critical damage.',
    zh: '射击有%{1}%的概率恶作剧：每秒%{2}%攻击力的中毒、受伤增加%{3}%或冰冻%{4}秒；也可能瞄准速度提升%{5}%、暴击率提升%{6}%或暴击伤害提升。',
    tw: '射擊有%{1}%的機率惡作劇：每秒%{2}%攻擊力的中毒、受傷增加%{3}%或冰凍%{4}秒；也可能瞄準速度提升%{5}%、暴擊率提升%{6}%或暴擊傷害提升。',
    id: '%{1}% tembakan berisi kejahilan: racun %{2}% ATK per detik, damage diterima naik %{3}%, atau beku %{4} detik. Atau ia membidik %{5}% lebih cepat, atau peluang kritis naik %{6}%, atau damage kritis naik.',
  }),
  HERO_ZJN_433: marked({
    en: '%{2}% of shots are frozen fish: Fighters take %{1}% of ATK as extra magic damage, all are slowed for %{3} s, and its shots ignore %{4}% Physical RES.',
    zh: '有%{2}%的概率射出冻鱼：战士额外受到%{1}%攻击力的法术伤害，目标减速%{3}秒，自身射击无视%{4}%物理抗性。',
    tw: '有%{2}%的機率射出凍魚：戰士額外受到%{1}%攻擊力的法術傷害，目標減速%{3}秒，自身射擊無視%{4}%物理抗性。',
    id: '%{2}% tembakan berupa ikan beku: Petarung terkena damage sihir ekstra %{1}% ATK, target melambat %{3} detik, dan tembakannya mengabaikan %{4}% RES Fisik.',
  }),
  HERO_ZJN_434: marked({
    en: 'Every %{2} shots, a harpoon pierces up to three enemies for %{1}% of ATK and cuts their healing by %{3}%. It then reaches %{4}% further and lands more critical hits.',
    zh: '每射击%{2}次，鱼叉贯穿最多三名敌人，造成%{1}%攻击力的伤害，受到的治疗降低%{3}%；随后射程提升%{4}%，更易暴击。',
    tw: '每射擊%{2}次，魚叉貫穿最多三名敵人，造成%{1}%攻擊力的傷害，受到的治療降低%{3}%；隨後射程提升%{4}%，更易暴擊。',
    id: 'Tiap %{2} tembakan, harpun menembus hingga tiga musuh sebesar %{1}% ATK dan memotong pemulihan %{3}%. Lalu jangkauannya naik %{4}% dan lebih sering kritis.',
  }),
  HERO_ZJN_439: marked({
    en: 'Every %{2} shots, bites a chili: %{1}% more ATK, and it aims twice as fast, but burns %{3}% of its own HP a second. The target loses %{4}% Physical RES.',
    zh: '每射击%{2}次咬一口辣椒：攻击力提升%{1}%，瞄准速度翻倍，但自身每秒损失%{3}%生命；目标物理抗性降低%{4}%。',
    tw: '每射擊%{2}次咬一口辣椒：攻擊力提升%{1}%，瞄準速度翻倍，但自身每秒損失%{3}%生命；目標物理抗性降低%{4}%。',
    id: 'Tiap %{2} tembakan menggigit cabai: ATK naik %{1}% dan membidik dua kali lebih cepat, tapi kehilangan %{3}% HP sendiri per detik. RES Fisik target turun %{4}%.',
  }),
  HERO_ZJN_440: marked({
    en: 'Every %{2} shots, sticks two bombs on the target: one bursts for %{1}% of ATK on all near it, one for %{3}% on it alone. Gains %{4}% ATK.',
    zh: '每射击%{2}次给目标粘上两枚炸弹：一枚对附近所有敌人造成%{1}%攻击力的伤害，一枚只对目标造成%{3}%；自身攻击力提升%{4}%。',
    tw: '每射擊%{2}次給目標黏上兩枚炸彈：一枚對附近所有敵人造成%{1}%攻擊力的傷害，一枚只對目標造成%{3}%；自身攻擊力提升%{4}%。',
    id: 'Tiap %{2} tembakan menempelkan dua bom: satu meledak %{1}% ATK ke semua di dekatnya, satu %{3}% ke target saja. ATK naik %{4}%.',
  }),
  HERO_ZJN_442: marked({
    en: 'Every %{2} attacks, a cold splash hits a group for %{1}% of ATK, stuns it for %{3} s and steals %{4}% ATK.',
    zh: '每攻击%{2}次，冰冷的浪花对一片敌人造成%{1}%攻击力的伤害，眩晕%{3}秒，并夺走%{4}%攻击力。',
    tw: '每攻擊%{2}次，冰冷的浪花對一片敵人造成%{1}%攻擊力的傷害，暈眩%{3}秒，並奪走%{4}%攻擊力。',
    id: 'Tiap %{2} serangan, cipratan dingin menghantam sekelompok musuh %{1}% ATK, membuat pusing %{3} detik, dan merebut %{4}% ATK.',
  }),
  HERO_ZJN_447: marked({
    en: '%{2}% of spells turn the target into a sheep for %{1} s, with %{3}% less ATK, and leave a ring in which enemies take %{4}% more damage.',
    zh: '法术有%{2}%的概率把目标变成绵羊%{1}秒，攻击力降低%{3}%，并留下法阵，其中的敌人受伤增加%{4}%。',
    tw: '法術有%{2}%的機率把目標變成綿羊%{1}秒，攻擊力降低%{3}%，並留下法陣，其中的敵人受傷增加%{4}%。',
    id: '%{2}% mantra mengubah target jadi domba selama %{1} detik, ATK turun %{3}%, dan meninggalkan lingkaran tempat musuh menerima %{4}% damage lebih.',
  }),
  HERO_ZJN_448: marked({
    en: '%{2}% of attacks are a snack: heals %{1}% of the damage, twice that below %{3}% HP, gains %{4}% ATK and makes the weakest enemy bleed for %{5}% of ATK a second.',
    zh: '攻击有%{2}%的概率加餐：恢复伤害%{1}%的生命，自身生命低于%{3}%时翻倍，攻击力提升%{4}%，并使生命最少的敌人每秒流失%{5}%攻击力的生命。',
    tw: '攻擊有%{2}%的機率加餐：恢復傷害%{1}%的生命，自身生命低於%{3}%時翻倍，攻擊力提升%{4}%，並使生命最少的敵人每秒流失%{5}%攻擊力的生命。',
    id: '%{2}% serangan jadi camilan: pulih %{1}% dari damage, dua kali lipat di bawah %{3}% HP, ATK naik %{4}%, dan musuh terlemah berdarah %{5}% ATK per detik.',
  }),
  HERO_ZJN_450: marked({
    en: '%{2}% of attacks leave mold for %{1}% of ATK a second, sometimes a rot that eats %{3}% of max HP a second, or vines that hold for %{4} s.',
    zh: '攻击有%{2}%的概率留下霉菌，每秒造成%{1}%攻击力的伤害；有时是每秒侵蚀%{3}%最大生命的腐烂，或缠绕%{4}秒的藤蔓。',
    tw: '攻擊有%{2}%的機率留下黴菌，每秒造成%{1}%攻擊力的傷害；有時是每秒侵蝕%{3}%最大生命的腐爛，或纏繞%{4}秒的藤蔓。',
    id: '%{2}% serangan meninggalkan jamur %{1}% ATK per detik, kadang pembusukan %{3}% HP maks per detik, atau sulur yang menahan %{4} detik.',
  }),
  HERO_ZJN_451: marked({
    en: "At the start and every %{2} s, lightning takes %{1}% of the healthiest enemy's HP and strikes the weakest for %{3}% of ATK, and a cloud thunders for %{4}%.",
    zh: '开战时及每%{2}秒，闪电夺走生命最多的敌人%{1}%的当前生命，劈中生命最少的敌人造成%{3}%攻击力的伤害，雷云再造成%{4}%。',
    tw: '開戰時及每%{2}秒，閃電奪走生命最多的敵人%{1}%的目前生命，劈中生命最少的敵人造成%{3}%攻擊力的傷害，雷雲再造成%{4}%。',
    id: 'Di awal dan tiap %{2} detik, petir mengambil %{1}% HP musuh tersehat, menyambar yang terlemah %{3}% ATK, dan awan mengguntur %{4}%.',
  }),
  HERO_ZJN_452: marked({
    en: 'Every %{2} attacks, the ground melts for %{3} s: %{1}% of ATK a second. Enemies near the caster burn for %{4}%, and its magic grows by %{5}%.',
    zh: '每攻击%{2}次熔化地面%{3}秒，每秒造成%{1}%攻击力的伤害；靠近它的敌人每秒灼伤%{4}%，自身法术伤害提升%{5}%。',
    tw: '每攻擊%{2}次熔化地面%{3}秒，每秒造成%{1}%攻擊力的傷害；靠近它的敵人每秒灼傷%{4}%，自身法術傷害提升%{5}%。',
    id: 'Tiap %{2} serangan, tanah meleleh %{3} detik: %{1}% ATK per detik. Yang mendekat terbakar %{4}%, dan sihirnya naik %{5}%.',
  }),
} satisfies Texts;
