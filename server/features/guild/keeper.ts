/** What an account keeps when it changes guilds, so that nothing is paid twice; and the guilds of presets. */
import { CorpsMemberPost, JoinType } from '#game/data/Const';
import type { Keeper } from '../../core/Keeper';
import type { Player } from '../../player/Player';
import { COMPUTER_GUILD_IDS, findGuild, guildNameOf, idOfName, registerGuild } from './directory';
import { type GuildContext, guildOfPlayer, memberOf } from './Guild';
import { huntRecord, payEndedDays } from './huntState';
import { answerApplicationsOf, freeRivalsFor, updateGuild } from './life';
import { addApplicant, addMember, joinRefusal, removeMember } from './membership';

declare module '../../player/Player' {
  interface FeatureState {
    guild: {
      hasSigned: boolean;
      hasHunted: boolean;
      asksAgainAt: number;
      /** The best damage to this week's boss. */
      best: number;
      paidBoxes: number[];
      /** The guilds on the player's list, while he is in none. */
      recommended: number[];
    };
  }
}

const SEEDED = { name: 'Early Birds', grade: 3, members: 7, applicants: 3 };

export const keeper: Keeper = {
  opens: ['guild'],
  guildNameOf,
  start: () => ({
    guild: { hasSigned: false, hasHunted: false, asksAgainAt: 0, best: 0, paidBoxes: [], recommended: [] },
  }),
  newWeek: ({ guild }) => Object.assign(guild, { best: 0, paidBoxes: [] }),

  newDay({ guild }, now, change) {
    Object.assign(guild, { hasSigned: false, hasHunted: false, recommended: [] });
    payEndedDays({ ...change, now });
  },

  catchUp({ uid }, now, shared) {
    const context = { ...shared, now };
    const guild = guildOfPlayer(context.world, uid);
    const member = guild && memberOf(guild, uid);
    if (member) updateGuild(context, guild, member);
  },

  /** Runs after the handler, so that an approval cannot stop a player who is joining or founding another guild. */
  after: (call) => answerApplicationsOf(call, call.player.uid),

  records: (player, now, world) => ({
    corpsHuntingInfo: huntRecord(player, now, world),
    ...(guildOfPlayer(world, player.uid) && { corpsSignDot: Number(!player.guild.hasSigned) }),
  }),

  /** A preset of the first day is in no guild, since guilds have only just opened. */
  seed(player, _d, preset) {
    const former = guildOfPlayer(preset.world, player.uid);
    if (former) removeMember(preset, former, player.uid);
    if (preset.name === 'leader') seedOwnGuild(player, preset);
    else if (preset.day > 1) seedMembership(player, preset);
  },
};

/** Puts the player in the strongest guild that takes him. */
function seedMembership({ uid, level }: Player, context: GuildContext) {
  const guild = COMPUTER_GUILD_IDS.flatMap((id) => findGuild(context, id) ?? []).findLast(
    (one) => !joinRefusal(one, level),
  );
  if (guild) addMember(context, guild, uid);
}

function seedOwnGuild({ uid, level }: Player, context: GuildContext) {
  const name = idOfName(context.world, SEEDED.name) ? `Birds ${uid}` : SEEDED.name;
  const notice = 'Up at dawn, asleep by nine.';
  const guild = registerGuild(context, name, { flag: 1, icon: 3, notice, verify: JoinType.Application, level: 1 });
  guild.grade = SEEDED.grade;
  addMember(context, guild, uid, CorpsMemberPost.Master);
  const rivals = freeRivalsFor(context, guild, level).slice(0, SEEDED.members + SEEDED.applicants);
  for (const [place, rival] of rivals.entries()) {
    if (place >= SEEDED.members) addApplicant(context, guild, rival.uid);
    else addMember(context, guild, rival.uid, place === 0 ? CorpsMemberPost.Elite : CorpsMemberPost.Member);
  }
}
