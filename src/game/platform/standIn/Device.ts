/** The phone that a stand-in pretends to be. */
export interface Device {
  os: 'android' | 'ios';
  /** Who is signed in at the host. The local server takes this name as the proof. */
  account: string;
  /** The page's options; to a mini-game they are the link by which it was opened. */
  options: Record<string, string | undefined>;
  /** Keeps what the game has asked of the host. */
  note(call: string, ...values: unknown[]): void;
}
