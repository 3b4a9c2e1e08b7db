/** A dark note below what it explains. x, y is the point of its tip, and its height follows the text. */
import { Component, type Label, type Node, type Ref } from '#engine';
import { At, color, Paragraph, Picture, type Placed, SlabLayers } from '#game/common/widgets';

const TIP_HEIGHT = 20;
const PADDING = { x: 28, y: 18 };
const TEXT_SIZE = 26;

class FitText extends Component {
  text!: Node;

  override onAttach() {
    this.text.on('resize', this.fit, this);
    this.fit();
  }

  private fit() {
    this.node.height = this.text.height + PADDING.y * 2 + 4;
  }
}

/** `point` is the distance of the tip from the note's left edge. */
export function Hint({ w, point, label, ...at }: Placed & { w: number; point: number; label: Ref<Label> }) {
  const text = (
    <Paragraph
      label={label}
      x={PADDING.x}
      y={PADDING.y + TEXT_SIZE * 0.64}
      w={w - PADDING.x * 2}
      size={TEXT_SIZE}
      paint={color.paper}
      strong
      rich
    />
  );
  return (
    <At name="hint" {...at}>
      <At x={-point} y={TIP_HEIGHT} width={w} anchorX={0} anchorY={1}>
        <FitText text={text} />
        <SlabLayers paint={color.slate} radius={22} cutY={5} />
        {text}
      </At>
      <Picture path="images/kit/tooltipTip" x={-22} y={TIP_HEIGHT - 24} w={44} h={36} turn={180} />
    </At>
  );
}
