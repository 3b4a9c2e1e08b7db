/** An option with its icon, its name and a switch, 299 × 86. The whole row takes the tap. */
import { Button, Node, ref } from '#engine';
import { At, color, Icon, type Placed, Row, Slab, Text, Title } from '#game/common/widgets';
import type { SoundOption } from '#game/module/sound/soundOptions';
import { SoundSwitch } from './SoundSwitch';

const TRACK = { x: -56, y: -27, w: 112, h: 54, radius: 27, cutY: -6 };

export function SwitchRow({ option, mark, text, ...at }: Placed & { option: SoundOption; mark: string; text: string }) {
  const [on, off, knob] = [ref(Node), ref(Node), ref(Node)];
  return (
    <Row {...at} name={option} w={299} h={86}>
      <Button click={[SoundSwitch, 'onClick']} transition="none" />
      <Icon icon={mark} x={44} y={40} size={54} />
      <Text text={text} x={80} y={40} max={88} strong />
      <At x={229} y={40}>
        <Slab {...TRACK} name="switch_on" ref={on} paint={color.green}>
          <Title text="SETTING_ON" x={31} y={26} size={20} ink="#2f6b2a" />
        </Slab>
        <Slab {...TRACK} name="switch_off" ref={off} paint={color.grey}>
          <Title text="SETTING_OFF" x={79} y={26} size={20} ink="#5d5570" />
        </Slab>
        <Icon ref={knob} path="images/kit/knob" y={-1} size={56} />
      </At>
      <SoundSwitch option={option} switch_on={on} switch_off={off} knob={knob} />
    </Row>
  );
}
