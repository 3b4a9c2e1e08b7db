/** The scene after the login: a ground on which the screens open. */
import { Fill, prefab } from '#engine';
import { color } from '#game/common/widgets';
import { MainScene } from './MainScene';

export default prefab(() => (
  <node name="MainScene">
    <Fill color={color.night} />
    <MainScene />
  </node>
));
