/** Every prize of the festivals' draw, how likely it is, and how many of the grand ones are left. */
import type { Label, Node } from '#engine';
import type { CommonRewardItem } from '#game/common/cells';
import { FestivalList } from '#game/common/festival/FestivalList';
import { color } from '#game/common/widgets';
import { Data } from '#game/data/Data';
import { type FestivalDrawRow, PrizeDisplay } from '#game/data/tables';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { BaseItem } from '#game/module/BaseItem';

export class DeggRateView extends FestivalList<FestivalDrawRow> {
  protected readonly table = Data.snowDrawsConfig;
}

export class DeggRateItem extends BaseItem<FestivalDrawRow> {
  reward!: CommonRewardItem;
  descLab!: Label;
  rateLab!: Label;
  remainLab!: Label;
  grand!: Node;

  onData() {
    const { id, icon, icon1, describe, rewardNum, display, limitTime } = this.data;
    const isGrand = display === PrizeDisplay.Grand;
    const left = limitTime - ((id === 1 ? Data.DEggData.big1 : Data.DEggData.big2) ?? 0);
    this.node.name = `rate${id}`;
    this.reward.data = { icon, num: 0 };
    i18nUtil.t(this.descLab, describe, { 1: rewardNum });
    this.descLab.node.y = isGrand ? 18 : 3;
    this.rateLab.string = icon1;
    this.grand.active = isGrand;
    this.remainLab.node.active = isGrand;
    i18nUtil.t(this.remainLab, 'christma_92', { 1: left });
    this.remainLab.color = left > 0 ? color.enough : color.tooLittle;
  }
}
