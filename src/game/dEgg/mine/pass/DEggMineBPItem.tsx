/** A level of the mining pass. The next one can be bought. */
import { Node, ref } from '#engine';
import { claimReward, PASS_ROW, PassRow, PassStepItem, type PassTrack } from '#game/common/events';
import { confirmPricesAreCurrent } from '#game/common/spending';
import { RoundButton } from '#game/common/widgets';
import { Data } from '#game/data/Data';
import { updateData } from '#game/data/merge';
import { i18n } from '#game/i18n/i18n';
import { playClickSound } from '#game/module/clickSound';
import { LayerType } from '#game/module/LayerType';
import { Toast } from '#game/module/Toast';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { RequestLock } from '#game/network/RequestLock';
import { ServerMsg } from '#game/network/ServerMsg';
import { announcePass } from './progress';

export class DEggMineBPItem extends PassStepItem {
  BtnAdd!: Node;

  readonly #buying = new RequestLock();

  override onData() {
    super.onData();
    this.BtnAdd.active = this.data.level === this.data._level + 1;
  }

  onClickBtnAdd() {
    const { level } = this.data;
    playClickSound();
    UIView._ins.showView(ViewType.CommonTipView, LayerType.uiLayer, {
      title: () => i18n.t('MINING_TIPS38'),
      des: () => i18n.t('mining_18', { 1: Data.miningConstsConfig.bpDiamonPurchase }),
      desType: 2,
      endFunc: () => this.buyLevel(level),
    });
  }

  protected override claim(track: PassTrack) {
    const body = `id=${this.data.id}&type=${track === 'free' ? 'free' : 'special'}` as const;
    claimReward(ServerMsg.mining_pass_reward, body, announcePass);
  }

  /** The request names no level: if this one has been bought meanwhile, it would pay for the next. */
  private buyLevel(level: number) {
    if (!confirmPricesAreCurrent() || level !== Data.DEggMineData.grade + 1) return;
    this.#buying.postReq(ServerMsg.mining_upgrade, '', (answer) => {
      updateData(answer);
      Toast.show(i18n.t('SHOP_FUFEI48'));
      announcePass();
    });
  }
}

export function MiningPassRow() {
  const BtnAdd = ref(Node);
  return (
    <PassRow item={(parts) => <DEggMineBPItem {...parts} BtnAdd={BtnAdd} />}>
      <RoundButton
        name="buyLevel"
        ref={BtnAdd}
        mark="plus"
        x={PASS_ROW.w / 2 - 33}
        y={PASS_ROW.h / 2 + 42}
        size={66}
        paint="green"
        click={[DEggMineBPItem, 'onClickBtnAdd']}
      />
    </PassRow>
  );
}
