/** Accounts by name and zone. Each look-up gives a private copy: only `save` changes anything. */

import { digest } from '../core/digest';
import { refuse } from '../core/Refusal';
import type { Store } from '../core/Store';
import { newPlayer, type Player } from '../player/Player';
import { restorePlayer } from '../player/restore';
import { Snapshot } from '../player/Snapshot';
import { Owner } from './Owner';

const FIRST_UID = 10_000_000;
const UID_COUNT = 90_000_000;
/** Keeps the uid of a deleted role from being given out again: the world may still name it. */
const ERASED = '"erased"';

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

export interface SavedAccount extends Account {
  /** Whether the store already has exactly this state. */
  isSaved(state: Snapshot): boolean;
  /** Another copy of the player, as it was loaded. */
  again(): Player;
}

const textOf = (name: string, state: Snapshot) => `{"name":${JSON.stringify(name)},"player":${state.text}}`;

export class Accounts {
  constructor(
    private readonly store: Store,
    private readonly now: () => number,
    private readonly log: (line: string) => void,
  ) {}

  /** The role in the zone that was chosen last. A new one is not kept until it is saved. */
  findOrCreate(name: string): Account {
    const { key, zone } = this.ownerOf(name);
    return this.role(key, zone);
  }

  ownerOf(name: string): Owner {
    const login = digest(name);
    const bound = this.store.row<{ owner: string }>('SELECT owner FROM bindings WHERE login = ?', login);
    return new Owner(this.store, this, bound?.owner ?? login);
  }

  role(owner: string, zone: number): Account {
    const { uid, account } = this.seek(owner, zone);
    return account ?? { name: owner, player: { ...newPlayer(uid, this.now()), zone } };
  }

  /** The saved role, or else the uid that a new one gets. */
  seek(owner: string, zone: number): { uid: number; account?: Account } {
    const seed = zone === 1 ? owner : digest(`${owner} ${zone}`);
    for (let uid = FIRST_UID + (Number.parseInt(seed.slice(0, 12), 16) % UID_COUNT); ; uid++) {
      if (this.saveOf(uid) === undefined) return { uid };
      const account = this.load(uid);
      if (account?.name === owner && account.player.zone === zone) return { uid, account };
    }
  }

  has(uid: number): boolean {
    return this.store.row('SELECT 1 FROM accounts WHERE uid = ? AND save != ?', uid, ERASED) !== undefined;
  }

  /** Refuses the request when the save cannot be read, so that nothing ever takes its place. */
  load(uid: number): SavedAccount | undefined {
    const save = this.saveOf(uid);
    if (save === undefined || save === ERASED) return undefined;
    const read = (): Account => {
      const { name, player } = JSON.parse(save);
      if (typeof name !== 'string') throw new Error('It has no name.');
      return { name, player: restorePlayer(player, uid, this.now()) };
    };
    try {
      const account = read();
      return { ...account, isSaved: (state) => textOf(account.name, state) === save, again: () => read().player };
    } catch (error) {
      this.log(`The save of account ${uid} cannot be read and is left as it is: ${error}`);
      return refuse(UNREADABLE);
    }
  }

  save({ name, player }: Account) {
    this.store.run('REPLACE INTO accounts VALUES (?, ?)', player.uid, textOf(name, new Snapshot(player)));
  }

  /** Deletes a role, with its card, scores and letters. */
  erase(uid: number) {
    this.store.run('UPDATE accounts SET save = ? WHERE uid = ?', ERASED, uid);
    this.store.run("DELETE FROM documents WHERE kind = 'card' AND id = ?", String(uid));
    this.store.run('DELETE FROM scores WHERE uid = ?', uid);
    this.store.run('DELETE FROM letters WHERE uid = ?', uid);
  }

  private saveOf(uid: number) {
    return this.store.row<{ save: string }>('SELECT save FROM accounts WHERE uid = ?', uid)?.save;
  }
}
