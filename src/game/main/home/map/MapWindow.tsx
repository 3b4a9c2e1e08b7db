/** The map in its scrolling window. The picture of every marker is centred on the marker's coin. */
import { Button, DESIGN_HEIGHT, Mask, type Node, partsOf, type Ref, refs, ScrollView, Sprite } from '#engine';
import { Scenery } from '#game/common/scenery/Scenery';
import { MAP_EDGE } from '#game/common/scenery/sceneryData';
import { At, Flat, Icon, Scroll, Title } from '#game/common/widgets';
import { CloudBank } from '../CloudBank';
import { MAP_BOTTOM } from '../layout';
import { BarrierItem } from './BarrierItem';
import { ChapterMap } from './ChapterMap';
import { MapPin } from './MapPin';

/** How much of the chapters before and after can be scrolled into view, so that the end sections reach the middle. */
const SHOWN_OF_NEIGHBOUR = MAP_EDGE;
/** The part that is shown of the chapter before, of this one (all of it) and of the next. */
const EDGES = ['top', undefined, 'bottom'] as const;
const PAGE_MIDDLE = SHOWN_OF_NEIGHBOUR + DESIGN_HEIGHT / 2;
/** The heights of the banks of clouds that hide the next chapter, from the farthest to the nearest. */
const VEIL_ROWS = [10, 70, 130, 190, 250];
/** The colour behind those banks of clouds. */
const HAZE = '#d3e4f8';

export function MapWindow({ chapterMap }: { chapterMap: Ref<ChapterMap> }) {
  const own = partsOf(ChapterMap);
  const pages = refs(Scenery, 3);
  const page = (index: number) => (
    <At x={375} y={PAGE_MIDDLE + (1 - index) * DESIGN_HEIGHT}>
      <Scenery ref={pages[index]} edge={EDGES[index]} />
    </At>
  );
  const window = (
    <Scroll
      name="map"
      w={750}
      h={MAP_BOTTOM}
      stretch={{ top: 0, bottom: DESIGN_HEIGHT - MAP_BOTTOM }}
      scroll={own.mapScroll}
    >
      {[page(0), page(2), page(1)]}
      <Flat w={750} h={Math.max(...VEIL_ROWS)} paint={HAZE} radius={0} />
      {VEIL_ROWS.map((y, row) => (
        <CloudBank x={375} y={y} scale={1.45 - row * 0.1} phase={row * 0.3} />
      ))}
      <At name="sections" ref={own.sections} x={375} y={PAGE_MIDDLE}>
        <Section ref={own.template} />
        <Pin pin={own.pin} />
      </At>
      <ChapterMap ref={chapterMap} parts={own} pages={pages} />
    </Scroll>
  );
  const scroll = window.getComponent(ScrollView) as ScrollView;
  Object.assign(scroll, { elastic: false, keepsMiddle: true });
  scroll.content.height = DESIGN_HEIGHT + 2 * SHOWN_OF_NEIGHBOUR;
  return window;
}

const Marker = ({ name, sprite }: { name?: string; sprite?: Ref<Sprite> }) => (
  <node>
    <Sprite ref={sprite} path={name && `images/map/${name}`} />
  </node>
);

function Section(props: { ref: Ref<Node> }) {
  const item = partsOf(BarrierItem);
  return (
    <node ref={props.ref} width={104} height={140} anchorY={0.3} active={false}>
      <BarrierItem parts={item} />
      <Button click={[BarrierItem, 'onClickBarrier']} transition="none" />
      <Marker sprite={item.barrierSpr} />
      <node name="number" ref={item.lvNode}>
        <Marker name="plate" />
        <Title name="place" label={item.lvLab} y={25} size={27} edge={0.16} drop={0} max={74} />
      </node>
    </node>
  );
}

function Pin({ pin }: { pin: Ref<MapPin> }) {
  const own = partsOf(MapPin);
  return (
    <node name="pin" width={104} height={148} anchorY={0} active={false}>
      <MapPin ref={pin} parts={own} />
      <Button click={[ChapterMap, 'onClickPin']} transition="none" />
      <node ref={own.body}>
        <Marker name="pin" />
        <At y={-92} width={76} height={76}>
          <Mask radius={38} />
          <Icon sprite={own.headSpr} y={2} size={98} />
        </At>
        <Marker name="pin_rim" />
      </node>
    </node>
  );
}
