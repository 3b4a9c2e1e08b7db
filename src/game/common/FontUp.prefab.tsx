/** A number that floats up from a hit or a heal. */
import { Label, Node, prefab, ref, Sprite } from '#engine';
import { FontUp } from './FontUp';
import { color } from './widgets/palette';

export default prefab(() => {
  const label = ref(Label);
  const [skillTip, stack] = [ref(Node), ref(Node)];
  return (
    <node name="fontUp">
      <FontUp label={label} skillTip={skillTip} stack={stack} />
      <node name="stack" ref={stack}>
        <node name="skillTip" ref={skillTip} active={false} scale={0.62}>
          <Sprite path="images/battle/skill-tag" />
        </node>
        <node name="number">
          <Label ref={label} font="title" fontSize={44} outlineColor={color.ink} outlineWidth={7} outlineDrop={4} />
        </node>
      </node>
    </node>
  );
});
