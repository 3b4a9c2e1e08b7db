/** After a batch evolution, the heroes appear large over the roster, and each gets its new stars. */
import { easing, type Node, ref, Skeleton, tween } from '#engine';
import { At, color, Figure, Flat, Rays, StarRow, Stars, showHero, TwinkleBurst } from '#game/common/widgets';

export interface RisenHero {
  uuid: number;
  /** The stars before and after. */
  stars: [number, number];
}

/** The most heroes that have room, and the distance between them. The best come first. */
const [MOST, APART] = [3, 210];
/** The size of a star: smaller for heroes side by side, so that rows of five stars stay apart. */
const STAR_SIZE = { alone: 54, beside: 38 };
/** The opacity of the shade over the cards, which would distract from the heroes. */
const SHADE = 165;
const SECONDS = { comes: 0.28, star: 0.4, stays: 2.4, goes: 0.2 };

export function showRisen(parent: Node, heroes: readonly RisenHero[], onDone: () => void) {
  const shown = heroes.slice(0, MOST);
  const scene = parent.addChild(<At name="risen" y={-420} />);
  const shade = scene.addChild(
    <Flat x={-1000} y={-1500} w={2000} h={3000} paint={color.night} radius={0} opacity={0} />,
  );
  const group = scene.addChild(
    <At scale={0}>
      <Rays r={420} pointed paint={color.yellow} count={12} opacity={130} />
    </At>,
  );
  for (const [place, hero] of shown.entries()) {
    const at = group.addChild(<At x={(place - (shown.length - 1) / 2) * APART} />);
    addHero(at, hero, shown.length > 1 ? STAR_SIZE.beside : STAR_SIZE.alone);
  }
  tween(shade).to(SECONDS.comes, { opacity: SHADE }).delay(SECONDS.stays).to(SECONDS.goes, { opacity: 0 }).start();
  tween(group)
    .to(SECONDS.comes, { scale: 1 }, easing.backOut)
    .delay(SECONDS.stays)
    .to(SECONDS.goes, { scale: 0 }, easing.quadIn)
    .call(() => {
      scene.destroy();
      onDone();
    })
    .start();
  return scene;
}

function addHero(at: Node, { uuid, stars: [before, now] }: RisenHero, starSize: number) {
  const [skeleton, stars] = [ref(Skeleton), ref(StarRow)];
  at.addChild(<Figure skeleton={skeleton} y={110} scale={0.95} />);
  at.addChild(<Stars row={stars} y={150} size={starSize} />);
  showHero(skeleton.value, uuid);
  skeleton.value.play('start', { loop: true });
  stars.value.count = before;
  stars.value.scheduleOnce(() => {
    stars.value.count = now;
    const newest = stars.value.stars.findLast(({ node }) => node.active)?.node;
    if (newest) tween(newest).set({ scale: 3 }).to(0.25, { scale: 1 }, easing.quadIn).start();
    at.addChild(
      <At y={150}>
        <TwinkleBurst count={18} reach={260} />
      </At>,
    );
  }, SECONDS.star);
}
