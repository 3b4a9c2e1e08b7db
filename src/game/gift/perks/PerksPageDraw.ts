/** The Carnival: some free summons a day, until the last day of its table. */
import type { Label, Node } from '#engine';
import { isFunctionUnlock } from '#game/common/utils/unlocks';
import { Data } from '#game/data/Data';
import { getWelfareDrawCnt, getWelfareDrawData, getWelfareDrawMax } from '#game/data/lookups/events';
import { updateData } from '#game/data/merge';
import { rewards } from '#game/data/shapes';
import { i18n } from '#game/i18n/i18n';
import { i18nUtil, write } from '#game/i18n/i18nUtil';
import type { BaseList } from '#game/module/BaseList';
import { playClickSound } from '#game/module/clickSound';
import { LayerType } from '#game/module/LayerType';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { expecting } from '#game/network/expecting';
import { Http } from '#game/network/Http';
import { ServerMsg } from '#game/network/ServerMsg';
import type { DayButtonLook } from './DayButton';
import { HubPage } from './HubPage';
import { type DayEntry, dayEntries } from './PerksPageDrawItem';

const entries = () => dayEntries(Data.welfareDrawsConfig, Data.PerksData.drawInfo);

export class PerksPageDraw extends HubPage {
  list!: BaseList<DayEntry>;
  total!: Label;
  progress!: Label;
  unlockTip!: Label;
  unlockPlate!: Node;
  button!: DayButtonLook;

  onClickBtnGot() {
    playClickSound();
    const onDrawn = expecting({ rewards }, (answer) => {
      updateData(answer);
      const drawn = { rewards: answer.rewards, isFree: true, isTen: false, extraRewards: {} };
      UIView._ins.showView(ViewType.ShopHeroGetView, LayerType.uiLayer, drawn);
    });
    Http._ins.postReq(ServerMsg.welfare_draw, '', onDrawn, undefined, { once: true });
  }

  protected build() {
    this.list.setDataProvider(entries());
    this.list.scrollToIndex(Data.PerksData.drawInfo.Day);
    this.updateInfo();
  }

  protected refresh() {
    this.list.refreshItems(entries());
    this.updateInfo();
  }

  private updateInfo() {
    const { Day, TodayGot } = Data.PerksData.drawInfo;
    const row = getWelfareDrawData(TodayGot ? Day : Day + 1);
    this.unlockPlate.active = row !== undefined && !isFunctionUnlock(row.claimCondition, row.claimNum);
    i18nUtil.t(this.unlockTip, 'JC_FL_21', { 1: `<color=#FB5C5C>${row?.claimNum}</color>` });
    const max = getWelfareDrawMax();
    this.total.string = String(max);
    write(this.progress, () => `${i18n.t('JC_FL_8')}${getWelfareDrawCnt(Day)}/${max}`);
    const afterClaim = row ? 'JC_FL_5' : 'MINING_TIPS36';
    this.button.show(!TodayGot, TodayGot ? afterClaim : 'COMMON_GET');
  }
}
