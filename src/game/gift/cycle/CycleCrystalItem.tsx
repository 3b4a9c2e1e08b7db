/** One trade for the week's crystals. */
import { type Label, type Node, partsOf } from '#engine';
import { type CommonRewardItem, Goods } from '#game/common/cells';
import { ValueBadge } from '#game/common/events';
import { Box, CandyButton, color, PriceTag, Row, Text } from '#game/common/widgets';
import { Data } from '#game/data/Data';
import type { CycleWareRow } from '#game/data/tables';
import { i18n } from '#game/i18n/i18n';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { BaseItem } from '#game/module/BaseItem';
import { playAppear } from '#game/module/list/appear';
import { Toast } from '#game/module/Toast';
import { buyOffer, tapOffer } from './buying';
import type { ShopEntry } from './pages';

const [W, H] = [216, 266];

export class CycleCrystalItem extends BaseItem<ShopEntry<CycleWareRow & { icon: number }>> {
  goods!: CommonRewardItem;
  price!: Label;
  limit!: Label;
  badge!: Node;
  buy!: Node;

  onData() {
    const { id, price, icon, goodsType, goodsNum, _remain } = this.data;
    this.node.name = `offer${id}`;
    playAppear(this);
    this.buy.grey = _remain <= 0;
    this.goods.data = { icon: goodsType[0], num: goodsNum[0] };
    this.badge.active = Boolean(icon);
    this.price.string = String(price);
    i18nUtil.t(this.limit, 'HERO_BUFF_349', { 1: _remain });
  }

  onClickBtnGot() {
    if (!tapOffer(this.data)) return;
    if (Data.WeeklyActivityData.crystal < this.data.price) Toast.show(i18n.t('HERO_BUFF_347'));
    else buyOffer(this.data);
  }
}

export function Stall() {
  const parts = partsOf(CycleCrystalItem);
  return (
    <Box w={W} h={H}>
      <CycleCrystalItem parts={parts} />
      <Row w={W} h={H} />
      <Goods item={parts.goods} x={(W - 108) / 2} y={20} size={108} />
      <Text
        name="limit"
        label={parts.limit}
        x={W / 2}
        y={148}
        size={23}
        anchor="middle"
        max={W - 20}
        paint={color.muted}
        strong
      />
      <PriceTag mark="crystal" label={parts.price} x={W / 2} y={178} h={34} />
      <CandyButton
        name="buy"
        x={18}
        y={198}
        size={[W - 36, 58]}
        ref={parts.buy}
        paint="blue"
        text="HERO_BUFF_135"
        click={[CycleCrystalItem, 'onClickBtnGot']}
      />
      <ValueBadge ref={parts.badge} x={W - 30} y={30} />
    </Box>
  );
}
