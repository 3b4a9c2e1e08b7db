/** The ranking of a race, with the reward that each place will get by mail. */
import type { Label, Node } from '#engine';
import { EventConst } from '#game/base/EventConst';
import type { PayloadOf } from '#game/base/EventPayloads';
import type { ChestTipBox } from '#game/common/cells';
import { rewardDataToList } from '#game/common/utils/rewardLists';
import type { RankedPlayer } from '#game/data/records';
import { amount, fits, listOf, text } from '#game/data/shapes';
import type { RaceName } from '#game/data/tables';
import { i18nUtil } from '#game/i18n/i18nUtil';
import type { BaseList } from '#game/module/BaseList';
import { BaseView } from '#game/module/BaseView';
import { playClickSound } from '#game/module/clickSound';
import { actTip } from '#game/module/effects/motions';
import type { NewZoneRankRwdItem, Racer } from './NewZoneRankRwdItem';
import { ROW_INTERVAL } from './subEvents';

interface RaceRanking {
  _type: RaceName;
  list: RankedPlayer[];
  myRank?: RankedPlayer;
}

declare module '#game/module/ViewType' {
  interface ViewData {
    NewZoneRankView: RaceRanking;
  }
}

const TITLES = { grandThrough: 'SD_HD_2', grandThrone: 'SD_HD_3', grandPower: 'SD_HD_4' };
/** The distance from the middle of a chest to the point of its tip. */
const TIP_RISE = 30;

export class NewZoneRankView extends BaseView<RaceRanking> {
  list!: BaseList<Racer>;
  ownRow!: NewZoneRankRwdItem;
  title!: Label;
  emptyHint!: Node;
  tip!: ChestTipBox;
  /** Takes the tap that closes the tip. */
  tipCover!: Node;

  onOpen() {
    const { _type, list, myRank } = this.data;
    i18nUtil.t(this.title, TITLES[_type]);
    this.emptyHint.active = list.length === 0;
    const racers = list.map((entry) => ({ ...entry, _type }));
    this.list.setDataProviderDelay(racers, false, ROW_INTERVAL);
    this.ownRow.node.active = Boolean(myRank);
    if (myRank) this.ownRow.data = { ...myRank, _type };
  }

  registerEvent() {
    this.listen(EventConst.CORPS_CLICK_HELP_BOX_TIP, this.showTip);
  }

  onClickClose() {
    this.close();
  }

  onClickBtnCloseRwdTip() {
    playClickSound();
    this.tipCover.active = false;
    actTip(this.tip.node, false);
  }

  private showTip(chest: PayloadOf<'CORPS_CLICK_HELP_BOX_TIP'>) {
    if (!('rewardType' in chest) || !fits(listOf(text), chest.rewardType) || !fits(listOf(amount), chest.rewardNum))
      return;
    const { x, y } = chest.worldPos;
    this.tip.showAt({ x, y: y + TIP_RISE }, rewardDataToList(chest.rewardType, chest.rewardNum));
    this.tipCover.active = true;
    actTip(this.tip.node);
  }
}
