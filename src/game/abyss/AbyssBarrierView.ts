/** Shows a floor before the fight: its guards, with the health that they have left, and its rewards. */
import type { Label, Skeleton } from '#engine';
import type { LineupEntry, LineupRow } from '#game/common/cells';
import type { Scenery } from '#game/common/scenery/Scenery';
import { showHero } from '#game/common/widgets';
import { Data } from '#game/data/Data';
import { getHeroInfoById } from '#game/data/lookups/heroes';
import { i18nUtil } from '#game/i18n/i18nUtil';
import type { BaseContent } from '#game/module/BaseContent';
import { ClosableView } from '#game/module/ClosableView';
import { LayerType } from '#game/module/LayerType';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { lifeShare } from '#game/rules/abyss';
import type { Floor } from './floor';
import { currentLand, floorRow } from './round';

declare module '#game/module/ViewType' {
  interface ViewData {
    AbyssBarrierView: Floor;
  }
}

export class AbyssBarrierView extends ClosableView<Floor> {
  titleLab!: Label;
  smallBg!: Scenery;
  /** The guards, by their slot. */
  figures: Skeleton[] = [];
  lineup!: LineupRow;
  prizes!: BaseContent;

  onOpen() {
    const { abyssId } = Data.AbyssData;
    i18nUtil.t(this.titleLab, 'HERO_BUFF_65', { 1: abyssId });
    this.smallBg.place = currentLand();
    this.showGuards();
    const goods = (floorRow(abyssId)?.box ?? []).map((icon) => ({ icon, num: 0 }));
    this.prizes.setData([{ icon: 'gold', num: this.data.rewards.gold ?? 0 }, ...goods]);
  }

  onClickBattle() {
    const floor = this.data;
    this.onClickClose();
    UIView._ins.showView(ViewType.AbyssFightView, LayerType.uiLayer, floor);
  }

  private showGuards() {
    const guards = this.figures.map((_, slot) => this.guardIn(slot));
    this.lineup.show(guards);
    guards.forEach((guard, slot) => {
      this.lineup.places[slot].node.active = guard !== undefined;
      showHero(this.figures[slot], guard?.uuid ?? 0);
      this.figures[slot].node.grey = guard?.life === 0;
      this.figures[slot].timeScale = guard?.life === 0 ? 0 : 1;
    });
  }

  private guardIn(slot: number): LineupEntry | undefined {
    const { troop, heroes, teamLevel } = this.data.enemyHeroes;
    const guard = heroes.find(({ uuid }) => uuid === troop[slot]);
    const row = guard && getHeroInfoById(guard.uuid);
    if (!guard || !row) return;
    const { uuid, quality, heroType, campsite } = row;
    const { star, equip } = guard;
    return {
      uuid,
      quality,
      heroType,
      campsite,
      star,
      equip,
      level: teamLevel,
      life: lifeShare(guard, this.data.enemyBlood),
    };
  }
}
