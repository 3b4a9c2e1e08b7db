/** Other players: their cards, rankings, records and defence. */
import type { Texts } from '../wording';

export default {
  REPORT_7: { en: 'Report', zh: '举报', tw: '檢舉', id: 'Lapor' },
  REPORT_9: {
    en: 'You have reported this player.',
    zh: '你已举报过该玩家',
    tw: '你已檢舉過該玩家',
    id: 'Kamu sudah melaporkan pemain ini.',
  },
  REPORT_10: {
    en: 'You can only report %{1} players daily.',
    zh: '每天最多举报%{1}名玩家',
    tw: '每天最多檢舉%{1}名玩家',
    id: 'Kamu hanya bisa melaporkan %{1} pemain per hari.',
  },
  MATCH_RANK_LOW: { en: '-', zh: '未上榜', tw: '未上榜', id: '-' },
  mining_22: { en: 'Floor', zh: '层', tw: '層', id: 'Lantai' },
  HERO_BUFF_264: { en: 'Record', zh: '战报', tw: '戰報', id: 'Riwayat' },
  HERO_BUFF_265: { en: 'Lineup', zh: '阵容', tw: '陣容', id: 'Formasi' },
  HERO_BUFF_267: { en: 'Defense Lineup', zh: '防守阵容', tw: '防守陣容', id: 'Formasi Bertahan' },
  HERO_BUFF_268: { en: 'Save', zh: '保存', tw: '儲存', id: 'Simpan' },
  HERO_BUFF_269: {
    en: 'Keep the last 20 records',
    zh: '保留最近20条记录',
    tw: '保留最近20筆紀錄',
    id: 'Menyimpan 20 catatan terakhir',
  },
  HERO_BUFF_270: { en: 'Battle Record', zh: '战斗记录', tw: '戰鬥紀錄', id: 'Riwayat Tempur' },
  HERO_BUFF_285: { en: 'My Rank', zh: '我的排名', tw: '我的排名', id: 'Peringkatku' },
  HERO_BUFF_287: { en: 'Main Lineup', zh: '主力阵容', tw: '主力陣容', id: 'Formasi Utama' },
  HERO_BUFF_288: { en: 'Defend', zh: '防守', tw: '防守', id: 'Bertahan' },
  HERO_BUFF_297: { en: 'Saved', zh: '保存成功', tw: '儲存成功', id: 'Tersimpan' },
} satisfies Texts;
