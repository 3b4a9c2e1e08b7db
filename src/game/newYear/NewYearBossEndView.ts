/** The chest of a beaten boss. The player has to open it: the board waits for `NY_BOSS_GOT_REWARD`. */
import { easing, type Label, type Node, tween } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { rewardDataToList } from '#game/common/utils/rewardLists';
import { getNYBossLevelInfo } from '#game/data/lookups/newYear';
import { updateData } from '#game/data/merge';
import type { Rewards } from '#game/data/records';
import { rewards } from '#game/data/shapes';
import { i18nUtil } from '#game/i18n/i18nUtil';
import type { BaseContent } from '#game/module/BaseContent';
import { BaseView } from '#game/module/BaseView';
import { playClickSound } from '#game/module/clickSound';
import { SoundType } from '#game/module/SoundType';
import { showRewardCommon } from '#game/module/services/rewardPopups';
import { expecting } from '#game/network/expecting';
import { RequestLock } from '#game/network/RequestLock';
import { ServerMsg } from '#game/network/ServerMsg';
import { playSound, popIn } from './boss/motions';
import { fetchBoard } from './boss/record';

interface ChestData {
  level: number;
  /** The rewards, if the board has already claimed and stored them. Absent if its request failed. */
  endData?: { rewards: Rewards };
}

declare module '#game/module/ViewType' {
  interface ViewData {
    NewYearBossEndView: ChestData;
  }
}

export class NewYearBossEndView extends BaseView<ChestData> {
  chest!: Node;
  TitleLab!: Label;
  RwdList!: BaseContent;
  BtnGot!: Node;

  readonly #claiming = new RequestLock();

  onOpen() {
    const row = getNYBossLevelInfo(this.data.level);
    if (!row) return this.finish();
    i18nUtil.t(this.TitleLab, 'CJ_HD21', { 1: this.data.level });
    this.RwdList.setData(rewardDataToList(row.rewardType, row.rewardNum));
    for (const [index, { node }] of this.RwdList._items.entries()) {
      tween(Object.assign(node, { opacity: 0, scale: 0.3 }))
        .delay(0.23 + 0.1 * index)
        .to(0.1, { opacity: 255, scale: 1 }, easing.backOut)
        .start();
    }
    this.dropChest();
    playSound(SoundType.ny_boss_end);
  }

  onClickBtnGot() {
    if (this.#claiming.locked) return;
    playClickSound();
    const { endData } = this.data;
    const finish = () => this.finish();
    if (endData) {
      fetchBoard(this.#claiming, finish, finish);
      return showRewardCommon(endData.rewards, true);
    }
    const onChest = expecting({ rewards }, (answer) => {
      updateData(answer);
      showRewardCommon(answer.rewards, true);
      finish();
    });
    // After a refusal the board is fetched: the next try would be refused too, and the screen has no other exit.
    const onFailed = (refusal?: unknown) => refusal && fetchBoard(this.#claiming, finish, finish);
    this.#claiming.postReq(ServerMsg.beast_got_reward, '', onChest, onFailed);
  }

  private dropChest() {
    this.BtnGot.scale = 0;
    tween(Object.assign(this.chest, { y: 700 }))
      .to(0.3, { y: 0 }, easing.quadIn)
      .to(0.08, { scaleX: 1.2, scaleY: 0.76 })
      .to(0.3, { scaleX: 1, scaleY: 1 }, easing.backOut)
      .call(() => popIn(this.BtnGot, 0.3).start())
      .start();
  }

  private finish() {
    this.close();
    EventCenter.dispatchEvent(EventConst.NY_BOSS_GOT_REWARD);
  }
}
