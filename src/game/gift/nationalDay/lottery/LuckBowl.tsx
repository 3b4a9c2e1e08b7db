/** The bowl of luck: the fuller it is, the nearer is the next legendary prize. */
import { Component, clamp, easing, type Label, Mask, type Node, partsOf, type Ref, tween } from '#engine';
import { At, Bob, color, Disc, Icon, Picture, Slab, Title } from '#game/common/widgets';

const R = 116;
/** The height of the water when the bowl is empty or full, from the bowl's middle. */
const LEVEL = { empty: -R * 0.86, full: R * 0.74 };
const WAVE = { length: 232, speed: 36 };

export class LuckBowl extends Component {
  water!: Node;
  waves!: Node;
  clover!: Node;
  LuckyNumLab!: Label;

  show(luck: number, limit: number) {
    const y = LEVEL.empty + (LEVEL.full - LEVEL.empty) * clamp(luck / limit, 0, 1);
    this.LuckyNumLab.string = `${luck}/${limit}`;
    moveTo(this.water, y);
    // The clover floats on the water, but stays in sight.
    moveTo(this.clover, clamp(y + 14, -R * 0.36, R * 0.44));
  }

  override update(dt: number) {
    this.waves.x = (this.waves.x - WAVE.speed * dt) % WAVE.length;
  }
}

function moveTo(node: Node, y: number) {
  node.stopTweens();
  tween(node).to(0.5, { y }, easing.sineInOut).start();
}

export function Bowl({ bowl, y }: { bowl: Ref<LuckBowl>; y: number }) {
  const own = partsOf(LuckBowl);
  return (
    <At name="bowl" y={y}>
      <LuckBowl ref={bowl} parts={own} />
      <Disc y={R + 2} r={R * 0.8} ry={16} paint={color.ink} opacity={46} />
      <Disc r={R} paint="#e3f7fb" />
      <At width={2 * R} height={2 * R}>
        <Mask radius={R} />
        <At ref={own.water} y={-LEVEL.empty}>
          <At ref={own.waves}>
            <Picture path="images/holiday/water" x={-R} y={-12} w={2 * WAVE.length} h={250} />
          </At>
        </At>
        <At ref={own.clover}>
          <Icon icon="clover" size={96} turn={-8}>
            <Bob />
          </Icon>
        </At>
      </At>
      <Icon path="images/holiday/glass" size={244} />
      <Slab x={-66} y={R - 30} w={132} h={50} radius={22} paint={color.yellow} cutY={7} rim={4} />
      <Title name="luck" label={own.LuckyNumLab} y={R - 7} size={29} max={112} />
    </At>
  );
}
