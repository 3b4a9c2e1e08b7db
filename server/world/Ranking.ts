/** A list of players by score, the highest first; of equal scores, the earliest. It includes computer players. */
import type { Store } from '../core/Store';
import { RIVALS, type Rival } from './rivals';

/** No place behind this one is counted, so that finding a rank takes the same time however many play. */
export const LAST_RANK = 500;

/** A computer player's score now; nothing for one that takes no part. */
export type RivalScores = (rival: Rival) => number | undefined;

export interface Scored {
  uid: number;
  score: number;
}

export class Ranking {
  private readonly rivals: Scored[];

  constructor(
    private readonly store: Store,
    private readonly name: string,
    private readonly now: number,
    private readonly onChange: () => void,
    rivalScores?: RivalScores,
  ) {
    this.rivals = RIVALS.flatMap((rival) => {
      const score = rivalScores?.(rival);
      return score === undefined ? [] : [{ uid: rival.uid, score }];
    });
  }

  scoreOf(uid: number): number | undefined {
    return this.entry(uid)?.score;
  }

  /** Enters the score of a real account. */
  set(uid: number, score: number) {
    if (this.scoreOf(uid) === score) return;
    this.store.run('REPLACE INTO scores VALUES (?, ?, ?, ?)', this.name, uid, score, this.now);
    this.onChange();
  }

  top(count: number): (Scored & { rank: number })[] {
    const sql = 'SELECT uid, score FROM scores WHERE board = ? ORDER BY score DESC, at, uid LIMIT ?';
    return [...this.rivals, ...this.store.rows<Scored>(sql, this.name, count)]
      .sort((a, b) => b.score - a.score)
      .slice(0, count)
      .map(({ uid, score }, index) => ({ uid, score, rank: index + 1 }));
  }

  /** A player's rank, from 1; nothing without a score, or behind `LAST_RANK`. */
  rankOf(uid: number): number | undefined {
    const entry = this.entry(uid);
    if (!entry) return undefined;
    const { score, at } = entry;
    const rivalsAhead = this.rivals.filter(
      (rival) => rival.score > score || (rival.score === score && (at !== undefined || rival.uid < uid)),
    );
    const higher = this.count('score > ?', score);
    const earlier = at === undefined ? 0 : this.count('score = ? AND (at, uid) < (?, ?)', score, at, uid);
    const rank = 1 + rivalsAhead.length + higher + earlier;
    return rank <= LAST_RANK ? rank : undefined;
  }

  /** The players whose scores are nearest to this one, the nearest first. */
  near(score: number, count: number): Scored[] {
    const select = (rest: string) =>
      this.store.rows<Scored>(`SELECT uid, score FROM scores WHERE board = ? AND ${rest}`, this.name, score, count);
    return [
      ...select('score > ? ORDER BY score LIMIT ?'),
      ...select('score <= ? ORDER BY score DESC LIMIT ?'),
      ...this.rivals,
    ]
      .sort((a, b) => Math.abs(a.score - score) - Math.abs(b.score - score))
      .slice(0, count);
  }

  private entry(uid: number): { score: number; at?: number } | undefined {
    const sql = 'SELECT score, at FROM scores WHERE board = ? AND uid = ?';
    return this.rivals.find((rival) => rival.uid === uid) ?? this.store.row(sql, this.name, uid);
  }

  private count(condition: string, ...values: number[]): number {
    const sql = `SELECT count(*) AS count FROM (SELECT 1 FROM scores WHERE board = ? AND ${condition} LIMIT ${LAST_RANK})`;
    return this.store.row<{ count: number }>(sql, this.name, ...values)?.count ?? 0;
  }
}
