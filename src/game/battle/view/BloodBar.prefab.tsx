/** The bar over a fighter's head. */
import { partsOf, prefab, ref, Sprite } from '#engine';
import { BloodBar } from './BloodBar';

const SLOTS = 5;
const ROOM = 84;
const SPACING = 2;
const SEGMENT = (ROOM - (SLOTS - 1) * SPACING) / SLOTS;

export default prefab(() => {
  const segments = Array.from({ length: SLOTS }, () => ref(Sprite));
  const own = partsOf(BloodBar);
  return (
    <node name="BloodBar" active={false}>
      <Sprite ref={own.rim} />
      <BloodBar parts={own} bloodNodeArr={segments} />
      {segments.map((segment, index) => (
        <node name="bar" x={index * (SEGMENT + SPACING) - ROOM / 2} anchorX={0} width={SEGMENT} height={7}>
          <Sprite ref={segment} path="images/battle/health" />
        </node>
      ))}
      <node name="extraNode" y={14} active={false}>
        <Sprite path="images/battle/shield-frame" />
        <node name="shield" x={-ROOM / 2} anchorX={0}>
          <Sprite ref={own.extraBar} path="images/battle/shield" />
        </node>
      </node>
    </node>
  );
});
