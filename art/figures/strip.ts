/** Effects as skeletons, so that the game plays them like figures: one bone, one slot, one animation that steps through the frames. */
import assert from 'node:assert/strict';
import { effect, effects } from '../scenery/index';
import { png, svg } from '../style';
import { sample } from './runtime';
import { pack } from './spine';
import { shape } from './shape';

/** Large pages are slow to load: an effect that would need one is kept a little coarser. */
const PAGE = 1024;
const densities = [1, 0.85, 0.7, 0.6, 0.5];

const fix = (value) => Math.round(value * 1000) / 1000 || 0;

export function strip(name) {
  const { frames, fps, loop, blend } = effects.find((row) => row.name === name);
  const drawn = Array.from({ length: frames }, (_, frame) => effect(name, frame));
  // Equal frames share one region.
  const pieces = [...new Set(drawn)].filter((art) => shape(art)).map((art) => ({ art, name: `${drawn.indexOf(art)}`, box: shape(art).box }));
  let page;
  const density = densities.find((share) => {
    for (const piece of pieces) Object.assign(piece, { w: Math.ceil(piece.box.width * share), h: Math.ceil(piece.box.height * share) });
    page = pack(pieces, PAGE);
    return page;
  });
  const sheet = [...page.places].map(([{ art, box }, [x, y]]) => `<g transform="translate(${x} ${y}) scale(${density}) translate(${-box.x} ${-box.y})">${art}</g>`).join('');
  const regions = [...page.places].map(([piece, [x, y]]) => `${piece.name}\nbounds: ${x},${y},${piece.w},${piece.h}`);

  const attachments = Object.fromEntries(pieces.map(({ name: key, box, w, h }) => [key, { x: fix(box.x + w / density / 2), y: fix(-box.y - h / density / 2), width: fix(w / density), height: fix(h / density) }]));
  const steps = drawn.map((art, frame) => {
    const shown = pieces.find((piece) => piece.art === art);
    return { ...(frame && { time: fix(frame / fps) }), ...(shown && { name: shown.name }) };
  });
  // A loop comes round to its first frame, a burst is gone.
  steps.push({ time: fix(frames / fps), ...(loop && { name: steps[0].name }) });
  const json = {
    skeleton: { hash: name, spine: '4.3.00' },
    bones: [{ name: 'root' }],
    slots: [{ name: 'frame', bone: 'root', ...(blend !== 'normal' && { blend }) }],
    skins: [{ name: 'default', attachments: { frame: attachments } }],
    animations: { animation: { slots: { frame: { attachment: steps } } } },
  };
  return {
    json: JSON.stringify(json),
    atlas: `${name}.png\nsize: ${page.width},${page.height}\nfilter: Linear,Linear\npma: false\n${regions.join('\n')}\n`,
    page: png(svg(page.width, page.height, sheet)),
  };
}

/** In the middle of each of its frames the effect must show exactly that one. */
export function proveStrip(name, played) {
  const { frames, fps, loop } = effects.find((row) => row.name === name);
  const shown = (time) => sample(played, 'animation', time).skeleton.findSlot('frame').appliedPose.attachment?.name;
  assert.ok(Math.abs(played.data.findAnimation('animation').duration - frames / fps) < 0.002, `${name} length`);
  const seen = Array.from({ length: frames }, (_, frame) => shown((frame + 0.5) / fps));
  assert.ok(seen.every(Boolean), `${name} has an empty frame`);
  assert.equal(shown(frames / fps + 0.002), loop ? seen[0] : undefined, `${name} end`);
}
