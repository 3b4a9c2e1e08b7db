/** A veil with a turning ring and a line of text. */
import { Fill, Label, partsOf, prefab, Sprite, Widget } from '#engine';
import { LoadMask } from '#game/module/LoadMask';
import { color } from './widgets/palette';

export const bundles = ['notices'];

export default prefab(() => {
  const own = partsOf(LoadMask);
  return (
    <node name="LoadMask">
      <Widget all={0} />
      <Fill color={color.night} alpha={0.5} />
      <LoadMask parts={own} />
      <node>
        <Sprite path="images/notices/wait" />
      </node>
      <node ref={own.loadIcon} y={28}>
        <Sprite path="images/notices/ring" />
      </node>
      <node y={-88}>
        <Label
          ref={own.loadLabel}
          font="title"
          fontSize={32}
          maxWidth={270}
          outlineColor={color.ink}
          outlineWidth={4}
          outlineDrop={3}
        />
      </node>
    </node>
  );
});
