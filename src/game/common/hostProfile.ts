/** The name and the picture by which a mini-game's host knows the player. */
import { Data } from '#game/data/Data';
import { isRecord, text } from '#game/data/shapes';
import { encodeContent } from '#game/network/encoding';
import { Http } from '#game/network/Http';
import { ServerMsg } from '#game/network/ServerMsg';
import type { Profile } from '#game/platform/adapter';

/** A server may keep the name that the role has, and then answers with it. */
export function takeHostProfile({ name, headImg }: Profile, onDone?: () => void) {
  Http._ins.postReq(
    ServerMsg.player_auth,
    `name=${encodeContent(name)}&headImg=${encodeContent(headImg)}`,
    (answer) => {
      const kept = isRecord(answer) && text(answer.name) ? answer.name : name;
      Object.assign(Data.PlayerData, { name: kept, headImg });
      onDone?.();
    },
  );
}
