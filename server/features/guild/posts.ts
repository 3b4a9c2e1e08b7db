/** The members of a guild: who is let in, who holds which post, who has to go. */
import { MOST_OFFICERS } from '#config/guild';
import { CorpsMemberPost } from '#game/data/Const';
import type { Call, Feature } from '../../core/Feature';
import { refuse } from '../../core/Refusal';
import { playerCardOf } from '../../world/cards';
import { type Guild, guildOfPlayer, isFull, memberOf, tellMembers } from './Guild';
import { huntInfo } from './huntState';
import { answerClaim } from './life';
import { admit, appoint, dropApplication, removeMember } from './membership';
import { requireMember } from './rights';
import { corpsRecord, membersOf, rosterOf } from './shown';
import { REFUSALS } from './words';

const { Master, Elite, Member } = CorpsMemberPost;

export const handlers: Feature = {
  /** Answers players without a guild, too: a push may make the client ask just after the player was removed. */
  corps_basic(call) {
    if (!guildOfPlayer(call.world, call.player.uid)) return { corps: corpsRecord(call) };
    return { ...rosterOf(call, requireMember(call).guild), ...huntInfo(call) };
  },

  corps_member_list: (call) => ({ corpsMember: membersOf(call, requireMember(call).guild) }),

  corps_request_record: (call) => applicationsOf(call, requireMember(call, Elite).guild),

  /** An application that no longer exists is ignored, and the answer lists those that are left. */
  corps_verify_request(call) {
    const { form, push } = call;
    const { guild, member } = requireMember(call, Elite);
    const [agrees, chosen] = [form.flag('agree'), form.flag('all') ? undefined : form.int('fid')];
    const answered = guild.applicants.filter(({ uid }) => chosen === undefined || uid === chosen);
    if (agrees && answered.length > 0 && isFull(guild)) refuse(REFUSALS.room);
    for (const { uid } of answered) {
      if (agrees && isFull(guild)) break;
      (agrees ? admit : dropApplication)(call, guild, uid);
      push(uid, 'corps:join');
    }
    if (!agrees) tellMembers(call, guild, 'corps:basic', { but: member.uid });
    return { ...rosterOf(call, guild), ...applicationsOf(call, guild) };
  },

  corps_update_post(call) {
    const { guild, member } = requireMember(call, Master);
    const other = lowerMember(call, guild, member.post);
    const post = call.form.oneOf('position', [Master, Elite, Member]);
    if (post === other.post) return rosterOf(call, guild);
    const officers = guild.members.filter((one) => one.post === Elite);
    if (post === Elite && officers.length >= MOST_OFFICERS) refuse(REFUSALS.moreOfficers);
    appoint(call, guild, other, post);
    tellMembers(call, guild, 'corps:basic', { but: member.uid });
    return rosterOf(call, guild);
  },

  corps_remove(call) {
    const { guild, member } = requireMember(call, Elite);
    const { uid } = lowerMember(call, guild, member.post);
    removeMember(call, guild, uid, 'removed');
    call.push(uid, 'corps:remove');
    return rosterOf(call, guild);
  },

  /** Applies for the leadership. The application stands until the leader is seen again or has been away for long. */
  corps_apply_president(call) {
    const { guild, member } = requireMember(call);
    if (member.post === Master) refuse(REFUSALS.right);
    if (!guild.claimants.includes(member.uid)) guild.claimants.push(member.uid);
    answerClaim(call, guild);
  },
};

const applicationsOf = ({ world }: Call, guild: Guild) => ({
  corpsRequestList: guild.applicants.flatMap(({ uid }) => playerCardOf(world, uid) ?? []),
});

/** The member whom the form names. His own post must be lower than `post`. */
function lowerMember({ form }: Call<'fid'>, guild: Guild, post: CorpsMemberPost) {
  const other = memberOf(guild, form.int('fid')) ?? refuse(REFUSALS.suchMember);
  return other.post > post ? other : refuse(REFUSALS.right);
}
