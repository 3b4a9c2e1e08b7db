/** Up to five stars around the node's middle; their picture tells the tier. */
import { Component, type Sprite, watch } from '#engine';
import { formatShowStarCnt } from '#game/i18n/numberFormat';
import { getHeroStar } from '../../utils/assetPaths';

export class StarRow extends Component {
  count = 0;
  /** The least number of places. Those without a star are drawn empty. */
  of = 0;

  step = 0;
  stars: Sprite[] = [];

  override onAttach() {
    watch<StarRow>(this, ['count', 'of'], () => this.refresh());
    this.refresh();
  }

  private refresh() {
    const lit = Math.min(formatShowStarCnt(this.count) + 1, this.stars.length);
    const shown = Math.max(lit, this.of);
    this.stars.forEach((star, i) => {
      star.node.active = i < shown;
      star.node.x = (i - (shown - 1) / 2) * this.step;
      if (i < shown) star.path = i < lit ? getHeroStar(this.count) : 'images/kit/star-empty';
    });
  }
}
