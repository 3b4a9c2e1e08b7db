/** The bar over a fighter's head. */
import { prefab, ref, Sprite } from '#engine';
import { BloodBar } from './BloodBar';

const SLOTS = 5;
const ROOM = 84;
const SPACING = 2;
const SEGMENT = (ROOM - (SLOTS - 1) * SPACING) / SLOTS;

export default prefab(() => {
  const segments = Array.from({ length: SLOTS }, () => ref(Sprite));
  const [rim, shield] = [ref(Sprite), ref(Sprite)];
  return (
    <node name="BloodBar" active={false}>
      <Sprite ref={rim} />
      <BloodBar rim={rim} bloodNodeArr={segments} extraBar={shield} />
      {segments.map((segment, index) => (
        <node name="bar" x={index * (SEGMENT + SPACING) - ROOM / 2} anchorX={0} width={SEGMENT} height={7}>
          <Sprite ref={segment} path="images/battle/health" />
        </node>
      ))}
      <node name="extraNode" y={14} active={false}>
        <Sprite path="images/battle/shield-frame" />
        <node name="shield" x={-ROOM / 2} anchorX={0}>
          <Sprite ref={shield} path="images/battle/shield" />
        </node>
      </node>
    </node>
  );
});
