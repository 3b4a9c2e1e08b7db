/** How the tools look and sound at work, and what flies from a cell that they hit. */
import { Component, easing, instantiate, type Node, NodePool, Particles, partsOf, type Ref, tween } from '#engine';
import { At, color, Icon } from '#game/common/widgets';
import { shakeEffect } from '#game/module/effects/motions';
import { SoundManager } from '#game/module/SoundManager';
import { SoundType } from '#game/module/SoundType';
import { type Cell, GirdType, type Hit, isGirdStone, MineTool, VISIBLE_ROWS } from '#game/rules/mining';
import { getGirdPosition, picturePath, TOOL_ICONS, WINDOW } from './measures';

const DRILL_SECONDS = 0.65;
const BOMB_SECONDS = { sound: 0.5, inner: 2 / 3, outer: 1 };
const AFTER_BLAST_SECONDS = 0.2;
const DEBRIS_SECONDS = 0.8;

const CHIPS = { earth: ['#c08a68', '#a8704f', '#dcae8a'], rock: ['#8fa2d2', '#b9c8ee', '#e6f0ff'] };

/** How long each tool works, by `MineTool`. */
export const WORK_SECONDS = [0, DRILL_SECONDS + AFTER_BLAST_SECONDS, BOMB_SECONDS.outer + AFTER_BLAST_SECONDS];

/** The seconds until a drill or a bomb that is used on `target` reaches a cell. */
export function secondsToReach(tool: MineTool, target: Cell, [row, column]: Cell) {
  if (tool === MineTool.Bit) return ((row + 1) * DRILL_SECONDS) / VISIBLE_ROWS;
  const isNear = Math.abs(row - target[0]) <= 1 && Math.abs(column - target[1]) <= 1;
  return isNear ? BOMB_SECONDS.inner : BOMB_SECONDS.outer;
}

export class ToolWork extends Component {
  hoe!: Node;
  drill!: Node;
  bomb!: Node;
  blast!: Node;
  debris!: Node;
  /** The node that a blast shakes. */
  frame!: Node;

  readonly #pool = new NodePool();

  begin(tool: MineTool, target: Cell) {
    if (tool === MineTool.Hoe) this.swing(target);
    else if (tool === MineTool.Bit) this.bore(target);
    else this.explode(target);
  }

  scatter({ cell, was, becomes }: Hit) {
    const node = this.#pool.get() ?? instantiate(this.debris);
    const [dust, chips] = node.getComponentsInChildren(Particles);
    dust.burst = becomes === GirdType.Space ? 6 : 0;
    Object.assign(chips, { colors: isGirdStone(was) ? CHIPS.rock : CHIPS.earth, burst: dust.burst + 4 });
    Object.assign(node, getGirdPosition(cell), { active: true, parent: this.node });
    tween(node)
      .delay(DEBRIS_SECONDS)
      .call(() => this.#pool.put(node))
      .start();
  }

  override onDestroy() {
    this.#pool.clear();
  }

  /** Shows the end of a pickaxe's swing: the cell breaks at the tap, so there is no time for the whole. */
  private swing(target: Cell) {
    const { x, y } = getGirdPosition(target);
    SoundManager._ins.playEffect(SoundType.dEgg_mine_hoe);
    this.hoe.stopTweens();
    tween(Object.assign(this.hoe, { x: x - 74, y: y - 6, angle: 26, opacity: 255, active: true }))
      .to(0.05, { angle: -28 }, easing.quadIn)
      .to(0.14, { angle: 4 }, easing.backOut)
      .to(0.12, { opacity: 0 })
      .set({ active: false })
      .start();
  }

  private bore(target: Cell) {
    SoundManager._ins.playEffect(SoundType.dEgg_mine_bit);
    const { x } = getGirdPosition(target);
    tween(Object.assign(this.drill, { x, y: 0, active: true }))
      .parallel(
        (down) => down.to(DRILL_SECONDS, { y: -WINDOW.h }, easing.sineIn),
        (rattle) => rattle.to(0.025, { angle: 5 }).to(0.025, { angle: -5 }).repeat(13),
      )
      .set({ active: false })
      .call(() => shakeEffect(this.frame))
      .start();
  }

  private explode(target: Cell) {
    const place = getGirdPosition(target);
    const { sound, inner, outer } = BOMB_SECONDS;
    this.scheduleOnce(() => SoundManager._ins.playEffect(SoundType.dEgg_mine_bomb), sound);
    tween(Object.assign(this.bomb, place, { scale: 1.4, angle: 0, active: true }))
      .to(0.12, { scale: 1 }, easing.backOut)
      .to(0.1, { scale: 1.14, angle: 7 })
      .to(0.1, { scale: 1, angle: -7 })
      .to(0.09, { scale: 1.24, angle: 9 })
      .to(0.09, { scale: 1.06, angle: -9 })
      .to(inner - sound, { scale: 1.6, angle: 0 }, easing.quadIn)
      .set({ active: false })
      .call(() => {
        shakeEffect(this.frame, 2);
        tween(Object.assign(this.blast, place, { scale: 0.7, angle: 0, opacity: 255, active: true }))
          .to(0.1, { scale: 1.7 }, easing.quadOut)
          .to(outer - inner - 0.1, { scale: 2.7, angle: 14, opacity: 150 }, easing.quadIn)
          .to(0.12, { scale: 3, opacity: 0 })
          .set({ active: false })
          .start();
      })
      .start();
  }
}

const Sparks = () => (
  <Particles
    path="images/kit/disc"
    colors={[color.yellow, '#fffbe8']}
    rate={70}
    size={[8, 16]}
    speed={[90, 260]}
    lifetime={[0.15, 0.3]}
  />
);

export function ToolWorkLayer({ work, frame }: { work: Ref<ToolWork>; frame: Ref<Node> }) {
  const own = partsOf(ToolWork);
  const once = { rate: 0, duration: 0 };
  return (
    <At name="work">
      <ToolWork ref={work} parts={own} frame={frame} />
      <At ref={own.debris} active={false}>
        <At width={70} height={70} opacity={170}>
          <Particles
            {...once}
            path="images/kit/disc"
            colors={['#fff3e0']}
            size={[44, 72]}
            speed={[50, 130]}
            lifetime={[0.22, 0.4]}
          />
        </At>
        <At width={60} height={60}>
          <Particles
            {...once}
            path={picturePath('chip')}
            gravity={2300}
            endScale={0.6}
            size={[22, 46]}
            speed={[260, 620]}
            direction={[35, 145]}
            spin={[-500, 500]}
            lifetime={[0.45, 0.75]}
          />
        </At>
      </At>
      <Icon ref={own.blast} path={picturePath('blast')} size={200} active={false} zIndex={1} />
      <At ref={own.hoe} active={false} zIndex={1}>
        <Icon icon={TOOL_ICONS[MineTool.Hoe]} x={42} y={-42} size={124} />
      </At>
      <At ref={own.drill} active={false} zIndex={1}>
        <Icon icon={TOOL_ICONS[MineTool.Bit]} y={-10} size={150} turn={40} />
        <At y={56}>
          <Sparks />
        </At>
      </At>
      <Icon ref={own.bomb} icon={TOOL_ICONS[MineTool.Bomb]} size={96} active={false} zIndex={1}>
        <At x={30} y={-36}>
          <Sparks />
        </At>
      </Icon>
    </At>
  );
}
