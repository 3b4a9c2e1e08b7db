/** The guilds of the computer players, the weakest first. Their names are the same in all languages. */
import type { Wordings } from '#game/i18n/wording';

export const COMPUTER_GUILDS: { name: string; motto: Wordings }[] = [
  {
    name: 'Pond Patrol',
    motto: {
      en: 'Small pond, big plans.',
      zh: '池塘虽小，志向不小。',
      tw: '池塘雖小，志向不小。',
      id: 'Kolam kecil, rencana besar.',
    },
  },
  {
    name: 'Salty Socks',
    motto: {
      en: 'We were dry once.',
      zh: '我们也曾经干爽过。',
      tw: '我們也曾經乾爽過。',
      id: 'Dulu kami pernah kering.',
    },
  },
  {
    name: 'The Late Risers',
    motto: {
      en: 'We meet at noon. Bring a pillow and a spoon.',
      zh: '中午集合，自带枕头和勺子。',
      tw: '中午集合，自備枕頭和湯匙。',
      id: 'Kumpul tengah hari. Bawa bantal dan sendok.',
    },
  },
  {
    name: 'Knights Who Nap',
    motto: {
      en: 'The beds are upstairs. The fight is downstairs.',
      zh: '睡觉上楼，打架下楼。',
      tw: '睡覺上樓，打架下樓。',
      id: 'Kasur di atas, pertarungan di bawah.',
    },
  },
  {
    name: 'Loose Geese',
    motto: {
      en: 'Everybody is welcome. The goose decides who may stay.',
      zh: '欢迎所有人，留谁由鹅说了算。',
      tw: '歡迎所有人，留誰由鵝說了算。',
      id: 'Semua boleh datang. Angsa yang memutuskan siapa boleh tinggal.',
    },
  },
  {
    name: 'Second Helpings',
    motto: {
      en: 'No trial on an empty stomach.',
      zh: '不吃饱，不试炼。',
      tw: '不吃飽，不試煉。',
      id: 'Jangan ikut ujian dengan perut kosong.',
    },
  },
  {
    name: 'Bones and Scones',
    motto: {
      en: 'Tea at four, boss at five.',
      zh: '四点喝茶，五点打首领。',
      tw: '四點喝茶，五點打首領。',
      id: 'Jam empat minum teh, jam lima lawan bos.',
    },
  },
  {
    name: 'Soup of Destiny',
    motto: {
      en: 'Stir well and strike hard.',
      zh: '搅得匀，打得狠。',
      tw: '攪得勻，打得狠。',
      id: 'Aduk rata, pukul keras.',
    },
  },
  {
    name: 'Night Owls',
    motto: { en: 'Who? You.', zh: '谁？就是你。', tw: '誰？就是你。', id: 'Siapa? Kamu.' },
  },
  {
    name: 'Iron Teapot',
    motto: {
      en: 'Slow to boil, hard to dent.',
      zh: '烧得慢，砸不扁。',
      tw: '燒得慢，砸不扁。',
      id: 'Lama mendidih, susah penyok.',
    },
  },
  {
    name: 'Dragon Sitters',
    motto: {
      en: 'Experience with fire is an advantage.',
      zh: '有玩火经验者优先。',
      tw: '有玩火經驗者優先。',
      id: 'Yang berpengalaman dengan api diutamakan.',
    },
  },
  {
    name: 'Crown Jewels',
    motto: {
      en: 'Sign in daily, hit the boss weekly.',
      zh: '每天签到，每周揍首领。',
      tw: '每天簽到，每週揍首領。',
      id: 'Absen tiap hari, hajar bos tiap minggu.',
    },
  },
];
