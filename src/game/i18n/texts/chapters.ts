/** The names of the chapters, and the tasks of the campaign. */
import type { Texts } from '../wording';

export default {
  MAP_1: { en: 'Buttercup Farm', zh: '金凤花农场', tw: '金鳳花農場', id: 'Ladang Mentega' },
  MAP_2: { en: 'Toadstool Wood', zh: '蘑菇森林', tw: '蘑菇森林', id: 'Hutan Jamur' },
  MAP_3: { en: 'Sugar Dunes', zh: '糖果沙丘', tw: '糖果沙丘', id: 'Gurun Gula' },
  MAP_4: { en: 'Frosty Bay', zh: '冰霜海湾', tw: '冰霜海灣', id: 'Teluk Beku' },
  MAP_5: { en: 'Cloud Pastures', zh: '云端牧场', tw: '雲端牧場', id: 'Padang Awan' },
  MAP_6: { en: 'Murky Marsh', zh: '迷雾沼泽', tw: '迷霧沼澤', id: 'Rawa Keruh' },
  MAP_7: { en: 'Fudge Volcano', zh: '巧克力火山', tw: '巧克力火山', id: 'Gunung Cokelat' },
  MAP_8: { en: 'Snowmelt Keep', zh: '融雪城堡', tw: '融雪城堡', id: 'Benteng Salju' },
  BARRIER_TASK_1: {
    en: 'Clear stage %{2} of %{1}',
    zh: '通关%{1}第%{2}关',
    tw: '通關%{1}第%{2}關',
    id: 'Selesaikan stage %{2} di %{1}',
  },
} satisfies Texts;
