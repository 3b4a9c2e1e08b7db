/** The one SQLite database that holds all accounts and all that they share. */
import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import Database from 'libsql';

const SCHEMA = `
  PRAGMA busy_timeout = 5000;
  PRAGMA journal_mode = WAL;
  PRAGMA synchronous = FULL;
  CREATE TABLE IF NOT EXISTS accounts (uid INTEGER PRIMARY KEY, save TEXT NOT NULL);
  CREATE TABLE IF NOT EXISTS chosenZones (owner TEXT PRIMARY KEY, zone INTEGER NOT NULL);
  CREATE TABLE IF NOT EXISTS bindings (login TEXT PRIMARY KEY, owner TEXT NOT NULL);
  CREATE TABLE IF NOT EXISTS sessions (uid INTEGER PRIMARY KEY, session TEXT NOT NULL);
  CREATE TABLE IF NOT EXISTS documents (kind TEXT, id TEXT, json TEXT NOT NULL, PRIMARY KEY (kind, id));
  CREATE INDEX IF NOT EXISTS kinds ON documents (kind);
  CREATE TABLE IF NOT EXISTS letters (id INTEGER PRIMARY KEY, uid INTEGER NOT NULL, kind TEXT NOT NULL, json TEXT NOT NULL);
  CREATE INDEX IF NOT EXISTS inboxes ON letters (uid);
  CREATE TABLE IF NOT EXISTS scores (board TEXT, uid INTEGER, score REAL NOT NULL, at REAL NOT NULL, PRIMARY KEY (board, uid));
  CREATE INDEX IF NOT EXISTS ranking ON scores (board, score DESC, at, uid);
`;

type Value = string | number;

export class Store {
  private readonly database: Database.Database;
  private readonly statements = new Map<string, Database.Statement>();

  /** Without a folder the database is kept in memory. */
  constructor(folder?: string) {
    if (folder) mkdirSync(folder, { recursive: true });
    const file = folder ? join(folder, 'game.db') : ':memory:';
    this.database = new Database(file);
    try {
      this.database.exec(SCHEMA);
    } catch (cause) {
      this.database.close();
      throw new Error(`The accounts in ${file} cannot be opened, and are left as they are.`, { cause });
    }
  }

  /** All that `work` wrote is on the disk when this returns; when it throws or the process dies, none of it is. */
  transaction<T>(work: () => T): T {
    this.database.exec('BEGIN IMMEDIATE');
    try {
      const result = work();
      this.database.exec('COMMIT');
      return result;
    } catch (error) {
      if (this.database.inTransaction) this.database.exec('ROLLBACK');
      throw error;
    }
  }

  run(sql: string, ...values: Value[]) {
    this.statement(sql).run(values);
  }

  row<Row>(sql: string, ...values: Value[]) {
    return this.statement(sql).get(values) as Row | undefined;
  }

  rows<Row>(sql: string, ...values: Value[]) {
    return this.statement(sql).all(values) as Row[];
  }

  close() {
    this.database.close();
  }

  private statement(sql: string) {
    const statement = this.statements.get(sql) ?? this.database.prepare(sql);
    this.statements.set(sql, statement);
    return statement;
  }
}
