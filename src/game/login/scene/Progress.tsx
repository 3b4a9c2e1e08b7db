/** The bar of the login scene, and who walks along it. */
import { partsOf, type Ref } from '#engine';
import { At, Bar, HStack, Icon, Title } from '#game/common/widgets';
import { LoadingBar } from './LoadingBar';
import { StillFigure } from './picture';

const TRACK = { x: 65, y: 1158, w: 620, h: 46 };

export function Progress({ bar }: { bar: Ref<LoadingBar> }) {
  const own = partsOf(LoadingBar);
  return (
    <At name="proNode" active={false}>
      <Bar name="proBar" {...TRACK} paint="yellow" bar={own.proBar} label={own.proLab2} />
      <Icon path="images/login/flag" x={TRACK.x + TRACK.w + 2} y={TRACK.y - 22} size={70} />
      <At x={TRACK.x} y={TRACK.y + 8}>
        <node ref={own.walker} scale={0.35}>
          <StillFigure hero="pail" />
        </node>
      </At>
      <HStack x={375} y={1248}>
        <Title name="proLab" text="COMMON_LOAD" label={own.proLab} size={31} max={640} />
        <At width={30}>
          <Title label={own.pointLab} x={-15} size={31} anchor="start" />
        </At>
      </HStack>
      <LoadingBar ref={bar} parts={own} />
    </At>
  );
}
