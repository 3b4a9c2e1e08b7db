/** The gift packs' button on the home screen, with the longest time that is left. */
import { Component, Label, ref } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { type HomeEntry, LeftEntry } from '#game/common/homeEntry';
import { getPriceById } from '#game/common/utils/prices';
import { color, Tag } from '#game/common/widgets';
import { Data } from '#game/data/Data';
import { getTimeLimitPackage2sById } from '#game/data/lookups/purchases';
import { formatTime } from '#game/i18n/timeFormat';
import { LayerType } from '#game/module/LayerType';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { tgaLog } from '#game/network/analytics';

const offers = () => Data.VipData.lp2 ?? [];

class GiftTime extends Component {
  gift1Time!: Label;

  override onEnable() {
    EventCenter.onEvent(EventConst.UPDATE_TIME_GIFT_TIME, this.redraw, this);
  }

  override onDisable() {
    EventCenter.offOwner(this);
  }

  redraw() {
    this.gift1Time.string = formatTime(1000 * Math.max(0, ...offers().map(({ pv }) => pv)), true, false);
  }
}

export default {
  name: 'gift1Node',
  place: { area: 'left', id: LeftEntry.LimitGift },
  icon: 'hourglass',
  caption: { text: 'GIFT_TIPS1' },
  isShown: () => offers().length > 0 && Data.envConf.gift === '1',
  offer: {
    screen: ViewType.Gift1View,
    price: () =>
      Math.min(...offers().map(({ uus }) => getPriceById(getTimeLimitPackage2sById(uus[0])?.buyID[0] ?? ''))),
  },
  open() {
    tgaLog('timeGift', { timeGift_click: 1 });
    UIView._ins.showView(ViewType.Gift1View, LayerType.uiLayer);
  },
  extras() {
    const gift1Time = ref(Label);
    return [
      <Tag name="gift1Time" label={gift1Time} x={43} y={3} size={20} max={80} paint={color.plum} />,
      <GiftTime gift1Time={gift1Time} />,
    ];
  },
  onRedraw: (node) => node.getComponent(GiftTime)?.redraw(),
} satisfies HomeEntry;
