/** All that every mode shows around the field: score board, pets, heads, speed and the way out. */
import { Component, type Node, partsOf, type Ref, refs } from '#engine';
import type { EventPayloads } from '#game/base/EventPayloads';
import { CAMP } from '#game/battle/rules/constants';
import type { Fight } from '#game/battle/rules/Fight';
import { isFuncUnlock } from '#game/common/utils/unlocks';
import { AboveHomeBar, At, BelowNotch, Bottom, type Click, Page, RoundButton, Top } from '#game/common/widgets';
import { getUnlockCfgById } from '#game/data/lookups/campaign';
import type { FightMode } from '../FightMode';
import { OUT_OF_WINDOW_SECONDS, PetBanner } from '../pets/PetBanner';
import { PET_SLOT_SIZE, PET_UNLOCK, PetSlot, PetSlotPart } from '../pets/PetSlot';
import { setFightSpeed } from '../speed';
import type { Banners } from './Banners';
import { HeadRow } from './HeadRow';
import { type ScoreBoard, ScoreBoardPart } from './ScoreBoard';
import { SpeedButton, type SpeedSwitch } from './SpeedSwitch';

const sideOf = (camp: number) => (camp === CAMP.MINE ? 0 : 1);

export class FightHud extends Component {
  board!: ScoreBoard;
  heads!: HeadRow;
  speed!: SpeedSwitch;
  exitButton!: Node;
  /** The player's side first. */
  petSlots: PetSlot[] = [];
  banners!: Banners;

  #stopListening?: () => void;
  #keepsSpeed = false;

  dress({ board, hasFreeSpeed = false, keepsSpeed = false }: FightMode) {
    this.board.dress(board);
    this.speed.isFree = hasFreeSpeed;
    this.#keepsSpeed = keepsSpeed;
  }

  /** Clears the display until both sides are known. */
  reset(title: () => string) {
    this.board.reset(title);
    for (const slot of this.petSlots) slot.hideEnergy();
  }

  /** Call it again after each change of the troop. */
  showSides(fight: Fight) {
    const [mine, other] = [fight.side(CAMP.MINE), fight.side(CAMP.OTHER)];
    const petsFrom = getUnlockCfgById(PET_UNLOCK)?.unlockingNum ?? Number.POSITIVE_INFINITY;
    this.board.showSides(fight);
    this.petSlots[0].show(mine.pet, { hasWindow: isFuncUnlock(PET_UNLOCK) });
    this.petSlots[1].show(other.pet, { hasWindow: other.teamLevel >= petsFrom });
    for (const { pet } of [mine, other]) PetBanner.preload(pet);
  }

  showFight(fight: Fight) {
    this.showSides(fight);
    this.board.showClock();
    this.heads.show(fight);
    this.speed.show();
    for (const camp of Object.values(CAMP)) {
      this.petSlots[sideOf(camp)].hideEnergy();
      this.showPetEnergy({ camp, petId: fight.side(camp).pet, energy: 0 });
    }
    this.#stopListening = fight.listen((event) => {
      if (event.type !== 'petCast') return;
      const side = sideOf(event.pet.camp);
      this.banners.showSkill(side, event.pet.petId, event.skill.talentName);
      this.petSlots[side].leap(OUT_OF_WINDOW_SECONDS);
    });
  }

  showPetEnergy({ camp, petId, energy }: EventPayloads['PET_UPDATE_ENERGY']) {
    if (petId > 0) this.petSlots[sideOf(camp)].showEnergy(energy);
  }

  endFight() {
    this.#stopListening?.();
    this.banners.stop();
    for (const slot of this.petSlots) slot.comeBack();
    if (this.#keepsSpeed) return;
    this.hideControls();
    setFightSpeed(1);
  }

  hideControls() {
    this.heads.clear();
    this.speed.node.active = false;
  }
}

interface FightHudPartProps {
  hud: Ref<FightHud>;
  banners: Ref<Banners>;
  exit: Click;
  choosePet: Click;
}

export function FightHudPart({ hud, banners, exit, choosePet }: FightHudPartProps) {
  const own = partsOf(FightHud);
  const petSlots = refs(PetSlot, 2);
  return (
    <Page>
      <ScoreBoardPart board={own.board} />
      <Top>
        <BelowNotch />
        <PetSlotPart name="petMine" slot={petSlots[0]} x={24} y={212} click={choosePet} />
        <PetSlotPart name="petOther" slot={petSlots[1]} x={726 - PET_SLOT_SIZE} y={212} isFoe />
      </Top>
      <Bottom>
        <AboveHomeBar />
        <At name="heads" x={375} y={1130}>
          <HeadRow ref={own.heads} />
        </At>
        <RoundButton name="exit" ref={own.exitButton} mark="exit" x={24} y={1236} size={80} click={exit} />
        <SpeedButton speed={own.speed} x={578} y={1236} />
      </Bottom>
      <FightHud ref={hud} parts={own} petSlots={petSlots} banners={banners} />
    </Page>
  );
}
