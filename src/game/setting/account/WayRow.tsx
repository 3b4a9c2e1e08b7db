/** One way to log in. If it is in use, the row says so; otherwise it has the button for it. */
import { partsOf, type Ref } from '#engine';
import {
  At,
  CandyButton,
  Choice,
  type Click,
  color,
  Icon,
  Row,
  rowPaint,
  Text,
  type Words,
} from '#game/common/widgets';
import { storeAccount } from './storeAccount';

const SIZE = { w: 548, h: 112 };

interface WayRowProps {
  name: string;
  y: number;
  choice: Ref<Choice>;
  /** The text keys of the button, and of the words that replace it while this way is in use. */
  action: string;
  done: string;
  click: Click;
}

export function StoreRow(props: WayRowProps) {
  const { way, name } = storeAccount();
  return <WayRow {...props} path={`images/appleLogin/icon_${way}`} words={{ string: name }} />;
}

export function WayRow({
  name,
  y,
  choice,
  action,
  done,
  click,
  path,
  words,
}: WayRowProps & { path: string; words: Words }) {
  const own = partsOf(Choice);
  return (
    <At name={name} x={36} y={y}>
      <Row {...SIZE} ref={own.off}>
        <CandyButton name="start" x={SIZE.w - 206} y={16} size={[190, 76]} text={action} click={click} />
      </Row>
      <Row {...SIZE} name="done" ref={own.on} paint={rowPaint.now}>
        <Text text={done} x={SIZE.w - 84} y={52} anchor="end" max={170} paint={color.enough} strong />
        <Icon icon="check" x={SIZE.w - 48} y={50} size={50} />
      </Row>
      <Icon path={path} x={62} y={52} size={70} />
      <Text {...words} name="wayLabel" x={116} y={52} size={30} max={170} strong />
      <Choice ref={choice} parts={own} />
    </At>
  );
}
