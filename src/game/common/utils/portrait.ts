/** A player's picture, which may come from any server. */
import type { Sprite } from '#engine';
import { Resource } from '#game/base/Resource';
import { getHeadImg } from './assetPaths';

/** Takes a hero's id or an address. Until that picture has come, and if it never does, the common face shows. */
export function showPortrait(sprite: Sprite, head: number | string) {
  // Not every picture from the web is a square.
  sprite.sizing = 'cover';
  sprite.path = getHeadImg('');
  Resource.setSpriteFrame(sprite.node, getHeadImg(head));
}
