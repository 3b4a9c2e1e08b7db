/** A member's day: talking, asking for help, helping, and the turn of the wheel. */
import { ASK_COOL_DOWN_HOURS, corpsSignDraws, MEDALS } from '#config/guild';
import { GUILD_LIMITS } from '#game/rules/guild';
import { rewardsOfRow } from '#game/rules/rewards';
import { HOUR_MS, LEEWAY_SECONDS, secondsUntil } from '../../core/calendar';
import { pickWeighted } from '../../core/dice';
import type { Feature } from '../../core/Feature';
import { refuse, refuseSilently } from '../../core/Refusal';
import { addDeed } from '../../player/deeds';
import { grant } from '../../player/goods';
import { addHelps, askOf, boxOf, openAsk } from './asks';
import { sendMessage } from './chat';
import { addMedals, guildOfPlayer, seatOf, tellMembers } from './Guild';
import { requireMember, typedText } from './rights';
import { basicOf, helpOf } from './shown';
import { REFUSALS } from './words';

export const handlers: Feature = {
  corps_send(call) {
    const { guild, member } = requireMember(call);
    sendMessage(call, guild, member.uid, typedText(call, 'msg', GUILD_LIMITS.message) || refuse(REFUSALS.message));
  },

  /** Answers players without a guild, too: a push may make the client ask just after the player was removed. */
  corps_ask_list(call) {
    const guild = guildOfPlayer(call.world, call.player.uid);
    return guild ? helpOf(call, guild) : { corpsAskList: [] };
  },

  corps_ask(call) {
    const { player, world, now } = call;
    const { guild } = requireMember(call);
    if (askOf(guild, player.uid) || seatOf(world, player.uid).fullBox) refuse(REFUSALS.secondAsk);
    if (secondsUntil(player.guild.asksAgainAt, now) > LEEWAY_SECONDS) refuse(REFUSALS.askYet);
    player.guild.asksAgainAt = now + ASK_COOL_DOWN_HOURS * HOUR_MS;
    openAsk(call, guild, player.uid);
    tellMembers(call, guild, 'corps:ask', { but: player.uid });
    return helpOf(call, guild);
  },

  corps_help(call) {
    const { guild, member } = requireMember(call);
    const ask = askOf(guild, call.form.int('fid'));
    if (ask?.uid === member.uid) refuse(REFUSALS.ownHelp);
    if (!ask || ask.helpers.includes(member.uid)) refuse(REFUSALS.helpNeeded);
    ask.helpers.push(member.uid);
    addHelps(call, guild, ask, 1);
    addMedals(guild, MEDALS.help, member);
    for (const type of ['corps:ask', 'corps:medal']) tellMembers(call, guild, type, { but: member.uid });
    return { ...helpOf(call, guild), corpsBasic: basicOf(call, guild, member.uid) };
  },

  corps_ask_got({ player, world }) {
    const seat = seatOf(world, player.uid);
    const box = seat.fullBox ? boxOf(seat.fullBox) : refuseSilently('No chest is full.');
    seat.fullBox = 0;
    return { rewards: grant(player, rewardsOfRow(box)), corpsAskFullDot: 0 };
  },

  corps_sign(call) {
    const { player, random } = call;
    const { guild, member } = requireMember(call);
    if (player.guild.hasSigned) refuse(REFUSALS.secondSign);
    player.guild.hasSigned = true;
    addMedals(guild, MEDALS.sign, member);
    addDeed(player, 'guildSign');
    tellMembers(call, guild, 'corps:medal', { but: member.uid });
    const { id, latticeType, num } = pickWeighted(random, corpsSignDraws, ({ weight }) => weight);
    return {
      corpsDrawId: id,
      rewards: grant(player, { [latticeType]: num }),
      corpsBasic: basicOf(call, guild, member.uid),
    };
  },
};
