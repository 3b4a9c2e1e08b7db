/** Finding a guild, joining or founding one, and leaving it. */
import { corpsJoinLimits, GUILD_CONSTS } from '#config/guild';
import { CorpsMemberPost, JoinType } from '#game/data/Const';
import { GUILD_LIMITS } from '#game/rules/guild';
import type { Call, Feature } from '../../core/Feature';
import { refuse } from '../../core/Refusal';
import { charge } from '../../player/goods';
import { requireUnlocked } from '../../player/unlocks';
import { announce } from './chat';
import { findGuild, idOfName, registerGuild, renameGuild, searchGuilds } from './directory';
import { type Guild, guildOfPlayer, type Settings, seatOf, tellMembers } from './Guild';
import { huntInfo } from './huntState';
import { answerApplicationsOf, updateGuild } from './life';
import {
  addApplicant,
  addMember,
  admit,
  disband,
  dropDeletedRoles,
  hasApplied,
  joinRefusal,
  removeMember,
} from './membership';
import { requireMember, typedText } from './rights';
import { basicOf, corpsRecord, entryOf, membersOf, recommended } from './shown';
import { REFUSALS } from './words';

const BANNER_PARTS = 8;
const MOST_APPLICANTS = 30;
const MOST_FOUND = 10;

export const handlers: Feature = {
  corps_show(call) {
    answerApplicationsOf(call, call.player.uid);
    const guild = guildOfPlayer(call.world, call.player.uid);
    if (guild) dropDeletedRoles(call, guild);
    return whole(call);
  },

  corps_refresh(call) {
    call.player.guild.recommended = [];
    return { corpsRecommendList: recommended(call) };
  },

  corps_search(call) {
    const found = searchGuilds(call, call.form.text('cid', GUILD_LIMITS.search).trim()).slice(0, MOST_FOUND);
    const corpsSearchList = found
      .filter((guild) => dropDeletedRoles(call, guild))
      .map((guild) => ({ ...entryOf(call, guild), corpsMember: membersOf(call, guild) }));
    return { corpsSearchList };
  },

  /** A player who has only applied gets an empty answer. */
  corps_join(call) {
    const { player, form } = call;
    requireOutsider(call);
    const guild = findGuild(call, form.int('cid'));
    if (!guild || !dropDeletedRoles(call, guild)) refuse(REFUSALS.suchGuild);
    const obstacle = joinRefusal(guild, player.level);
    if (obstacle) refuse(obstacle);
    if (guild.verify === JoinType.Auto) {
      admit(call, guild, player.uid);
      updateGuild(call, guild, requireMember(call).member);
      return whole(call);
    }
    if (hasApplied(guild, player.uid)) return;
    if (guild.applicants.length >= MOST_APPLICANTS) refuse(REFUSALS.moreApplicants);
    addApplicant(call, guild, player.uid);
  },

  corps_create(call) {
    const { player, world } = call;
    requireOutsider(call);
    const guild = registerGuild(call, freeName(call), settingsOf(call));
    charge(player, { diamond: GUILD_CONSTS.corpsCreateCostDiamond });
    addMember(call, guild, player.uid, CorpsMemberPost.Master);
    seatOf(world, player.uid).isNew = true;
    announce(call, guild, 'joined', player.uid, { but: player.uid });
    return whole(call);
  },

  corps_update(call) {
    const { guild, member } = requireMember(call, CorpsMemberPost.Master);
    const settings = settingsOf(call);
    if (settings.notice !== guild.notice) announce(call, guild, 'mottoChanged', member.uid);
    Object.assign(guild, settings);
    tellMembers(call, guild, 'corps:basic', { but: member.uid });
    return { corpsBasic: basicOf(call, guild, member.uid) };
  },

  corps_rename(call) {
    const { guild, member } = requireMember(call, CorpsMemberPost.Master);
    renameGuild(call.world, guild, freeName(call, guild));
    charge(call.player, { diamond: GUILD_CONSTS.corpsRenameCostDiamond });
    announce(call, guild, 'renamed', member.uid, { param: guild.name });
    tellMembers(call, guild, 'corps:basic', { but: member.uid });
    return { corpsBasic: basicOf(call, guild, member.uid) };
  },

  /** When the leader leaves, the guild is disbanded. */
  corps_quit(call) {
    const { guild, member } = requireMember(call);
    if (member.post === CorpsMemberPost.Master) disband(call, guild, member.uid);
    else removeMember(call, guild, member.uid, 'left');
    return whole(call);
  },
};

const whole = (call: Call) => ({ corps: corpsRecord(call), ...huntInfo(call) });

function requireOutsider({ player, world }: Call) {
  requireUnlocked(player, 'guild');
  if (guildOfPlayer(world, player.uid)) refuse(REFUSALS.secondGuild);
}

/** The typed name, if it is still free. The guild `own` may change the capitals of its name. */
function freeName(call: Call, own?: Guild) {
  const name = typedText(call, 'name', GUILD_LIMITS.name) || refuse(REFUSALS.name);
  const holder = findGuild(call, idOfName(call.world, name) ?? 0);
  if (own && holder === own && name !== own.name) return name;
  return holder && dropDeletedRoles(call, holder) ? refuse(REFUSALS.freeName) : name;
}

function settingsOf(call: Call<'flag' | 'icon' | 'level' | 'verify'>): Settings {
  const { form } = call;
  return {
    flag: form.count('flag', BANNER_PARTS),
    icon: form.count('icon', BANNER_PARTS),
    notice: typedText(call, 'notice', GUILD_LIMITS.motto),
    verify: form.oneOf('verify', [JoinType.Auto, JoinType.Application, JoinType.Cannot]),
    level: form.row('level', corpsJoinLimits, 'id').id,
  };
}
