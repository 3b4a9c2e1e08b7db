/** Adapts the game to the device each time the login scene opens: its screen, sound options, errors and host events. */
import { clock, onError, screen } from '#engine';
import { hideMask } from '#game/common/pay/order';
import { Global } from '#game/data/Global';
import { i18n } from '#game/i18n/i18n';
import { SoundManager } from '#game/module/SoundManager';
import { isSoundOptionOn } from '#game/module/sound/soundOptions';
import { Toast } from '#game/module/Toast';
import { adRevenueLog, errorLog } from '#game/network/analytics';
import { Http } from '#game/network/Http';
import { platform } from '#game/platform/Platform';

const ERROR_REPORT_GAP_MS = 1000;

let lastReportTime = Number.NEGATIVE_INFINITY;

export function prepareDevice() {
  Global.stageWidth = screen.width;
  Global.stageHeight = screen.height;
  Global.isNotchMobile = screen.height / screen.width > 2;
  // The engine fetches the music only when the line is free, so it holds up neither this screen nor home.
  SoundManager._ins.refreshMusicConfig(isSoundOptionOn('music'), isSoundOptionOn('effect'));
  // In an app nobody reads the console, so errors are sent to the server.
  if (platform.isNative) watchErrors();
  platform.watchHost({
    onSignedOut: () => Http._ins.reLogin(),
    onTooOld: () => Toast.show(i18n.t('HOST_TOO_OLD')),
    onAdRevenue: adRevenueLog,
    onPaymentClosed: hideMask,
    onPaymentLog: (msg) => errorLog({ msg, type: '支付' }),
  });
}

function watchErrors() {
  onError(reportScriptError);
  // Errors that the engine does not catch, such as a rejected promise that nothing handles.
  globalThis.addEventListener?.('error', reportUncaught);
  globalThis.addEventListener?.('unhandledrejection', reportUncaught);
}

function reportUncaught(event: ErrorEvent | PromiseRejectionEvent) {
  if ('reason' in event) reportScriptError(`Uncaught ${event.reason}`, event.reason);
  else reportScriptError(event.message, event.error);
}

function reportScriptError(msg: string, error: unknown) {
  if (clock.now() - lastReportTime <= ERROR_REPORT_GAP_MS) return;
  lastReportTime = clock.now();
  const stack = error instanceof Error ? (error.stack ?? '') : '';
  const [, file = '', line = ''] = /([^\s(@]+):(\d+):\d+/.exec(stack) ?? [];
  errorLog({ file, line, msg, error: stack || String(error), type: '前端报错' });
}
