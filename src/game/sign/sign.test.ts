import { expect, test } from 'vitest';
import { Data } from '#game/data/Data';
import { ViewType } from '#game/module/ViewType';
import { logIn } from '#tests/headless/logIn';

test('a ring marks the present that can be claimed, and is gone once it is claimed', async () => {
  const { stage, settle } = await logIn();
  await stage.open(ViewType.SignView);
  const ringed = () => [1, 2].map((day) => stage.shows(`SignView/day${day}/circle`));
  expect(ringed()).toEqual([true, false]);
  for (const { day, rewardNum } of Data.SignData.list)
    expect(stage.text(`SignView/day${day}`)).toMatch(new RegExp(`^Day ${day} ${rewardNum} `));
  await stage.play(1);
  stage.tap('SignView/claim');
  await settle();
  expect(['signed', 'day1/gotTip', 'day2/gotTip'].map((name) => stage.shows(`SignView/${name}`))).toEqual([
    true,
    true,
    false,
  ]);
  expect(ringed()).toEqual([false, false]);
});
