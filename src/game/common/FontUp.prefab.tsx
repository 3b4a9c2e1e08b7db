/** A number that floats up from a hit or a heal. */
import { Label, partsOf, prefab, Sprite } from '#engine';
import { FontUp } from './FontUp';
import { color } from './widgets/palette';

export default prefab(() => {
  const own = partsOf(FontUp);
  return (
    <node name="fontUp">
      <FontUp parts={own} />
      <node name="stack" ref={own.stack}>
        <node name="skillTip" ref={own.skillTip} active={false} scale={0.62}>
          <Sprite path="images/battle/skill-tag" />
        </node>
        <node name="number">
          <Label ref={own.label} font="title" fontSize={44} outlineColor={color.ink} outlineWidth={7} outlineDrop={4} />
        </node>
      </node>
    </node>
  );
});
