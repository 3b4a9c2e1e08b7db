/** The ranking of a race, with the reward that each place will get by mail. */
import type { Label, Node } from '#engine';
import { EventConst } from '#game/base/EventConst';
import type { PayloadOf } from '#game/base/EventPayloads';
import type { GoodsTipBox } from '#game/common/cells/GoodsTip';
import { rewardDataToList } from '#game/common/utils/rewardLists';
import type { RankedPlayer } from '#game/data/records';
import type { RaceName } from '#game/data/tables';
import { i18nUtil } from '#game/i18n/i18nUtil';
import type { BaseList } from '#game/module/BaseList';
import { BaseView } from '#game/module/BaseView';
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

export class NewZoneRankView extends BaseView<RaceRanking> {
  list!: BaseList<Racer>;
  ownRow!: NewZoneRankRwdItem;
  title!: Label;
  emptyHint!: Node;
  tip!: GoodsTipBox;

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

  private showTip(chest: PayloadOf<'CORPS_CLICK_HELP_BOX_TIP'>) {
    if ('rewardType' in chest) this.tip.show(chest.worldPos, rewardDataToList(chest.rewardType, chest.rewardNum));
  }
}
