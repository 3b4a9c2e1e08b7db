/** The bar of the login scene, and who walks along it. */
import { Label, Node, type Ref, ref } from '#engine';
import { At, Bar, Icon, Line, Title } from '#game/common/widgets';
import { MaskProgress } from '#game/module/MaskProgress';
import { LoadingBar } from './LoadingBar';
import { Still } from './picture';

const TRACK = { x: 65, y: 1158, w: 620, h: 46 };

export function Progress({ bar }: { bar: Ref<LoadingBar> }) {
  const [proBar, walker] = [ref(MaskProgress), ref(Node)];
  const [proLab, proLab2, pointLab] = [ref(Label), ref(Label), ref(Label)];
  return (
    <At name="proNode" active={false}>
      <Bar name="proBar" {...TRACK} paint="yellow" bar={proBar} label={proLab2} />
      <Icon path="images/login/flag" x={TRACK.x + TRACK.w + 2} y={TRACK.y - 22} size={70} />
      <At x={TRACK.x} y={TRACK.y + 8}>
        <node ref={walker} scale={0.35}>
          <Still hero="pail" />
        </node>
      </At>
      <Line x={375} y={1248}>
        <Title name="proLab" text="COMMON_LOAD" label={proLab} size={31} max={640} />
        <At width={30}>
          <Title label={pointLab} x={-15} size={31} anchor="start" />
        </At>
      </Line>
      <LoadingBar ref={bar} {...{ proBar, proLab, proLab2, pointLab, walker }} />
    </At>
  );
}
