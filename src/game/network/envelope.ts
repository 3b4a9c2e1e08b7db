/** The wrapping of every answer of the game server. */

export interface Envelope<T = unknown> {
  errcode: number;
  /** Why the request was refused, in words for the player. */
  errmsg: string;
  data: T;
  /** The newest version of the client. */
  version?: string;
}

export const ErrorCode = {
  Ok: 0,
  /** Stands for every code not named here: the player is shown `errmsg`. */
  Refused: 40001,
  Silent: 40003,
  Banned: 40004,
  LoginAgain: 40005,
  /** The local server has begun a new day: what the player saw is out of date, and the state is fetched anew. */
  NewDay: 40006,
  /** The local server has failed at the request, and changed nothing. */
  Fault: 50000,
} as const;

/** Any answer may have this: records that time or other rules have changed, and that its caller does not expect. */
export interface DueRecords {
  due?: object;
}

/** A login answer has this field when its server recognises a repeated request and answers it without acting twice. */
export interface RepeatSafeLogin {
  /** Where the player's whole state can be fetched again, in the shape of the login answer. */
  syncPath?: string;
}
