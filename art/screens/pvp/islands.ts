/** The seven islands of the ladder, and the air in which they hang. */
import { guildHouse, heroHouse, shopTent } from '../../scenery/buildings';
import { box, ellipse, flat, put, sky, solid } from '../../scenery/draw';
import { scarecrow } from '../../scenery/farmyard';
import { dragon } from '../../scenery/folk';
import { bush, cloudBank, flower, islet, peak, pine, tree } from '../../scenery/nature';
import { pillar } from '../../scenery/room';
import { cottage, star, tower } from '../../scenery/things';
import { light, shade } from '../../style';

function temple({ stone = '#e6dcf2', roof = '#c2a0f0', columns = 4, wide = 180, tall = 92 } = {}) {
  const [edge, eaves] = [wide / 2, -tall - 32];
  const column = (index: number) =>
    put(24 - edge + (index * (wide - 48)) / (columns - 1), -14, pillar({ stone, height: tall, wide: 24 }));
  return (
    solid(box(-edge - 14, -20, wide + 28, 24, 5), light(stone, 0.25), { cast: [0, 9] }) +
    flat(`M${12 - edge} -18V${-tall - 20}H${edge - 12}V-18Z`, shade(stone, 0.42)) +
    Array.from({ length: columns }, (_, index) => column(index)).join('') +
    solid(
      `M${-edge - 18} ${eaves}L0 ${eaves - 64}L${edge + 18} ${eaves}Q0 ${eaves + 8} ${-edge - 18} ${eaves}Z`,
      roof,
      {
        cast: [12, 7],
      },
    ) +
    flat(star(0, -tall - 58, 17), '#fff3c4')
  );
}

const shrine = () =>
  [-84, 84].map((x) => put(x, 0, tower({ roof: '#8d6fc4', width: 62, height: 200 }))).join('') +
  temple({ stone: '#e9d9e6', roof: '#8d6fc4', columns: 3, wide: 130, tall: 84 }) +
  put(6, -146, dragon('#f08a78'), { scale: 0.72 });

const camp = () =>
  put(-10, 0, shopTent({ cloth: '#9ad08a' }), { scale: 0.78 }) + put(108, 4, scarecrow(), { scale: 0.7 });
const lodge = () => cottage({ roof: '#8fb9e8', width: 170, height: 176 }) + put(104, 2, pine({ height: 120 }));

/** The colours and houses of the islands, from the lowest stage up. */
export const ISLANDS = [
  { ground: '#b6e08a', house: camp },
  { ground: '#a9dc84', house: lodge },
  { ground: '#c4dd8e', house: () => put(0, 0, heroHouse({ roof: '#f0a478' }), { scale: 0.84 }) },
  { ground: '#9fdcb0', house: () => put(0, 0, guildHouse({ roof: '#6fcabb' }), { scale: 0.78 }) },
  { ground: '#c9dcae', house: temple },
  { ground: '#efe39a', house: () => temple({ stone: '#fbecc8', roof: '#ffcf5c', columns: 5, wide: 200, tall: 104 }) },
  { ground: '#c9b8ea', house: shrine },
];

/** The middle of its ground is at 0,0. The house stands on the left for odd stages. */
export function island(stage: number) {
  const { ground, house } = ISLANDS[stage - 1];
  const side = stage % 2 ? -1 : 1;
  const plant = stage % 3 ? bush({ width: 66, seed: stage }) : tree({ height: 110, seed: stage });
  return (
    put(side * 48, 0, islet({ width: 630, depth: 118, top: ground })) +
    put(side * 226, 0, house()) +
    put(side * -196, 2, plant, { scale: 0.9 }) +
    put(side * 92, 10, flower())
  );
}

export const air = () =>
  sky('#86b8f7', '#ffeaf0', { bottom: 1100 }) +
  flat(ellipse(640, 330, 84), '#fff4cc') +
  flat(ellipse(640, 330, 64), '#ffe594') +
  put(110, 1130, peak({ width: 420, height: 320, stone: '#c3c6ee', lean: 4 })) +
  put(640, 1130, peak({ width: 380, height: 250, stone: '#cdcdf2', lean: -3 })) +
  put(0, 60, cloudBank(990, '#f1effc', 2));
