/** The privacy centre of the publisher's app on iOS: links to hosted pages. */
import type { TouchEvent } from '#engine';
import { ClosableView } from '#game/module/ClosableView';
import { playClickSound } from '#game/module/clickSound';
import type { LegalPage } from './notices/addresses';
import { openLegalPage } from './notices/documents';

export const CENTRE_PAGES: { text: string; page: LegalPage }[] = [
  { text: 'CENTRE_PRIVACY', page: 'centrePrivacy' },
  { text: 'SETTING_USER', page: 'centreAgreement' },
  { text: 'CENTRE_QUERY', page: 'centreQuery' },
  { text: 'CENTRE_SDKS', page: 'centreSdks' },
  { text: 'CENTRE_PERMISSIONS', page: 'centrePermissions' },
  { text: 'CENTRE_COLLECTED', page: 'centreCollected' },
];

export class SettingPrivacyView extends ClosableView {
  /** The buttons count from "1". */
  onClickBtn(_touch: TouchEvent, place: string) {
    playClickSound();
    openLegalPage(CENTRE_PAGES[Number(place) - 1].page);
  }
}
