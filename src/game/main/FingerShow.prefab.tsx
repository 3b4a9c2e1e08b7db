/** The pointing hand. */
import { Node, prefab, ref } from '#engine';
import { FingerShow } from './FingerShow';
import { Hand } from './home/Hand';

export default prefab(() => {
  const fingerNode = ref(Node);
  return (
    <node name="FingerShow">
      <FingerShow fingerNode={fingerNode} />
      <node ref={fingerNode}>
        {/* Off the middle, so that the button's words stay readable. */}
        <Hand x={110} y={26} />
      </node>
    </node>
  );
});
