/** The contact sheet's pages of pictures, skeletons and scenery. */
import { assets, DESIGN_HEIGHT, DESIGN_WIDTH, Label, Node, ref, ScrollView, Skeleton, Sprite } from '#engine';
import type { Place } from '#game/common/scenery/places';
import { Scenery } from '#game/common/scenery/Scenery';
import { color } from '#game/common/widgets';

const CAPTION_HEIGHT = 44;

/** A scrolling grid with each thing's path under it. `draw` places the thing around the middle of a square. */
function grid(paths: string[], columns: number, draw: (path: string, side: number) => Node) {
  const content = ref(Node);
  const side = DESIGN_WIDTH / columns;
  const rowHeight = side + CAPTION_HEIGHT;
  const height = Math.ceil(paths.length / columns) * rowHeight + CAPTION_HEIGHT;
  return (
    <node width={DESIGN_WIDTH} height={DESIGN_HEIGHT}>
      <ScrollView content={content} />
      <node ref={content} y={DESIGN_HEIGHT / 2} anchorY={1} width={DESIGN_WIDTH} height={height}>
        {paths.map((path, i) => (
          <node
            x={((i % columns) + 0.5) * side - DESIGN_WIDTH / 2}
            y={-Math.floor(i / columns) * rowHeight - side / 2 - 20}
          >
            {draw(path, side)}
            <node y={-side / 2 - 12} width={side - 8} height={CAPTION_HEIGHT}>
              <Label
                string={path.replaceAll('/', '/ ')}
                color={color.ink}
                fontSize={17}
                lineSpacing={1}
                overflow="shrink"
              />
            </node>
          </node>
        ))}
      </node>
    </node>
  );
}

export const picturesPage = (paths: string[]) =>
  grid(paths, 5, (path, side) => {
    const { width = 0, height = 0 } = assets.sizeOf(path) ?? {};
    return (
      <node scale={Math.min(1, (side - 16) / Math.max(width, height))}>
        <Sprite path={path} />
      </node>
    );
  });

/** Figures stand on their origin. Effects lie around theirs, and are shown at half their size, as they are larger. */
export const skeletonsPage = (paths: string[], animation: string) =>
  grid(paths, 4, (path, side) => {
    const stands = /^spine\/(hero|monster|pet)\//.test(path);
    return (
      <node y={stands ? 16 - side / 2 : 0} scale={stands ? 1 : 0.5}>
        <Skeleton path={path} animation={animation} />
      </node>
    );
  });

export const sceneryPage = (dataPath: string) => (
  <node>
    <Scenery place={dataPath.slice(dataPath.lastIndexOf('/') + 1) as Place} />
  </node>
);
