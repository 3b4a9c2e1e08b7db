/** A queued request as it goes onto the wire, and the envelope that comes back. */
import { Data } from '#game/data/Data';
import { Global } from '#game/data/Global';
import { Decrypt, Encrypt, encodeContent } from './encoding';
import type { Envelope } from './envelope';
import { ServerMsg } from './ServerMsg';
import type { WireRequest } from './transport';

export interface Outgoing {
  method: 'GET' | 'POST';
  /** An endpoint of the game server. */
  url: string;
  data: string;
  /** The base address of another server than the present one. */
  server?: string;
  /** The day that the player saw when he acted: the request may wait in the queue while a new one begins. */
  seenDay?: number;
}

/** What each request tells the server about itself and about the one before it. */
export interface Stamp {
  time: number;
  lastUrl: string;
  lastSpeed: number;
}

export function gameRequest(
  { method, url, data, server = ServerMsg.path, seenDay }: Outgoing,
  { time, lastUrl, lastSpeed }: Stamp,
): WireRequest {
  const form = [data, seenDay && `seenDay=${seenDay}`, `time=${time}`].filter(Boolean).join('&');
  const text = Global.isEncryp ? Encrypt(form) : form;
  const headers = {
    'Content-Type': 'application/x-www-form-urlencoded',
    version: Global.version,
    lang: Global.language,
    ...(method === 'POST' && { system_lang: Global.system_lang }),
    lastURL: lastUrl,
    lastSpeed: String(lastSpeed),
    ...(!url.includes(ServerMsg.user_login) && { Authorization: encodeContent(Data.PlayerData.token ?? '') }),
  };
  const address = server + url;
  return method === 'POST'
    ? { method, address, headers, body: text }
    : { method, address: `${address}?${text}`, headers };
}

/** A JSON text for the publisher's log, which has an address of its own and none of the game's wrapping. */
export function rawLogRequest({ url, data }: Outgoing): WireRequest {
  return { method: 'POST', address: url, headers: { 'Content-Type': 'application/json; charset=utf-8' }, body: data };
}

/** Nothing when the body is not an envelope. */
export function readEnvelope(body: string): Envelope | undefined {
  try {
    const envelope = JSON.parse(Global.isEncryp ? JSON.parse(Decrypt(body)) : body);
    return Number.isInteger(envelope?.errcode) ? envelope : undefined;
  } catch {
    return undefined;
  }
}

/** The form of a client error report. */
export const reportForm = (report: object) => `action=前端日志&params=${JSON.stringify(report)}` as const;
