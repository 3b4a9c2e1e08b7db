/** The customer service's contact, for a player who cannot log in. */
import { Data } from '#game/data/Data';
import type { EnvConf } from '#game/data/records';
import { anyRecord, type Shape, text } from '#game/data/shapes';
import { LayerType } from '#game/module/LayerType';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { expecting } from '#game/network/expecting';
import { Http } from '#game/network/Http';
import { ServerMsg } from '#game/network/ServerMsg';

/**
 * Asks the game server for the contact. Only this request goes to its address, so a login that begins meanwhile is not
 * disturbed.
 */
export function showContact(isStillWanted: () => boolean) {
  const show = expecting({ envConf: anyRecord as Shape<EnvConf> }, ({ envConf }) => {
    if (!isStillWanted()) return;
    Data.envConf = envConf;
    UIView._ins.showView(ViewType.SettingCopyView, LayerType.uiLayer, 'custom');
  });
  const askServer = expecting({ url: text }, ({ url }) =>
    Http._ins.getReq(ServerMsg.basic_env, '', show, undefined, { server: url }),
  );
  Http._ins.postReq(ServerMsg.basic_hook, `v=${ServerMsg.version}`, askServer);
}
