/** Shows the privacy policy or the user agreement, in the way of the running edition. */
import { sdkChannel } from '#game/data/Const';
import { Data } from '#game/data/Data';
import { Global } from '#game/data/Global';
import { currentGeneration, isCurrentGeneration } from '#game/data/session';
import { i18n } from '#game/i18n/i18n';
import { LayerType } from '#game/module/LayerType';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { platform } from '#game/platform/Platform';
import { type LegalPage, pageAddress, textAddress } from './addresses';

export type LegalDocument = 'privacy' | 'agreement';

const TITLES = { privacy: 'HERO_BUFF_142', agreement: 'SETTING_USER' };
const TIMEOUT_MS = 10_000;

/** A sample text lies among an app's files, where the system's browser cannot open it: there the game shows it itself. */
export function openLegalPage(page: LegalPage) {
  const address = pageAddress(page);
  if (platform.isNative && !address.startsWith('http'))
    void showTexts(/privacy/.test(address) ? 'privacy' : 'agreement');
  else platform.openPage?.(address);
}

/** Shows a document from the settings. Apps open pages of their own; everywhere else the game shows the text itself. */
export function showDocument(document: LegalDocument) {
  if (!platform.isNative) void showTexts(document);
  else if (Global.isTW) openLegalPage(document === 'privacy' ? 'taiwanPrivacy' : 'taiwanAgreement');
  else if (!Global.isTTAPP) openPublisherPage(document);
  else if (platform.os === 'ios') UIView._ins.showView(ViewType.SettingPrivacyView, LayerType.uiLayer);
  else platform.showPrivacy?.();
}

export function openPublisherPage(document: LegalDocument) {
  openLegalPage(document === 'privacy' && platform.store === sdkChannel.yingYongBao ? 'yingYongBaoPrivacy' : document);
}

/** Shows nothing if one of the document's parts does not load. */
export async function showTexts(document: LegalDocument) {
  const generation = currentGeneration();
  UIView._ins.showLoading(i18n.t('SETTING_FETCHING'));
  const [des1, des2] = await Promise.all(filesOf(document).map(loadText)).catch((error) => {
    console.warn('A legal text did not load:', error);
    return [];
  });
  if (!isCurrentGeneration(generation)) return;
  UIView._ins.hideLoading();
  if (des1 === undefined) return;
  UIView._ins.showView(ViewType.PrivacyView, LayerType.uiLayer, { title: () => i18n.t(TITLES[document]), des1, des2 });
}

function filesOf(document: LegalDocument) {
  if (Global.isQQ) return [`${document === 'privacy' ? '隐私保护' : '用户协议'}_${Data.envConf.qqPrivateVersion}.txt`];
  return document === 'privacy' ? ['privacy.txt'] : ['user1.txt', 'user2.txt'];
}

async function loadText(file: string) {
  const response = await fetch(textAddress(file), { signal: AbortSignal.timeout(TIMEOUT_MS) });
  if (!response.ok) throw new Error(`${file}: status ${response.status}`);
  return response.text();
}
