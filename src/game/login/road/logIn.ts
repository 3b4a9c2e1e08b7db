/** Logs in with a channel's credentials, and fills the store with the player's records. */

import { ShareManager } from '#game/common/ShareManager';
import { Const } from '#game/data/Const';
import { Data } from '#game/data/Data';
import type { FormFields } from '#game/data/formatJson';
import { Global } from '#game/data/Global';
import type { LoginAnswer } from '#game/data/records';
import { BrokenAnswer, isRecord } from '#game/data/shapes';
import { movaroLog } from '#game/network/analytics';
import { saveClientData } from '#game/network/clientData';
import { encodeContent } from '#game/network/encoding';
import { Http } from '#game/network/Http';
import { type LoginProblem, loginServer } from '#game/network/login';
import { ServerMsg } from '#game/network/ServerMsg';
import type { Credentials } from '#game/platform/adapter';
import { LoginFailure } from './LoginFailure';

const LAUNCH_IDS = [
  'clue_token',
  'ad_id',
  'creative_id',
  'advertiser_id',
  'request_id',
  'project_id',
  'promotion_id',
  'mid1',
  'mid2',
  'mid3',
  'mid4',
  'mid5',
] as const;

export async function logIn(credentials: Credentials): Promise<LoginAnswer> {
  if (credentials.hook) await findGameServer(credentials.hook);
  credentials.beforeLogin?.();
  const answer = await new Promise<LoginAnswer>((resolve, reject) => {
    loginServer(escaped(credentials.fields), resolve, (refusal) => reject(failureOf(refusal)));
  });
  credentials.afterLogin?.(answer);
  ShareManager._ins.init();
  // Nothing waits for this mark: if it fails, the next login tries again.
  if (Data.PlayerData.clientData[Const.GUIDE_VERSION] === undefined)
    saveClientData(Const.GUIDE_VERSION, Global.guideVersion);
  movaroLog('launch', {
    open_id: Data.PlayerData.openId,
    ...Object.fromEntries(LAUNCH_IDS.map((id) => [id, Global[id]])),
  });
  return answer;
}

/** The entry server names the game server for this version and channel; a store's reviewers get one of their own. */
async function findGameServer({ from }: { from?: string }) {
  const answer = await new Promise((resolve, reject) => {
    const channel = from === undefined ? '' : (`&from=${encodeContent(from)}` as const);
    Http._ins.postReq(ServerMsg.basic_hook, `v=${encodeContent(ServerMsg.version)}${channel}`, resolve, (refusal) =>
      reject(failureOf(refusal)),
    );
  });
  const url = isRecord(answer) && answer.url;
  if (typeof url !== 'string' || !url) throw new LoginFailure('LOGIN_FAILED');
  ServerMsg.path = url;
  Global.isAudit = url.includes('audit') || (Global.isTW && url.includes('test'));
}

function escaped(fields: FormFields): FormFields {
  return Object.fromEntries(Object.entries(fields).map(([name, value]) => [name, encodeContent(value)]));
}

function failureOf(problem?: LoginProblem) {
  if (!problem) return new LoginFailure('LOGIN_NO_SERVER');
  if (problem instanceof BrokenAnswer) return new LoginFailure('ERROR_3');
  return problem.errmsg ? new LoginFailure('LOGIN_REFUSED', { 1: problem.errmsg }) : new LoginFailure('LOGIN_FAILED');
}
