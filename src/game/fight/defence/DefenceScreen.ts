/** The base of the screens on which teams are put together that fight while their owner is away. */
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { Fight } from '#game/battle/rules/Fight';
import type { BattleField } from '#game/battle/view/BattleField';
import { isFuncUnlock } from '#game/common/utils/unlocks';
import type { RollingNumber } from '#game/common/widgets';
import { BATTLE_TYPE } from '#game/data/Const';
import { Data } from '#game/data/Data';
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
  field!: BattleField;
  editor!: TroopEditor;
  picker!: PetPicker;
  cushion!: PetCushion;
  power!: RollingNumber;

  protected teams!: Teams;
  /** Never begun: it lines the team up as every fight does. */
  #fight!: Fight;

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
    const other = { ...teams.side, heroes: [] };
    this.#fight = new Fight({ mine: teams.side, other }, { tables: Data, seed: 1, battleType: BATTLE_TYPE.ARENA });
    this.field.show(this.#fight);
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
    this.#fight.setMySide(this.teams.side);
    this.cushion.show(petId);
    const power = troop.reduce((sum, id) => sum + (id ? (getHeroDataById(id)?.power ?? 0) : 0), 0);
    this.power.rollTo(Math.floor(powerWithPet(power, petId)));
  }
}
