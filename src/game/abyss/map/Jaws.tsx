/** The mouth of the abyss, which opens on the map whenever the player comes to it. */
import { Component, easing, type Node, Polygons, type Ref, tween } from '#engine';
import { At, color } from '#game/common/widgets';

const TEETH = { count: 10, length: 90 };
/** The height of a jaw, from the middle of the tallest screen to beyond its edge. */
const REACH = 950;
const SECONDS = 0.6;

export class Jaws extends Component {
  halves: Node[] = [];

  play() {
    this.halves.forEach((half, index) => {
      half.stopTweens();
      Object.assign(half, { active: true, y: 0 });
      tween(half)
        .to(SECONDS, { y: index ? -REACH : REACH }, easing.quadIn)
        .call(() => Object.assign(half, { active: false }))
        .start();
    });
  }
}

export function JawsPart({ jaws }: { jaws: Ref<Jaws> }) {
  const bite = Array.from({ length: TEETH.count + 1 }, (_, i) => ({
    x: (i / TEETH.count) * 750,
    y: (i % 2 ? 0.5 : -0.5) * TEETH.length,
  }));
  const halves = [REACH, -REACH].map((y) => (
    <At active={false}>
      <Polygons outlines={[[...bite, { x: 750, y }, { x: 0, y }]]} color={color.night} />
    </At>
  ));
  return (
    <At name="intro" y={667}>
      {halves}
      <Jaws ref={jaws} halves={halves} />
    </At>
  );
}
