/** A knob on a track. */
import { type Handler, Mask, Node, type Ref, ref, Slider } from '#engine';
import { MaskProgress } from '#game/module/MaskProgress';
import { color } from './palette';
import { At, Box, type Placed } from './place';
import { Disc, Slab } from './shapes';

export interface SliderBarProps extends Placed {
  w: number;
  /** Set its `progress` to place the knob. */
  slider: Ref<Slider>;
  /** The blue part of the track; set its `Progress`. */
  filled: Ref<MaskProgress>;
  slid: Handler<Slider>;
}

/** 68 high, with the track in its middle. */
export function SliderBar({ w, slider, filled, slid, ...at }: SliderBarProps) {
  const [knob, fill] = [ref(Node), ref(Node)];
  return (
    <Box name="slider" {...at} w={w} h={68}>
      <Slab y={21} w={w} h={26} radius={13} paint="#a8815c" cutY={-5} />
      <At ref={fill} y={34} height={34} anchorX={0}>
        <Mask />
        <Slab y={-13} w={w} h={26} radius={13} paint={color.blue} cutY={6} />
      </At>
      <At name="knob" ref={knob} y={34} width={64} height={64}>
        <Disc r={30.5} paint={color.ink} />
        <Disc r={25.5} paint="#d5dff0" />
        <Disc x={-2} y={-2} r={22} paint={color.white} />
      </At>
      <MaskProgress ref={filled} Mask={fill} />
      <Slider ref={slider} handle={knob} slid={slid} />
    </Box>
  );
}
