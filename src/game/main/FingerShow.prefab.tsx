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
        <Hand />
      </node>
    </node>
  );
});
