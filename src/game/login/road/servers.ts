/** The servers that the page option `server` can name. Each address is the setting `VITE_SERVER_<NAME>`. */
import { Global } from '#game/data/Global';
import { setting } from '#game/data/settings';
import { ServerMsg } from '#game/network/ServerMsg';

const SERVERS = [
  { name: 'wx_test', isEncryp: false },
  { name: 'wx_prod', isEncryp: false },
  { name: 'wx_time', isEncryp: false },
  { name: 'movaro_test', isEncryp: true },
  { name: 'movaro_audit', isEncryp: true },
  { name: 'movaro_prod', isEncryp: true },
];

/** Any other name changes nothing, so a link cannot lead the game to a foreign server. */
export function selectServer(name?: string) {
  const server = SERVERS.find((known) => known.name === name);
  if (!server) return;
  ServerMsg.path = setting(`SERVER_${server.name.toUpperCase()}`, ServerMsg.path);
  Global.isEncryp = server.isEncryp;
}
