/** The guard who stands on a floor until it is cleared. */
import { Component, type Skeleton, tween } from '#engine';
import { showHero } from '#game/common/widgets';
import { Data } from '#game/data/Data';
import { anyHero, getHeroInfoById } from '#game/data/lookups/heroes';
import { ABYSS_FLOORS } from '#game/data/tables';
import { afterKeptReports } from '#game/fight/requests/sendKeptReports';
import { playClickSound } from '#game/module/clickSound';
import { LayerType } from '#game/module/LayerType';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { expecting } from '#game/network/expecting';
import { RequestLock } from '#game/network/RequestLock';
import { ServerMsg } from '#game/network/ServerMsg';
import { FLOOR } from '../floor';
import { clearedFloors, floorRow } from '../round';

export class AbyssMapItem extends Component {
  levelNum = 1;
  figure!: Skeleton;

  /** The id of the first enemy that the server has shown for this floor. */
  private leader = 0;
  private readonly request = new RequestLock({ opensPage: true, asker: this });

  override onLoad() {
    if (this.levelNum !== ABYSS_FLOORS) return;
    const { y } = this.node;
    tween(this.node)
      .to(0.3, { y: y + 10 })
      .to(0.3, { y })
      .repeatForever()
      .start();
  }

  /** How high the guard's head is above its feet. */
  get headHeight() {
    return (getHeroInfoById(this.guard)?.heroHeight ?? 0) * this.figure.node.scaleY;
  }

  updateUI() {
    this.node.active = clearedFloors() < this.levelNum;
    if (this.node.active) showHero(this.figure, this.guard);
  }

  onClickItem() {
    playClickSound();
    // A fight that the server has not heard of may have cleared this floor, or left wounds on it.
    afterKeptReports(() => this.fetchFloor());
  }

  private fetchFloor() {
    if (this.levelNum !== Data.AbyssData.abyssId) return;
    const onFloor = expecting(FLOOR, (floor) => {
      this.leader = floor.enemyHeroes.heroes[0]?.uuid ?? 0;
      this.updateUI();
      UIView._ins.showView(ViewType.AbyssBarrierView, LayerType.uiLayer, floor);
    });
    this.request.postReq(ServerMsg.abyss_fight_show, `id=${this.levelNum}`, onFloor);
  }

  private get guard() {
    return floorRow(this.levelNum)?.guard || this.leader || anyHero(this.levelNum);
  }
}
