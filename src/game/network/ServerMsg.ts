/** The addresses that the client talks to, and the endpoint paths. Addresses are settings: see `.env.example`. */
import { LOCAL_SERVER, setting } from '#game/data/settings';
import { endpoints } from './endpoints';

const entryServer = setting('SERVER', globalThis.location?.origin ?? LOCAL_SERVER);

export const ServerMsg = {
  /** Base address of the game server, without a final "/". The entry server's until a login names another. */
  path: entryServer,
  /** Sent to the entry server as the field "v". */
  version: '3.0.6',
  updatePath: setting('UPDATE_PATH', `${entryServer}/hotfxr_prod/`),

  // Push servers. One that is left empty means "/ws" on the game server.
  pathWSCWX: setting('PUSH_WX_TEST'),
  pathWSZWX: setting('PUSH_WX_PROD'),
  pathWSCMOVARO: setting('PUSH_MOVARO_TEST'),
  pathWSZMOVARO: setting('PUSH_MOVARO_PROD'),
  pathWSZONE: setting('PUSH_ONE_PROD'),
  pathWSTW: setting('PUSH_TW'),
  pathWSCQQ: setting('PUSH_QQ_TEST'),
  pathWSZQQ: setting('PUSH_QQ_PROD'),

  ...endpoints,
};

/** The production game server of each channel: a client on any other uses the channel's test push server. */
export const productionServers = {
  wx: setting('SERVER_WX_PROD'),
  movaro: setting('SERVER_MOVARO_PROD'),
  one: setting('SERVER_ONE_PROD'),
  qq: setting('SERVER_QQ_PROD'),
};
