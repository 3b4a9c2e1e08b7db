/** The troop on the pages of a win and of a loss. The node's origin is the middle of the ground that they stand on. */
import { Component, easing, type Node, ref, Skeleton, tween } from '#engine';
import { Figure, preloadFigure, qualityColor, Rays, showHero } from '#game/common/widgets';
import { getHeroInfoById } from '#game/data/lookups/heroes';
import type { HeroRow } from '#game/data/tables';
import { SoundManager } from '#game/module/SoundManager';
import { SoundType } from '#game/module/SoundType';

export const SCALE = { troop: 1, newcomer: 1.1 };
/** The row is no wider than `width`. Each figure gets only the share `snug` of its own width, so neighbours overlap. */
const ROW = { width: 608, snug: 0.6, most: 5 };
const LEFT_TO_RIGHT = [4, 2, 0, 1, 3];
/** How much lower the ends of the row are than its middle, since the ground follows the ribbon's arch. */
const ARCH = 14;
export const BACKMOST = 9;
const NEWCOMER_SECONDS = 0.35;

const GRIEVING = [
  { x: 0, size: 0.8, animation: 'die', loop: false, timeScale: 1 },
  { x: 196, size: 0.7, animation: 'repel', loop: true, timeScale: 0.22 },
  { x: -196, size: 0.7, animation: 'repel', loop: true, timeScale: 0.18 },
];

export interface Member {
  node: Node;
  skeleton: Skeleton;
}

export const rowsOf = (heroIds: readonly number[]) => heroIds.flatMap((id) => getHeroInfoById(id) ?? []);

/** These figures are drawn more finely than those of the fight, and load while it runs. */
export function preloadCrowd(heroIds: readonly number[]) {
  for (const { animation } of rowsOf(heroIds)) preloadFigure({ who: animation, scale: SCALE.troop });
}

export class Crowd extends Component {
  clear() {
    this.node.destroyChildren();
  }

  /** The first stands in the middle, unless a hero who has just joined takes that place. */
  cheer(heroIds: readonly number[], newcomerId = 0) {
    const [newcomer] = rowsOf(newcomerId ? [newcomerId] : []);
    const members = [...(newcomer ? [newcomer] : []), ...rowsOf(heroIds)].slice(0, ROW.most).map((row, rank) => {
      const member = this.add(row, rank, row === newcomer ? SCALE.newcomer : SCALE.troop);
      member.skeleton.play('start', { loop: true, from: rank * 0.13 });
      return member;
    });
    this.lineUp(LEFT_TO_RIGHT.flatMap((rank) => members[rank] ?? []));
    if (newcomer) this.welcome(members[0], newcomer);
  }

  grieve(heroIds: readonly number[]) {
    for (const [rank, row] of rowsOf(heroIds).slice(0, GRIEVING.length).entries()) {
      const { x, size, animation, loop, timeScale } = GRIEVING[rank];
      const { node, skeleton } = this.add(row, rank, SCALE.troop);
      // The two beside the fallen hero face him. Their animation, a flinch, leans them back.
      Object.assign(node, { x, scaleX: x > 0 ? -size : size, scaleY: size });
      skeleton.timeScale = timeScale;
      skeleton.play(animation, { loop, onComplete: () => loop || centre({ node, skeleton }) });
    }
  }

  /** Puts the figures side by side, as soon as their widths are known. */
  lineUp(row: readonly Member[]) {
    const widths = new Map<Member, number>();
    for (const member of row) {
      member.skeleton.whenReady(() => {
        widths.set(member, widthOf(member));
        spread(row.map((one) => ({ node: one.node, width: widths.get(one) ?? ROW.width / ROW.most })));
      });
    }
  }

  /** Adds a figure. The higher its rank, the further back it stands. */
  add({ uuid }: HeroRow, rank: number, scale: number): Member {
    const skeleton = ref(Skeleton);
    const node = this.node.addChild(<Figure scale={scale} skeleton={skeleton} zIndex={-rank} />);
    showHero(skeleton.value, uuid);
    return { node, skeleton: skeleton.value };
  }

  private welcome({ skeleton }: Member, { quality }: HeroRow) {
    this.shine(qualityColor[quality]);
    skeleton.play('appear', { next: 'start' });
    SoundManager._ins.playEffect(SoundType.done);
  }

  /** Shows rays behind the figures. */
  shine(paint: string) {
    const light = this.node.addChild(
      <Rays y={-150} r={290} pointed paint={paint} count={12} zIndex={-BACKMOST} opacity={170} scale={0} />,
    );
    tween(light).delay(NEWCOMER_SECONDS).to(0.3, { scale: 1 }, easing.backOut).start();
  }
}

/** Brings a fallen figure to the middle: some fall forwards and some backwards. */
function centre({ node, skeleton }: Member) {
  const { left = 0, right = 0 } = skeleton.sideways ?? {};
  tween(node)
    .to(0.25, { x: ((left - right) / 2) * skeleton.node.scaleY * node.scaleY }, easing.quadOut)
    .start();
}

function widthOf({ skeleton }: Member) {
  const { left = 0, right = 0 } = skeleton.sideways ?? {};
  return (left + right) * skeleton.node.scaleY * ROW.snug;
}

/** Puts the figures side by side from the left, and makes all smaller if the row would be too wide. */
function spread(row: readonly { node: Node; width: number }[]) {
  const total = row.reduce((sum, { width }) => sum + width, 0);
  const scale = Math.min(1, ROW.width / total);
  let left = (-total * scale) / 2;
  for (const { node, width } of row) {
    const x = left + (width * scale) / 2;
    node.setPosition(x, -ARCH * (x / (ROW.width / 2)) ** 2);
    node.scale = scale;
    left += width * scale;
  }
}
