/** All that differs from one kind of fight to another. The screen does the rest the same way for each. */
import type { Node } from '#engine';
import type { Camp } from '#game/battle/rules/constants';
import type { SideTerms } from '#game/battle/rules/contract';
import type { Fight, FightOptions } from '#game/battle/rules/Fight';
import type { Place } from '#game/common/scenery/places';
import type { Click } from '#game/common/widgets';
import type { BATTLE_TYPE } from '#game/data/Const';
import type { Enemy, Rewards } from '#game/data/records';
import type { ViewType } from '#game/module/ViewType';
import type { ErrorHandler } from '#game/network/Http';
import type { Bout } from './Bout';
import type { BoardLook } from './hud/ScoreBoard';
import type { Banner } from './hud/StartBanner';
import type { TeamRules, Teams } from './troop/Teams';

/** The screen's open data; a mode adds the fields that it is opened with. */
export interface FightData {
  battleType?: BATTLE_TYPE;
}

/** Called once for each opening of the screen. */
export type FightModeMaker<Data = FightData> = (screen: FightControls, data: Data) => FightMode;

/** The hooks are listed in the order in which a fight needs them. */
export interface FightMode extends TeamRules {
  battleType: BATTLE_TYPE;
  /** A value of `MusicTrack`; left out, the usual music of fights. */
  music?: number;
  /** Hidden during the fight, and shown again after it. */
  ownScreen?: ViewType;
  board?: BoardLook;
  /** Double speed needs no progress in the campaign. */
  hasFreeSpeed?: boolean;
  /** The chosen speed lasts until the screen closes. The heroes' heads and the speed switch stay under the result. */
  keepsSpeed?: boolean;
  /** The teams that the editor changes. The one at their `index` fights. */
  teams: Teams;

  /** What stands behind the figures. Made once, in the page's coordinates. */
  backdrop?(): Node;
  /** What lies over the field and the editor. Made once, in the page's coordinates. */
  hud?(): Node;
  /** Called after every change of the phase, the team or its members. */
  redraw?(bout: Bout): void;
  /** The banner before a fight. Left out, or if it returns nothing, the common one plays. */
  banner?(occasion: 'opening' | 'next' | Interlude): Banner | undefined;

  /** Called before a fight, which begins in the editor or at once. The mode takes its teams here and chooses one. */
  prepare?(start: 'editor' | 'atOnce'): void;
  /** Empty for a mode whose `hud` names the place. */
  title(): string;
  land(): Place;
  /** How far a place is raised whose floor is drawn low; `backdrop` covers the gap. Left out, it suits the lands. */
  landLift?: number;
  /** Fetches the enemy of the chosen team. It may call `done` at once, and may fill the teams before that. */
  fetchEnemy(done: (enemy: Enemy) => void, failed: ErrorHandler): void;
  /** Changes to one side, such as its heroes' health. Called again after each change of the troop. */
  termsOf?(camp: Camp): SideTerms | undefined;
  rules?(): Pick<FightOptions, 'judge' | 'modeBonuses' | 'actors' | 'logKey' | 'winsUnopposed'>;

  /** Called at each tap on the start. False refuses it, and the mode says why. Left out, the team needs a hero. */
  admitsStart?(): boolean;
  /** Called next. The mode may refuse, or ask the player first. */
  beforeStart?(start: () => void): void;
  /** Tells the server that the fight begins. If it chooses another team before `done`, that one fights. */
  postStart(fight: Fight, done: () => void, failed: ErrorHandler): void;
  /** The seconds after a start, even a refused one, in which no further start is sent. Left out, 10. */
  startsAgainAfter?: number;
  /** Called once when a fight is over. Most modes return an `endReport`. */
  reportOf(fight: Fight): FightReport | Interlude;

  /** Called when the player goes on to the next fight. False refuses it; the mode tells the player why. */
  admitsNext?(): boolean;
  /** Left out, the page that shows both sides opens. */
  showStatistics?(fight: Fight, enemy: Enemy): void;
  /** Called at the back button, the exit and the back key. False refuses to leave; the mode tells the player why. */
  admitsLeaving?(): boolean;
  /** Called next. The mode may ask the player, send a request first or do something else. */
  beforeLeaving?(leave: () => void): void;
  /** Called however the screen was closed. */
  onClose?(): void;
}

/** What a mode may have its screen do, once the mode's maker has returned. */
export interface FightControls {
  readonly isOpen: boolean;
  readonly bout?: Bout;
  /** The entry of the hero list at which the tutorial's hand points. */
  readonly guideSelectItem1?: Node;
  /** Changes to another team and its enemy, if the player is in the editor. */
  showTeam(index: number): void;
  /** To be called when the mode has changed the teams, or what it says about their heroes. */
  renewTroop(): void;
  /** Drops what is on the field, and opens the editor. */
  restart(): void;
  /** Shows the clock in place of the title before the fight begins. */
  showClock(): void;
  /** Pauses the fight, and asks the player whether the progress may be lost. */
  confirmLeaving(leave: () => void): void;
  /** Back to the mode's own screen, without asking the mode. */
  leave(): void;
}

/** The next team fights before anything is reported: against a new enemy, or against the survivors of this one. */
export type Interlude = 'nextRound' | 'handOver';

export interface FightReport {
  /** False: it is sent once, even if nobody knows whether it has arrived. */
  isRepeatable?: boolean;
  /** Sends the same request each time, and merges its answer even when the screen has gone. */
  send(done: (verdict: Verdict) => void, failed: ErrorHandler): void;
  /** After a lost answer: the verdict, if the freshly fetched state shows that the report did arrive. */
  recover?(): Verdict | undefined;
}

/** How a fight ended, as the server has booked it. */
export interface Verdict extends Offers {
  win: boolean;
  rewards: Rewards;
}

/** What the page of the result shows, and where it leads. */
export interface Offers {
  /** For a win that ends a chapter: the hero id of its boss. */
  boss?: number;
  /** What the page shows; left out, all that was paid. */
  rewards?: Rewards;
  /** The "Next" of the common page of a win. */
  sequel?: Sequel;
  /** The "Try Again" of the common page of a loss. */
  offersRestart?: boolean;
  /** For a page without a button: the seconds after which the next fight begins. */
  goesOnAfter?: number;
  /** What a tap on the page does; left out, the screen closes. */
  onTap?(): void;
  /** Called before the advice after a loss leads the player elsewhere. May ask the player or send a request first. */
  beforeAdvice?(follow: () => void): void;
  /** A page of the mode's own, in place of the common ones. */
  page?(buttons: PageButtons): Node;
}

export type Sequel = 'none' | 'byButton' | 'byItself';

export interface PageButtons {
  /** The tap on the page. */
  close: Click;
  statistics: Click;
}
