/** What accounts share, as one request sees it. Changes are saved with the request's account, or dropped with it. */

import type { Store } from '../core/Store';
import type { Draft } from '../player/mail';
import type { Player } from '../player/Player';
import type { Accounts } from './Accounts';
import type { Card } from './cards';
import { Ranking, type RivalScores } from './Ranking';

/** The kinds of documents, with the plain JSON that each holds. Features declare theirs into this interface. */
export interface Documents {
  card: Card;
}

/** The kinds of letters, which features add likewise. A keeper's `receive` takes them in. */
export interface Letters {
  mail: Draft;
}

export interface Letter<Kind extends keyof Letters = keyof Letters> {
  kind: Kind;
  content: Letters[Kind];
}

type Id = string | number;

export class World {
  /** The documents handed out, each with the text that the store has of it. */
  private readonly held = new Map<string, { kind: string; id: string; json: string; document: object }>();
  private writes = 0;

  constructor(
    private readonly store: Store,
    private readonly accounts: Accounts,
    private readonly now: number,
  ) {}

  /** The document may be changed freely, like the player. */
  get<Kind extends keyof Documents>(kind: Kind, id: Id): Documents[Kind] | undefined {
    const key = `${kind} ${id}`;
    if (!this.held.has(key)) {
      const sql = 'SELECT json FROM documents WHERE kind = ? AND id = ?';
      const json = this.store.row<{ json: string }>(sql, kind, String(id))?.json;
      if (json) this.held.set(key, { kind, id: String(id), json, document: JSON.parse(json) });
    }
    return this.held.get(key)?.document as Documents[Kind] | undefined;
  }

  put<Kind extends keyof Documents>(kind: Kind, id: Id, document: Documents[Kind]): Documents[Kind] {
    const json = JSON.stringify(document);
    this.write('REPLACE INTO documents VALUES (?, ?, ?)', kind, String(id), json);
    this.held.set(`${kind} ${id}`, { kind, id: String(id), json, document });
    return document;
  }

  remove(kind: keyof Documents, id: Id) {
    this.write('DELETE FROM documents WHERE kind = ? AND id = ?', kind, String(id));
    this.held.delete(`${kind} ${id}`);
  }

  /** The newest documents of a kind. There is always a limit, so that no request grows with the number of accounts. */
  some<Kind extends keyof Documents>(kind: Kind, limit: number): Documents[Kind][] {
    const sql = 'SELECT id FROM documents INDEXED BY kinds WHERE kind = ? ORDER BY rowid DESC LIMIT ?';
    return this.store.rows<{ id: string }>(sql, kind, limit).flatMap(({ id }) => this.get(kind, id) ?? []);
  }

  /** A ranking that starts again each period has the period's number in its name: "arena 212". */
  ranking(name: string, rivalScores?: RivalScores): Ranking {
    return new Ranking(this.store, name, this.now, () => this.writes++, rivalScores);
  }

  /** A copy of another account, to read. To change one, post a letter. */
  other(uid: number): Player | undefined {
    return this.accounts.load(uid)?.player;
  }

  /** Sends a letter, which is taken in before that player's next request. Computer players get no letters. */
  post<Kind extends keyof Letters>(uid: number, kind: Kind, content: Letters[Kind]) {
    if (!this.accounts.has(uid)) return;
    this.write('INSERT INTO letters (uid, kind, json) VALUES (?, ?, ?)', uid, kind, JSON.stringify(content));
  }

  takeLetters(uid: number): Letter[] {
    // Every request checks for letters, and one row is read much faster than a list, even an empty one.
    if (!this.store.row('SELECT 1 FROM letters WHERE uid = ?', uid)) return [];
    const sql = 'SELECT kind, json FROM letters WHERE uid = ? ORDER BY id';
    const rows = this.store.rows<{ kind: Letter['kind']; json: string }>(sql, uid);
    this.write('DELETE FROM letters WHERE uid = ?', uid);
    return rows.map(({ kind, json }) => ({ kind, content: JSON.parse(json) }));
  }

  /** The letters of one kind that wait for a player; they stay there. */
  waitingLetters<Kind extends keyof Letters>(uid: number, kind: Kind): Letters[Kind][] {
    const sql = 'SELECT json FROM letters WHERE uid = ? AND kind = ? ORDER BY id';
    return this.store.rows<{ json: string }>(sql, uid, kind).map(({ json }) => JSON.parse(json));
  }

  get hasChanged(): boolean {
    return this.writes > 0 || this.edited().length > 0;
  }

  /** A text that changes with every change of the data, for comparing two moments. */
  get state(): string {
    return JSON.stringify([this.writes, this.edited().map(({ document }) => document)]);
  }

  save() {
    for (const { kind, id, document } of this.edited()) {
      this.write('UPDATE documents SET json = ? WHERE kind = ? AND id = ?', JSON.stringify(document), kind, id);
    }
  }

  private edited() {
    return [...this.held.values()].filter(({ json, document }) => JSON.stringify(document) !== json);
  }

  private write(sql: string, ...values: Id[]) {
    this.writes++;
    this.store.run(sql, ...values);
  }
}
