/** All heroes with the health that they have left in this round. */
import { ref, type ScrollView } from '#engine';
import { FIGHTER_CARD } from '#game/common/cells';
import { listedHeroes } from '#game/common/heroFilter/heroOrder';
import { Box, popOneByOne } from '#game/common/widgets';
import { Data } from '#game/data/Data';
import type { CountById } from '#game/data/records';
import { BarrierHeroItem, HeroCell } from '#game/fight/troop/BarrierHeroItem';
import { ClosableView } from '#game/module/ClosableView';
import { playClickSound } from '#game/module/clickSound';
import { LayerType } from '#game/module/LayerType';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { fetchRound } from './round';
import { standingOf } from './wounds';

declare module '#game/module/ViewType' {
  interface ViewData {
    AbyssHeroView: { blood: CountById };
  }
}

const FIRST_TAB = 1;

export class AbyssHeroView extends ClosableView<{ blood: CountById }> {
  scroll!: ScrollView;

  readonly #cells: BarrierHeroItem[] = [];

  onOpen() {
    this.show(this.data.blood);
    this.scroll.scrollToTop();
    popOneByOne(
      this.#cells.map(({ node }) => node),
      { apart: 0.03 },
    );
  }

  registerEvent() {
    this.follow(['abyss'], () => this.show(Data.AbyssData.blood));
    this.follow(['heroes'], () => fetchRound());
  }

  onClickJump() {
    this.onClickClose();
    UIView._ins.showView(ViewType.AbyssShopView, LayerType.uiLayer, { select: FIRST_TAB });
  }

  private show(blood: CountById) {
    listedHeroes({ by: 'campsite', value: 0 }).forEach((hero, place) => {
      const cell = this.#cells[place] ?? this.addCell();
      const standing = standingOf(hero, blood);
      cell.show(hero, { ...standing, hasPreview: true });
      cell.onTap = standing.barred?.onTap ?? playClickSound;
    });
  }

  /** Each cell pops in inside a box of fixed size, so the grid can lay them out at once. */
  private addCell() {
    const item = ref(BarrierHeroItem);
    this.scroll.content.addChild(
      <Box {...FIGHTER_CARD}>
        <HeroCell item={item} onTap={undefined} />
      </Box>,
    );
    this.#cells.push(item.value);
    return item.value;
  }
}
