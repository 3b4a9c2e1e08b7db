/** One reward for time online or for the day's top-up: bright when it is its turn, pale before and after. */
import { Label, type Node, partsOf, refs, type Sprite } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import type { CommonRewardItem } from '#game/common/CommonRewardItem';
import { Goods } from '#game/common/cells';
import { claimReward } from '#game/common/events';
import { roundToCents } from '#game/common/utils/prices';
import { At, BalancedText, Box, CandyButton, color, Icon, Slab, Tappable, Title } from '#game/common/widgets';
import { Data } from '#game/data/Data';
import type { DailyTopUpRow, OnlineRewardRow } from '#game/data/tables';
import { i18n } from '#game/i18n/i18n';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { formatTime } from '#game/i18n/timeFormat';
import type { TextValues } from '#game/i18n/wording';
import { BaseItem } from '#game/module/BaseItem';
import { playClickSound } from '#game/module/clickSound';
import { ServerMsg } from '#game/network/ServerMsg';
import { boxPath } from '../boxes';

export const CARD = { w: 150, h: 206 };
const TONES = {
  online: { bright: '#3f9fe0', pale: '#cfe3f2', ink: '#041b32' },
  topUp: { bright: '#f08d33', pale: '#f0dcc0', ink: '#472b06' },
};

type TopUp = DailyTopUpRow & { icon: number };
export type BonusEntry = (OnlineRewardRow | TopUp) & { _got: boolean; _isNext: boolean };

const announce = () => EventCenter.dispatchEvent(EventConst.NATIONAL_SIGN_UPDATE);

export class NationalDaySignItem extends BaseItem<BonusEntry> {
  bright!: Node;
  /** The same title twice: on the bright look of the card and on the pale one. */
  titles: Label[] = [];
  GotNode!: Node;
  GotBtn!: Node;
  NextLab!: Label;
  RewardItem!: CommonRewardItem;
  GiftNode!: Sprite;

  onData() {
    const { data } = this;
    this.bright.active = data._isNext;
    this.GotNode.active = data._got;
    if ('time' in data) this.showOnline(data);
    else this.showTopUp(data);
  }

  /** Counts down to an online reward, and then shows its button. */
  updateTime() {
    const { data } = this;
    if (!('time' in data)) return;
    const missing = Math.max(0, data.time - (Data.PracticeData.timeValid ?? 0));
    this.NextLab.string = formatTime(missing * 1000);
    this.showButton(data._isNext && missing === 0);
  }

  onClickBtnGot() {
    playClickSound();
    const url = 'time' in this.data ? ServerMsg.practice_time_got : ServerMsg.practice_cost_got;
    claimReward(url, `id=${this.data.id}`, announce);
  }

  onClickBtnRwdTip() {
    playClickSound();
    EventCenter.dispatchEvent(EventConst.NATIONAL_SHOW_GIFT_RWD_TIP, this.itemID);
  }

  private showOnline({ id, time, rewardType, rewardNum }: OnlineRewardRow) {
    this.node.name = `online${id}`;
    this.RewardItem.data = { icon: rewardType, num: rewardNum };
    this.showTitle(time <= 0 ? 'activity_national21' : 'activity_national22', { 1: Math.ceil(time / 60) });
    this.updateTime();
  }

  private showTopUp({ id, money, icon }: TopUp) {
    const missing = roundToCents(money - Data.PracticeData.todayPay);
    this.node.name = `topUp${id}`;
    this.GiftNode.path = boxPath(icon);
    if (money <= 0) this.showTitle('SHOP_FREE');
    else this.showTitle('COMMON_NULL', { 1: () => i18n.t('activity_national23') + Math.ceil(money) });
    i18nUtil.t(this.NextLab, 'activity_national26', { 1: missing });
    this.showButton(!this.data._got && missing <= 0);
  }

  private showTitle(key: string, values?: TextValues) {
    for (const title of this.titles) i18nUtil.t(title, key, values);
  }

  private showButton(isDue: boolean) {
    this.GotBtn.active = isDue;
    this.NextLab.node.active = this.data._isNext && !isDue;
  }
}

export function BonusCard({ kind }: { kind: keyof typeof TONES }) {
  const titles = refs(Label, 2);
  const parts = partsOf(NationalDaySignItem);
  const [tone, isOnline, x] = [TONES[kind], kind === 'online', CARD.w / 2];
  const face = { x: 2.5, y: 2.5, w: CARD.w - 5, h: CARD.h - 5, radius: 26, cutY: 8 };
  const heading = { x, y: 37, w: CARD.w - 26, h: 56 };
  return (
    <Box {...CARD}>
      <NationalDaySignItem parts={parts} titles={titles} />
      <Slab {...face} paint={tone.pale} />
      <BalancedText {...heading} label={titles[0]} size={22} paint={tone.ink} strong />
      <At name="next" ref={parts.bright}>
        <Slab {...face} paint={tone.bright} rim={4} />
        <Title {...heading} label={titles[1]} size={22} />
      </At>
      <Goods item={parts.RewardItem} x={x - 40} y={68} size={80} active={isOnline} />
      <Tappable
        name="box"
        x={x - 50}
        y={60}
        w={100}
        h={88}
        active={!isOnline}
        click={[NationalDaySignItem, 'onClickBtnRwdTip']}
      >
        <Icon sprite={parts.GiftNode} x={50} y={46} size={86} />
      </Tappable>
      <Icon name="got" ref={parts.GotNode} icon="check" x={x} y={112} size={92} />
      <BalancedText
        name="missing"
        label={parts.NextLab}
        x={x}
        y={172}
        w={CARD.w - 16}
        h={46}
        size={isOnline ? 27 : 20}
        paint={color.white}
        strong
        dense
      />
      <CandyButton
        name="claim"
        ref={parts.GotBtn}
        x={12}
        y={146}
        size={[CARD.w - 24, 52]}
        paint="green"
        text="COMMON_GET"
        click={[NationalDaySignItem, 'onClickBtnGot']}
      />
    </Box>
  );
}
