/** The player's group in the league: who goes up, who stays, who goes down. */
import type { Label, Node, Sprite } from '#engine';
import { EventConst } from '#game/base/EventConst';
import type { ChestTipBox } from '#game/common/cells';
import { GuidePersonAnim, type Narrator } from '#game/common/Narrator';
import { rewardDataToList } from '#game/common/utils/rewardLists';
import type { LeagueGroup } from '#game/data/records';
import { write } from '#game/i18n/i18nUtil';
import { formatTime } from '#game/i18n/timeFormat';
import { ClosableView } from '#game/module/ClosableView';
import { playClickSound } from '#game/module/clickSound';
import type { ExBaseList } from '#game/module/ExBaseList';
import { actTip } from '#game/module/effects/motions';
import { LayerType } from '#game/module/LayerType';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { divisionIcon, showDivision } from './boss/league';
import { type BandedPlayer, inBands } from './boss/NewYearBossRanksItem';
import { beastInfo } from './boss/record';

declare module '#game/module/ViewType' {
  interface ViewData {
    NewYearBossRanksView: LeagueGroup;
  }
}

const TIP_ABOVE = 50;

export class NewYearBossRanksView extends ClosableView<LeagueGroup> {
  RankList!: ExBaseList<BandedPlayer>;
  NullRank!: Node;
  IconNode!: Sprite;
  GradeLab!: Label;
  RemainLab!: Label;
  tip!: ChestTipBox;
  tipCloser!: Node;
  HelpInfo!: Node;
  assistant!: Narrator;

  onOpen() {
    this.HelpInfo.active = false;
    this.RankList.setDataProvider(inBands(this.data));
    this.NullRank.active = !this.data.list?.length;
    this.IconNode.path = divisionIcon(this.data.level);
    showDivision(this.GradeLab, this.data.level);
    this.showTime();
    this.schedule(this.showTime, 1);
  }

  registerEvent() {
    this.listen(EventConst.UPDATE_GIFT1, this.onOpen);
    this.listen(EventConst.CORPS_CLICK_HELP_BOX_TIP, (prize) => {
      if (!('rewardType' in prize)) return;
      const { x, y } = prize.worldPos;
      this.tip.showAt({ x, y: y + TIP_ABOVE }, rewardDataToList(prize.rewardType, prize.rewardNum));
      this.tipCloser.active = true;
    });
  }

  onClickBtnCloseRwdTip() {
    playClickSound();
    this.tip.hide();
    this.tipCloser.active = false;
  }

  onClickBtnRwd() {
    playClickSound();
    UIView._ins.showView(ViewType.NewYearBossRanksRwdView, LayerType.uiLayer, { level: this.data.maxLevel });
  }

  onClickBtnHelp() {
    playClickSound();
    this.HelpInfo.active = true;
    actTip(this.HelpInfo.getChildByName('effectNode'));
    void this.assistant.setAnimation(GuidePersonAnim.Default_2);
  }

  onClickBtnTipClose() {
    playClickSound();
    this.HelpInfo.active = false;
  }

  private showTime() {
    write(this.RemainLab, () => formatTime(beastInfo().ActivityRemainSecond * 1000, true));
  }
}
