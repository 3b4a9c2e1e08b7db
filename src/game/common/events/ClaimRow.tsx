/** A goal with a button: what to reach, what it pays, and whether it can be claimed. */
import { type Label, type Node, partsOf } from '#engine';
import { i18nUtil } from '#game/i18n/i18nUtil';
import type { TextValues } from '#game/i18n/wording';
import type { BaseContent } from '#game/module/BaseContent';
import { BaseItem } from '#game/module/BaseItem';
import { playAppear } from '#game/module/list/appear';
import type { GoodsEntry } from '../utils/rewardLists';
import { At, Box, type Candy, CandyButton, Cells, color, Row, Stamp, Text } from '../widgets';
import { type MarkedGoods, MarkedReward } from './CycleMonthRewardItem';
import { EVENT_SHEET, ROW_PAINTS } from './frame';

const [W, H] = [EVENT_SHEET.inner, 146];
const FADED = 140;

export interface Claim {
  id: number;
  text: string;
  values: TextValues;
  /** Stands above the button. */
  count?: string;
  canGet: boolean;
  isClaimed: boolean;
  goods: GoodsEntry[];
}

export class ClaimItem<Entry = unknown> extends BaseItem<Entry> {
  rewards!: BaseContent<MarkedGoods>;
  title!: Label;
  count!: Label;
  caption!: Label;
  candy!: Candy;
  words!: Node;
  ready!: Node;
  claimed!: Node;

  /** Called whatever the state: if there is nothing to claim, the server says why. */
  onClickBtnGot() {}

  protected showClaim({ id, text, values, count = '', canGet, isClaimed, goods }: Claim) {
    this.node.name = `row${id}`;
    playAppear(this);
    i18nUtil.t(this.title, text, values);
    i18nUtil.t(this.caption, isClaimed ? 'TASK_RECEIVED' : canGet ? 'COMMON_GET' : 'JC_FL_20');
    this.count.string = count;
    this.rewards.setData(goods.map((one) => ({ ...one, canGet })));
    this.candy.paint = canGet ? 'green' : 'grey';
    this.ready.active = canGet;
    this.claimed.active = isClaimed;
    this.words.opacity = isClaimed ? FADED : 255;
  }
}

export function ClaimRow({ Item }: { Item: new () => ClaimItem }) {
  const parts = partsOf(Item);
  return (
    <Box w={W} h={H}>
      <Item parts={parts} />
      <Row w={W} h={H} paint={ROW_PAINTS.open} />
      <Row name="isReady" ref={parts.ready} w={W} h={H} paint={ROW_PAINTS.ready} />
      <Row name="isClaimed" ref={parts.claimed} w={W} h={H} paint={ROW_PAINTS.got}>
        <Stamp x={384} y={88} size={23} />
      </Row>
      <At ref={parts.words}>
        <Text name="title" label={parts.title} x={24} y={25} max={440} strong />
        <Text
          name="reached"
          label={parts.count}
          x={W - 111}
          y={30}
          size={24}
          paint={color.muted}
          anchor="middle"
          max={190}
          strong
        />
      </At>
      <Cells
        cells={parts.rewards}
        item={<MarkedReward size={78} />}
        x={24}
        y={91}
        gap={18}
        max={W - 240}
        anchor="start"
      />
      <CandyButton
        name="claim"
        x={W - 204}
        y={56}
        size={[186, 70]}
        candy={parts.candy}
        label={parts.caption}
        click={[ClaimItem, 'onClickBtnGot']}
      />
    </Box>
  );
}
