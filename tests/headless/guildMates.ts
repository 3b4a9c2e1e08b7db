/** Two other players in the guild of the one who plays. They act by their own requests, and the seed decides how. */
import { seededRandom } from '#engine';
import { CorpsMemberPost, JoinType } from '#game/data/Const';
import { Data } from '#game/data/Data';
import type { CorpsRecord, PlayerCard } from '#game/data/records';
import type { EndpointKey } from '#game/network/endpoints';
import { boxOf, openAsk } from '#server/features/guild/asks';
import { guildOfPlayer, memberOf } from '#server/features/guild/Guild';
import { admit, appoint } from '#server/features/guild/membership';
import { type Fields, TestClient } from '#server/testing/TestClient';
import type { Game } from './enterMainScene';

type Deed = [endpoint: EndpointKey, fields?: Fields];

const { Master, Elite, Member } = CorpsMemberPost;
const POSTS = [Master, Elite, Member];
const ADMISSIONS = [JoinType.Auto, JoinType.Application, JoinType.Cannot];
/** A computer players' guild that admits everybody. */
const OPEN_GUILD = 10_001;

/**
 * Returns a function that lets one of them do something, and tells what. Bea leads the guild, or the player does: the
 * seed chooses his post. His chest lacks one more help.
 */
export function addGuildMates({ server, serverLog, player: { uid } }: Game, seed: number): () => string {
  const random = seededRandom(seed);
  const oneOf = <One>(list: One[]) => list[Math.floor(random() * list.length)];
  const others = ['bea', 'cid'].map((name) => {
    const client = new TestClient({ preset: 'day3' }, name, { server, serverLog, clock: { now: 0 } });
    client.call('corps_quit');
    return client;
  });

  const post = POSTS[seed % POSTS.length];
  server.edit('bea', (bea, shared) => {
    const context = { ...shared, now: server.now() };
    const guild = guildOfPlayer(context.world, uid);
    if (!guild) return;
    guild.verify = JoinType.Auto;
    admit(context, guild, bea.uid);
    for (const [one, rank] of [
      [uid, post],
      [bea.uid, post === Master ? Elite : Master],
    ]) {
      const member = memberOf(guild, one);
      if (member) appoint(context, guild, member, rank);
    }
    const ask = openAsk(context, guild, uid);
    ask.helps = boxOf(ask.boxId).needTime - 1;
  });

  function deedsOf({ corpsBasic, corpsMember = [] }: CorpsRecord, firstApplicant: number | string): Deed[] {
    const cid = Data.CorpsData.corpsBasic?.id ?? OPEN_GUILD;
    if (!corpsBasic) return [cid, cid, OPEN_GUILD].map((id) => ['corps_join', { cid: id }]);
    if (corpsBasic.id !== cid) return [['corps_quit']];

    const { position = Member } = corpsBasic;
    const lower = oneOf([uid, ...corpsMember.filter((member) => member.post > position).map(({ u }) => u)]);
    const settings = { flag: 2, icon: 3, notice: `Hoot ${server.now()}`, verify: oneOf(ADMISSIONS), level: 1 };
    const everybody: Deed[] = [
      ['corps_send', { msg: 'Hello' }],
      ['corps_send', { msg: 'Good evening to all of you, and may your chests be full!' }],
      ['corps_ask'],
      ['corps_help', { fid: uid }],
      ['corps_help', { fid: oneOf(corpsMember).u }],
      ['corps_sign'],
      ['corps_quit'],
    ];
    const officers: Deed[] = [
      ['corps_verify_request', { fid: firstApplicant, all: false, agree: true }],
      ['corps_verify_request', { fid: firstApplicant, all: false, agree: false }],
      ['corps_remove', { fid: lower }],
    ];
    const leaders: Deed[] = [
      ['corps_update', settings],
      ['corps_update_post', { fid: lower, position: oneOf([Elite, Member]) }],
      ['corps_update_post', { fid: uid, position: oneOf(POSTS) }],
    ];
    return [...everybody, ...(position < Member ? officers : []), ...(position === Master ? leaders : [])];
  }

  return () => {
    const client = oneOf(others);
    const { corps } = client.call<{ corps: CorpsRecord }>('corps_show');
    const applications = client.send<{ corpsRequestList: PlayerCard[] } | null>('corps_request_record').data;
    const [endpoint, fields] = oneOf(deedsOf(corps, applications?.corpsRequestList.at(0)?.u ?? 0));
    const { errmsg } = client.send(endpoint, fields);
    return `${client.name}: ${endpoint} ${JSON.stringify(fields)} ${errmsg}`;
  };
}
