/** The pointing hand. */
import { partsOf, prefab } from '#engine';
import { FingerShow } from './FingerShow';
import { Hand } from './home/Hand';

export default prefab(() => {
  const view = partsOf(FingerShow);
  return (
    <node name="FingerShow">
      <FingerShow parts={view} />
      <node ref={view.fingerNode}>
        <Hand />
      </node>
    </node>
  );
});
