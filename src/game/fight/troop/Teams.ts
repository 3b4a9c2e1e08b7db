/** The troops and pets that a screen edits. No hero and no pet is in two teams. */
import type { FightSide } from '#game/battle/rules/contract';
import { TROOP_SIZE } from '#game/battle/rules/formation';
import { Data } from '#game/data/Data';
import { getHeroDataById } from '#game/data/lookups/heroes';
import { petIdOf } from '#game/data/petTroop';
import type { PetTroop, Troop } from '#game/data/records';
import { i18n } from '#game/i18n/i18n';
import { Toast } from '#game/module/Toast';

/** Teams are counted from 0 throughout. */
export interface TeamRules {
  /** The number over the list counts the heroes of all teams. */
  countsAllTeams?: boolean;
  /** Up to three tabs over the list choose the team. */
  hasTeamTabs?: boolean;
  /** A long press opens no hero's page. */
  withoutPreview?: boolean;
  /** Emptying the troop brings no toast. */
  resetsSilently?: boolean;
  /** The key of the main button's text. */
  startText?(): string;
  /** A hero's health, and what bars it. Without an answer it can be chosen. `otherTeam` is another team that has it. */
  standingOf?(heroId: number, otherTeam?: number): HeroStanding | undefined;
  /** The key of the text that says why this pet cannot be chosen; nothing if it can. */
  petRefusal?(realId: number, otherTeam?: number): string | undefined;
}

export interface HeroStanding {
  /** The share of its health that the hero has left. If it is set, a bar under the card shows it. */
  life?: number;
  /** Set for a hero that cannot be deployed. The card carries a lock, or the text `tag`. */
  barred?: { tag?: string; onTap?(): void };
}

export class Teams {
  /** The team that is edited, or fights. */
  index = 0;

  constructor(
    public troops: Troop[],
    public pets: PetTroop,
  ) {}

  get troop(): Troop {
    return this.troops[this.index];
  }

  /** The code of the team's pet; 0 without one. */
  get petCode(): number {
    return this.pets[this.index + 1] ?? 0;
  }

  get petId(): number {
    return petIdOf(this.petCode);
  }

  /** The chosen team as it takes the field. */
  get side(): FightSide {
    return {
      heroes: Data.HeroData.heroes,
      troop: [...this.troop],
      teamLevel: Data.TeamData.level,
      pet: this.petId,
      petAdd: Data.PetData.petsAdd ?? {},
      petStatueLvl: Data.PetData.sLevel ?? 0,
      finalLifeRecovery: Data.StatueData.finalLifeRecovery,
    };
  }

  /** As the server keeps them: plain ids by team number. */
  get petIds(): PetTroop {
    return Object.fromEntries(Object.entries(this.pets).map(([team, code]) => [team, petIdOf(code)]));
  }

  otherTeamOf(heroId: number): number | undefined {
    const team = this.troops.findLastIndex((troop) => troop !== this.troop && troop.includes(heroId));
    return team < 0 ? undefined : team;
  }

  otherTeamOfPet(code: number): number | undefined {
    const team = this.troops.findLastIndex((_, index) => index !== this.index && this.pets[index + 1] === code);
    return team < 0 ? undefined : team;
  }

  /** Puts the hero into the first empty slot, if there is one. */
  deploy(heroId: number) {
    const slot = this.troop.indexOf(0);
    if (slot < 0) return;
    this.withdraw(heroId);
    this.troop[slot] = heroId;
  }

  withdraw(heroId: number) {
    for (const troop of this.troops) if (troop.includes(heroId)) troop[troop.indexOf(heroId)] = 0;
  }

  /** 0 leaves the team without a pet. */
  choosePet(code: number) {
    const other = this.otherTeamOfPet(code);
    if (other !== undefined) this.pets[other + 1] = 0;
    this.pets[this.index + 1] = code;
  }
}

/** Five fresh slots, with those heroes of a saved troop that the player still has. */
export const ownTroop = (saved: Troop = []): Troop =>
  Array.from({ length: TROOP_SIZE }, (_, slot) => (saved[slot] && getHeroDataById(saved[slot]) ? saved[slot] : 0));

/** Whether the troop has any heroes. If not, the player is told so. */
export function hasHeroes(troop: Troop, refusal = 'HERO_NO_TROOP') {
  const isManned = troop.some(Boolean);
  if (!isManned) Toast.show(i18n.t(refusal));
  return isManned;
}

/** The power that is shown for one of the player's troops with this pet. */
export const powerWithPet = (power: number, petId: number) => power * (1 + (Data.PetData.petsAdd?.[petId]?.ratio ?? 0));
