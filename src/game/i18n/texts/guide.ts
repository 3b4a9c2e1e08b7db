/** What the narrator says in the first minutes. The text stands on her counter, which has room for three lines. */
import type { Texts } from '../wording';

export default {
  GUIDE_ROLE: { en: 'Assistant', zh: '小助手', tw: '小助手', id: 'Asisten' },
  GUIDE_1: {
    en: 'Ding! Welcome! Your heroes are awake, which never lasts. Quick, press <color=#d9480f>Challenge</color>!',
    zh: '叮！欢迎光临！英雄们难得醒着，趁现在，快点<color=#d9480f>挑战</color>！',
    tw: '叮！歡迎光臨！英雄們難得醒著，趁現在，快點<color=#d9480f>挑戰</color>！',
    id: 'Ting! Selamat datang! Mumpung para hero bangun, cepat tekan <color=#d9480f>Tantang</color>!',
  },
  GUIDE_2: {
    en: 'They fight all by themselves. All you have to do is say when. Say <color=#d9480f>when</color>!',
    zh: '他们会自己战斗，你只要喊一声开始就行。快喊<color=#d9480f>开始</color>！',
    tw: '他們會自己戰鬥，你只要喊一聲開始就行。快喊<color=#d9480f>開始</color>！',
    id: 'Mereka bertarung sendiri. Kamu cukup bilang kapan. Bilang <color=#d9480f>sekarang</color>!',
  },
  GUIDE_3: {
    en: 'We won, and somebody new has joined us! The road goes on. So does the <color=#d9480f>fighting</color>.',
    zh: '赢啦，还来了一位新伙伴！路还长着呢，<color=#d9480f>战斗</color>也一样。',
    tw: '贏啦，還來了一位新夥伴！路還長著呢，<color=#d9480f>戰鬥</color>也一樣。',
    id: 'Kita menang, dan ada teman baru! Jalan masih panjang. <color=#d9480f>Pertarungan</color> juga.',
  },
  GUIDE_4: {
    en: 'The new one is still sitting down. Tap the <color=#d9480f>portrait</color> to put a stop to that.',
    zh: '新来的还坐着呢。点一下<color=#d9480f>头像</color>，别让人家太舒服。',
    tw: '新來的還坐著呢。點一下<color=#d9480f>頭像</color>，別讓人家太舒服。',
    id: 'Si anak baru masih duduk santai. Ketuk <color=#d9480f>potretnya</color> biar ikut.',
  },
  GUIDE_5: {
    en: 'Three against the rest of the world. The world will call that unfair.',
    zh: '三个人对抗全世界，全世界会说这不公平。',
    tw: '三個人對抗全世界，全世界會說這不公平。',
    id: 'Bertiga melawan dunia. Dunia pasti bilang ini curang.',
  },
  GUIDE_6: {
    en: 'While you nap, your team patrols, and this <color=#d9480f>chest</color> eats what they earn. Give it a pat.',
    zh: '你打盹时队伍在巡逻，收获全被这只<color=#d9480f>宝箱</color>吃了。拍拍它吧。',
    tw: '你打盹時隊伍在巡邏，收穫全被這隻<color=#d9480f>寶箱</color>吃了。拍拍牠吧。',
    id: 'Selagi kamu tidur, tim berpatroli, dan <color=#d9480f>peti</color> ini melahap hasilnya. Tepuk dia.',
  },
  GUIDE_7: {
    en: '<color=#d9480f>Collect</color> it all! Your team set out half an hour before you came. And the chest hardly ever bites.',
    zh: '全部<color=#d9480f>领取</color>！队伍比你早出发了半小时。放心，宝箱很少咬人。',
    tw: '全部<color=#d9480f>領取</color>！隊伍比你早出發了半小時。放心，寶箱很少咬人。',
    id: '<color=#d9480f>Ambil</color> semuanya! Timmu berangkat setengah jam lebih dulu. Petinya jarang menggigit.',
  },
  GUIDE_8: {
    en: "Now let's spend it. Your <color=#d9480f>heroes</color> live behind this door.",
    zh: '现在去花掉它。你的<color=#d9480f>英雄</color>就住在这扇门后面。',
    tw: '現在去花掉它。你的<color=#d9480f>英雄</color>就住在這扇門後面。',
    id: 'Sekarang kita belanjakan. Para <color=#d9480f>hero</color> tinggal di balik pintu ini.',
  },
  GUIDE_9: {
    en: 'One tap, and the whole squad gains a <color=#d9480f>level</color>. Nobody has to study.',
    zh: '点一下，全队一起<color=#d9480f>升级</color>，谁都不用上课。',
    tw: '點一下，全隊一起<color=#d9480f>升級</color>，誰都不用上課。',
    id: 'Sekali ketuk, seluruh regu naik <color=#d9480f>level</color>. Tak perlu belajar.',
  },
  GUIDE_10: {
    en: 'Look at those muscles! More of that later. Back to the road, before they notice.',
    zh: '瞧这身肌肉！剩下的待会儿再练。趁他们还没发现，快回去赶路。',
    tw: '瞧這身肌肉！剩下的待會兒再練。趁他們還沒發現，快回去趕路。',
    id: 'Lihat otot-otot itu! Sisanya nanti saja. Ayo jalan lagi, sebelum mereka sadar.',
  },
  GUIDE_11: {
    en: 'Somebody is standing in our way again. Would you <color=#d9480f>have a word</color> with them?',
    zh: '又有人挡路了。你能去跟他们<color=#d9480f>好好谈谈</color>吗？',
    tw: '又有人擋路了。你能去跟他們<color=#d9480f>好好談談</color>嗎？',
    id: 'Ada yang menghadang lagi. Mau <color=#d9480f>bicara baik-baik</color> dengan mereka?',
  },
  GUIDE_12: {
    en: "Three heroes make a team. Four make a party. Let's <color=#d9480f>ring for one</color>.",
    zh: '三个英雄是队伍，四个就能开派对。<color=#d9480f>摇铃叫一个</color>吧。',
    tw: '三個英雄是隊伍，四個就能開派對。<color=#d9480f>搖鈴叫一個</color>吧。',
    id: 'Tiga hero jadi tim. Empat jadi pesta. Ayo <color=#d9480f>panggil satu lagi</color>.',
  },
  GUIDE_13: {
    en: "The first <color=#d9480f>summon</color> is on the house. Don't tell the house.",
    zh: '第一次<color=#d9480f>召唤</color>算店里的，可别告诉老板。',
    tw: '第一次<color=#d9480f>召喚</color>算店裡的，可別告訴老闆。',
    id: '<color=#d9480f>Panggilan</color> pertama ditraktir toko. Jangan bilang pemiliknya.',
  },
  GUIDE_14: {
    en: 'What an entrance! Back to the road, to show off. The free gifts here will wait for you.',
    zh: '好气派的登场！快上路露一手，这里的免费礼物会等你回来。',
    tw: '好氣派的登場！快上路露一手，這裡的免費禮物會等你回來。',
    id: 'Kemunculan yang hebat! Ayo pamer di jalan. Hadiah gratis di sini akan menunggumu.',
  },
  GUIDE_15: {
    en: 'Here are your <color=#d9480f>goals</color>. Each one pays, and the last one pays with a legend.',
    zh: '这是你的<color=#d9480f>目标</color>。个个有奖励，最后一个还送传说英雄。',
    tw: '這是你的<color=#d9480f>目標</color>。個個有獎勵，最後一個還送傳說英雄。',
    id: 'Ini <color=#d9480f>targetmu</color>. Semua berhadiah, dan yang terakhir berhadiah legenda.',
  },
  GUIDE_16: {
    en: "The next goal is waiting. Press <color=#d9480f>Go</color>, and I'll show you the way.",
    zh: '下一个目标在等你。点<color=#d9480f>前往</color>，我来带路。',
    tw: '下一個目標在等你。點<color=#d9480f>前往</color>，我來帶路。',
    id: 'Target berikutnya menunggu. Tekan <color=#d9480f>Pergi</color>, biar kutunjukkan jalannya.',
  },
  GUIDE_17: {
    en: 'Your new hero has been practicing a battle cry all night. Please <color=#d9480f>take them along</color>.',
    zh: '新英雄练了一整晚的战吼，请<color=#d9480f>带上他</color>吧。',
    tw: '新英雄練了一整晚的戰吼，請<color=#d9480f>帶上他</color>吧。',
    id: 'Hero barumu semalaman berlatih pekik perang. Tolong <color=#d9480f>ajak dia</color>.',
  },
  GUIDE_18: {
    en: "There's a <color=#d9480f>present</color> for you every day you drop by. I counted them. Twice.",
    zh: '你每天来都有一份<color=#d9480f>礼物</color>。我数过了，数了两遍。',
    tw: '你每天來都有一份<color=#d9480f>禮物</color>。我數過了，數了兩遍。',
    id: 'Ada <color=#d9480f>hadiah</color> setiap hari kamu mampir. Sudah kuhitung. Dua kali.',
  },
  GUIDE_19: {
    en: "Today's is yours. Go on, take it!",
    zh: '今天这份是你的。拿去吧，别客气！',
    tw: '今天這份是你的。拿去吧，別客氣！',
    id: 'Yang hari ini milikmu. Ayo, ambil!',
  },
  GUIDE_20: {
    en: "There's another one tomorrow. Close this, and act surprised.",
    zh: '明天还有一份。先关上，到时候记得装作很惊喜。',
    tw: '明天還有一份。先關上，到時候記得裝作很驚喜。',
    id: 'Besok ada lagi. Tutup ini, dan pura-puralah kaget.',
  },
  GUIDE_21: {
    en: "One more look at your <color=#d9480f>goals</color>: they always know the way. Then you can do without me. I'm hardly crying.",
    zh: '再看一眼你的<color=#d9480f>目标</color>，它们总会指路。之后你就不需要我了。我才没有哭呢。',
    tw: '再看一眼你的<color=#d9480f>目標</color>，它們總會指路。之後你就不需要我了。我才沒有哭呢。',
    id: 'Lihat <color=#d9480f>targetmu</color> sekali lagi: ia selalu tahu jalan. Lalu kamu tak perlu aku. Aku nyaris tak menangis.',
  },
} satisfies Texts;
