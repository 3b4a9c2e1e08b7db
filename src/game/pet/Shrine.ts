/** The shrine's level with its bar and the button for the next level, for the pets' tab and the shrine's own page. */
import { Component, type Label, type Node } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { confirmPricesAreCurrent } from '#game/common/spending';
import { playEffect } from '#game/common/triumph/celebration';
import { Data } from '#game/data/Data';
import { updateData } from '#game/data/merge';
import { rewards } from '#game/data/shapes';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { playClickSound } from '#game/module/clickSound';
import { LayerType } from '#game/module/LayerType';
import type { MaskProgress } from '#game/module/MaskProgress';
import { SoundManager } from '#game/module/SoundManager';
import { SoundType } from '#game/module/SoundType';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { expecting } from '#game/network/expecting';
import { RequestLock } from '#game/network/RequestLock';
import { ServerMsg } from '#game/network/ServerMsg';

const BURST_SECONDS = 0.7;

export class Shrine extends Component {
  levels: Label[] = [];
  bar!: MaskProgress;
  expNode!: Node;
  expIcon!: Node;
  expLab!: Label;
  lvUpNode!: Node;
  /** Where the light rises at a new level. */
  burstNode!: Node;

  private readonly raising = new RequestLock({ blocksInput: true });

  redraw() {
    const { sLevel, sFull, sProgress } = Data.PetData;
    const [held, needed] = sProgress;
    for (const label of this.levels) i18nUtil.t(label, 'COMMON_LV', { 1: sLevel });
    this.lvUpNode.active = !sFull && held >= needed;
    this.expNode.active = !this.lvUpNode.active;
    this.expIcon.active = !sFull;
    this.expLab.string = sFull ? 'MAX' : `${held}/${needed}`;
    this.bar.Progress = sFull || held >= needed ? 1 : held / needed;
  }

  onClickLvUp() {
    playClickSound();
    if (!confirmPricesAreCurrent()) return;
    this.raising.postReq(
      ServerMsg.pets_sys_statue_levelUp,
      '',
      expecting({ rewards }, (answer) => {
        SoundManager._ins.playEffect(SoundType.hero_lv_up);
        updateData(answer);
        EventCenter.dispatchEvent(EventConst.PET_STATUE_LVUP);
        if (!this.isValid) return;
        const views = UIView._ins;
        views.clickBlock.raise(this);
        playEffect(this.burstNode, 'spine/effect/summon-light', { y: 0, scale: 1 });
        this.scheduleOnce(() => {
          views.clickBlock.lower(this);
          views.showView(ViewType.PetStatueLvUpView, LayerType.uiLayer, {
            lv: Data.PetData.sLevel,
            rewards: answer.rewards,
          });
        }, BURST_SECONDS);
      }),
    );
  }
}
