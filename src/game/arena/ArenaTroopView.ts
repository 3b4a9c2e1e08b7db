/** The five heroes and the pet that others meet in the arena. It edits copies: only a save changes the store. */
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { Data } from '#game/data/Data';
import { codesOf } from '#game/data/petTroop';
import { emptyPetTroop } from '#game/data/playerState';
import { DefenceScreen } from '#game/fight/defence/DefenceScreen';
import { ownTroop, Teams } from '#game/fight/troop/Teams';
import { i18n } from '#game/i18n/i18n';
import { playClickSound } from '#game/module/clickSound';
import { Toast } from '#game/module/Toast';
import { Http } from '#game/network/Http';
import { ServerMsg } from '#game/network/ServerMsg';

export class ArenaTroopView extends DefenceScreen {
  onOpen() {
    this.editor.changeEvent = EventConst.CHANGE_ARENA_SAVE_TROOP;
    const troop = ownTroop(Data.ArenaSaveTroop[0] ? Data.ArenaSaveTroop : Data.HeroData.troop);
    const petId = Data.ArenaData.defendPet?.[1];
    this.edit(new Teams([troop], { ...emptyPetTroop(), 1: (petId && codesOf(petId)[0]) || 0 }));
  }

  override onClickSave() {
    playClickSound();
    const [troop, pets] = [[...this.teams.troop], this.teams.petIds];
    if (troop.includes(0)) return Toast.show(i18n.t('HERO_BUFF_296'));
    const onSaved = () => {
      Toast.show(i18n.t('HERO_BUFF_297'));
      Data.ArenaSaveTroop = troop;
      Object.assign(Data.ArenaData, { defendTroop: troop, defendPet: pets });
      if (this.isOpen) this.close();
      EventCenter.dispatchEvent(EventConst.REFRESH_ARENA_MAIN_VIEW, false);
    };
    const form = `troop=[${troop}]&pt=${JSON.stringify(pets)}` as const;
    Http._ins.postReq(ServerMsg.arena_save_troop, form, onSaved, undefined, { once: 'choice' });
  }
}
