/** Checks who sends a request, and whether that member's post allows it. */
import { CorpsMemberPost } from '#game/data/Const';
import type { Call } from '../../core/Feature';
import { refuse } from '../../core/Refusal';
import { hasBlockedWord } from '../../world/blockedWords';
import { guildOfPlayer, memberOf } from './Guild';
import { dropDeletedRoles } from './membership';
import { REFUSALS } from './words';

/** Refuses anybody who is in no guild, or whose post is lower than that. */
export function requireMember(call: Call, lowestPost = CorpsMemberPost.Member) {
  const guild = guildOfPlayer(call.world, call.player.uid) ?? refuse(REFUSALS.guild);
  dropDeletedRoles(call, guild);
  const member = memberOf(guild, call.player.uid) ?? refuse(REFUSALS.guild);
  if (member.post > lowestPost) refuse(REFUSALS.right);
  return { guild, member };
}

/** The text that the player has typed, on one line and without invisible characters or ones that reverse the text. */
export function typedText<Field extends string>({ form }: Call<Field>, field: Field, longest: number): string {
  const text = form
    .text(field, longest)
    .replace(/[\u200b\u200e\u200f\u202a-\u202e\u2060-\u2069\ufeff]/g, '')
    .replace(/[\s\p{Cc}]+/gu, ' ')
    .trim();
  return hasBlockedWord(text) ? refuse(REFUSALS.suchWords) : text;
}
