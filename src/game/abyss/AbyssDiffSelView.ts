/** Chooses the mode of a new round: normal or nightmare. */
import { easing, type Label, type Node, tween } from '#engine';
import { EventConst } from '#game/base/EventConst';
import { Data } from '#game/data/Data';
import { AbyssMode } from '#game/data/tables';
import { i18n } from '#game/i18n/i18n';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { ClosableView } from '#game/module/ClosableView';
import { playClickSound } from '#game/module/clickSound';
import { LayerType } from '#game/module/LayerType';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { RequestLock } from '#game/network/RequestLock';
import { ServerMsg } from '#game/network/ServerMsg';
import { onRound } from './round';

const FIRST_SCALES = { cards: [0.8, 0.6], halo: 0.3 };

export class AbyssDiffSelView extends ClosableView {
  /** The cards of the normal and of the nightmare mode. */
  cards: Node[] = [];
  halos: Node[] = [];
  timeLab!: Label;

  private readonly request = new RequestLock({ blocksInput: true });

  onOpen() {
    this.showTime();
    for (const [index, card] of this.cards.entries()) enterCard(card, FIRST_SCALES.cards[index]);
    for (const halo of this.halos) {
      halo.stopTweens();
      halo.scale = FIRST_SCALES.halo;
      tween(halo).delay(0.1).to(0.4, { scale: 1 }, easing.backOut).start();
    }
  }

  registerEvent() {
    this.listen(EventConst.UPDATE_AYBSS_REMAIN, this.showTime);
    // The mode may have been set although its answer was lost.
    this.listen(EventConst.STATE_RESYNCED, this.enterIfChosen);
  }

  onClickNormal() {
    this.ask('HERO_BUFF_58', AbyssMode.Normal);
  }

  onClickDifficult() {
    this.ask('HERO_BUFF_59', AbyssMode.Nightmare);
  }

  private showTime() {
    const minutes = Math.floor(Data.AbyssData.valid / 60);
    i18nUtil.t(this.timeLab, 'HERO_BUFF_86', { 1: Math.floor(minutes / 60), 2: minutes % 60 });
  }

  private ask(question: string, mode: AbyssMode) {
    playClickSound();
    const onChosen = onRound(() => this.enterIfChosen());
    UIView._ins.showView(ViewType.CommonTipView, LayerType.uiLayer, {
      winType: 2,
      title: () => i18n.t('HERO_BUFF_51'),
      des: () => i18n.t(question),
      endFunc: () => this.request.postReq(ServerMsg.abyss_mode, `mode=${mode}`, onChosen),
    });
  }

  private enterIfChosen() {
    if (!this.isOpen || Data.AbyssData.hard === AbyssMode.None) return;
    this.close();
    UIView._ins.showView(ViewType.AbyssView, LayerType.uiLayer);
  }
}

function enterCard(card: Node, scale: number) {
  card.stopTweens();
  Object.assign(card, { scale, y: 0 });
  const float = () => tween(card).to(0.8, { y: 8 }).to(1.6, { y: -8 }).to(0.8, { y: 0 }).repeatForever().start();
  tween(card).delay(0.1).to(0.3, { scale: 1 }, easing.quartInOut).call(float).start();
}
