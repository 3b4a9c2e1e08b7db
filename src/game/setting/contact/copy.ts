import { i18n } from '#game/i18n/i18n';
import { Toast } from '#game/module/Toast';
import { platform } from '#game/platform/Platform';

export const copy = (text: string) => platform.copyText?.(text, () => Toast.show(i18n.t('SETTING_COPIED')));
