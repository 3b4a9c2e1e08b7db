/** The ranking of a race, with the player's own line below it. */
import { partsOf, prefab } from '#engine';
import { RANK_ROW } from '#game/common/cells';
import { GoodsTip } from '#game/common/cells/GoodsTip';
import { At, color, Dialog, Icon, List, Page, Text, Title, Well } from '#game/common/widgets';
import { RacerRow } from './NewZoneRankRwdItem';
import { NewZoneRankView } from './NewZoneRankView';

const W = 690;

export const bundles = ['icons-ranks', 'icons-stock', 'icons-goods'];

export default prefab(() => {
  const view = partsOf(NewZoneRankView);
  const small = { paint: color.muted, anchor: 'middle', max: 620, strong: true } as const;
  return (
    <Page name="NewZoneRankView">
      <NewZoneRankView parts={view} />
      <Dialog w={W} h={1040} y={150} titleLabel={view.title} close={[NewZoneRankView, 'onClickClose']}>
        <Text text="christma_59" x={W / 2} y={78} size={24} {...small} />
        <Well x={26} y={108} w={638} h={730} />
        <List
          name="racers"
          list={view.list}
          item={<RacerRow w={618} />}
          x={29}
          y={113}
          w={632}
          h={721}
          left={7}
          top={9}
          bottom={9}
          spacing={RANK_ROW.gap}
        />
        <At name="empty" ref={view.emptyHint} x={W / 2} y={398}>
          <Icon icon="faceAsleep" size={150} />
          <Text text="HERO_BUFF_150" y={120} size={28} {...small} />
        </At>
        <Title text="LEGION_62" x={40} y={872} size={27} anchor="start" paint={color.ink} edge={0} drop={0} />
        <RacerRow name="own" item={view.ownRow} x={32} y={898} w={626} />
      </Dialog>
      <GoodsTip goodsTip={view.tip} />
    </Page>
  );
});
