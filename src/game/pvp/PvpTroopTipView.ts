/** The three defence teams together: edit one, or let two swap places with their pets. */
import type { Node } from '#engine';
import { EventConst } from '#game/base/EventConst';
import { Data } from '#game/data/Data';
import { ClosableView } from '#game/module/ClosableView';
import { playClickSound } from '#game/module/clickSound';
import { LayerType } from '#game/module/LayerType';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { blockingLock, saveDefence } from './requests';
import type { TeamSlots } from './TeamCards';
import { defenceTeams } from './teams';

const FAINT = 100;

type Mode = 'normal' | 'adjusting' | 'choosing';

export class PvpTroopTipView extends ClosableView {
  rows: Node[] = [];
  mineHeroes: TeamSlots[] = [];
  editBtn: Node[] = [];
  sortBtn: Node[] = [];
  toBtn: Node[] = [];
  changeNode!: Node;
  saveNode!: Node;

  /** The teams that the server has. Those in `Data` follow the order on the screen. */
  #saved!: ReturnType<typeof defence>;
  #chosen = -1;

  onOpen() {
    this.showSaved();
  }

  registerEvent() {
    this.listen(EventConst.PVP_DEFENSE_TROOP_EDIT, this.showSaved);
  }

  onClose() {
    Object.assign(Data, this.#saved);
  }

  onClickEdit(_event: unknown, number: string) {
    playClickSound();
    UIView._ins.showView(ViewType.PvpTroopView, LayerType.uiLayer, { curSelTroop: Number(number) - 1 });
  }

  onClickChange() {
    playClickSound();
    this.show('adjusting');
  }

  onClickSort(_event: unknown, number: string) {
    playClickSound();
    this.#chosen = Number(number) - 1;
    this.show('choosing');
  }

  onClickTo(_event: unknown, number: string) {
    playClickSound();
    const { PvpDefenseTeamTroop: troops, PvpDefensePetTroop: pets } = Data;
    const [from, to] = [this.#chosen, Number(number) - 1];
    [troops[from], troops[to]] = [troops[to], troops[from]];
    [pets[from + 1], pets[to + 1]] = [pets[to + 1], pets[from + 1]];
    this.show('adjusting');
  }

  onClickSave() {
    playClickSound();
    this.show('normal');
    const { troops, petIds } = defenceTeams();
    saveDefence(blockingLock(), troops, petIds);
  }

  onClickCancel() {
    playClickSound();
    Object.assign(Data, structuredClone(this.#saved));
    this.show('normal');
  }

  private showSaved() {
    this.#saved = defence();
    this.show('normal');
  }

  private show(mode: Mode) {
    this.changeNode.active = mode === 'normal';
    this.saveNode.active = mode !== 'normal';
    Data.PvpDefenseTeamTroop.forEach((troop, team) => {
      const isTarget = mode === 'choosing' && team !== this.#chosen;
      this.mineHeroes[team].showTroop(troop, Data.HeroData.heroes, Data.TeamData.level);
      this.editBtn[team].active = mode === 'normal';
      this.sortBtn[team].active = mode === 'adjusting';
      this.toBtn[team].active = isTarget;
      this.rows[team].opacity = isTarget ? FAINT : 255;
    });
  }
}

const defence = () => {
  const { PvpDefenseTeamTroop, PvpDefensePetTroop } = Data;
  return structuredClone({ PvpDefenseTeamTroop, PvpDefensePetTroop });
};
