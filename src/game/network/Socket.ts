/** The push channel of the game server. It names the player when it opens, and reopens whenever it closes. */
import { clock, random } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { Data } from '#game/data/Data';
import { Global } from '#game/data/Global';
import { currentGeneration, isCurrentGeneration } from '#game/data/session';
import { platform } from '#game/platform/Platform';
import { Http } from './Http';
import { handlePush } from './pushes';
import { productionServers, ServerMsg } from './ServerMsg';

const QUICK_ATTEMPTS = 3;
const QUICK_DELAY_MS = [1000, 4000];
const SLOW_DELAY_MS = [10_000, 20_000];
/** The pause between two catch-ups: a push server that keeps hanging up must not make all pages fetch anew. */
const CATCH_UP_PAUSE_MS = 10_000;

export type Connection = Pick<WebSocket, 'send' | 'close' | 'onopen' | 'onmessage' | 'onerror' | 'onclose'>;

export class Socket {
  /** Opens a connection. Tests put their own in its place. */
  static open = (address: string): Connection => {
    if (!platform.isNative || platform.os !== 'android') return new WebSocket(address);
    // In an Android app, the socket trusts the certificate authorities in this file.
    const Native = WebSocket as new (address: string, protocols: string[], certificates: string) => Connection;
    return new Native(address, [], Global.isTW ? 'resources/cacert.pem' : 'resources/android.cer');
  };

  socket!: Connection;
  private reconnecting?: number;
  private caughtUpAt = Number.NEGATIVE_INFINITY;
  private catchingUp?: number;

  constructor() {
    this.connect();
  }

  connect() {
    const socket = Socket.open(pushAddress());
    let generation = currentGeneration();
    this.socket = socket;
    socket.onopen = () => {
      console.debug('Push socket: open');
      const isFirst = Global.socketReconnectTimes === 0;
      Global.socketReconnectTimes = 0;
      generation = currentGeneration();
      socket.send(loginFrame());
      if (!isFirst) this.catchUp();
    };
    socket.onmessage = ({ data }) => {
      console.debug('Push socket:', data);
      // Until it is reopened, the connection still carries the pushes of the player before.
      if (isCurrentGeneration(generation)) handlePush(String(data));
    };
    // A close event follows.
    socket.onerror = () => console.debug('Push socket: error');
    socket.onclose = () => {
      console.debug('Push socket: closed');
      if (this.socket === socket) this.renew();
    };
  }

  /** Closes the connection. The next one is opened for the player who is logged in by then. */
  close() {
    this.socket.close();
    // A dead line takes more than a minute to say that it has closed.
    this.renew();
  }

  /** Connects again after a pause. Until then, a connection that still works is listened to. */
  renew() {
    const [shortest, longest] = Global.socketReconnectTimes < QUICK_ATTEMPTS ? QUICK_DELAY_MS : SLOW_DELAY_MS;
    const reconnect = () => {
      this.reconnecting = undefined;
      Global.socketReconnectTimes++;
      const last = this.socket;
      this.connect();
      last.close();
    };
    this.reconnecting ??= clock.setTimeout(reconnect, shortest + random.next() * (longest - shortest));
  }

  /** Announces that pushes may have been missed: at once, or as soon as the pause since the last time is over. */
  private catchUp() {
    const pause = CATCH_UP_PAUSE_MS - Math.abs(clock.now() - this.caughtUpAt);
    const announce = () => {
      this.caughtUpAt = clock.now();
      EventCenter.dispatchEvent(EventConst.PUSHES_MISSED);
    };
    clock.clear(this.catchingUp);
    this.catchingUp = clock.setTimeout(announce, Math.max(0, pause));
  }
}

/** A server that speaks only the plain protocol gets no token here: anybody who knows a player's id can listen in. */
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
