/** The names of the artifacts. */
import type { Texts } from '../wording';

export default {
  ARTIFACT_NAME_1: { en: 'Goblet of Free Refills', zh: '续杯圣杯', tw: '續杯聖杯', id: 'Piala Isi Ulang' },
  ARTIFACT_NAME_2: { en: 'Lamp of Modest Wishes', zh: '小愿望神灯', tw: '小願望神燈', id: 'Lampu Doa Sederhana' },
  ARTIFACT_NAME_3: { en: 'Horn of Five More Minutes', zh: '赖床号角', tw: '賴床號角', id: 'Terompet Lima Menit Lagi' },
  ARTIFACT_NAME_4: { en: 'Ball of Hindsight', zh: '马后炮水晶球', tw: '馬後炮水晶球', id: 'Bola Ramal Kesiangan' },
  ARTIFACT_NAME_5: { en: "Neighbour's Drum", zh: '邻居的鼓', tw: '鄰居的鼓', id: 'Genderang Tetangga' },
  ARTIFACT_NAME_6: { en: 'Mask of Monday', zh: '周一面具', tw: '週一面具', id: 'Topeng Hari Senin' },
  ARTIFACT_NAME_7: { en: 'Compass to the Kitchen', zh: '厨房罗盘', tw: '廚房羅盤', id: 'Kompas ke Dapur' },
  ARTIFACT_NAME_8: { en: 'Flattering Mirror', zh: '嘴甜魔镜', tw: '嘴甜魔鏡', id: 'Cermin Perayu' },
  ARTIFACT_NAME_9: { en: 'Teapot with a Storm in It', zh: '风暴茶壶', tw: '風暴茶壺', id: 'Teko Berisi Badai' },
  ARTIFACT_NAME_10: { en: 'The Golden Duck', zh: '黄金鸭', tw: '黃金鴨', id: 'Bebek Emas' },
  ARTIFACT_NAME_11: { en: 'Box of One Song', zh: '单曲音乐盒', tw: '單曲音樂盒', id: 'Kotak Satu Lagu' },
  ARTIFACT_NAME_12: { en: 'Quill of the Last Word', zh: '抬杠羽毛笔', tw: '抬槓羽毛筆', id: 'Pena Kata Terakhir' },
} satisfies Texts;
