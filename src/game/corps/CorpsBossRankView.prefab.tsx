/** Two choices over a list, and the player's own row below it. */
import { Node, partsOf, prefab, refs } from '#engine';
import { PlayerRankRow } from '#game/common/players';
import { At, Choice, color, Dialog, Option, Page, Text } from '#game/common/widgets';
import { BaseList } from '#game/module/BaseList';
import { CorpsRankRow } from './boss/CorpsBossRankCorpsItem';
import { CorpsBossRankView } from './CorpsBossRankView';
import { WELL_MARGINS, WellList } from './WellList';

/** The list's background, in which six rows fit. */
const WELL = { x: 28, y: 150, w: 634, h: 626 };
const ROW_WIDTH = WELL.w - WELL_MARGINS;
const OWN_ROW = { x: WELL.x + WELL_MARGINS / 2, y: 796, w: ROW_WIDTH };
const TOGGLES = [
  { name: 'guilds', text: 'LEGION_66', mark: 'guild' },
  { name: 'members', text: 'LEGION_65', mark: 'friends' },
];

export default prefab(() => {
  const [toggles, pages, lists] = [refs(Choice, 2), refs(Node, 2), refs(BaseList, 2)];
  const view = partsOf(CorpsBossRankView);
  return (
    <Page name="CorpsBossRankView">
      <CorpsBossRankView parts={view} toggles={toggles} pages={pages} lists={lists} />
      <Dialog w={690} h={984} title="LEGION_62" close={[CorpsBossRankView, 'onClickClose']}>
        {TOGGLES.map((toggle, index) => (
          <Option
            {...toggle}
            choice={toggles[index]}
            x={89 + index * 262}
            y={66}
            w={250}
            click={[CorpsBossRankView, 'onClickToggle', String(index)]}
          />
        ))}
        <At name="guildPage" ref={pages[0]}>
          <WellList {...WELL} list={lists[0]} item={<CorpsRankRow w={ROW_WIDTH} />} />
          <CorpsRankRow {...OWN_ROW} item={view.ownCorps} />
        </At>
        <At name="memberPage" ref={pages[1]} active={false}>
          <WellList {...WELL} list={lists[1]} item={<PlayerRankRow w={ROW_WIDTH} mark="target" />} />
          <PlayerRankRow {...OWN_ROW} mark="target" item={view.ownMember} />
        </At>
        <Text text="LEGION_64" x={345} y={924} size={23} anchor="middle" paint={color.muted} max={620} strong />
      </Dialog>
    </Page>
  );
});
