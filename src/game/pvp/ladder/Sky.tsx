/** The sky behind the ladder, and the clouds that part when it comes into view. */
import { BlockInput, Component, easing, Fill, type Node, type Ref, tween } from '#engine';
import { At, Blocker, Bottom, Drift, Flat, Picture } from '#game/common/widgets';

const CLOUD = { path: 'images/pvp/cloud', w: 280, h: 150 };
/** The colour of the sky at its upper end. */
const SKY = '#86b8f7';
const CURTAIN = { rows: 10, step: 190, scale: 3.4, seconds: 0.7 };

/** The background of a `Page`, which lets no touch through. A tall screen shows more of the sky. */
export const Sky = () => (
  <>
    <Blocker>
      <Fill color={SKY} />
    </Blocker>
    <Bottom>
      <Picture path="images/pvp/air" w={750} h={1334} />
    </Bottom>
    {[440, 680, 800, 150].map((y, index) => (
      <Picture {...CLOUD} x={index % 2 ? 520 : -35} y={y}>
        <Drift reach={index % 2 ? -30 : 25} seconds={9} />
      </Picture>
    ))}
  </>
);

/** The height of a `CloudCeiling`, down to its lower edge. */
export const CEILING_HEIGHT = 250;

/**
 * Clouds at the top of the page. The islands pass behind them, and so never touch the page's name and entries. Put it
 * into `Top`.
 */
export const CloudCeiling = ({ ceiling }: { ceiling: Ref<Node> }) => (
  <At ref={ceiling}>
    <Flat y={-200} w={750} h={350} radius={0} paint={SKY}>
      <BlockInput />
    </Flat>
    <Picture path="images/pvp/cloudEdge" y={112} w={750} h={100} />
    <Picture path="images/pvp/cloudEdge" y={156} w={750} h={100} turn={180} />
  </At>
);

export class CloudCurtain extends Component {
  halves: Node[] = [];

  part() {
    this.node.active = true;
    this.halves.forEach((half, index) => {
      tween(half)
        .set({ x: 0, opacity: 255 })
        .to(CURTAIN.seconds, { x: index ? 700 : -700, opacity: 0 }, easing.quadIn)
        .call(() => Object.assign(this.node, { active: false }))
        .start();
    });
  }
}

export function Curtain({ curtain }: { curtain: Ref<CloudCurtain> }) {
  const halves = [-330, 130].map((x, side) => (
    <At>
      {Array.from({ length: CURTAIN.rows }, (_, row) => (
        <Picture {...CLOUD} x={x} y={(row + side / 2) * CURTAIN.step - 520} scale={CURTAIN.scale} />
      ))}
    </At>
  ));
  return (
    <At name="curtain" active={false}>
      <CloudCurtain ref={curtain} halves={halves} />
      {halves}
    </At>
  );
}
