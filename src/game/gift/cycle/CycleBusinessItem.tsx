/** One of the merchant's boxes, sold for diamonds. */
import { Label, Mask, ref, refs, Sprite } from '#engine';
import { GoodsCell } from '#game/common/cells';
import { showDiamondShortage } from '#game/common/diamondShortage';
import { type GoodsEntry, rewardDataToList } from '#game/common/utils/rewardLists';
import { Box, CandyButton, Cells, color, Flat, Icon, Rays, Row, Text } from '#game/common/widgets';
import { Data } from '#game/data/Data';
import type { CycleWareRow } from '#game/data/tables';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { BaseContent } from '#game/module/BaseContent';
import { BaseItem } from '#game/module/BaseItem';
import { playAppear } from '#game/module/list/appear';
import { RequestLock } from '#game/network/RequestLock';
import { buyOffer, tapOffer } from './buying';
import type { ShopEntry } from './pages';

const [W, H] = [331, 316];

export class CycleBusinessItem extends BaseItem<ShopEntry<CycleWareRow & { des: string }>> {
  title!: Label;
  price!: Label;
  limit!: Label;
  picture!: Sprite;
  goods!: BaseContent<GoodsEntry>;

  readonly #buying = new RequestLock();

  onData() {
    const { id, des, price, goodsType, goodsNum, _remain } = this.data;
    this.node.name = `offer${id}`;
    playAppear(this);
    this.node.grey = _remain <= 0;
    this.picture.path = `images/gift/cycle/images/cycle_box_${id}`;
    this.goods.setData(rewardDataToList(goodsType, goodsNum));
    this.price.string = String(price);
    i18nUtil.t(this.title, des);
    i18nUtil.t(this.limit, 'HERO_BUFF_349', { 1: _remain });
  }

  onClickBtnExchange() {
    if (!tapOffer(this.data)) return;
    if (this.data.price > Data.PlayerData.diamond) showDiamondShortage();
    else buyOffer(this.#buying, this.data);
  }
}

export function Crate() {
  const [[title, price, limit], picture, goods] = [refs(Label, 3), ref(Sprite), ref(BaseContent<GoodsEntry>)];
  return (
    <Box w={W} h={H}>
      <CycleBusinessItem {...{ title, price, limit, picture, goods }} />
      <Row w={W} h={H} />
      <Text label={title} x={W / 2} y={30} size={25} anchor="middle" max={W - 30} strong />
      <Box x={14} y={56} w={W - 28} h={100}>
        <Mask radius={18} />
        <Flat w={W} h={100} paint="#d8c4f5" radius={0} />
        <Rays x={W / 2 - 14} y={50} r={200} paint="#e9dcfb" count={12} />
      </Box>
      <Icon sprite={picture} x={W / 2} y={104} size={116} />
      <Cells cells={goods} item={<GoodsCell size={72} />} x={W / 2} y={202} />
      <CandyButton
        name="buy"
        x={16}
        y={244}
        size={[170, 62]}
        paint="blue"
        mark="gem"
        label={price}
        click={[CycleBusinessItem, 'onClickBtnExchange']}
      />
      <Text
        name="limit"
        label={limit}
        x={W - 72}
        y={274}
        size={23}
        anchor="middle"
        max={126}
        paint={color.muted}
        strong
      />
    </Box>
  );
}
