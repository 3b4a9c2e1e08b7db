/** A step of a ladder: what to reach, how far it is, and what it pays. A tap on the row claims. */
import { Button, type Label, Node, partsOf, ref } from '#engine';
import { i18nUtil } from '#game/i18n/i18nUtil';
import type { TextValues } from '#game/i18n/wording';
import type { BaseContent } from '#game/module/BaseContent';
import { BaseItem } from '#game/module/BaseItem';
import { playAppear } from '#game/module/list/appear';
import { CountBar, type TaskProgress } from '../cells/TaskProgress';
import type { GoodsEntry } from '../utils/rewardLists';
import { At, BalancedText, Box, CandyButton, Cells, Row } from '../widgets';
import { type MarkedGoods, MarkedReward } from './CycleMonthRewardItem';
import { EVENT_SHEET, ROW_PAINTS } from './frame';

const [W, H] = [EVENT_SHEET.inner, 132];
const CELL = { size: 88, gap: 16 };
/** The most rewards that fit beside the words at full size. If there are more, all are drawn smaller. */
const LARGE_REWARDS = 3;
const BAR = { x: 22, w: 324 };
const SIGN_X = 246;
const FADED = 140;

export interface Goal {
  id: number;
  text: string;
  values: TextValues;
  now: number;
  need: number;
  isClaimed: boolean;
  goods: GoodsEntry[];
}

export class GoalItem<Entry = unknown> extends BaseItem<Entry> {
  rewards!: BaseContent<MarkedGoods>;
  description!: Label;
  progress!: TaskProgress;
  words!: Node;
  ready!: Node;
  claimed!: Node;
  claimSign!: Node;
  /** The whole row except its rewards, which open their previews. */
  tapArea!: Node;

  onClickBtnGot() {}

  protected showGoal({ id, text, values, now, need, isClaimed, goods }: Goal) {
    const isReady = now >= need && !isClaimed;
    this.node.name = `goal${id}`;
    playAppear(this);
    i18nUtil.t(this.description, text, values);
    this.progress.show([now, need]);
    this.rewards.setData(goods.map((one) => ({ ...one, canGet: isReady, geted: isClaimed })));
    this.ready.active = isReady;
    this.claimSign.active = isReady;
    // The sign lies on the bar's end; the count stands in the middle of what is left.
    this.progress.proLab.node.x = isReady ? (SIGN_X - BAR.x - BAR.w) / 2 : 0;
    this.claimed.active = isClaimed;
    this.words.opacity = isClaimed ? FADED : 255;
    this.tapArea.width = W - 6 - Math.min(goods.length, LARGE_REWARDS) * (CELL.size + CELL.gap);
  }
}

export function GoalRow({ Item }: { Item: new () => GoalItem }) {
  const parts = partsOf(Item);
  const row = ref(Node);
  return (
    <Box w={W} h={H}>
      <Item parts={parts} />
      <Box ref={row} w={W} h={H}>
        <Row w={W} h={H} paint={ROW_PAINTS.open} />
        <Row name="isReady" ref={parts.ready} w={W} h={H} paint={ROW_PAINTS.ready} />
        <Row name="isClaimed" ref={parts.claimed} w={W} h={H} paint={ROW_PAINTS.got} />
        <At ref={parts.words}>
          <BalancedText
            name="description"
            label={parts.description}
            x={24}
            y={39}
            w={324}
            h={62}
            size={26}
            anchor="start"
            strong
          />
          <CountBar name="progress" progress={parts.progress} {...BAR} y={74} />
        </At>
        <CandyButton ref={parts.claimSign} x={SIGN_X} y={64} size={[110, 54]} paint="green" text="COMMON_GET" main />
        <Cells
          cells={parts.rewards}
          item={<MarkedReward size={CELL.size} />}
          x={W - 22}
          y={63}
          gap={CELL.gap}
          max={LARGE_REWARDS * (CELL.size + CELL.gap) - CELL.gap}
          anchor="end"
        />
      </Box>
      <At name="claim" ref={parts.tapArea} y={H / 2} width={W} height={H} anchorX={0}>
        <Button click={[GoalItem, 'onClickBtnGot']} target={row} pressedScale={0.98} />
      </At>
    </Box>
  );
}
