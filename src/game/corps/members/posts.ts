/** The posts of a guild, and the one that the player holds. */
import { CorpsMemberPost } from '#game/data/Const';
import { Data } from '#game/data/Data';
import { getCorpsMemberInfo } from '#game/data/lookups/corps';

/** The player's post; undefined while the members are not known. */
export const ownPost = () => getCorpsMemberInfo(Data.PlayerData.uid)?.post;

export function postTitleOf(post: CorpsMemberPost) {
  if (post === CorpsMemberPost.Master) return 'LEGION_86';
  return post === CorpsMemberPost.Elite ? 'LEGION_87' : 'LEGION_11';
}

export const postBadgeOf = (post: CorpsMemberPost) =>
  post === CorpsMemberPost.Member ? '' : `images/corps/images/member_icon_${post}`;
