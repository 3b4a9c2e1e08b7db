/** One benefit of the subscription; three of them are claimed every day. */
import { type Label, type Node, partsOf, type Sprite } from '#engine';
import { getRwdPath } from '#game/common/utils/goodsPictures';
import { type Candy, CandyButton, Icon, Row, Text } from '#game/common/widgets';
import { Data } from '#game/data/Data';
import { isVip } from '#game/data/lookups/purchases';
import { updateData } from '#game/data/merge';
import { rewards } from '#game/data/shapes';
import { VIP_EPIC_BOX_ROW, VIP_GEMS_ROW, type VipBenefitRow, VipClaim } from '#game/data/tables';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { BaseItem } from '#game/module/BaseItem';
import { playClickSound } from '#game/module/clickSound';
import { showRewardFly } from '#game/module/services/mainMenu';
import { showReward } from '#game/module/services/rewardPopups';
import { expecting } from '#game/network/expecting';
import { Http } from '#game/network/Http';
import { ServerMsg } from '#game/network/ServerMsg';

const GEMS = { type: VipClaim.Gems, field: 'diamond', boxId: 0 } as const;
const EPIC_BOX = { type: VipClaim.EpicBox, field: 'epicBox', boxId: 3 } as const;
const LEGEND_BOX = { type: VipClaim.LegendBox, field: 'legendBox', boxId: 4 } as const;

const claimOf = ({ id }: VipBenefitRow) =>
  id === VIP_GEMS_ROW ? GEMS : id === VIP_EPIC_BOX_ROW ? EPIC_BOX : LEGEND_BOX;

export class VipItem extends BaseItem<VipBenefitRow> {
  icon!: Sprite;
  line!: Label;
  candy!: Candy;
  caption!: Label;
  dot!: Node;

  onData() {
    const { icon, key, additionNum, available } = this.data;
    this.node.name = `benefit${this.data.id}`;
    this.icon.path = getRwdPath(icon);
    i18nUtil.t(this.line, key, { 1: additionNum });
    i18nUtil.t(this.caption, this.waits ? 'COMMON_GET' : 'TASK_RECEIVED');
    this.candy.node.active = available === 1 && isVip();
    this.candy.paint = this.waits ? 'green' : 'grey';
    this.dot.active = this.waits;
  }

  onClickGet() {
    playClickSound();
    if (!this.waits) return;
    const { type, boxId } = claimOf(this.data);
    const onClaimed = expecting({ rewards }, (answer) => {
      if (boxId) showReward({ showType: 1, rewards: answer.rewards, boxId });
      else showRewardFly(answer.rewards);
      updateData(answer);
    });
    Http._ins.postReq(ServerMsg.vip_got, `type=${type}`, onClaimed, undefined, { once: true });
  }

  private get waits() {
    return Boolean(Data.VipData[claimOf(this.data).field]);
  }
}

export function VipRow({ w }: { w: number }) {
  const item = partsOf(VipItem);
  return (
    <Row name="benefit" w={w} h={76}>
      <VipItem parts={item} />
      <Icon sprite={item.icon} x={48} y={35} size={58} />
      <Text label={item.line} x={92} y={36} max={w - 252} rich />
      <CandyButton
        name="claim"
        candy={item.candy}
        label={item.caption}
        dot={item.dot}
        x={w - 152}
        y={5}
        size={[138, 62]}
        click={[VipItem, 'onClickGet']}
      />
    </Row>
  );
}
