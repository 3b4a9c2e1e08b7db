/** Four tiles under the count of keys and the time until the free tries come back. */
import { Fill, partsOf, prefab, refs, Widget } from '#engine';
import { lostHeight } from '#game/common/utils/nodes';
import { Balances, BelowNotch, Blocker, Disc, Page, PageHead, SlideIn, TimeLeft, Top } from '#game/common/widgets';
import { TRIALS } from '#game/data/tables/trials';
import { ResBattleView } from './ResBattleView';
import { TILE, TrialTile, TrialTilePart } from './TrialTile';

const LIST = { top: 226, gap: 14 };

export const bundles = ['trials', 'icons-cells', 'icons-goods'];

export default prefab(() => {
  const nodeArr = refs(TrialTile, TRIALS.length);
  const view = partsOf(ResBattleView);
  return (
    <Page name="ResBattleView">
      <ResBattleView parts={view} nodeArr={nodeArr} />
      <SlideIn />
      <Blocker>
        <Widget all={0} />
        <Fill color="#7d5cb8" />
      </Blocker>
      <Top>
        <Disc x={375} y={-44} r={560} ry={240} paint="#9a7ad0" />
        <BelowNotch />
        <PageHead
          text="HD_MJ16"
          room={330}
          back={[ResBattleView, 'onClickClose']}
          help={[ResBattleView, 'onClickHelp']}
        />
        <Balances ref={view.addBtn} of={[{ goods: 'key1', more: [ResBattleView, 'onClickBox'] }]} />
        <Balances ref={view.keysOnly} of={['key1']} />
        <TimeLeft name="refresh" x={24} y={152} text="HD_MJ8" countdown={view.countdown} />
      </Top>
      {TRIALS.map((trial, index) => (
        <TrialTilePart
          x={24}
          y={LIST.top + lostHeight(44) + index * (TILE.h + LIST.gap)}
          trial={trial}
          tile={nodeArr[index]}
          click={[ResBattleView, 'onClickBattle', `${trial}`]}
        />
      ))}
    </Page>
  );
});
