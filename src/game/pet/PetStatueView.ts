/** The shrine. Its level is also the level of every pet, and it unlocks four abilities. */
import { easing, type Label, type Node, type Sprite, tween } from '#engine';
import { Data } from '#game/data/Data';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { getDesParamsObj } from '#game/i18n/numberFormat';
import { ClosableView } from '#game/module/ClosableView';
import { playClickSound } from '#game/module/clickSound';
import type { Shrine } from './Shrine';

const abilities = () => Data.petsStatueConfig.toSorted((a, b) => a.sort - b.sort);
const iconOf = ({ showIcon }: { showIcon: number }) => `images/pet/pet_skill_${showIcon}`;

export class PetStatueView extends ClosableView {
  shrine!: Shrine;
  /** The parts of the abilities, one of each for every ability. */
  tiles: Node[] = [];
  icons: Sprite[] = [];
  locks: Node[] = [];
  lockLevels: Label[] = [];
  unlocks: Node[] = [];

  closeInfo!: Node;
  /** The ability whose explanation is open. It lies above the shade. */
  chosen!: Node;
  chosenIcon!: Sprite;
  descNode!: Node;
  descIcon!: Sprite;
  descName!: Label;
  desc!: Label;

  onOpen() {
    this.redraw();
  }

  registerEvent() {
    this.follow(['petsSysInfo'], this.redraw);
  }

  onClickSkillDesc(_event: unknown, number: string) {
    playClickSound();
    const index = Number(number) - 1;
    const row = abilities()[index];
    this.closeInfo.active = true;
    this.chosen.x = this.tiles[index].x;
    for (const icon of [this.chosenIcon, this.descIcon]) icon.path = iconOf(row);
    i18nUtil.t(this.descName, row.name);
    i18nUtil.t(this.desc, row.describe, getDesParamsObj(row.describeNum));
    this.descNode.stopTweens();
    tween(Object.assign(this.descNode, { scale: 0 }))
      .to(0.3, { scale: 1 }, easing.backOut)
      .start();
  }

  onClickCloseTip() {
    playClickSound();
    this.descNode.stopTweens();
    const hide = () => Object.assign(this.closeInfo, { active: false });
    tween(this.descNode).to(0.3, { scale: 0 }, easing.sineIn).call(hide).start();
  }

  private redraw() {
    this.shrine.redraw();
    const rows = abilities();
    this.tiles.forEach((tile, index) => {
      const row = rows.at(index);
      tile.active = row !== undefined;
      if (!row) return;
      const isAwake = Data.PetData.sLevel >= row.unlockAbilityLevel;
      this.icons[index].path = iconOf(row);
      this.icons[index].node.opacity = isAwake ? 255 : 115;
      this.unlocks[index].active = isAwake;
      this.locks[index].active = !isAwake;
      i18nUtil.t(this.lockLevels[index], 'COMMON_LV', { 1: row.unlockAbilityLevel });
    });
  }
}
