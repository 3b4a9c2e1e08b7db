/** Shows the equipment slot that a new team level has opened for all heroes. */
import { easing, type Label, type Node, tween } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { Const } from '#game/data/Const';
import { Data } from '#game/data/Data';
import { Global } from '#game/data/Global';
import { getHeroDataById } from '#game/data/lookups/heroes';
import type { HeroEquip } from '#game/data/records';
import { BaseView } from '#game/module/BaseView';
import { playClickSound } from '#game/module/clickSound';
import { SoundManager } from '#game/module/SoundManager';
import { SoundType } from '#game/module/SoundType';
import { saveClientData } from '#game/network/clientData';
import { SlotStatus } from '#game/rules/equipment';
import { ownerOf } from './equipment/equipData';
import type { Piece } from './equipment/PieceCell';
import { flash, swell } from './flourishes';
import { EquipPointer } from './walkthroughs';

/** The answer to a level-up, which tells the gain in power; or a slot that was tapped, without a gain. */
type Activation = { pos: number; power: [before: number, after: number] } | { equipData: HeroEquip };

const RATTLE = [-7, 7, -9, 9, -11, 11, 0];
const RATTLE_SECONDS = 0.07;
const POP_IN_SECONDS = 0.45;
const FADE_SECONDS = 1;
/** The new piece has the frame of this level, which is golden. */
const GOLDEN = 10;

const isFirstTime = () => !Data.PlayerData.clientData[Const.UNLOCK_EQUIP_GUIDE];

declare module '#game/module/ViewType' {
  interface ViewData {
    HeroEquipActivationView: Activation;
  }
}

export class HeroEquipActivationView extends BaseView<Activation> {
  piece!: Piece;
  shine!: Node;
  row: Piece[] = [];
  ring!: Node;
  powerNode!: Node;
  oldPower!: Label;
  newPower!: Label;
  fingerSpot!: Node;
  closeHint!: Node;

  onOpen() {
    const { data } = this;
    SoundManager._ins.playEffect(SoundType.hero_lv_up);
    this.powerNode.active = 'power' in data;
    if ('power' in data) [this.oldPower.string, this.newPower.string] = data.power.map(String);
    this.showPieces(this.pos - 1);
    this.ring.x = this.row[this.pos - 1]?.node.x ?? 0;
    const rattle = tween(this.piece.node).delay(POP_IN_SECONDS);
    for (const angle of RATTLE) rattle.to(RATTLE_SECONDS, { angle });
    rattle.call(() => this.unlock()).start();
  }

  onClickClose() {
    if (!this.closeHint.active) return;
    playClickSound();
    this.close();
    if (!isFirstTime()) return;
    Global.EquipUnlockFinger = true;
    EventCenter.dispatchEvent(EventConst.UNLOCK_EQUIP_HERO_VIEW_FINGER);
    saveClientData(Const.UNLOCK_EQUIP_GUIDE, 1);
  }

  private get pos() {
    return 'pos' in this.data ? this.data.pos : this.data.equipData.pos;
  }

  /** Shows the equipment of the tapped hero, or of the troop's first. */
  private showPieces(open: number) {
    const { heroes, troop } = Data.HeroData;
    const heroId = 'equipData' in this.data ? ownerOf(this.data.equipData) : troop.find(Boolean);
    const { equip } = getHeroDataById(heroId ?? 0) ?? heroes[0];
    for (const [i, { uuid }] of equip.slice(0, this.row.length).entries()) {
      const isNew = i === this.pos - 1;
      const slot = { uuid, level: isNew ? GOLDEN : 0, status: i < open ? SlotStatus.Active : SlotStatus.Locked };
      this.row[i].show(slot, () => '');
      if (isNew) this.piece.show(slot, () => '');
    }
  }

  private unlock() {
    this.showPieces(this.pos);
    flash(this.shine);
    swell(this.piece.node);
    tween(this.powerNode, this.node)
      .to(FADE_SECONDS, { opacity: 255 }, easing.quadOut)
      .call(() => {
        this.closeHint.active = true;
        if (isFirstTime()) new EquipPointer().show(this.fingerSpot);
      })
      .start();
  }
}
