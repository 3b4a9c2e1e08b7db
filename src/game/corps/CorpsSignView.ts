/**
 * The day's sign-in: one turn of the wheel, which stops at the prize that the server has drawn. Without a turn it
 * cannot be closed.
 */
import { easing, type Label, type Node, tween } from '#engine';
import { announceGuild } from '#game/common/menu/guild';
import { Data } from '#game/data/Data';
import { getCorpsGetMedal, isHasCorps } from '#game/data/lookups/corps';
import { updateData } from '#game/data/merge';
import type { Rewards } from '#game/data/records';
import { amount, rewards } from '#game/data/shapes';
import { BaseView } from '#game/module/BaseView';
import { playClickSound } from '#game/module/clickSound';
import { showRewardCommon } from '#game/module/services/rewardPopups';
import { expecting } from '#game/network/expecting';
import { Http } from '#game/network/Http';
import { ServerMsg } from '#game/network/ServerMsg';
import type { CorpsBanner } from './Banner';
import { type CorpsSignRwdItem, SLOT_DEGREES } from './sign/CorpsSignRwdItem';

const SHOW_SECONDS = 0.6;
const REVEAL_SECONDS = 0.3;
/** In each group of four, the wheel's slots fade in one after another, `step` seconds apart. */
const SLOT_FADE = { step: 0.066, seconds: 0.165 };
const SPIN = { turns: 3, turnSeconds: 0.4, lastSeconds: 1.5 };

export class CorpsSignView extends BaseView {
  wheel!: Node;
  disk!: Node;
  pointer!: Node;
  banner!: CorpsBanner;
  slots: CorpsSignRwdItem[] = [];
  tip!: Node;
  medalLab!: Label;
  signButton!: Node;

  override onOpen() {
    const own = Data.CorpsData.corpsBasic;
    if (own) this.banner.show(own);
    this.medalLab.string = `+${getCorpsGetMedal('sign')}`;
    this.tip.opacity = 0;
    this.signButton.active = false;

    Object.assign(this.wheel, { scale: 0.3, angle: 120 });
    tween(this.wheel).to(SHOW_SECONDS, { scale: 1, angle: 0 }, easing.backOut).start();
    this.pointer.scale = 0;
    tween(this.pointer)
      .delay(SHOW_SECONDS / 2)
      .to(REVEAL_SECONDS, { scale: 1 }, easing.backOut)
      .start();
    this.slots.forEach((slot, place) => {
      const row = Data.corpsSignDrawsConfig.at(place);
      slot.node.opacity = 0;
      if (!row) return;
      slot.data = row;
      tween(slot.node)
        .delay(SLOT_FADE.step * ((place % 4) + 1))
        .to(SLOT_FADE.seconds, { opacity: 255 })
        .start();
    });
    this.scheduleOnce(this.reveal, SHOW_SECONDS);
  }

  /** If the request fails, the screen closes, and that lifts the block. */
  onClickBtnSign() {
    if (!isHasCorps()) return this.close();
    playClickSound();
    this.blockInput();
    const onDrawn = expecting({ corpsDrawId: amount, rewards }, (answer) => {
      updateData(answer);
      const slot = Data.corpsSignDrawsConfig.findIndex(({ id }) => id === answer.corpsDrawId);
      if (this.isOpen) this.spinTo(Math.max(0, slot), answer.rewards);
    });
    Http._ins.postReq(ServerMsg.corps_sign, '', onDrawn, () => this.isOpen && this.close());
  }

  private reveal() {
    tween(this.tip).to(REVEAL_SECONDS, { opacity: 255 }).start();
    Object.assign(this.signButton, { active: true, scale: 0 });
    tween(this.signButton).to(REVEAL_SECONDS, { scale: 1 }, easing.backOut).start();
  }

  private spinTo(slot: number, won: Rewards) {
    this.signButton.active = false;
    const spin = tween(this.disk);
    for (let turn = 0; turn < SPIN.turns; turn++) spin.to(SPIN.turnSeconds, { angle: -360 }).set({ angle: 0 });
    spin
      .to(SPIN.lastSeconds, { angle: SLOT_DEGREES * slot - 360 }, easing.quartOut)
      .call(() => {
        showRewardCommon(won, true, true, () => {
          if (this.isOpen) this.close();
          announceGuild();
        });
        this.unblockInput();
      })
      .start();
  }
}
