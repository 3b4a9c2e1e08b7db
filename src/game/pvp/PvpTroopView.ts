/** The three teams that others meet on the ladder, edited one at a time. */
import { DefenceScreen } from '#game/fight/defence/DefenceScreen';
import { playClickSound } from '#game/module/clickSound';
import { Http } from '#game/network/Http';
import { saveDefence } from './requests';
import { defenceTeams, haveHeroes } from './teams';

type TroopData = { curSelTroop: number } | undefined;

declare module '#game/module/ViewType' {
  interface ViewData {
    PvpTroopView: TroopData;
  }
}

export class PvpTroopView extends DefenceScreen<TroopData> {
  onOpen() {
    const teams = defenceTeams();
    teams.index = this.data?.curSelTroop ?? 0;
    this.edit(teams);
  }

  onClickSave() {
    playClickSound();
    const { troops, petIds } = this.teams;
    if (haveHeroes(troops)) saveDefence(Http._ins, troops, petIds, () => this.isOpen && this.close());
  }
}
