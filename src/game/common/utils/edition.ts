/** What screens ask of the running edition. The adapters in `platform/` do the work. */
import { Http } from '#game/network/Http';
import { platform } from '#game/platform/Platform';

export { generateRamStr } from '#game/platform/native/guestId';
export { isAuditHide, isMiniGame } from '#game/platform/Platform';

export const getLanguage = () => platform.deviceLanguage();
export const getOption = (name: string) => platform.option(name);
export const twIosVisitorLogin = () => platform.signInAsGuest?.();
export const twAndroidVisitorLogin = twIosVisitorLogin;
export const exitGame = () => platform.exit();

/** Ends this login and returns to the loading scene. */
export const logout = () => Http._ins.reLogin();
