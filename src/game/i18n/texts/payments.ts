/** Paying, on every channel. */
import type { Texts } from '../wording';

export default {
  TIPS_1: {
    en: 'Making payment, please wait for a moment',
    zh: '正在支付，请稍候',
    tw: '付款中，請稍候',
    id: 'Sedang membayar, mohon tunggu sebentar',
  },
  SHOP_FUFEI48: { en: 'Your purchase was successful.', zh: '购买成功', tw: '購買成功', id: 'Pembelian berhasil.' },
  PAY_PAYING: { en: 'Paying…', zh: '支付中...', tw: '付款中…', id: 'Membayar…' },
  PAY_CHECKING: {
    en: 'Checking the payment…',
    zh: '查询支付结果中...',
    tw: '正在查詢付款結果…',
    id: 'Memeriksa pembayaran…',
  },
  PAY_FAILED: { en: 'The payment failed.', zh: '支付失败', tw: '付款失敗', id: 'Pembayaran gagal.' },
  PAY_DELAYED: {
    en: 'Your order is delayed. Please restart the game or contact support.',
    zh: '订单延迟，请重进游戏或联系客服',
    tw: '訂單延遲，請重新進入遊戲或聯絡客服',
    id: 'Pesanan tertunda. Mulai ulang game atau hubungi layanan pelanggan.',
  },
  PAY_NOT_ON_IOS: {
    en: 'Payments are not yet available on iOS.',
    zh: 'ios暂不支持支付',
    tw: 'iOS暫不支援付款',
    id: 'Pembayaran belum tersedia di iOS.',
  },
  PAY_HOST_TOO_OLD: {
    en: 'Please update WeChat to its latest version.',
    zh: '当前微信版本过低，请更新微信到最新版本',
    tw: '目前微信版本過低，請更新微信到最新版本',
    id: 'Perbarui WeChat ke versi terbaru.',
  },
  PAY_TITLE: { en: 'Payment', zh: '支付', tw: '付款', id: 'Pembayaran' },
  PAY_IN_BROWSER: {
    en: "Copy the link and paste it into your browser's address bar to pay.",
    zh: '复制链接，打开浏览器粘贴到地址栏完成支付',
    tw: '複製連結，貼到瀏覽器網址列即可付款',
    id: 'Salin tautan, lalu tempel di bilah alamat browser untuk membayar.',
  },
  PAY_COPY_LINK: { en: 'Copy', zh: '复制', tw: '複製', id: 'Salin' },
  PAY_LINK_COPIED: { en: 'Copied', zh: '已复制', tw: '已複製', id: 'Disalin' },
} satisfies Texts;
