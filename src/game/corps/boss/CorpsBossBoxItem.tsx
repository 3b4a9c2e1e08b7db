/**
 * One of the boss's boxes: its chest, the damage that opens it, and a bar with a light where the player's damage ends.
 */
import { type Label, type Node, partsOf, type Sprite } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { rewardDataToList } from '#game/common/utils/rewardLists';
import { At, Bar, Icon, iconPath, Row, rowPaint, Sparks, Tappable, Text } from '#game/common/widgets';
import type { DamageTierRow } from '#game/data/tables';
import { formatNum } from '#game/i18n/numberFormat';
import { BaseItem } from '#game/module/BaseItem';
import { playClickSound } from '#game/module/clickSound';
import type { MaskProgress } from '#game/module/MaskProgress';
import { isPaid, shareOf } from './hunt';

export interface BossBox {
  reward: DamageTierRow;
  gotInfo: Record<string, unknown>;
  highestDamege: number;
  /** The damage that the box before this one needs. */
  preDamage: number;
}

const SIZE = { w: 148, h: 186 };
const BAR_LENGTH = 120;
const PAID_OPACITY = 150;
/** The picture of the chests, for `LEVELS_A_CHEST` levels each; the last also for all higher ones. */
const CHESTS = ['chestWood', 'chestSilver', 'chestGold'];
const LEVELS_A_CHEST = 6;

export class CorpsBossBoxItem extends BaseItem<BossBox> {
  box!: Node;
  currentPaper!: Node;
  chest!: Sprite;
  damageLab!: Label;
  bar!: MaskProgress;
  marker!: Node;
  gotMark!: Node;

  override onData() {
    const { reward, gotInfo, highestDamege, preDamage } = this.data;
    const hasPaid = isPaid(reward, gotInfo);
    const progress = shareOf(reward.damageValue, highestDamege, preDamage);
    const chest = CHESTS[Math.floor((reward.boxLevel - 1) / LEVELS_A_CHEST)] ?? CHESTS.at(-1);
    this.node.name = `box${reward.boxLevel}`;
    this.box.opacity = hasPaid ? PAID_OPACITY : 255;
    this.gotMark.active = hasPaid;
    this.chest.path = iconPath(hasPaid ? `${chest}Open` : chest);
    this.damageLab.string = formatNum(reward.damageValue);
    this.bar.Progress = progress;
    this.marker.active = progress > 0 && progress < 1;
    this.marker.x = BAR_LENGTH * (progress - 0.5) - 3;
    this.currentPaper.active = this.marker.active;
  }

  onClickBox() {
    playClickSound();
    const { rewardType, rewardNum } = this.data.reward;
    const pos = this.chest.node.toWorld({ x: 0, y: 0 });
    EventCenter.dispatchEvent(EventConst.CLICK_BOSS_BOX, { pos, rwds: rewardDataToList(rewardType, rewardNum) });
  }
}

export function BossBoxCell() {
  const item = partsOf(CorpsBossBoxItem);
  return (
    <Tappable {...SIZE} click={[CorpsBossBoxItem, 'onClickBox']}>
      <CorpsBossBoxItem parts={item} />
      <At ref={item.box}>
        <Row {...SIZE} />
        <Row {...SIZE} ref={item.currentPaper} paint={rowPaint.now} />
        <Icon sprite={item.chest} x={SIZE.w / 2} y={54} size={90} />
        <Text label={item.damageLab} x={SIZE.w / 2} y={118} size={27} anchor="middle" strong />
        <Bar x={14} y={140} w={BAR_LENGTH} h={24} paint="yellow" bar={item.bar} />
        <At x={SIZE.w / 2} y={152}>
          <Sparks ref={item.marker} places={[[0, 0, 20]]} />
        </At>
      </At>
      <Icon name="got" ref={item.gotMark} icon="check" x={SIZE.w / 2} y={56} size={78} />
    </Tappable>
  );
}
