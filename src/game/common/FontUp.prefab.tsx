/** A number that floats up from a hit or a heal. */
import { Label, Node, Polygons, prefab, ref, Sprite } from '#engine';
import { FontUp } from './FontUp';
import { color } from './widgets/palette';

export default prefab(() => {
  const label = ref(Label);
  const skillTip = ref(Node);
  const [rim, plate] = [ref(Polygons), ref(Polygons)];
  return (
    <node name="fontUp">
      <FontUp label={label} skillTip={skillTip} rim={rim} plate={plate} />
      <node name="rim">
        <Polygons ref={rim} color={color.ink} />
      </node>
      <node name="plate">
        <Polygons ref={plate} />
      </node>
      <node name="skillTip" ref={skillTip} active={false} scale={0.62}>
        <Sprite path="images/battle/skill-tag" />
      </node>
      <node name="number">
        <Label ref={label} font="title" fontSize={54} outlineColor={color.ink} outlineWidth={7} outlineDrop={4} />
      </node>
    </node>
  );
});
