/**
 * The addresses of the legal texts and pages. Where no setting names one, the sample in `public/legal` is used. An
 * address with "{language}" has one text for each language.
 */
import { Global } from '#game/data/Global';
import { setting } from '#game/data/settings';

/** For each page, its setting and the sample that is used without it. */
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
