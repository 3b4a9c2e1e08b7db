/** A side's pet: it stands outside the field, gathers energy and casts from there. */
import { warnMissing } from '#game/data/missing';
import type { PetRow, PetSkillRow } from '#game/data/tables';
import { levelledPetSkill } from '#game/rules/skillRows';
import type { Battle } from '../Battle';
import type { Camp } from '../constants';
import type { FightSide } from '../contract';
import type { FightActor } from '../FightActor';
import { Actions } from '../unit/Actions';
import type { BaseHero } from '../unit/BaseHero';
import { PET_TIMINGS } from '../unit/figureTimings';
import { PetSkill } from './PetSkill';

type PetSide = Pick<FightSide, 'pet' | 'petAdd' | 'petStatueLvl'>;

export class BasePet implements FightActor {
  readonly petId: number;
  /** Limits the damage of the pet's hits; 0 without a bonus record. */
  readonly attack: number;
  readonly actions: Actions;
  curEnergy = 0;
  /** The banner of a cast is playing. */
  isPetAni = false;

  private readonly statueLevel: number;
  private canStart = false;
  private skills?: PetSkill[];

  constructor(
    readonly petInfo: PetRow,
    readonly camp: Camp,
    side: PetSide,
    readonly battleController: Battle,
  ) {
    this.petId = petInfo.uuid;
    this.attack = side.petAdd[side.pet]?.attack ?? 0;
    this.statueLevel = side.petStatueLvl;
    this.actions = new Actions(battleController);
  }

  /** As a share of what a cast costs; it may pass 1. */
  get energy(): number {
    return this.curEnergy / Math.max(1, this.petInfo.energyConsume);
  }

  /** The pet starts only in its next `step`, after those of the units, so that its first cast finds them arrived. */
  unitJoined(): void {
    this.canStart = true;
  }

  unitDied(unit: BaseHero): void {
    if (!this.skills) return;
    if (unit.camp !== this.camp) this.addEnergy(this.petInfo.killEnergy);
    for (const skill of this.skills) skill.onHeroDie();
  }

  step(): void {
    if (this.skills) {
      this.actions.step();
      for (const skill of this.skills) skill.updateSkill();
    } else if (this.canStart) this.start();
  }

  stop(): void {
    this.actions.stopAll();
    this.isPetAni = false;
  }

  energySkillTrigger(): void {
    this.addEnergy(-this.petInfo.energyConsume);
  }

  /** Plays the banner of a cast. */
  present(skill: PetSkillRow, onHit: () => void): void {
    this.isPetAni = true;
    this.battleController.emit({ type: 'petCast', pet: this, skill });
    this.actions.after(PET_TIMINGS.hit, onHit);
    this.actions.after(PET_TIMINGS.show, () => {
      this.isPetAni = false;
    });
  }

  private start(): void {
    const { constants, tables } = this.battleController;
    const { initialEnergy, energyAbility, touchAbility } = this.petInfo;
    this.addEnergy(initialEnergy + (this.statueLevel >= constants.petEnergyUnlock ? constants.petEnergyAddition : 0));
    this.skills = [energyAbility, ...touchAbility].flatMap((id) => {
      const rows = id > 0 && levelledPetSkill(tables.petSkillsConfig, id, this.statueLevel);
      return rows ? new PetSkill(rows, this) : [];
    });
    for (const skill of this.skills) skill.startSkill();
    this.gatherEnergy();
  }

  private gatherEnergy(): void {
    this.actions.after(1, () => {
      this.addEnergy(this.petInfo.energyReply);
      this.gatherEnergy();
    });
  }

  private addEnergy(amount: number): void {
    this.curEnergy += amount;
    this.battleController.emit({ type: 'petEnergy', pet: this });
  }
}

/** Brings the side's pet into the fight, if it has one, in place of the one before. */
export function addPet(battle: Battle, camp: Camp, side: PetSide): void {
  const former = battle.pets[camp];
  if (former) battle.removeActor(former);
  const row = battle.tables.petConfig.find(({ uuid }) => uuid === side.pet);
  if (!row && side.pet > 0) warnMissing('pet row', side.pet);
  const pet = row && new BasePet(row, camp, side, battle);
  battle.pets[camp] = pet;
  if (pet) battle.addActor(pet);
}
