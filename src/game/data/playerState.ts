/** The values that one screen leaves for another, as they are before a login. */
import type * as records from './records';

const TROOP_SIZE = 5;
const VIDEO_PLACES = 11;
const QUICK_REWARD_KINDS = 6;

export const emptyTroop = (): records.Troop => new Array(TROOP_SIZE).fill(0);
export const emptyPetTroop = (): records.PetTroop => ({ 1: 0, 2: 0, 3: 0, 4: 0, 5: 0 });
const emptyTroops = (count: number) => Array.from({ length: count }, emptyTroop);

/** The part of the store that only the client knows. */
export function emptyClientState() {
  return {
    /** The main troop while the fight screen edits it. */
    FightTeamTroop: emptyTroop(),
    /** The main troop that is being saved. An editor that is opened meanwhile goes on with it. */
    MainTroopOnItsWay: undefined as Pick<records.HeroRecord, 'troop' | 'pet'> | undefined,
    AbyssFightTeamTroop: emptyTroop(),
    EliteFightTeamTroop: emptyTroops(2),
    DiffcultFightTeamTroop: emptyTroops(5),
    PvpFightTeamTroop: emptyTroops(3),
    PvpDefenseTeamTroop: emptyTroops(3),
    MineFightTeamTroop: emptyTroop(),
    MineExploitTroop: emptyTroop(),
    MineFightUsedTroop: [] as number[],
    MineFightUsedPet: [] as number[],
    MineExploitCanUsedTroop: [] as number[],
    MineExploitUsedPet: [] as number[],
    ArenaSaveTempTroop: emptyTroop(),
    ArenaSaveTroop: emptyTroop(),
    /** The main troop's pet, under key 1. */
    PetTeamTroop: emptyPetTroop(),
    /** One pet for each team, in the modes with several teams. */
    PetTeamTroop2: emptyPetTroop(),
    PvpDefensePetTroop: emptyPetTroop(),
    /** True once the main troop has been saved for a fight: the home screen then starts its small fight anew. */
    IsChangeTroop: false,
    /** The lists through which the hero screen pages, by list type. */
    ShowHeroList: [] as records.Hero[][],
    /** Seconds until each place offers a video again; it cools down while above 0. */
    ADCDList: new Array<number>(VIDEO_PLACES).fill(-1),
    RefreshCDList: new Array<number>(QUICK_REWARD_KINDS).fill(0),
    TowerCurSel: 0,
    CorpsDotAsk: 0,
    SmithyAutoForging: false,
    SmithyAutoForgeEnd: false,
    /** True once the player has tapped the workshop's entry: it then shows its name again in place of "Full". */
    HasSeenSmithy: false,
  };
}
