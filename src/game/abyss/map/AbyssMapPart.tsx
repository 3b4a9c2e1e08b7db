/** What the map looks like: ledges one behind the other, and daylight at the top. */
import { Node, partsOf, type Ref, ref, refs, Skeleton } from '#engine';
import { At, Figure, Flat, GroundShadow, Hop, Icon, Picture, Slab, Tappable, Title } from '#game/common/widgets';
import { ABYSS_FLOORS } from '#game/data/tables';
import { AbyssMapItem } from './AbyssMapItem';
import { AbyssMapView, IN_FRONT, zIndexOf } from './AbyssMapView';
import { DAYLIGHT_HEIGHT, DEEPEST, FINAL_BOX, guardPosition, isOnLeft, LEDGE, MAP } from './layout';

/** How far the map's colours go on past its ends, for a drag beyond them. */
const BEYOND = 700;
/** Every fifth guard is a boss, whose figure is already drawn larger. */
const guardScale = (floor: number) => (floor % 5 === 0 ? 0.36 : 0.43);

export function AbyssMapPart() {
  const [floors, sweeps] = [refs(AbyssMapItem, ABYSS_FLOORS), refs(Node, ABYSS_FLOORS - 1)];
  const view = partsOf(AbyssMapView);
  const foot = guardPosition(1).y + LEDGE.below - 4;
  return (
    <At name="AbyssMapView">
      <AbyssMapView parts={view} floors={floors} sweeps={sweeps} />
      <Flat y={-BEYOND} w={MAP.w} h={BEYOND + 4} paint="#ffe1ae" radius={0} />
      <Flat y={foot} w={MAP.w} h={BEYOND} paint={DEEPEST} radius={0} />
      <Picture path="images/abyss/daylight" w={MAP.w} h={DAYLIGHT_HEIGHT} />
      {floors.map((item, index) => (
        <Ledge floor={index + 1} item={item} sweep={sweeps.at(index)} />
      ))}
      <Flat
        name="grey"
        ref={view.garyNode}
        y={-BEYOND}
        w={MAP.w}
        h={foot + BEYOND - 20}
        paint="#3a2560"
        alpha={0.42}
        radius={0}
      />
      <Tappable
        name="finalBox"
        ref={view.boxNode}
        x={FINAL_BOX.x - 78}
        y={FINAL_BOX.y - 98}
        w={156}
        h={156}
        zIndex={IN_FRONT}
        click={[AbyssMapView, 'onClickBox']}
      >
        <Icon icon="chestAbyssLarge" x={78} y={78} size={156} />
      </Tappable>
      <Picture name="arrow" ref={view.arrowNode} path="images/abyss/arrow" w={92} h={82} zIndex={IN_FRONT} />
    </At>
  );
}

function Ledge({ floor, item, sweep }: { floor: number; item: Ref<AbyssMapItem>; sweep?: Ref<Node> }) {
  const { x, y } = guardPosition(floor);
  const figure = ref(Skeleton);
  return (
    <At y={y} zIndex={zIndexOf(floor)}>
      <Picture path={`images/abyss/ledge-${floor}`} y={-LEDGE.above} w={MAP.w} h={LEDGE.above + LEDGE.below} />
      <Slab
        x={x - 34 + (isOnLeft(floor) ? -96 : 96)}
        y={-24}
        w={68}
        h={42}
        radius={15}
        paint="#5b3a8e"
        cutY={6}
        rim={3}
      >
        <Title string={String(floor)} x={34} y={19} size={28} edge={0.12} drop={0} />
      </Slab>
      <Tappable name={`floor${floor}`} x={x - 75} y={-150} w={150} h={170} click={[AbyssMapItem, 'onClickItem']}>
        <AbyssMapItem ref={item} levelNum={floor} figure={figure} />
        <Figure skeleton={figure} x={75} y={150} scale={guardScale(floor)} shadow={46} flip={!isOnLeft(floor)} />
      </Tappable>
      {sweep && (
        <Tappable
          name={`sweepBox${floor}`}
          ref={sweep}
          x={x - 60}
          y={-92}
          w={120}
          h={112}
          active={false}
          click={[AbyssMapView, 'onClickBtnSweepBox', String(floor)]}
        >
          <GroundShadow x={60} y={92} r={44} />
          <Icon icon="chestAbyss" x={60} y={56} size={88}>
            <Hop />
          </Icon>
        </Tappable>
      )}
    </At>
  );
}
