/** How far a player has come with the shortcut on the phone's home screen. */
import { Const } from '#game/data/Const';

export enum Shortcut {
  None,
  Added,
  Claimed,
}

export function shortcutOf({ clientData }: { clientData: Record<string, number | undefined> }): Shortcut {
  return clientData[Const.QQ_DESKTOP] ?? Shortcut.None;
}
