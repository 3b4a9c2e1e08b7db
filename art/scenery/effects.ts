/** All effects and shots: how many frames, how fast, how large, and who draws them. */
import * as aids from './effects/aids';
import * as blows from './effects/blows';
import * as moves from './effects/moves';
import * as shots from './effects/shots';
import * as states from './effects/states';

export interface Effect {
  name: string;
  frames: number;
  fps: number;
  /** Side of the square a frame fits in, centred at 0,0. */
  size: number;
  /** Whether the effect repeats, ending where it begins. */
  loop: boolean;
  /** Whether it is a projectile, which flies to the right. */
  shot: boolean;
  /** Only for looks of buffs: the place on the holder for which they are drawn. */
  state?: 'head' | 'body' | 'feet' | 'bone';
}

/** `draw` gets the share of the effect's time, 0 to 1, and the frame. */
type Row = Pick<Effect, 'frames' | 'fps' | 'size'> & Partial<Effect> & { draw: (t: number, frame: number) => string };

const state = (place: Effect['state'], draw: Row['draw'], size: number, fps = 10): Row => ({
  frames: 8,
  fps,
  size,
  loop: true,
  state: place,
  draw,
});

const table: Record<string, Row> = {
  hit: { frames: 7, fps: 24, size: 320, draw: blows.hit },
  'hit-critical': { frames: 9, fps: 24, size: 420, draw: blows.hitCritical },
  slash: { frames: 7, fps: 24, size: 260, draw: blows.slash },
  'fire-burst': { frames: 9, fps: 20, size: 290, draw: blows.fireBurst },
  'ice-burst': { frames: 9, fps: 20, size: 310, draw: blows.iceBurst },
  'snow-splat': { frames: 8, fps: 20, size: 310, draw: blows.snowSplat },
  lightning: { frames: 7, fps: 20, size: 490, draw: blows.lightning },
  'poison-puff': { frames: 9, fps: 16, size: 260, draw: blows.poisonPuff },
  'death-smoke': { frames: 10, fps: 16, size: 290, draw: blows.deathSmoke },
  heal: { frames: 9, fps: 16, size: 260, draw: aids.heal },
  'summon-light': { frames: 10, fps: 14, size: 470, draw: aids.summonLight },
  'step-dust': { frames: 6, fps: 16, size: 180, draw: aids.stepDust },
  confetti: { frames: 10, fps: 14, size: 440, draw: aids.confetti },
  sweep: { frames: 7, fps: 22, size: 420, draw: moves.sweep },
  cast: { frames: 9, fps: 16, size: 630, draw: moves.cast },
  'dust-puff': { frames: 7, fps: 18, size: 290, draw: moves.dustPuff },
  stomp: { frames: 8, fps: 18, size: 460, draw: moves.stomp },
  stun: state('head', aids.stunStars, 190, 16),
  sleep: state('head', states.sleep, 200, 7),
  fear: state('head', states.fear, 130),
  curse: state('head', states.curse, 170),
  toxic: state('head', states.toxic, 160),
  weak: state('head', states.weak, 190),
  bomb: state('head', states.bomb, 160),
  rage: state('head', states.rage, 160, 14),
  shield: state('body', states.shield, 440, 8),
  burn: state('body', states.burn, 300, 14),
  blaze: state('body', states.blaze, 400, 12),
  poison: state('body', states.poison, 280, 8),
  frost: state('body', states.frost, 290, 7),
  guard: state('body', states.guard, 260, 12),
  haste: state('body', states.haste, 380, 16),
  wound: state('body', states.wound, 280),
  regen: state('body', states.regen, 280, 8),
  ice: state('feet', states.ice, 620, 7),
  vines: state('feet', states.vines, 380, 7),
  might: state('feet', states.might, 440),
  holy: state('feet', states.holy, 620, 8),
  thunder: { ...state('feet', states.thunder, 630, 14), loop: false },
  lava: state('feet', states.lava, 620, 7),
  glint: state('bone', states.glint, 160),
  sheep: state('feet', states.sheep, 440, 12),
  aura: state('feet', states.goodAura, 540, 8),
  'aura-bad': state('feet', states.badAura, 540, 8),
  arrow: { frames: 6, fps: 16, size: 290, loop: true, shot: true, draw: shots.arrow },
  bolt: { frames: 6, fps: 16, size: 270, loop: true, shot: true, draw: shots.bolt },
  bullet: { frames: 6, fps: 16, size: 220, loop: true, shot: true, draw: shots.bullet },
  fireball: { frames: 6, fps: 16, size: 210, loop: true, shot: true, draw: shots.fireball },
  'ice-shard': { frames: 6, fps: 16, size: 270, loop: true, shot: true, draw: shots.iceShard },
  'magic-orb': { frames: 6, fps: 16, size: 210, loop: true, shot: true, draw: shots.magicOrb },
  'music-note': { frames: 6, fps: 16, size: 240, loop: true, shot: true, draw: shots.musicNote },
  snowball: { frames: 6, fps: 16, size: 250, loop: true, shot: true, draw: shots.snowball },
  'thrown-bread': { frames: 8, fps: 20, size: 260, loop: true, shot: true, draw: shots.thrownBread },
};

export const effects: Effect[] = Object.entries(table).map(([name, { draw: _, ...row }]) => ({
  name,
  loop: false,
  shot: false,
  ...row,
}));

/** Frame `frame` of an effect. A burst is drawn at the middle of each frame's time, so none of its frames is empty. */
export function effect(name: string, frame: number) {
  const { frames, loop, draw } = table[name];
  const at = loop ? frame % frames : Math.min(frame, frames - 1);
  return draw(loop ? at / frames : (at + 0.5) / frames, at);
}
