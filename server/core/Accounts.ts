/** Accounts by name. Each look-up gives a private copy: only `save` changes anything. */
import { createHash } from 'node:crypto';
import { newPlayer, type Player } from '../player/Player';
import { restorePlayer } from '../player/restore';
import { refuse } from './Refusal';
import type { Store } from './Store';

const FIRST_UID = 10_000_000;
const UID_COUNT = 90_000_000;

const UNREADABLE = {
  en: "This account's save cannot be read. It has been kept as it is.",
  zh: '无法读取该账号的存档，存档已原样保留',
  tw: '無法讀取該帳號的存檔，存檔已原樣保留',
  id: 'Data akun ini tidak bisa dibaca. Datanya tetap disimpan apa adanya.',
};

export interface Account {
  /** A name opens the account, so only its digest is kept. */
  name: string;
  player: Player;
}

export const digest = (text: string) => createHash('sha256').update(text).digest('hex');

export class Accounts {
  constructor(
    private readonly store: Store,
    private readonly now: () => number,
    private readonly log: (line: string) => void,
  ) {}

  /** A new one is not kept until it is saved. */
  findOrCreate(name: string): Account {
    const key = digest(name);
    for (let uid = FIRST_UID + (Number.parseInt(key.slice(0, 12), 16) % UID_COUNT); ; uid++) {
      const account = this.load(uid) ?? { name: key, player: newPlayer(uid, this.now()) };
      if (account.name === key) return account;
    }
  }

  has(uid: number): boolean {
    return this.store.row('SELECT 1 FROM accounts WHERE uid = ?', uid) !== undefined;
  }

  /** Refuses the request when the save cannot be read, so that nothing ever takes its place. */
  load(uid: number): Account | undefined {
    const row = this.store.row<{ save: string }>('SELECT save FROM accounts WHERE uid = ?', uid);
    if (!row) return undefined;
    try {
      const { name, player } = JSON.parse(row.save);
      if (typeof name !== 'string') throw new Error('It has no name.');
      return { name, player: restorePlayer(player, uid, this.now()) };
    } catch (error) {
      this.log(`The save of account ${uid} cannot be read and is left as it is: ${error}`);
      return refuse(UNREADABLE);
    }
  }

  save(account: Account) {
    this.store.run('REPLACE INTO accounts VALUES (?, ?)', account.player.uid, JSON.stringify(account));
  }
}
