/** The end of a chapter: its boss falls once more, the first hero climbs onto him, and the others gather round. */
import { clamp, DESIGN_WIDTH } from '#engine';
import { color } from '#game/common/widgets';
import { shakeEffect } from '#game/module/effects/motions';
import { SoundManager } from '#game/module/SoundManager';
import { SoundType } from '#game/module/SoundType';
import { BACKMOST, type Crowd, type Member, rowsOf, SCALE } from './Crowd';

const BOSS = { scale: 1.2, tallest: 380, standsSeconds: 0.55 };
/** How long the page waits for the boss's figure. */
const PATIENCE_SECONDS = 3;
const MEMBER_SCALE = 0.8;
const MARGIN = 8;
/** Where the heroes stand. The first is on the boss, sunk in a little: the highest part is a crown or a horn. */
const PLACES = [
  { x: 0, rise: 0.3 },
  { x: -165, rise: 0 },
  { x: 165, rise: 0 },
  { x: -262, rise: 0 },
  { x: 262, rise: 0 },
];

export function showConquest(crowd: Crowd, heroIds: readonly number[], boss: number) {
  const [row] = rowsOf([boss]);
  if (!row) return crowd.cheer(heroIds);
  const fallen = crowd.add(row, BACKMOST - 1, BOSS.scale);
  const { node, skeleton } = fallen;
  skeleton.whenReady(() => {
    node.scale = Math.min(1, BOSS.tallest / (skeleton.heightAboveFeet * skeleton.node.scaleY));
  });
  let isDown = false;
  const onDown = () => {
    if (isDown) return;
    isDown = true;
    SoundManager._ins.playEffect(SoundType.fighter_falls);
    shakeEffect(crowd.node, 2);
    gather(crowd, fallen, heroIds);
    crowd.shine(color.yellow);
  };
  // Leaving the page early destroys the boss, and with him these timers.
  skeleton.scheduleOnce(() => skeleton.play('die', { onComplete: onDown }), BOSS.standsSeconds);
  skeleton.scheduleOnce(onDown, PATIENCE_SECONDS);
}

function gather(crowd: Crowd, { node, skeleton }: Member, heroIds: readonly number[]) {
  const top = skeleton.heightAboveFeet * skeleton.node.scaleY * node.scaleY;
  for (const [rank, row] of rowsOf(heroIds).slice(0, PLACES.length).entries()) {
    const member = crowd.add(row, rank, SCALE.troop);
    const { x, rise } = PLACES[rank];
    Object.assign(member.node, { x, y: top * rise, scale: MEMBER_SCALE });
    member.skeleton.whenReady(() => keepOnPage(member));
    member.skeleton.play('appear', { next: 'start' });
  }
}

/** Moves a hero inwards whose weapon would reach off the page. */
function keepOnPage({ node, skeleton }: Member) {
  const { left = 0, right = 0 } = skeleton.sideways ?? {};
  const size = skeleton.node.scaleY * node.scaleY;
  const edge = DESIGN_WIDTH / 2 - MARGIN;
  node.x = clamp(node.x, left * size - edge, edge - right * size);
}
