/** A line of text on a dark plate. */
import { Label, prefab, ref, Sprite } from '#engine';
import { ToastPlate } from '#game/module/ToastPlate';
import { color } from './widgets/palette';

export const bundles = ['notices'];

export default prefab(() => {
  const label = ref(Label);
  return (
    <node name="Toast" width={380} height={86}>
      <Sprite path="images/notices/toast" />
      <ToastPlate label={label} />
      <node y={2} width={560}>
        <Label ref={label} bold fontSize={29} lineSpacing={1.31} color={color.paper} overflow="grow" balanced />
      </node>
    </node>
  );
});
