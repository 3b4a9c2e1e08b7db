/** A mode's tile in a hub: its lock, its time and its rewards. A tap opens the mode. */
import { Component, type Label, type Node } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { markVisited, tileOf, visitMarkOf } from '#game/common/modes';
import { getActiveUnlockKey, getActiveUnlockValue, isFunctionUnlock } from '#game/common/utils/unlocks';
import { ACTIVITY_UUID } from '#game/data/Const';
import { getActivityCfgByUUId, getBarrierCfgByMap } from '#game/data/lookups/campaign';
import { UnlockKind } from '#game/data/tables';
import { i18n } from '#game/i18n/i18n';
import { i18nUtil, write } from '#game/i18n/i18nUtil';
import type { BaseContent } from '#game/module/BaseContent';
import { playClickSound } from '#game/module/clickSound';
import { Toast } from '#game/module/Toast';
import { RequestLock } from '#game/network/RequestLock';
import type { TowerStrip } from './TowerStrip';
import { secondsUntilOpening, timeTextOf } from './timeText';

const TICKS = [EventConst.UPDATE_AYBSS_REMAIN, EventConst.UPDATE_ARENA_REMAIN, EventConst.UPDATE_FUNC_ONOP_CD];

export class ActivityItem extends Component {
  functionNum = ACTIVITY_UUID.TOWER;
  /** The part of the tile that turns grey behind the lock. */
  bgNode!: Node;
  lockNode!: Node;
  lockLab!: Label;
  timeLab!: Label;
  rwdLayout!: BaseContent;
  redNode!: Node;
  towerNode?: TowerStrip;

  private readonly request = new RequestLock({ opensPage: true, asker: this });

  override onLoad() {
    this.rwdLayout.setData(this.row?.icon ?? []);
  }

  override onEnable() {
    for (const tick of TICKS) EventCenter.onEvent(tick, this.updateTime, this);
  }

  override onDisable() {
    EventCenter.offOwner(this);
  }

  updateItem() {
    const { row } = this;
    const isLocked = !this.isUnlock();
    this.lockNode.active = this.bgNode.grey = isLocked;
    const hint = row && getActiveUnlockKey(row.unlockingCondition);
    if (hint) i18nUtil.t(this.lockLab, hint, getActiveUnlockValue(row.unlockingCondition, row.unlockingNum));
    this.towerNode?.redraw();
    this.updateTime();
  }

  isUnlock() {
    const { row } = this;
    if (visitMarkOf(this.functionNum)) return true;
    if (!row) return false;
    const { unlockingCondition: kind, unlockingNum } = row;
    if (kind !== UnlockKind.StagePassed) return isFunctionUnlock(kind, unlockingNum);
    const stage = getBarrierCfgByMap(unlockingNum[0], unlockingNum[1], 1);
    return stage ? isFunctionUnlock(kind, stage.id) : false;
  }

  onClickItem() {
    if (this.request.locked) return;
    playClickSound();
    const uuid = this.functionNum;
    if (!this.isUnlock() || secondsUntilOpening(uuid) > 0) return Toast.show(i18n.t('HERO_BUFF_360'));
    const tile = tileOf(uuid);
    tile?.open(this.request);
    if (!tile?.marksVisitItself) markVisited(uuid);
  }

  private get row() {
    return getActivityCfgByUUId(this.functionNum);
  }

  private updateTime() {
    write(this.timeLab, () => timeTextOf(this.functionNum));
  }
}
