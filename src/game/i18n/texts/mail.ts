/** Mail, notices and the report of a player. */
import type { Texts } from '../wording';

export default {
  COMMON_MAIL: { en: 'Mail', zh: '邮件', tw: '郵件', id: 'Surat' },
  HERO_BUFF_383: { en: 'Notice', zh: '公告', tw: '公告', id: 'Info' },
  MAIL_DELETE_ALL: { en: 'Delete all', zh: '一键删除', tw: '一鍵刪除', id: 'Hapus semua' },
  MAIL_GET_ALL: { en: 'Claim all', zh: '一键领取', tw: '一鍵領取', id: 'Klaim semua' },
  MAIL_NAME: { en: 'Dear Adventurer:', zh: '亲爱的冒险者：', tw: '親愛的冒險者：', id: 'Petualang tersayang,' },
  MAIL_TISHI: { en: 'You have no mail.', zh: '暂无邮件', tw: '暫無郵件', id: 'Kamu tidak punya surat.' },
  MAIL_DELETE: { en: 'Delete mail', zh: '删除邮件', tw: '刪除郵件', id: 'Hapus surat' },
  MAIL_DELETE_TIP: {
    en: 'Are you sure you want to delete all empty mails?',
    zh: '确定删除所有已读且没有附件的邮件吗？',
    tw: '確定刪除所有已讀且沒有附件的郵件嗎？',
    id: 'Yakin ingin menghapus semua surat kosong?',
  },
  REPORT_1: { en: 'Harassment', zh: '骚扰', tw: '騷擾', id: 'Pelecehan' },
  REPORT_2: { en: 'Spam', zh: '垃圾广告', tw: '垃圾廣告', id: 'Spam' },
  REPORT_3: { en: 'Cheating', zh: '作弊', tw: '作弊', id: 'Curang' },
  REPORT_4: { en: 'Inappropriate speech', zh: '不当言论', tw: '不當言論', id: 'Ucapan tidak pantas' },
  REPORT_5: { en: 'Other', zh: '其他', tw: '其他', id: 'Lainnya' },
  REPORT_6: { en: 'Report Reason', zh: '举报原因', tw: '檢舉原因', id: 'Alasan Laporan' },
  REPORT_8: { en: 'Reported successfully', zh: '举报成功', tw: '檢舉成功', id: 'Laporan terkirim' },
  REPORT_11: {
    en: 'Please select a report category',
    zh: '请选择举报类型',
    tw: '請選擇檢舉類型',
    id: 'Pilih kategori laporan',
  },
} satisfies Texts;
