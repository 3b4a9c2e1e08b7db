import { expect, test } from 'vitest';
import { prefab, ref } from '#engine';
import { openGame } from '#tests/headless/openGame';
import { Bat, FlyingBat } from './FlyingBat';
import { Page } from './widgets';

test('a bat with one waypoint stays where it starts', async () => {
  const stage = await openGame();
  const bat = ref(FlyingBat);
  stage.mount(
    prefab(() => (
      <Page>
        <Bat bat={bat} points={[[375, 300]]} />
      </Page>
    )),
  );
  const { node } = bat.value;
  const start = node.toWorld();
  node.active = true;
  bat.value.fly();
  stage.run(9);
  expect(node.toWorld()).toEqual(start);
});
