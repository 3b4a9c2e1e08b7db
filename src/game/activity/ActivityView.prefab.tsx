/** Five banners, each with a picture of its mode. */
import { partsOf, prefab, ref, refs } from '#engine';
import { Figure, Page } from '#game/common/widgets';
import { ACTIVITY_UUID } from '#game/data/Const';
import { ActivityItem } from './ActivityItem';
import { ActivityView } from './ActivityView';
import { BANNER, HubList, Tile } from './hubParts';
import { TowerStrip, TowerStripPart } from './TowerStrip';

export const bundles = ['icons-goods', 'icons-stock'];

export default prefab(() => {
  const view = partsOf(ActivityView);
  const [tiles, strip] = [refs(ActivityItem, 5), ref(TowerStrip)];
  return (
    <Page name="ActivityView">
      <ActivityView parts={view} activityNode={tiles} />
      <HubList scroll={view.scrollNode}>
        <Tile
          name="tower"
          uuid={ACTIVITY_UUID.TOWER}
          title="THRONE_TIPS4"
          shape={BANNER}
          item={tiles[0]}
          towerNode={strip}
        >
          <TowerStripPart strip={strip} />
        </Tile>
        <Tile name="cave" uuid={ACTIVITY_UUID.MINE} title="MINING_TIPS43" shape={BANNER} item={tiles[1]}>
          <Figure who="meg" x={626} y={174} scale={0.44} />
        </Tile>
        <Tile name="abyss" uuid={ACTIVITY_UUID.ABYSS} title="HERO_BUFF_51" shape={BANNER} item={tiles[2]} />
        <Tile name="elite" uuid={ACTIVITY_UUID.ELITE} title="Elite_01" shape={BANNER} item={tiles[3]}>
          <Figure monster="scorch" x={608} y={178} scale={0.33} flip />
          <Figure who="cluck" x={476} y={178} scale={0.36} />
        </Tile>
        <Tile name="trials" uuid={ACTIVITY_UUID.RESBAT} title="HD_MJ16" shape={BANNER} item={tiles[4]}>
          <Figure who="waddles" x={490} y={180} scale={0.46} />
          <Figure monster="snatch" x={634} y={180} scale={0.5} flip />
        </Tile>
      </HubList>
    </Page>
  );
});
