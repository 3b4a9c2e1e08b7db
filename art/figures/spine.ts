/** Turns a rig into a battle skeleton: Spine 4.3 JSON, text atlas and one PNG page. */
import { createHash } from 'node:crypto';
import { pack, printPage } from './atlas';
import { keys } from './curves';
import { animations } from './motion';
import { stand } from './motion/stance';
import { fix } from './numbers';
import { shape } from './shape';

/** A hero of 300 drawing units stands 150 tall at scale 1. */
const BATTLE = 0.5;
/** Samples a second: what repeats has no sudden moves. */
const rate = (loop) => (loop ? 50 : 100);

/** Leaves out what the reader assumes anyway. */
const usual = { x: 0, y: 0, rotation: 0, scaleX: 1, scaleY: 1, time: 0 };
const slim = (row) => Object.fromEntries(Object.entries(row).filter(([name, value]) => value !== undefined && value !== usual[name]));

/** The timelines of a bone, with what the eye forgives: degrees, units, shares. */
const channels = [
  { name: 'rotate', rest: 0, digits: 0, parts: { value: { forgives: 1.5, of: (now, setup) => setup.turn - now.turn } } },
  { name: 'translate', rest: 0, digits: 0, parts: { x: { forgives: 0.9, of: (now, setup, k) => (now.x - setup.x) * k }, y: { forgives: 0.9, of: (now, setup, k) => (setup.y - now.y) * k } } },
  { name: 'scale', rest: 1, digits: 2, parts: { x: { forgives: 0.024, of: (now, setup) => now.sx / setup.sx }, y: { forgives: 0.02, of: (now, setup) => now.sy / setup.sy } } },
];
/** What only trails behind may do so a little less exactly. */
const trailing = { hat: 2.4, back: 3, tail: 3, arm_b: 2.4, arm_f: 1.7, leg_f: 2, leg_b: 2, wing_f: 2, wing_b: 2, weapon_01: 1.6, crusader_shield01: 2.6 };
/** A weapon shows every fault of the arm that swings it. */
const aims = new Set(['arm_f', 'weapon_01', 'body', 'whole']);
const still = { turn: 0, x: 0, y: 0, sx: 1, sy: 1 };

/** Full turns are the same to the eye but not to what comes between two keys. */
function unwind(values) {
  for (let i = 1; i < values.length; i++) values[i] -= Math.round((values[i] - values[i - 1]) / 360) * 360;
  return values;
}

/** When a slot shows something else than usual. */
function looks(poses, slot) {
  const shown = poses.map(({ time, now }) => ({ time, name: (slot.name === 'eyes' ? now.eyes : now.show[slot.name]) ?? slot.show }));
  const changes = shown.filter(({ name }, i) => (i === 0 ? name !== slot.show : name !== shown[i - 1].name));
  return changes.map(({ time, name }) => slim({ time, name: name || undefined }));
}

/** The last key goes if it only repeats the one before: a bone stays where it is. */
const held = (list) => (list.length > 2 && !list.at(-2).curve && `${list.at(-1).values}` === `${list.at(-2).values}` ? list.slice(0, -1) : list);

/** One bone in one channel: both values together or each by itself, whichever is shorter. Nothing if it stays at rest. */
function channelKeys({ name, rest, digits, parts }, times, poses, setup, scale, { loose, late }) {
  const rows = Object.entries(parts)
    .map(([part, { forgives, of }]) => ({ part, late, tolerance: forgives * loose ** (name === 'scale' ? 2 : 1), values: poses.map((now) => of(now, setup, scale)) }))
    .filter(({ values, tolerance }) => values.some((value) => Math.abs(value - rest) >= tolerance));
  if (!rows.length) return {};
  if (name === 'rotate') unwind(rows[0].values);
  const write = (some, label) => held(keys(times, some, digits)).map(({ time, values, curve }) => ({
    ...(time && { time }), ...Object.fromEntries(values.map((value, i) => [label(some[i]), value]).filter(([, value]) => value !== rest)), ...(curve && { curve }),
  }));
  const single = Object.fromEntries(rows.map((row) => [row.part === 'value' ? name : name + row.part, write([row], () => 'value')]));
  if (rows.length < 2) return single;
  const joint = { [name]: write(rows, ({ part }) => part) };
  return JSON.stringify(joint).length < JSON.stringify(single).length ? joint : single;
}

function timelines(rig, { length, loop, event, at, move }, setup, scale) {
  const times = Array.from({ length: Math.round(length * rate(loop)) + 1 }, (_, i) => fix(i / rate(loop)));
  const poses = times.map((time) => ({ time, now: move(time) }));
  const result = {};
  for (const { name } of rig.bones) {
    // Legs that walk must not slide; in a sudden move nobody sees whether something comes a frame sooner or later.
    const care = { loose: loop && name.startsWith('leg') ? 0.9 : (trailing[name] ?? 1), late: loop || aims.has(name) ? 0.004 : 0.016 };
    const own = poses.map(({ now }) => ({ ...still, ...now[name] }));
    const found = Object.assign({}, ...channels.map((channel) => channelKeys(channel, times, own, setup[name], scale, care)));
    if (Object.keys(found).length) (result.bones ??= {})[name] = found;
  }
  for (const slot of rig.slots) {
    const changes = looks(poses, slot);
    if (changes.length) (result.slots ??= {})[slot.name] = { attachment: changes };
  }
  // An animation is as long as its last key; the root never turns and can hold it.
  (result.bones ??= {}).root = { rotate: [{}, { time: length }] };
  if (event) result.events = [{ time: at, name: event }];
  return result;
}

/** `sharpness` is pixels a drawing unit. */
export function exportSkeleton(recipe, rig, sharpness) {
  const scale = BATTLE * rig.size;
  const density = sharpness * rig.size;
  const all = animations(rig);
  const start = stand(rig);
  const setup = Object.fromEntries(rig.bones.map(({ name }) => [name, { ...still, ...start[name] }]));

  // Equal parts, such as the two legs, share one region.
  const pieces = new Map();
  const attachments = {};
  for (const { name, art } of rig.slots) {
    for (const [key, content] of Object.entries(art)) {
      if (!content) continue;
      let piece = pieces.get(content);
      if (!piece) {
        const box = shape(content)?.box;
        if (!box) continue;
        piece = { name: key, box, content, w: Math.ceil(box.width * density), h: Math.ceil(box.height * density) };
        pieces.set(content, piece);
      }
      const { box } = piece;
      const [width, height] = [piece.w / density, piece.h / density];
      (attachments[name] ??= {})[key] = {
        ...(piece.name === key ? {} : { path: piece.name }),
        x: fix((box.x + width / 2) * scale, 1), y: fix(-(box.y + height / 2) * scale, 1), width: fix(width * scale, 1), height: fix(height * scale, 1),
      };
    }
  }
  attachments.weapon_k = { weapon_k: { type: 'boundingbox', vertexCount: 4, vertices: [0, -22, 42, -22, 42, 22, 0, 22] } };

  const page = pack([...pieces.values()], 2048);
  if (!page) throw new Error(`${recipe.id} is too large for one page`);

  const json = {
    skeleton: { hash: '', spine: '4.3.00', x: fix(-90 * rig.size), y: 0, width: fix(180 * rig.size), height: fix(170 * rig.size) },
    bones: rig.bones.map(({ name, parent, x, y }) => {
      const { turn, x: dx, y: dy, sx, sy } = setup[name];
      return slim({ name, parent, x: fix((x + dx) * scale, 1), y: fix(-(y + dy) * scale, 1), rotation: fix(-turn, 1), scaleX: fix(sx, 3), scaleY: fix(sy, 3) });
    }),
    slots: [...rig.slots, { name: 'weapon_k', bone: 'weapon_k', show: 'weapon_k' }].map(({ name, bone, show }) => slim({ name, bone, attachment: attachments[name]?.[show] && show })),
    skins: [{ name: 'default', attachments }],
    events: { hit: {}, fire: {} },
    animations: Object.fromEntries(Object.entries(all).map(([name, animation]) => [name, timelines(rig, animation, setup, scale)])),
  };
  json.skeleton.hash = createHash('sha1').update(JSON.stringify(json)).digest('base64').slice(0, 11);
  return { json: JSON.stringify(json), ...printPage(recipe.id, page, density) };
}
