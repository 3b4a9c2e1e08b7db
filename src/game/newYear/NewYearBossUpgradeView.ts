/** Enhances one of the three bombs for drawings. The server chooses which. */
import type { Label, Node } from '#engine';
import { confirmPricesAreCurrent } from '#game/common/spending';
import { getNYEventItemObj } from '#game/common/utils/boardCell';
import { type Candy, color } from '#game/common/widgets';
import { updateData } from '#game/data/merge';
import { text } from '#game/data/shapes';
import { i18nUtil } from '#game/i18n/i18nUtil';
import type { BaseContent } from '#game/module/BaseContent';
import { ClosableView } from '#game/module/ClosableView';
import { playClickSound } from '#game/module/clickSound';
import { SoundType } from '#game/module/SoundType';
import { expecting } from '#game/network/expecting';
import { RequestLock } from '#game/network/RequestLock';
import { ServerMsg } from '#game/network/ServerMsg';
import { playSound, popIn } from './boss/motions';
import { NewYearBossUpgradeItem } from './boss/NewYearBossUpgradeItem';
import { attackProps, beastInfo, nextUpgrade } from './boss/record';
import type { UpgradeWheel } from './boss/UpgradeWheel';

const RESULT_READ_SECONDS = 0.4;

export class NewYearBossUpgradeView extends ClosableView {
  List!: BaseContent;
  BtnUpgrade!: Candy;
  BtnUpgradeLab!: Label;
  UpgradeRed!: Node;
  HasLab!: Label;
  NeedLab!: Label;
  /** The layer with the wheel and its result. */
  UpgradeNode!: Node;
  wheel!: UpgradeWheel;
  UpgradeLab!: Node;
  /** The result, with the old and the new value of each line. */
  UpgradeAnim!: Node;
  levels!: Label[];
  damages!: Label[];
  CloseAnim!: Node;

  #rollIdx = 0;
  readonly #upgrading = new RequestLock();

  onOpen() {
    this.List.setData(attackProps().map((_type) => ({ _type })));
    this.updateDrawing();
  }

  registerEvent() {
    // An enhancement may have been asked for before this page was closed and opened anew.
    this.follow(['beastInfo'], this.finish);
  }

  onClickBtnUpgrade() {
    if (this.#upgrading.locked || this.UpgradeNode.active) return;
    playClickSound();
    if (!confirmPricesAreCurrent()) return;
    // The old values are read before the request: records that are merged ahead of the answer may already have the new
    // level.
    const before = new Map(attackProps().map((kind) => [kind, getNYEventItemObj(kind)]));
    const onUpgraded = expecting({ propType: text }, (answer) => {
      // First the wheel: as long as it turns, the list is not redrawn.
      if (this.isOpen) this.roll(answer.propType);
      updateData(answer);
      if (!this.isOpen) return;
      const now = getNYEventItemObj(answer.propType);
      for (const [index, { lvl, damage }] of [before.get(answer.propType) ?? now, now].entries()) {
        this.levels[index].string = String(lvl);
        this.damages[index].string = damage.join('~');
      }
      this.updateDrawing();
    });
    this.#upgrading.postReq(ServerMsg.beast_prop_upgrade, '', onUpgraded);
  }

  onClickCloseAnim() {
    this.UpgradeNode.active = false;
    const item = this.List._items[this.#rollIdx];
    if (item instanceof NewYearBossUpgradeItem) item.actLevelUp(() => this.finish());
  }

  private roll(kind: string) {
    this.#rollIdx = Math.max(0, attackProps().indexOf(kind));
    if (this.List._items.length === 0) return this.finish();
    for (const shown of [this.UpgradeNode, this.UpgradeLab]) shown.active = true;
    for (const hidden of [this.UpgradeAnim, this.CloseAnim]) hidden.active = false;
    this.wheel.roll(kind, () => {
      playSound(SoundType.hero_lv_up);
      this.UpgradeLab.active = false;
      popIn(this.UpgradeAnim, 0.25).start();
      this.scheduleOnce(() => Object.assign(this.CloseAnim, { active: true }), RESULT_READ_SECONDS);
    });
  }

  /** Redraws the list, unless the next wheel is already turning: the list would tell its result. */
  private finish() {
    if (!this.UpgradeNode.active) this.onOpen();
  }

  private updateDrawing() {
    const { isAllMax, price, isPossible } = nextUpgrade();
    const { drawing } = beastInfo();
    this.BtnUpgrade.paint = isAllMax ? 'grey' : 'yellow';
    i18nUtil.t(this.BtnUpgradeLab, isAllMax ? 'COMMON_LV_MAX' : 'HERO_XINXI_44');
    this.UpgradeRed.active = isPossible;
    this.HasLab.string = String(drawing);
    this.HasLab.color = drawing < price ? color.lack : color.white;
    this.NeedLab.string = `/${price}`;
  }
}
