/** The four tools and their boards, by tier. */
import { box, solid } from '../interface/draw';
import { tool } from '../interface/icons/wares';
import type { Bundle, Picture } from '../pack/bundle';
import { light, quality } from '../style';

const pictures: Record<string, Picture> = {};
for (const tier of [1, 2, 3, 4, 5]) {
  const board = () =>
    solid(box(3, 3, 158, 198, 30), light(quality[tier], 0.35), { cut: 0, cutY: 10, rim: 5, width: 6 });
  pictures[`images/blacksmith/icons/panel_${tier}`] = { width: 164, height: 204, draw: board };
  for (const n of [1, 2, 3, 4]) {
    pictures[`images/blacksmith/icons/tool_${n}_${tier}`] = {
      width: 100,
      height: 100,
      density: 1.8,
      draw: () => tool(n, tier),
    };
  }
}

export default { pictures } satisfies Bundle;
