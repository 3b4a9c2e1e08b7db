/** Sheets of the cast, film strips and a fight, as pictures to hold against the real game. */
import { camp, color, font, light, mix, png, quality, shade, svg } from '../style';
import { bosses, head, heroes, monsters, pets, portrait } from './index';
import { animations } from './motion';
import { bit, curve, flat, inside, move, oval, slab, stroke, toon } from './pen';
import { rig } from './rig';
import { paint, parts, sample } from './runtime';

const label = (text, x, y, size = 28, tint = color.ink, anchor = 'middle') =>
  `<text x="${x}" y="${y}" font-family="${font.text}" font-weight="800" font-size="${size}" fill="${tint}" text-anchor="${anchor}">${text}</text>`;
const title = (text, x, y, size = 46, anchor = 'middle') =>
  ['stroke', 'fill'].map((part) => `<text x="${x}" y="${y}" font-family="${font.title}" font-size="${size}" text-anchor="${anchor}" ${part === 'stroke' ? `fill="none" stroke="${color.ink}" stroke-width="10" stroke-linejoin="round"` : 'fill="#ffffff"'}>${text}</text>`).join('');
const paper = (width, height, content) => svg(width, height, `<rect width="${width}" height="${height}" fill="${color.paper}"/>${content}`);
const shadow = (x, y, rx) => flat(oval(x, y, rx, rx * 0.16), mix(color.paperDeep, color.paperEdge, 0.55));

const campNames = [null, 'The Hearth', 'The Harbour', 'The Wildwood', 'The Moonlight Theatre'];

function heroSheet() {
  const [cell, row] = [292, 480];
  const rows = [1, 2, 3, 4].map((number) => {
    const cast = heroes.filter((hero) => hero.camp === number);
    const y = (number - 1) * row + 62;
    return `${flat(slab(20, y, 1800, row - 74, 30), light(camp[number], 0.72))}${title(campNames[number], 50, y + 2, 42, 'start')}${cast
      .map((hero, i) => {
        const x = 190 + i * cell;
        return `${flat(oval(x, y + 344, 100, 18), light(camp[number], 0.35))}${move(x, y + 342, portrait(hero, { large: true }), 0, 0.86)}${label(hero.name, x, y + 384, 30)}${Array.from({ length: hero.quality }, (_, s) => bit(oval(x + (s - (hero.quality - 1) / 2) * 19, y + 397, 6.5), quality[hero.quality], 3)).join('')}`;
      })
      .join('')}`;
  });
  return paper(1840, 4 * row + 10, rows.join(''));
}

function beastSheet() {
  const small = monsters.map((monster, i) => {
    const [x, y] = [190 + (i % 4) * 350, 320 + Math.floor(i / 4) * 440];
    return `${shadow(x, y + 2, 100)}${move(x, y, portrait(monster, { large: true }))}${label(monster.name, x, y + 46, 30)}`;
  });
  const large = bosses.map((boss, i) => {
    const [x, y] = [210 + i * 478, 1430];
    return `${shadow(x, y + 4, 180)}${move(x, y, portrait(boss, { large: true }), 0, 0.9)}${label(boss.name, x, y + 56, 36)}`;
  });
  return paper(1430, 1520, `${small.join('')}${large.join('')}`);
}

const petSheet = () =>
  paper(1290, 680, pets.map((pet, i) => {
    const [x, y] = [215 + (i % 3) * 430, 290 + Math.floor(i / 3) * 320];
    return `${shadow(x, y + 2, 90)}${move(x, y, portrait(pet, { large: true }), 0, 1.1)}${label(pet.name, x, y + 44, 30)}`;
  }).join(''));

function headSheet() {
  const all = [...heroes, ...monsters, ...bosses, ...pets];
  const size = 150;
  const frame = (recipe) => {
    const tint = quality[recipe.quality];
    const hole = slab(-50, -50, 100, 100, 18);
    return `${inside(hole, `${flat(hole, light(tint, 0.35))}${flat(oval(-20, -30, 60, 50), light(tint, 0.6))}${head(recipe)}`)}${stroke(hole, 13)}${stroke(hole, 6, tint)}`;
  };
  return paper(9 * size + 30, 5 * size + 30, all.map((recipe, i) => move(15 + size * ((i % 9) + 0.5), 15 + size * (Math.floor(i / 9) + 0.5), frame(recipe), 0, 1.15)).join(''));
}

/** Who shows an animation, and the moments worth looking at if they are not evenly spread. */
const strips = {
  idle: { ids: ['hex', 'marina', 'ladle', 'pail', 'gloop', 'wick'] },
  walk: { ids: ['pail', 'boom', 'cinder', 'gloop'] },
  attack: { ids: ['pail', 'boom', 'twig', 'cinder', 'gloop'], times: [0, 0.08, 0.13, 0.2, 0.29, 0.31, 0.42, 0.54] },
  attack2: { ids: ['pail', 'meg', 'cinder', 'buzz', 'gloop'], times: [0, 0.14, 0.32, 0.46, 0.57, 0.66, 0.82, 1] },
  skills: { does: 'attack2', ids: [...heroes, ...bosses].filter(({ skill }) => skill).map(({ id }) => id), times: [0.08, 0.22, 0.32, 0.48, 0.57, 0.66, 0.8, 0.96] },
  die: { ids: ['crumb', 'cluck', 'boo', 'rattles', 'gloop', 'puffcap', 'flapjack', 'chomps', 'wick', 'spike', 'gulp', 'nugget'], times: [0, 0.1, 0.2, 0.3, 0.38, 0.48, 0.6, 0.8] },
};

/** Frames of the exported skeletons, played by the runtime. */
function filmStrip(name, played) {
  const { ids, does = name, times } = strips[name];
  const [cell, frames] = [226, 8];
  const row = { skills: 268, attack2: 240, die: 214, idle: 222 }[name] ?? 200;
  const cast = [...heroes, ...monsters, ...bosses, ...pets];
  const rows = ids.map((id, r) => {
    const recipe = cast.find((one) => one.id === id);
    const { length, loop } = animations(rig(recipe))[does];
    const ground = (r + 1) * row + 26;
    const size = recipe.kind === 'boss' ? 0.6 : 1.04;
    const shots = Array.from({ length: frames }, (_, i) => {
      const time = times?.[i] ?? (length * i) / (loop ? frames : frames - 1);
      const { skeleton } = sample(played[id], does, time);
      const x = cell * (i + 0.5);
      return `${shadow(x, ground + 1, 48)}${move(x, ground, paint(skeleton, id), 0, size)}${r || !times ? '' : label(`${time.toFixed(2)} s`, x, 26, 20, shade(color.paperEdge, 0.3))}`;
    });
    return `${r ? stroke(`M20 ${r * row + 44}H${cell * frames - 20}`, 2, color.paperEdge) : ''}${shots.join('')}${label(times ? recipe.name : `${recipe.name}, ${length} s`, 22, r * row + 70, 20, shade(color.paperEdge, 0.3), 'start')}`;
  });
  return paper(cell * frames, row * ids.length + 50, `<defs>${ids.map((id) => parts(played[id], id)).join('')}</defs>${rows.join('')}`);
}

const burst = (x, y, size, tint = color.yellow) => {
  const star = (r1, r2) => Array.from({ length: 18 }, (_, i) => [Math.cos((i * Math.PI) / 9) * (i % 2 ? r1 : r2), Math.sin((i * Math.PI) / 9) * (i % 2 ? r1 : r2), 1]);
  return move(x, y, `${toon(curve(star(34, 66)), tint, { cut: [-4, -5] })}${flat(curve(star(18, 36)), '#ffffff')}`, 8, size);
};
const puff = (x, y, size) => move(x, y, [[-22, 0, 16], [0, -8, 22], [24, 0, 15]].map(([px, py, r]) => flat(oval(px, py, r), '#fffbe8')).join(''), 0, size);

/** Who stands where, doing what, how far into it. */
const fight = [
  { id: 'bella', x: 176, y: 430, does: 'attack2', at: 0.4 },
  { id: 'boom', x: 130, y: 650, does: 'attack', at: 0.12, flash: color.yellow },
  { id: 'cinder', x: 372, y: 560, does: 'attack', at: 0.15, flash: color.orange },
  { id: 'cluck', x: 590, y: 440, does: 'attack', at: 0.31 },
  { id: 'pail', x: 500, y: 690, does: 'attack', at: 0.31 },
  { id: 'grumbo', x: 1240, y: 540, does: 'attack', at: 0.1, left: true },
  { id: 'flapjack', x: 1066, y: 330, does: 'attack', at: 0.2, left: true },
  { id: 'snatch', x: 874, y: 470, does: 'repel', at: 0.07, left: true },
  { id: 'gloop', x: 806, y: 694, does: 'repel', at: 0.06, left: true },
  { id: 'chomps', x: 1020, y: 670, does: 'attack', at: 0.2, left: true },
];

function lineUp(played) {
  const stand = [...fight].sort((a, b) => a.y - b.y).map(({ id, x, y, does, at, left, flash }) => {
    const { skeleton } = sample(played[id], does, at);
    const muzzle = skeleton.findBone('fire').appliedPose;
    const wide = id === 'grumbo' ? 2.2 : 1;
    return `${flat(oval(x, y + 2, 76 * wide, 13 * wide), '#8fc96a')}${move(x, y, paint(skeleton, id), 0, left ? -1.5 : 1.5, 1.5)}${flash ? burst(x + muzzle.worldX * 1.5 + 26, y - muzzle.worldY * 1.5, 0.55, flash) : ''}`;
  });
  const land = `<rect width="1500" height="740" fill="#bfeaf7"/>${flat(oval(300, 350, 420, 170), '#cfeeb4')}${flat(oval(1000, 360, 520, 190), '#c2e8a5')}${flat(oval(1460, 350, 330, 160), '#cfeeb4')}<rect y="290" width="1500" height="450" fill="#a9dc82"/>${flat('M0 292Q400 276 820 294T1640 290V318Q1200 330 820 318T0 326Z', '#bfe89a')}${[[60, 520], [720, 350], [930, 722], [1400, 600], [260, 710], [700, 560]].map(([x, y]) => stroke(`M${x} ${y}q-2 -14 -10 -18M${x} ${y}q0 -18 4 -24M${x} ${y}q4 -12 14 -14`, 4, '#8cc766')).join('')}`;
  const action = `${burst(746, 628, 0.95)}${burst(806, 356, 0.8)}${puff(390, 692, 1.1)}${puff(1140, 690, 0.8)}`;
  return svg(1500, 740, `<defs>${fight.map(({ id }) => parts(played[id], id)).join('')}</defs>${land}${stand.join('')}${action}`);
}

/** All pictures by file name; `played` are the loaded skeletons by id. */
export const pictures = (played) => ({
  heroes: png(heroSheet()),
  monsters: png(beastSheet()),
  pets: png(petSheet()),
  heads: png(headSheet()),
  ...Object.fromEntries(Object.keys(strips).map((name) => [name, png(filmStrip(name, played))])),
  'line-up': png(lineUp(played)),
});
