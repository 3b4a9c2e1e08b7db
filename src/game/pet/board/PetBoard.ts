/**
 * The board with sixteen places. A pet can be tapped, dragged to a free place, or dragged onto an equal pet to merge
 * with it.
 */
import { Component, type Node, type Point, type TouchEvent } from '#engine';
import { playEffect } from '#game/common/triumph/celebration';
import { Data } from '#game/data/Data';
import { updateData } from '#game/data/merge';
import type { Rewards } from '#game/data/records';
import { mark, optional, rewards } from '#game/data/shapes';
import { PET_GRADES } from '#game/data/tables';
import { i18n } from '#game/i18n/i18n';
import { LayerType } from '#game/module/LayerType';
import { SoundManager } from '#game/module/SoundManager';
import { SoundType } from '#game/module/SoundType';
import { Toast } from '#game/module/Toast';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { expecting } from '#game/network/expecting';
import { RequestLock } from '#game/network/RequestLock';
import { ServerMsg } from '#game/network/ServerMsg';
import type { TipPlate } from '../FadingTip';
import { rankOf } from '../PetSigns';
import { GROUND, homeOf, type PetPiece, PLACE } from './PetPiece';

/** A pet that is released within this distance of its place counts as tapped. */
const TAP_REACH = 15;
const HELD_ORDER = 99;
const EFFECTS = { success: 'spine/effect/confetti', failure: 'spine/effect/dust-puff' };

const isLocked = (place: number) => Data.PetData.lock[place] > 0;

export class PetBoard extends Component {
  pieces: PetPiece[] = [];
  /** The layer of the effects, above the pets. */
  effects!: Node;
  tip!: TipPlate;
  /** Called with what a merge has paid, and with its place in the world. */
  onMerged?: (paid: Rewards, at: Point) => void;

  private held?: PetPiece;
  private readonly moving = new RequestLock();

  override onLoad() {
    this.node.on('touchstart', this.pickUp, this);
    this.node.on('touchmove', this.carry, this);
    this.node.on('touchend', this.letGo, this);
    this.node.on('touchcancel', this.putBack, this);
  }

  override onDisable() {
    this.putBack();
  }

  /** Shows the pets of the store. A pet that is held, or whose merge is under way, stays as it is. */
  redraw() {
    if (this.moving.locked) return;
    for (const piece of this.pieces) {
      const petId = Data.PetData.pets[piece.place] ?? 0;
      if (piece !== this.held || petId !== piece.petId) piece.show(petId);
    }
  }

  newPet(place: number, petId: number, outcome: keyof typeof EFFECTS = 'success') {
    this.pieces[place].show(petId);
    this.pieces[place].popIn();
    const { x, y } = homeOf(place);
    playEffect(this.effects, EFFECTS[outcome], { x, y: y - GROUND, scale: outcome === 'success' ? 0.5 : 1.2 });
    if (outcome === 'failure') this.tip.show(i18n.t('CH_XT_8'));
  }

  private pickUp({ location }: TouchEvent) {
    const piece = this.pieceAt(this.node.toLocal(location));
    if (this.moving.locked || !piece?.petId) return;
    this.held = piece;
    piece.node.zIndex = HELD_ORDER;
    for (const other of this.pieces.filter((one) => one !== piece && one.petId)) {
      other.mark({ isUnfit: objectionTo(piece, other) !== undefined, isLocked: isLocked(other.place) });
    }
  }

  private carry({ location, startLocation }: TouchEvent) {
    if (!this.held) return;
    const { x, y } = homeOf(this.held.place);
    this.held.node.setPosition(x + location.x - startLocation.x, y + location.y - startLocation.y);
  }

  private letGo() {
    const { held } = this;
    if (!held) return;
    const home = homeOf(held.place);
    const target = this.pieceAt(held.node);
    if (Math.abs(held.node.x - home.x) <= TAP_REACH && Math.abs(held.node.y - home.y) <= TAP_REACH) {
      UIView._ins.showView(ViewType.PetInfoView, LayerType.uiLayer, { petId: held.petId, idx: held.place });
    } else if (target && target !== held) {
      const objection = target.petId ? objectionTo(held, target) : undefined;
      if (objection) Toast.show(i18n.t(objection));
      else this.send(held, target);
    }
    this.putBack();
  }

  private putBack() {
    this.held = undefined;
    for (const piece of this.pieces) piece.mark({ isUnfit: false, isLocked: false });
    this.redraw();
  }

  /**
   * Sends a move or a merge. The server has told beforehand how the next merge will end, so the result shows at once.
   * After a failure both pets go back.
   */
  private send(from: PetPiece, { place, petId }: PetPiece) {
    const isMerge = petId > 0;
    const foretold = isMerge ? Data.PetData.nextMerge?.[PET_GRADES[rankOf(petId) - 1]] : undefined;
    from.node.setPosition(homeOf(place).x, homeOf(place).y);
    if (foretold) {
      from.show(0);
      this.newPet(place, foretold.pid, foretold.s > 0 ? 'success' : 'failure');
    }
    const onAnswer = expecting({ success: optional(mark), rewards: optional(rewards) }, (answer) => {
      updateData(answer);
      if (isMerge) SoundManager._ins.playEffect(SoundType.pet_merge);
      if (!this.isValid) return;
      this.redraw();
      if (!isMerge) return;
      if (!foretold) this.newPet(place, Data.PetData.pets[place], answer.success ? 'success' : 'failure');
      this.onMerged?.(answer.rewards ?? {}, this.node.toWorld(homeOf(place)));
    });
    const body = `from=${from.place + 1}&to=${place + 1}` as const;
    this.moving.postReq(ServerMsg.pets_sys_merge_move, body, onAnswer, () => this.isValid && this.redraw());
  }

  private pieceAt({ x, y }: Point) {
    return this.pieces.find(({ place }) => {
      const home = homeOf(place);
      return Math.abs(x - home.x) <= PLACE.w / 2 && Math.abs(y - home.y) <= PLACE.h / 2;
    });
  }
}

/** The text that says why the two cannot be merged. */
function objectionTo(one: PetPiece, other: PetPiece) {
  if (isLocked(one.place) || isLocked(other.place)) return 'CH_XT_39';
  return rankOf(one.petId) === rankOf(other.petId) ? undefined : 'CH_XT_38';
}
