/** What the star swap's panel and its dialogs tell each other. */
import { getHeroDataById } from '#game/data/lookups/heroes';

export interface SwapChoice {
  isLeft: boolean;
  /** The slot's hero and the other slot's; 0 for none. */
  selHeroId: number;
  otherId: number;
  /** The other hero's stars. */
  selStar: number;
  /** Comes back with the choice: the market raises the same event, and a hidden panel hears it too. */
  asker?: object;
}

export interface SwapChosen extends Pick<SwapChoice, 'isLeft' | 'asker'> {
  heroId: number;
}

export interface SwapPair {
  heroId1: number;
  heroId2: number;
}

declare module '#game/module/ViewType' {
  interface ViewData {
    HeroChangeSelView: SwapChoice;
    HeroChangeTipView: SwapPair & { changeFunc: () => void };
    HeroChangeEndView: SwapPair;
  }
}

export const starsOf = (heroId: number) => getHeroDataById(heroId)?.star ?? 0;
