/** One section of the campaign: its enemies, its rewards, and the button that leads to the fight. */
import type { Label, Node } from '#engine';
import { EventConst } from '#game/base/EventConst';
import { type FighterItem, headRecord } from '#game/common/cells';
import { landOf } from '#game/common/scenery/places';
import type { Scenery } from '#game/common/scenery/Scenery';
import { type GoodsEntry, rewardDataToList } from '#game/common/utils/rewardLists';
import { popOneByOne } from '#game/common/widgets';
import { replacePrefix } from '#game/data/goodsKey';
import { i18nUtil } from '#game/i18n/i18nUtil';
import type { BaseContent } from '#game/module/BaseContent';
import { ClosableView } from '#game/module/ClosableView';
import { playClickSound } from '#game/module/clickSound';
import { currentPosition, isNewPlayer, runningTrack, wayForward } from './home/campaign';
import { challengeCurrentStage } from './home/stage/challenge';
import type { GoodsTip } from './home/stage/GoodsTip';
import type { StageTabs } from './home/stage/StageTabs';

/** The paper's height without stage tabs and button, and what each of them adds. */
export const PANEL_HEIGHT = { bare: 734, tabs: 34, button: 146 };
/** With this scale, five cards fit side by side. */
export const ENEMY_SCALE = 0.88;

interface SectionData {
  map: number;
  bigLv: number;
}

declare module '#game/module/ViewType' {
  interface ViewData {
    BarrierView: SectionData;
  }
}

export class BarrierView extends ClosableView<SectionData> {
  panel!: Node;
  /** Everything under the picture. It moves down for the stage tabs. */
  lower!: Node;
  titleLab!: Label;
  smallBg!: Scenery;
  tabs!: StageTabs;
  heroNodeArr: FighterItem[] = [];
  rewards!: BaseContent<GoodsEntry>;
  tipGoodInfo!: GoodsTip;
  battleBtn!: Node;
  hand!: Node;

  #stage = 1;

  onOpen() {
    const { map, bigLv } = this.data;
    const track = runningTrack();
    const here = currentPosition();
    i18nUtil.t(this.titleLab, track.title, { 1: `${map}-${bigLv}` });
    this.smallBg.place = landOf(track.stageRow(map, bigLv, 1)?.baseMap ?? 1);
    const isCurrent = map === here.map && bigLv === here.section;
    this.battleBtn.active = isCurrent && ['challenge', 'none'].includes(wayForward());
    this.hand.active &&= this.battleBtn.active;
    this.showStage(1);
    this.showRewards();

    const tabsRoom = this.tabs.node.active ? PANEL_HEIGHT.tabs : 0;
    this.lower.y = -tabsRoom;
    this.panel.height = PANEL_HEIGHT.bare + tabsRoom + (this.battleBtn.active ? PANEL_HEIGHT.button : 0);
  }

  onEffectComplete() {
    this.hand.active = this.battleBtn.active && isNewPlayer();
  }

  registerEvent() {
    this.listen(EventConst.CLICK_BARRIER_RWD, this.showTip);
    // While this dialog is open, the home screen may report a win that was kept on the device.
    this.listen(EventConst.UPDATE_BARRIER, this.onOpen);
  }

  onClickSmallLv(_event: unknown, stage: string) {
    playClickSound();
    if (Number(stage) === this.#stage) return;
    this.showStage(Number(stage));
    popOneByOne(
      this.heroNodeArr.map(({ node }) => node),
      { scale: ENEMY_SCALE, apart: 0.04 },
    );
  }

  onClickBattle() {
    this.onClickClose();
    challengeCurrentStage();
  }

  onClickBtnCloseTip() {
    this.tipGoodInfo.hide();
  }

  private showStage(stage: number) {
    const { map, bigLv } = this.data;
    const row = runningTrack().stageRow(map, bigLv, stage);
    const equipment = row && [row.equipHero1, row.equipHero2, row.equipHero3, row.equipHero4, row.equipHero5];
    this.#stage = stage;
    this.tabs.show(runningTrack().stageCount(map, bigLv), stage);
    this.heroNodeArr.forEach((cell, slot) => {
      const id = row?.heroId[slot];
      const head = id && headRecord(id, { level: row.teamGrade, star: row.heroStar[slot], equip: equipment?.[slot] });
      cell.node.active = Boolean(head);
      if (head) cell.data = head;
    });
  }

  private showRewards() {
    const row = runningTrack().rewardRow(this.data.map, this.data.bigLv);
    this.rewards.setData(rewardDataToList(row?.rewardType, row?.rewardNum));
  }

  private showTip(goodsKey: string) {
    const cell = this.rewards._items.find(({ data }) => replacePrefix(data.icon) === goodsKey);
    if (cell) this.tipGoodInfo.showOver(cell.node, goodsKey);
  }
}
