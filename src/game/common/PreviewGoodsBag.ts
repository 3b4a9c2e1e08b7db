/** A thing from the bag, to be used, exchanged or chosen from. */
import { clamp, type Label, type Node } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { Data } from '#game/data/Data';
import { getFragmentInfo, replacePrefix } from '#game/data/goodsKey';
import { getBagItemGoodsNum, getGoodsPropInfoByType } from '#game/data/lookups/goods';
import { updateData } from '#game/data/merge';
import type { BagRecord } from '#game/data/records';
import { rewards } from '#game/data/shapes';
import { i18n } from '#game/i18n/i18n';
import { i18nUtil, write } from '#game/i18n/i18nUtil';
import { ClosableView } from '#game/module/ClosableView';
import { playClickSound } from '#game/module/clickSound';
import { showRewardCommon } from '#game/module/services/rewardPopups';
import { Toast } from '#game/module/Toast';
import { expecting } from '#game/network/expecting';
import { RequestLock } from '#game/network/RequestLock';
import { ServerMsg } from '#game/network/ServerMsg';
import type { CommonRewardItem } from './cells';
import { CHOICE_CELL } from './previews/BagExchangeItem';
import type { BoxChoices } from './previews/BoxChoices';
import { goodsInfo } from './previews/goodsInfo';
import type { ItemSummary } from './previews/ItemSummary';
import type { Pieces } from './previews/PiecesBar';
import type { UseCount } from './previews/UseCounter';
import { confirmPricesAreCurrent } from './spending';
import type { Candy } from './widgets';

/** The paper's height with only the description, what bar and counter add, and its height around a box's choices. */
export const PANEL_HEIGHT = { bare: 424, bar: 50, counter: 268, aroundChoices: 446 };
/** More rows than `mostRows` scroll; the half row shows that they do. */
const CHOICES = { columns: 3, mostRows: 2.5 };

declare module '#game/module/ViewType' {
  interface ViewData {
    PreviewGoodsBag: BagRecord;
  }
}

export class PreviewGoodsBag extends ClosableView<BagRecord> {
  panel!: Node;
  title!: Label;

  normalNode!: Node;
  summary!: ItemSummary;
  pieces!: Pieces;
  usedNode!: Node;
  usedTitle!: Label;
  counter!: UseCount;
  usedBtn!: Candy;
  usedBtnLab!: Label;

  exchangeNode!: Node;
  boxIcon!: CommonRewardItem;
  boxName!: Label;
  exchangeDes!: Label;
  choices!: BoxChoices;

  private readonly request = new RequestLock();

  onOpen() {
    this.data.icon = replacePrefix(this.data.icon);
    const isBox = this.data.icon.includes('prop');
    i18nUtil.t(this.title, isBox ? 'HERO_BUFF_436' : 'GOODS_XINXI_2');
    this.normalNode.active = !isBox;
    this.exchangeNode.active = isBox;
    if (isBox) this.showBox();
    else this.showGoods();
  }

  registerEvent() {
    this.listen(EventConst.UPDATE_BAG_PREVIEW_GOODS_EXCHANGE, ({ index, cnt }) =>
      this.choices.exchangeUpdateCnt(index, cnt),
    );
    this.listen(EventConst.UPDATE_BAG_PREVIEW_GOODS, this.redraw);
    this.listen(EventConst.STATE_RESYNCED, this.forgetUsed);
    this.follow(['backpack'], this.followBag);
  }

  onClickBtnGot() {
    playClickSound();
    const { count } = this.counter;
    if (count > 0) this.send(ServerMsg.backpack_exchange, String(count), count);
    else if (this.isFragment) Toast.show(i18n.t('LIMIT_CARD'));
  }

  onClickBtnExchange() {
    playClickSound();
    const { total, counts } = this.choices;
    if (total > 0) this.send(ServerMsg.backpack_prop, `[${counts.join(',')}]`, total);
  }

  private get isFragment() {
    return getFragmentInfo(this.data.icon) !== undefined;
  }

  private showGoods() {
    const { data, isFragment } = this;
    const { _gotMax = 0, _isUsedItem, _isBag } = data;
    this.summary.show(data, () => goodsInfo(data.icon));
    const hasBar = _isBag && isFragment;
    this.pieces.node.active = hasBar;
    if (hasBar) this.pieces.show(data);

    const top = PANEL_HEIGHT.bare + (hasBar ? PANEL_HEIGHT.bar : 0);
    this.panel.height = top + (_isUsedItem ? PANEL_HEIGHT.counter : 0);
    this.usedNode.active = _isUsedItem;
    this.usedNode.y = -top;
    i18nUtil.t(this.usedTitle, isFragment ? 'HERO_BUFF_387' : 'HERO_BUFF_386');
    i18nUtil.t(this.usedBtnLab, isFragment ? 'HERO_BUFF_135' : 'HERO_USE');
    this.counter.limitTo(_gotMax);
    this.usedBtn.paint = _gotMax > 0 ? 'yellow' : 'grey';
  }

  private showBox() {
    const { icon, num, _gotMax = 0 } = this.data;
    this.boxIcon.data = { icon, num };
    write(this.boxName, () => goodsInfo(icon).name);
    write(this.exchangeDes, () => goodsInfo(icon).description);
    const count = getGoodsPropInfoByType(icon)?.boxGoods.length ?? 0;
    const rows = clamp(Math.ceil(count / CHOICES.columns), 1, CHOICES.mostRows);
    this.panel.height = PANEL_HEIGHT.aroundChoices + rows * CHOICE_CELL.h;
    this.choices.show(icon, _gotMax);
  }

  private redraw(record: BagRecord) {
    this.data = record;
    this.onOpen();
  }

  /** A box may have been used although the answer was lost. Another tap must not use a second one for the same choice. */
  private forgetUsed() {
    if (getBagItemGoodsNum(this.data.icon) < this.data.num) this.choices.clear();
  }

  private followBag() {
    const { icon } = this.data;
    const num = getBagItemGoodsNum(icon);
    if (num > 0) this.redraw({ ...this.data, num, _gotMax: Data.BackpackData.ceil?.[icon] });
    else this.close();
  }

  private send(url: typeof ServerMsg.backpack_prop, count: string, total: number) {
    if (!this.isOpen || !confirmPricesAreCurrent()) return;
    const { icon, _gotMax = 0 } = this.data;
    // A second, equal request before the answer is only sent if there are enough goods for both.
    const once = 2 * total > _gotMax;
    this.request.postReq(
      url,
      `type=${icon}&cnt=${count}`,
      expecting({ rewards }, (answer) => {
        updateData(answer);
        showRewardCommon(answer.rewards);
        EventCenter.dispatchEvent(EventConst.UPDATE_BAG_VIEW, { ...answer, _icon: icon });
        if (this.isOpen) this.close();
      }),
      undefined,
      { once },
    );
  }
}
