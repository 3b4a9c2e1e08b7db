/** The name and the picture by which a mini-game's host knows the player. */
import { Data } from '#game/data/Data';
import { encodeContent } from '#game/network/encoding';
import { Http } from '#game/network/Http';
import { ServerMsg } from '#game/network/ServerMsg';
import type { Profile } from '#game/platform/adapter';

export function takeHostProfile({ name, headImg }: Profile, onDone?: () => void) {
  const form = `name=${encodeContent(name)}&headImg=${encodeContent(headImg)}` as const;
  Http._ins.postReq(ServerMsg.player_auth, form, () => {
    Object.assign(Data.PlayerData, { name, headImg });
    onDone?.();
  });
}
