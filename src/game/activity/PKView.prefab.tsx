/** Two tall tiles, each with rivals who face each other. */
import { partsOf, prefab, refs } from '#engine';
import { Figure, Page, Veil } from '#game/common/widgets';
import { ACTIVITY_UUID } from '#game/data/Const';
import { ActivityItem } from './ActivityItem';
import { DOOR, HubList, Tile } from './hubParts';
import { PKView } from './PKView';

export const bundles = ['icons-goods', 'icons-stock'];

export default prefab(() => {
  const view = partsOf(PKView);
  const tiles = refs(ActivityItem, 2);
  return (
    <Page name="PKView">
      <PKView parts={view} activityNode={tiles} />
      <HubList scroll={view.scrollNode}>
        <Tile name="arena" uuid={ACTIVITY_UUID.ARENA} title="HERO_BUFF_255" shape={DOOR} item={tiles[0]}>
          <Figure who="cluck" x={214} y={262} scale={0.68} />
          <Figure who="marina" x={500} y={262} scale={0.68} flip />
        </Tile>
        <Tile name="pinnacle" uuid={ACTIVITY_UUID.PVP} title="KF_JDC_22" shape={DOOR} item={tiles[1]}>
          <Figure who="nibble" x={178} y={256} scale={0.56} />
          <Figure who="ribbit" x={528} y={256} scale={0.56} flip />
          <Figure who="bella" x={352} y={258} scale={0.6} />
        </Tile>
      </HubList>
      <Veil ref={view.grayNode} active={false} />
    </Page>
  );
});
