/** The addresses that the client talks to, and the endpoint paths. Addresses are settings: see `.env.example`. */
import { endpoints } from './endpoints';

const env = import.meta.env;
const entryServer: string = env.VITE_SERVER || (globalThis.location?.origin ?? 'http://localhost');

export const ServerMsg = {
  /** Base address of the game server, without a final "/". The entry server's until a login names another. */
  path: entryServer,
  /** Sent to the entry server as the field "v". */
  version: '3.0.6',
  updatePath: (env.VITE_UPDATE_PATH || `${entryServer}/hotfxr_prod/`) as string,

  // Push servers. One that is left empty means "/ws" on the game server.
  pathWSCWX: (env.VITE_PUSH_WX_TEST ?? '') as string,
  pathWSZWX: (env.VITE_PUSH_WX_PROD ?? '') as string,
  pathWSCMOVARO: (env.VITE_PUSH_MOVARO_TEST ?? '') as string,
  pathWSZMOVARO: (env.VITE_PUSH_MOVARO_PROD ?? '') as string,
  pathWSZONE: (env.VITE_PUSH_ONE_PROD ?? '') as string,
  pathWSTW: (env.VITE_PUSH_TW ?? '') as string,
  pathWSCQQ: (env.VITE_PUSH_QQ_TEST ?? '') as string,
  pathWSZQQ: (env.VITE_PUSH_QQ_PROD ?? '') as string,

  ...endpoints,
};

/** The production game server of each channel: a client on any other uses the channel's test push server. */
export const productionServers: Record<'wx' | 'movaro' | 'one' | 'qq', string | undefined> = {
  wx: env.VITE_SERVER_WX_PROD,
  movaro: env.VITE_SERVER_MOVARO_PROD,
  one: env.VITE_SERVER_ONE_PROD,
  qq: env.VITE_SERVER_QQ_PROD,
};
