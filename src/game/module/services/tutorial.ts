/** The one place where the game asks the tutorial. Until one is put in with `useTutorial`, every guide has ended. */

export type GuideEvent = 'GuideFirst' | 'GuideArtUnlock';

export interface Tutorial {
  /** With a step: whether the guide is past it. */
  isGuideEnd(event: GuideEvent, step?: string): boolean;
  /** Draws the step if it is the one that is due. */
  showGuide(event: GuideEvent, step: string, onEnd?: () => void): void;
  /** Picks the first guide up where the player left it. */
  resume(): void;
  /** The player has gone another way. */
  abandon(event: GuideEvent): void;
}

export let tutorial: Tutorial = { isGuideEnd: () => true, showGuide() {}, resume() {}, abandon() {} };

export function useTutorial(next: Tutorial) {
  tutorial = next;
}
