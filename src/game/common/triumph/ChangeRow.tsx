/** One value before and after. */
import type { Label, Ref } from '#engine';
import { color, Icon, type Placed, Row, Text } from '../widgets';

interface ChangeRowProps extends Placed {
  w: number;
  mark: string;
  text: string;
  before: Ref<Label>;
  after: Ref<Label>;
}

export const ArrowRight = (at: Placed & { size: number }) => <Icon icon="rise" turn={90} {...at} />;

/** Component tags among the children go onto the new value's label. */
export function ChangeRow({ mark, text, before, after, children, ...box }: ChangeRowProps) {
  const middle = box.w * 0.54;
  return (
    <Row {...box} h={76}>
      <Icon icon={mark} x={38} y={35} size={48} />
      <Text text={text} x={70} y={35} size={25} max={164} strong />
      <Text name="before" label={before} x={middle} y={35} max={middle - 240} anchor="end" paint={color.muted} />
      <ArrowRight x={middle + 24} y={35} size={32} />
      <Text
        name="after"
        label={after}
        x={middle + 46}
        y={35}
        size={30}
        max={box.w - middle - 62}
        paint={color.enough}
        strong
      >
        {children}
      </Text>
    </Row>
  );
}
