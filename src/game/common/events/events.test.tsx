/** What the shared rows of events offer, and when. */
import { beforeEach, expect, test } from 'vitest';
import { instantiate, type Node } from '#engine';
import { BaseItem } from '#game/module/BaseItem';
import { isLit } from '#tests/checks/promises';
import { type GameStage, openGame } from '#tests/headless/openGame';
import { loadRareGoods } from '#tests/headless/rareGoods';
import { BtnGotType } from '../utils/claimButton';
import {
  type Claim,
  ClaimItem,
  ClaimRow,
  type Day,
  DayCard,
  DayItem,
  type Goal,
  GoalItem,
  GoalRow,
  type Pack,
  PackItem,
  PackRow,
} from '.';

let stage: GameStage;
beforeEach(async () => {
  stage = await openGame();
  loadRareGoods();
});

class ADay extends DayItem<Day> {
  override onData() {
    this.showDay(this.data);
  }
}
class AClaim extends ClaimItem<Claim> {
  override onData() {
    this.showClaim(this.data);
  }
}
class AGoal extends GoalItem<Goal> {
  override onData() {
    this.showGoal(this.data);
  }
}
class APack extends PackItem<Pack> {
  override onData() {
    this.showPack(this.data);
  }
}

const row = { id: 1, text: 'COMMON_GET', values: {}, goods: [{ icon: 'gold', num: 5 }] };
const pack = { ...row, name: 'COMMON_GET', kind: BtnGotType.Diamond, price: 5 };

test.each<[string, () => Node, button: string, ready: object, others: object[]]>([
  [
    'a day',
    () => <DayCard Item={ADay} w={300} h={200} />,
    'claim',
    { ...row, day: 2, state: 'ready' },
    [
      { ...row, day: 3, state: 'ahead' },
      { ...row, day: 1, state: 'claimed' },
    ],
  ],
  [
    'a claim',
    () => <ClaimRow Item={AClaim} />,
    'claim',
    { ...row, canGet: true, isClaimed: false },
    [
      { ...row, canGet: false, isClaimed: false },
      { ...row, canGet: false, isClaimed: true },
    ],
  ],
  [
    'a goal',
    () => <GoalRow Item={AGoal} />,
    'isReady',
    { ...row, now: 5, need: 5, isClaimed: false },
    [
      { ...row, now: 4, need: 5, isClaimed: false },
      { ...row, now: 5, need: 5, isClaimed: true },
    ],
  ],
  ['a pack', () => <PackRow Item={APack} />, 'buy', { ...pack, left: 1 }, [{ ...pack, left: 0 }]],
])('the row of %s is lit only while it has something to give', (_, template, button, ready, others) => {
  const node = stage.mount(instantiate(template()));
  const isOffered = (data: object) => {
    Object.assign(node.getComponent(BaseItem) ?? {}, { data });
    return stage.shows(button) && !node.grey && isLit(stage.find(button));
  };
  expect([ready, ...others, ready].map(isOffered)).toEqual([true, ...others.map(() => false), true]);
});

test.each([
  [BtnGotType.Diamond, 'common_diamond'],
  [BtnGotType.Gold, 'common_gold'],
  [BtnGotType.RMB, undefined],
])('a pack sold for kind %i shows the coin %s', (kind, coin) => {
  const node = stage.mount(<PackRow Item={APack} />);
  const item = Object.assign(node.getComponent(APack) as APack, { data: { ...pack, kind, left: 1 } });
  expect(item.coin.node.active ? item.coin.path.split('/').at(-1) : undefined).toBe(coin);
});

test('a goal with many rewards is claimed by a tap on its words', async () => {
  class Claimed extends AGoal {
    taps = 0;
    override onClickBtnGot() {
      this.taps++;
    }
  }
  const item = stage.mount(<GoalRow Item={Claimed} />).getComponent(Claimed) as Claimed;
  item.data = { ...row, goods: Array(6).fill(row.goods[0]), now: 5, need: 5, isClaimed: false };
  await stage.play(0.2);
  stage.tap('description');
  expect(item.taps).toBe(1);
});
