/** What the player takes from a choice box: a count for each choice, together no more than there are boxes. */
import { Component, clamp, type Label, type Sprite } from '#engine';
import { getGoodsPropInfoByType } from '#game/data/lookups/goods';
import type { BaseList } from '#game/module/BaseList';
import { getRwdPath } from '../utils/goodsPictures';
import { rewardDataToList } from '../utils/rewardLists';
import type { Candy } from '../widgets';
import type { ChoiceEntry } from './BagExchangeItem';

export class BoxChoices extends Component {
  exchangeBaseList!: BaseList<ChoiceEntry>;
  exchangeLab!: Label;
  exchangeIcon!: Sprite;
  button!: Candy;

  #choices: ChoiceEntry[] = [];
  #most = 0;

  /** How many of each choice are taken, in the order of the box's row. */
  get counts() {
    return this.#choices.map(({ _gotCnt }) => _gotCnt);
  }

  get total() {
    return this.counts.reduce((sum, count) => sum + count, 0);
  }

  /** Keeps what is taken, if there are still enough boxes for it. */
  show(key: string, most: number) {
    const box = getGoodsPropInfoByType(key);
    const kept = this.total <= most ? this.counts : [];
    this.#most = most;
    this.#choices = rewardDataToList(box?.boxGoods, box?.basicsNum).map((one, i) => ({
      ...one,
      _gotCnt: kept[i] ?? 0,
    }));
    this.exchangeIcon.path = getRwdPath(key);
    this.exchangeBaseList.setDataProvider([...this.#choices]);
    this.showTotal();
  }

  clear() {
    this.#choices = [];
  }

  exchangeUpdateCnt(index: number, amount: number) {
    const choice = this.#choices[index];
    if (!choice) return;
    choice._gotCnt += clamp(amount, -choice._gotCnt, this.#most - this.total);
    this.exchangeBaseList.refreshItem(index, choice);
    this.showTotal();
  }

  private showTotal() {
    this.exchangeLab.string = `${this.total}/${this.#most}`;
    this.button.paint = this.total > 0 ? 'yellow' : 'grey';
  }
}
