/** All that differs from one kind of fight to another. The screen does the rest the same way for each. */
import type { Node } from '#engine';
import type { Fight, FightOptions } from '#game/battle/rules/Fight';
import type { Place } from '#game/common/scenery/places';
import type { Click } from '#game/common/widgets';
import type { BATTLE_TYPE } from '#game/data/Const';
import type { Enemy, Rewards, Troop } from '#game/data/records';
import type { ViewType } from '#game/module/ViewType';
import type { ErrorHandler } from '#game/network/Http';

/** The screen's open data; a mode adds the fields that it is opened with. */
export interface FightData {
  battleType?: BATTLE_TYPE;
}

export interface FightMode {
  battleType: BATTLE_TYPE;
  /** A value of `MusicTrack`. */
  music: number;
  /** Hidden during the fight, and shown again after it. */
  ownScreen?: ViewType;
  /** For a mode whose `hud` takes the upper edge. */
  hidesScoreBoard?: boolean;

  /** Of the fight that comes next. */
  title(): string;
  land(): Place;
  /** A fresh copy of the saved troop, which the player then edits in place. */
  takeTroop(): Troop;
  fetchEnemy(done: (enemy: Enemy) => void, failed: ErrorHandler): void;
  /** Tells the server that the fight begins. */
  postStart(troop: Troop, enemy: Enemy, done: () => void, failed: ErrorHandler): void;
  /** Made once, when the fight is over. */
  reportOf(fight: Fight): FightReport;

  /** What ends the fight and counts as won, and what the troop gains in it. Left out: the last side standing, nothing. */
  rules?(): Pick<FightOptions, 'judge' | 'modeBonuses'>;
  /** Made when both sides stand, laid over the field in page measures, and destroyed with the fight. */
  hud?(fight: Fight): Node;
  /** Who fights the fight that follows without the editor; left out, the same troop. */
  nextTroop?(): Troop;
  /** Left out, the page that shows both sides opens. */
  showStatistics?(fight: Fight, enemy: Enemy): void;
  /** The key of the text that says why the player may not leave now. */
  leaveRefusal?(): string | undefined;
  /** What follows a win; left out, nothing does. */
  sequel?(): Sequel;
  /** Asked when the player goes on; says no with a message of its own. */
  admitsNext?(): boolean;
  offersRestart?(): boolean;
}

export type Sequel = 'none' | 'byButton' | 'byItself';

/** How a fight ended, as the server has booked it. */
export interface Verdict {
  win: boolean;
  rewards: Rewards;
  /** It was only a round of a match: the next one follows, and no page is shown. */
  goesOn?: boolean;
  /** In place of the common pages of win and loss. */
  page?(buttons: PageButtons): Node;
}

/** What the buttons of a result page can do. */
export interface PageButtons {
  close: Click;
  statistics: Click;
}

export interface FightReport {
  /** Sends the same request each time, and merges its answer even when the screen has gone. */
  send(done: (verdict: Verdict) => void, failed: ErrorHandler): void;
  /** After a lost answer: the verdict, if the freshly fetched state shows that the report did arrive. */
  recover?(): Verdict | undefined;
}
