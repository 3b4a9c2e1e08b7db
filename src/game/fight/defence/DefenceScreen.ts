/** The base of the screens on which teams are put together that fight while their owner is away. */
import type { Node, Skeleton } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { isFuncUnlock } from '#game/common/utils/unlocks';
import { popOneByOne, type RollingNumber, showHero } from '#game/common/widgets';
import { getHeroDataById } from '#game/data/lookups/heroes';
import { ClosableView } from '#game/module/ClosableView';
import { playClickSound } from '#game/module/clickSound';
import type { PetPicker } from '../pets/PetPicker';
import { PET_UNLOCK } from '../pets/PetSlot';
import { powerWithPet, type TeamRules, type Teams } from '../troop/Teams';
import type { TroopEditor } from '../troop/TroopEditor';
import type { PetCushion } from './PetCushion';

const RULES: TeamRules = { withoutPreview: true, resetsSilently: true, startText: () => 'HERO_BUFF_268' };

const TEAM_EVENTS = [
  EventConst.CHANGE_TROOP_HERO,
  EventConst.CHANGE_ARENA_SAVE_TROOP,
  EventConst.ELITE_TROOP_RESET,
  EventConst.CHANGE_DEFENCE_PET,
] as const;

/** A screen calls `edit` with copies of its teams when it opens, and sends `teams` in `onClickSave`. */
export class DefenceScreen<TData = undefined> extends ClosableView<TData> {
  editor!: TroopEditor;
  picker!: PetPicker;
  /** The figure in each slot. */
  figures: Skeleton[] = [];
  places: Node[] = [];
  cushion!: PetCushion;
  power!: RollingNumber;

  protected teams!: Teams;
  #shown: number[] = [];

  registerEvent() {
    for (const event of TEAM_EVENTS) this.listen(event, this.showTeam);
  }

  onClickSave() {}

  onClickPetAdd() {
    if (this.picker.node.active) return;
    playClickSound();
    this.picker.open(this.teams, RULES);
  }

  protected edit(teams: Teams) {
    const rules = { ...RULES, hasTeamTabs: teams.troops.length > 1 };
    const choose = (index: number) => {
      teams.index = index;
      this.editor.open(teams, rules);
      this.showTeam();
    };
    this.teams = teams;
    this.cushion.node.active = isFuncUnlock(PET_UNLOCK);
    this.editor.onTeamChosen = (index) => {
      choose(index);
      EventCenter.dispatchEvent(EventConst.ELITE_TROOP_CHANGE, index);
    };
    choose(teams.index);
  }

  private showTeam() {
    const { troop } = this.teams;
    const petId = this.cushion.node.active ? this.teams.petId : 0;
    const newcomers = this.places.filter((place, slot) => {
      place.active = troop[slot] > 0;
      if (!place.active || troop[slot] === this.#shown[slot]) return false;
      showHero(this.figures[slot], troop[slot]);
      return true;
    });
    popOneByOne(newcomers);
    this.#shown = [...troop];
    this.cushion.show(petId);
    const power = troop.reduce((sum, id) => sum + (id ? (getHeroDataById(id)?.power ?? 0) : 0), 0);
    this.power.rollTo(Math.floor(powerWithPet(power, petId)));
  }
}
