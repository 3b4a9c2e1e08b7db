/** A present for everybody: it hops while it waits, and sleeps until the next one comes. */
import { Component, easing, type Node, partsOf, type Ref, tween } from '#engine';
import { At, type Click, color, Disc, GroundShadow, Icon, type Placed, Pulse, RedDot, Tappable } from '../widgets';

const SIZE = 108;

export class FreeGiftSign extends Component {
  present!: Node;
  waiting!: Node;
  dot!: Node;
  asleep!: Node;

  show(isWaiting: boolean) {
    if (isWaiting === this.waiting.active) return;
    this.waiting.active = isWaiting;
    this.dot.active = isWaiting;
    this.asleep.active = !isWaiting;
    this.present.stopTweens();
    Object.assign(this.present, { y: 0, angle: 0 });
    if (!isWaiting) return;
    tween(this.present)
      .to(0.2, { y: 20, angle: 8 }, easing.quadOut)
      .to(0.16, { y: 0, angle: -5 }, easing.quadIn)
      .to(0.2, { angle: 0 }, easing.backOut)
      .delay(0.7)
      .repeatForever()
      .start();
  }
}

/** Around x, y. Its children, such as a hint, show only while it sleeps. */
export function FreeGift(props: Placed & { gift: Ref<FreeGiftSign>; click: Click }) {
  const { gift, x = 0, y = 0, children, ...box } = props;
  const own = partsOf(FreeGiftSign);
  return (
    <Tappable name="freeGift" {...box} x={x - SIZE / 2} y={y - SIZE / 2} w={SIZE} h={SIZE}>
      <FreeGiftSign ref={gift} parts={own} />
      <At x={SIZE / 2} y={SIZE / 2}>
        <Disc ref={own.waiting} r={SIZE * 0.62} paint="#fff3a8" opacity={190} active={false}>
          <Pulse swell={1.1} fadeTo={120} />
        </Disc>
        <GroundShadow y={SIZE * 0.46} r={SIZE * 0.42} />
        <Icon ref={own.present} icon="present" size={SIZE} />
        <RedDot ref={own.dot} x={45} y={-50} active={false} />
        <At name="asleep" ref={own.asleep}>
          <Disc x={32} y={-39} r={24} paint={color.ink} />
          <Icon icon="clock" x={32} y={-39} size={44} />
          {children}
        </At>
      </At>
    </Tappable>
  );
}
