import { expect, test } from 'vitest';
import { HollowOut, Particles, ref } from '#engine';
import { createStage } from '../headless/stage';

test('particles stay where they were born, end with their time, and reuse their nodes', () => {
  const stage = createStage();
  const particles = ref(Particles);
  const node = stage.mount(
    <node>
      <Particles ref={particles} burst={5} rate={0} speed={[0, 0]} lifetime={[1, 1]} />
    </node>,
  );
  const birthplace = node.toWorld();
  stage.run(0.1);
  node.x += 200;
  stage.run(0.1);
  expect(node.children.map((child) => child.toWorld())).toEqual(Array(5).fill(birthplace));
  stage.run(1);
  expect(particles.value.count).toBe(0);
  particles.value.restart();
  stage.run(0.1);
  expect([particles.value.count, node.children.length]).toEqual([5, 5]);
});

test('the hole of a HollowOut that gets a new target while it is moving ends at the new target', () => {
  const stage = createStage();
  const shade = ref(HollowOut);
  stage.mount(
    <node width={750} height={1334}>
      <HollowOut ref={shade} />
    </node>,
  );
  shade.value.circleTo(1, { x: 100, y: 100 }, 50, 60);
  stage.run(0.1);
  shade.value.rectTo(0.2, { x: -20, y: 0 }, 80, 40, 10, 60);
  stage.run(1);
  expect(shade.value.hole).toEqual({ x: -20, y: 0, width: 80, height: 40, radius: 10, feather: 60 });
});
