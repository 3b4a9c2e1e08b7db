/** Shows before a match which teams will fight each other. The player can drag his own into another order. */
import { easing, type Label, type Node, type TouchEvent, tween } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import type { PlayerHeadItem } from '#game/common/cells';
import { shortName } from '#game/common/players';
import { Data } from '#game/data/Data';
import type { PinnacleChallenge } from '#game/data/records';
import { ClosableView } from '#game/module/ClosableView';
import { playClickSound } from '#game/module/clickSound';
import type { TeamSlots } from './TeamCards';
import { TEAMS } from './teams';

declare module '#game/module/ViewType' {
  interface ViewData {
    PvpFightPreView: { enemyData: PinnacleChallenge };
  }
}

const FAINT = 100;

export class PvpFightPreView extends ClosableView<{ enemyData: PinnacleChallenge }> {
  mineHead!: PlayerHeadItem;
  otherHead!: PlayerHeadItem;
  mineName!: Label;
  otherName!: Label;
  mineHeroes: TeamSlots[] = [];
  otherHeroes: TeamSlots[] = [];
  /** The player's panels, by team, and the places for them, by round. */
  listBg: Node[] = [];
  listBgParent: Node[] = [];

  /** The team that stands in each place. */
  #order = [...TEAMS];

  onLoad() {
    this.listBg.forEach((panel, team) => {
      panel.on('touchstart', () => this.lift(panel));
      panel.on('touchmove', (touch: TouchEvent) => this.dragPanel(panel, touch));
      panel.on('touchend', () => this.drop(team));
      panel.on('touchcancel', () => this.arrange());
    });
  }

  onOpen() {
    const { enemyPlayer, enemyTeam } = this.data.enemyData;
    const [{ name, headImg }, { level }, [{ teamLevel }]] = [Data.PlayerData, Data.TeamData, enemyTeam];
    this.mineHead.data = { head: headImg, level };
    this.mineName.string = shortName(name);
    this.otherHead.data = { head: enemyPlayer.headImg, level: teamLevel };
    this.otherName.string = shortName(enemyPlayer.name);
    for (const team of TEAMS) {
      this.mineHeroes[team].showTroop(Data.PvpFightTeamTroop[team], Data.HeroData.heroes, level);
      this.otherHeroes[team].showTroop(enemyTeam[team].troop, enemyTeam[team].heroes, teamLevel);
    }
  }

  onClickSave() {
    playClickSound();
    const troops = Data.PvpFightTeamTroop;
    // The list itself is changed, since the fight screen edits the same one.
    troops.splice(0, troops.length, ...this.#order.map((team) => troops[team]));
    EventCenter.dispatchEvent(EventConst.PVP_FIGHT_CHANGE_ORDER);
    this.close();
  }

  private lift(taken: Node) {
    taken.stopTweens();
    for (const panel of this.listBg) {
      panel.opacity = panel === taken ? 255 : FAINT;
      panel.zIndex = Number(panel === taken);
    }
  }

  private dragPanel(panel: Node, { delta }: TouchEvent) {
    panel.setPosition(panel.x + delta.x, panel.y + delta.y);
  }

  /** Lets a dragged panel change places with the nearest one, if they overlap. Otherwise it goes back. */
  private drop(team: number) {
    const { x, y, width, height } = this.listBg[team];
    const [nearest] = this.listBgParent.toSorted((a, b) => Math.abs(a.y - y) - Math.abs(b.y - y));
    if (Math.abs(nearest.x - x) < width && Math.abs(nearest.y - y) < height) {
      const order = this.#order;
      const [from, to] = [order.indexOf(team), this.listBgParent.indexOf(nearest)];
      [order[from], order[to]] = [order[to], order[from]];
    }
    this.arrange();
  }

  private arrange() {
    this.#order.forEach((team, place) => {
      const [panel, { x, y }] = [this.listBg[team], this.listBgParent[place]];
      panel.stopTweens();
      tween(panel).set({ opacity: 255 }).to(0.15, { x, y }, easing.quadOut).start();
    });
  }
}
