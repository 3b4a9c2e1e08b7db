/** The scene after the login: the background of all screens. */
import { Fill, prefab } from '#engine';
import { color } from '#game/common/widgets';
import { MainScene } from './MainScene';

export default prefab(() => (
  <node name="MainScene">
    <Fill color={color.night} />
    <MainScene />
  </node>
));
