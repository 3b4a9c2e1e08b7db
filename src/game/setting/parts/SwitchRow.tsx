/** An option with its icon, its name and a switch, 299 × 86. The whole row takes the tap. */
import { Button, ref } from '#engine';
import { Icon, type Placed, Row, Switch, SwitchLook, Text } from '#game/common/widgets';
import type { SoundOption } from '#game/module/sound/soundOptions';
import { SoundSwitch } from './SoundSwitch';

export function SwitchRow({ option, mark, text, ...at }: Placed & { option: SoundOption; mark: string; text: string }) {
  const look = ref(SwitchLook);
  return (
    <Row {...at} name={option} w={299} h={86}>
      <Button click={[SoundSwitch, 'onClick']} transition="none" />
      <Icon icon={mark} x={44} y={40} size={54} />
      <Text text={text} x={80} y={40} max={88} strong />
      <Switch look={look} x={229} y={40} />
      <SoundSwitch option={option} look={look} />
    </Row>
  );
}
