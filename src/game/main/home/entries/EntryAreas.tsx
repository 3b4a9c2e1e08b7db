/** The areas of the home screen's entries. `HomeEntries` puts each entry's button at its place. */
import { Mask, partsOf, type Ref } from '#engine';
import type { EntryPlace, HomeEntry } from '#game/common/homeEntry';
import { At, BelowNotch, Box, type Click, color, Icon, RedDot, Slab, Tappable, Top } from '#game/common/widgets';
import { declaredEntries } from './declared';
import { EntryPlate } from './EntryButton';
import { HomeEntries } from './HomeEntries';

const EDGE = { left: 47, right: 703, top: 214 };
/** The right column stands on the clouds, and is cut off there. */
const COLUMN = { x: 630, y: 270, w: 120, h: 494, arrowY: 725 };
/** The right end of the row along the clouds, which fits between the balloon's two places. */
const ROW = { x: 465, y: 675 };
const DOORS = { left: 88, right: 662, y: 1118 };

/** Put `upper` into the page, `lower` into its `Bottom`, and `component` on its root. */
export function entryAreas(entries: Ref<HomeEntries>, clickOf: (entry: HomeEntry) => Click, onArrow: Click) {
  const own = partsOf(HomeEntries);
  const plates = (isHere: (place: EntryPlace) => boolean) =>
    declaredEntries
      .filter(({ place }) => isHere(place))
      .map((entry) => <EntryPlate entry={entry} click={clickOf(entry)} />);
  const platesOf = (area: EntryPlace['area']) => plates((place) => place.area === area);

  const door = (side: 'left' | 'right') => (
    <At x={DOORS[side]} y={DOORS.y}>
      {plates((place) => place.area === 'door' && place.side === side)}
    </At>
  );

  return {
    component: <HomeEntries ref={entries} parts={own} />,
    upper: (
      <Top>
        <BelowNotch />
        <At name="leftColumn" x={EDGE.left} y={EDGE.top}>
          {platesOf('left')}
        </At>
        <At x={EDGE.right} y={EDGE.top}>
          {platesOf('corner')}
        </At>
      </Top>
    ),
    lower: [
      <At {...ROW}>{platesOf('clouds')}</At>,
      <Box name="rightMaskNode" x={COLUMN.x} y={COLUMN.y} w={COLUMN.w} h={COLUMN.h}>
        <Mask />
        <At x={EDGE.right - COLUMN.x} y={COLUMN.arrowY - COLUMN.y}>
          <At ref={own.rightColumn}>
            {platesOf('right')}
            <Tappable name="rightArrowNode" ref={own.rightArrowNode} x={-40} y={-31} w={80} h={62} click={onArrow}>
              <Slab x={8} y={8} w={64} h={46} radius={20} paint={color.blue} cutY={7} rim={3} />
              <Icon name="spr" sprite={own.arrow} x={40} y={28} size={32} />
              <RedDot ref={own.arrowDot} x={68} y={12} active={false} />
            </Tappable>
            <At ref={own.rightListNode}>{platesOf('folding')}</At>
          </At>
        </At>
      </Box>,
      door('left'),
      door('right'),
    ],
  };
}
