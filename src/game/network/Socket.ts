/** The push channel of the game server. It names the player when it opens, and reopens whenever it closes. */
import { clock, random } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { CorpStatus } from '#game/data/Const';
import { Data } from '#game/data/Data';
import { Global } from '#game/data/Global';
import { isHasCorps } from '#game/data/lookups/corps';
import { currentGeneration, isCurrentGeneration } from '#game/data/session';
import { platform } from '#game/platform/Platform';
import { Http } from './Http';
import { handlePush } from './pushes';
import { productionServers, ServerMsg } from './ServerMsg';

const QUICK_ATTEMPTS = 3;
const QUICK_DELAY_MS = [1000, 4000];
const SLOW_DELAY_MS = [10_000, 20_000];

export type Connection = Pick<WebSocket, 'send' | 'close' | 'onopen' | 'onmessage' | 'onerror' | 'onclose'>;

export class Socket {
  /** Opens a connection. Tests put their own in its place. */
  static open = (address: string): Connection => {
    if (!platform.isNative || platform.os !== 'android') return new WebSocket(address);
    // An Android app's socket trusts the authorities in this file.
    const Native = WebSocket as new (address: string, protocols: string[], certificates: string) => Connection;
    return new Native(address, [], Global.isTW ? 'resources/cacert.pem' : 'resources/android.cer');
  };

  socket!: Connection;
  /** The line was down while this player was in the game. */
  private hasMissed = false;
  /** To be called once for each connection. */
  private onClosed?: () => void;

  constructor() {
    this.connect();
  }

  connect() {
    const socket = Socket.open(pushAddress());
    let generation = currentGeneration();
    this.socket = socket;
    socket.onopen = () => {
      console.debug('Push socket: open');
      Global.socketReconnectTimes = 0;
      generation = currentGeneration();
      socket.send(loginFrame());
      if (this.hasMissed) catchUp();
      this.hasMissed = false;
    };
    socket.onmessage = ({ data }) => {
      console.debug('Push socket:', data);
      // Until it is reopened, the connection still carries the pushes of the player before.
      if (isCurrentGeneration(generation)) handlePush(String(data));
    };
    // A close follows.
    socket.onerror = () => console.debug('Push socket: error');
    const onClosed = () => {
      if (this.onClosed !== onClosed) return;
      this.onClosed = undefined;
      console.debug('Push socket: closed');
      this.hasMissed = isCurrentGeneration(generation);
      this.reconnectLater();
    };
    socket.onclose = this.onClosed = onClosed;
  }

  /** Amounts to connecting again, as the player who is logged in by then. */
  close() {
    this.socket.close();
    // A dead line takes more than a minute to say so.
    this.onClosed?.();
  }

  private reconnectLater() {
    const [shortest, longest] = Global.socketReconnectTimes < QUICK_ATTEMPTS ? QUICK_DELAY_MS : SLOW_DELAY_MS;
    clock.setTimeout(
      () => {
        Global.socketReconnectTimes++;
        this.connect();
      },
      shortest + random.next() * (longest - shortest),
    );
  }
}

/**
 * Most pushes tell of the guild, and what they told meanwhile, such as its chat, comes with no other answer. Who neither has
 * one nor has applied would only get other guilds to choose from, under the finger.
 */
function catchUp() {
  const hasApplied = Data.CorpsData.corpsRecommendList?.some(({ status }) => status === CorpStatus.Applied);
  if (isHasCorps() || hasApplied) EventCenter.dispatchEvent(EventConst.UPDATE_CORPS_SHOW);
}

/** The plain protocol has no token here: on a server that speaks only that, whoever knows a player's id can listen in. */
function loginFrame(): string {
  const { uid, zone, token } = Data.PlayerData;
  const proof = Http._ins.speaksExtensions && { token };
  return JSON.stringify({ type: 'login', fromUid: uid, zoneId: zone, content: '', ...proof });
}

function pushAddress(): string {
  return channelAddress() || `${ServerMsg.path.replace(/^http/, 'ws')}/ws`;
}

function channelAddress(): string {
  const isOn = (server: string) => ServerMsg.path === server;
  if (Global.isQQ) return isOn(productionServers.qq) ? ServerMsg.pathWSZQQ : ServerMsg.pathWSCQQ;
  if (Global.isTW) return ServerMsg.pathWSTW;
  if (Global.isONEAPP) return isOn(productionServers.one) ? ServerMsg.pathWSZONE : ServerMsg.pathWSCWX;
  if (Global.isTT || Global.isTTAPP) {
    return isOn(productionServers.movaro) ? ServerMsg.pathWSZMOVARO : ServerMsg.pathWSCMOVARO;
  }
  return Global.isWX && isOn(productionServers.wx) ? ServerMsg.pathWSZWX : ServerMsg.pathWSCWX;
}
