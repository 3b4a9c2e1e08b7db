/**
 * Where the legal texts and pages are. Without their settings, the samples in `public/legal` stand in. An address that
 * holds "{language}" leads to one text for each language.
 */
import { Global } from '#game/data/Global';
import { setting } from '#game/data/settings';

/** Each page's setting, and the sample that stands in for it. */
const PAGES = {
  privacy: ['PAGE_PRIVACY', 'privacy.txt'],
  agreement: ['PAGE_AGREEMENT', 'user1.txt'],
  yingYongBaoPrivacy: ['PAGE_PRIVACY_YINGYONGBAO', 'privacy.txt'],
  xiaomiPrivacy: ['PAGE_PRIVACY_XIAOMI', 'privacy.txt'],
  taiwanPrivacy: ['PAGE_PRIVACY_TW', 'privacy.txt'],
  taiwanAgreement: ['PAGE_AGREEMENT_TW', 'user1.txt'],
  centrePrivacy: ['PAGE_CENTRE_PRIVACY', 'privacy.txt'],
  centreAgreement: ['PAGE_CENTRE_AGREEMENT', 'user1.txt'],
  centreQuery: ['PAGE_CENTRE_QUERY', 'privacy.txt'],
  centreSdks: ['PAGE_CENTRE_SDKS', 'privacy.txt'],
  centrePermissions: ['PAGE_CENTRE_PERMISSIONS', 'privacy.txt'],
  centreCollected: ['PAGE_CENTRE_COLLECTED', 'privacy.txt'],
} as const;

export type LegalPage = keyof typeof PAGES;

const inLanguage = (address: string) => address.replace('{language}', Global.language);

export const textAddress = (file: string) =>
  inLanguage(setting('TEXT_FILES', 'legal/{language}/')) + encodeURIComponent(file);

export function pageAddress(page: LegalPage) {
  const [name, sample] = PAGES[page];
  return inLanguage(setting(name, textAddress(sample)));
}
