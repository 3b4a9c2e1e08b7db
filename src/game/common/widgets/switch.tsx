/** A switch that says ON or OFF. */
import { Component, easing, type Node, partsOf, type Ref, tween } from '#engine';
import { Title } from './lettering';
import { color } from './palette';
import { At, type Placed } from './place';
import { Icon, Slab } from './shapes';

const TRACK = { x: -56, y: -27, w: 112, h: 54, radius: 27, cutY: -6 };
/** How far the knob lies from the middle of its track. */
const KNOB_TRAVEL = 31;
const SLIDE_SECONDS = 0.16;

export class SwitchLook extends Component {
  on!: Node;
  off!: Node;
  knob!: Node;

  get isOn() {
    return this.on.active;
  }

  show(isOn: boolean) {
    this.on.active = isOn;
    this.off.active = !isOn;
    this.knob.stopTweens();
    this.knob.x = isOn ? KNOB_TRAVEL : -KNOB_TRAVEL;
  }

  slide(isOn: boolean) {
    const from = this.knob.x;
    this.show(isOn);
    const { x } = this.knob;
    tween(this.knob).set({ x: from }).to(SLIDE_SECONDS, { x }, easing.backOut).start();
  }
}

/** 112 × 54 around x, y. It takes no taps: its row does. */
export function Switch({ look, ...at }: Placed & { look: Ref<SwitchLook> }) {
  const own = partsOf(SwitchLook);
  return (
    <At {...at}>
      <Slab {...TRACK} name="switch_on" ref={own.on} paint={color.green}>
        <Title text="SETTING_ON" x={31} y={26} size={20} ink="#2f6b2a" />
      </Slab>
      <Slab {...TRACK} name="switch_off" ref={own.off} paint={color.grey}>
        <Title text="SETTING_OFF" x={79} y={26} size={20} ink="#5d5570" />
      </Slab>
      <Icon ref={own.knob} path="images/kit/knob" y={-1} size={56} />
      <SwitchLook ref={look} parts={own} />
    </At>
  );
}
