/** The packs that a festival sells for money, or gives away. */
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { Data } from '#game/data/Data';
import { BtnGotType, type FestivalSaleRow } from '#game/data/tables';
import { i18n } from '#game/i18n/i18n';
import { playClickSound } from '#game/module/clickSound';
import { Toast } from '#game/module/Toast';
import { ServerMsg } from '#game/network/ServerMsg';
import { claimReward, PackItem, PackRow } from '../events';
import { getPriceById, getPriceLabById } from '../utils/prices';
import { rewardDataToList } from '../utils/rewardLists';
import { WXPayManager } from '../WXPayManager';
import { color, Disc, HStack, Text } from '../widgets';
import type { FestivalList } from './FestivalList';
import { LIST_WIDTH, ListDialog } from './ListDialog';
import { checkWindowOpen, type FestivalWindow } from './record';

export abstract class FestivalGiftItem extends PackItem<FestivalSaleRow> {
  protected abstract readonly window: FestivalWindow;

  onData() {
    const { id, describe: name, rewardType, rewardNum, buyID } = this.data;
    const goods = rewardDataToList(rewardType, rewardNum);
    const kind = this.isFree ? BtnGotType.Free : BtnGotType.RMB;
    this.showPack({
      id,
      name,
      goods,
      kind,
      price: getPriceLabById(buyID[0]),
      left: this.left,
      leftText: 'SHOP_FUFEI11',
    });
  }

  onClickBtnExchange() {
    playClickSound();
    const [purchaseId] = this.data.buyID;
    if (!checkWindowOpen(this.window)) return;
    if (this.left <= 0) Toast.show(i18n.t('HERO_BUFF_368'));
    else if (this.isFree) claimReward(ServerMsg.vip_free, `pid=${purchaseId}`, announce);
    else WXPayManager._ins.pay({ purchaseId });
  }

  private get isFree() {
    return getPriceById(this.data.buyID[0]) <= 0;
  }

  private get left() {
    return this.data.limitNum - (Data.DEggData.saleGot?.[this.data.id] ?? 0);
  }
}

function announce() {
  EventCenter.dispatchEvent(EventConst.UPDATE_MARKET);
}

interface PacksDialogProps {
  View: new () => FestivalList<FestivalSaleRow>;
  Item: new () => FestivalGiftItem;
  title: string;
}

export const PacksDialog = ({ Item, ...dialog }: PacksDialogProps) => (
  <ListDialog {...dialog} item={<PackRow Item={Item} w={LIST_WIDTH.row} />}>
    <HStack x={351} y={88} gap={14}>
      <Text text="christma_31" size={27} max={290} strong />
      <Disc r={5} paint={color.paperEdge} />
      <Text text="christma_32" size={27} max={290} strong />
    </HStack>
  </ListDialog>
);
