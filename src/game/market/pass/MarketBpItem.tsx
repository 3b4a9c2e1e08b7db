/** One level of the pass: a reward for everybody, and two for those who own the pass. */
import { type Label, type Node, partsOf, refs, type Sprite } from '#engine';
import { Prize, PrizeItem } from '#game/common/cells';
import { LevelStar, starPath } from '#game/common/events';
import { rewardDataToList } from '#game/common/utils/rewardLists';
import { Box, type Candy, CandyButton, color, Flat, light, Row, Stamp } from '#game/common/widgets';
import { Data } from '#game/data/Data';
import type { PassLevel } from '#game/data/records';
import { BaseItem } from '#game/module/BaseItem';
import { playClickSound } from '#game/module/clickSound';
import { ServerMsg } from '#game/network/ServerMsg';
import { claim } from '../claim';
import { offerPass, ownsPass } from './paidTrack';

export const LINE = { w: 722, h: 122 };

export class MarketBpItem extends BaseItem<PassLevel> {
  dimmed!: Node;
  star!: Sprite;
  level!: Label;
  /** The free reward, then the two paid ones. */
  prizes: PrizeItem[] = [];
  candy!: Candy;
  continueButton!: Node;
  stamp!: Node;

  onData() {
    const { seasonId, ordinaryGot, highGot } = this.data;
    const { isUnlocked } = this;
    this.node.name = `level${seasonId}`;
    this.dimmed.active = !isUnlocked;
    this.star.path = starPath(isUnlocked ? 'reached' : 'ahead');
    this.level.string = String(seasonId);
    this.showPrizes();
    this.candy.node.active = !ordinaryGot || (ownsPass() && !highGot);
    this.candy.paint = isUnlocked ? 'green' : 'grey';
    this.continueButton.active = isUnlocked && ordinaryGot > 0 && !ownsPass() && !highGot;
    this.stamp.active = isUnlocked && ordinaryGot > 0 && ownsPass() && highGot > 0;
  }

  onClickGet() {
    playClickSound();
    if (this.isUnlocked) claim(ServerMsg.battle_pass_got, `id=${this.data.seasonId}`);
  }

  onClickContinue() {
    offerPass();
  }

  private get isUnlocked() {
    return this.data.unlocking <= Data.PlayerData.battlePass.seasonScore;
  }

  private showPrizes() {
    const { ordinaryRewardType, ordinaryRewardNum, highRewardType, highRewardNum, ordinaryGot, highGot } = this.data;
    const [free] = rewardDataToList(ordinaryRewardType, ordinaryRewardNum);
    const goods = [free, ...rewardDataToList(highRewardType, highRewardNum)];
    for (const [i, prize] of this.prizes.entries()) {
      const [got, isOpen] = i === 0 ? [ordinaryGot, this.isUnlocked] : [highGot, this.isUnlocked && ownsPass()];
      prize.node.active = goods[i] !== undefined;
      if (goods[i]) prize.data = { ...goods[i], state: got ? 'taken' : isOpen ? 'ahead' : 'locked' };
    }
  }
}

export function LevelLine() {
  const parts = partsOf(MarketBpItem);
  const prizes = refs(PrizeItem, 3);
  const button = { x: 497, y: 22, size: [174, 72] } as const;
  return (
    <Box {...LINE}>
      <MarketBpItem parts={parts} prizes={prizes} />
      <Row {...LINE} />
      <Row {...LINE} ref={parts.dimmed} paint="#f6e9d2" />
      <Flat x={216} y={2} w={236} h={LINE.h - 8} paint={light(color.violet, 0.72)} radius={0} />
      <LevelStar sprite={parts.star} label={parts.level} x={50} y={57} size={78} />
      {[104, 236, 340].map((x, i) => (
        <Prize item={prizes[i]} x={x} y={12} size={92} />
      ))}
      <Stamp name="claimed" ref={parts.stamp} x={584} y={57} />
      <CandyButton
        {...button}
        name="claim"
        candy={parts.candy}
        text="COMMON_GET"
        click={[MarketBpItem, 'onClickGet']}
      />
      <CandyButton
        {...button}
        name="continue"
        ref={parts.continueButton}
        paint="blue"
        text="SHOP_FUFEI34"
        click={[MarketBpItem, 'onClickContinue']}
      />
    </Box>
  );
}
