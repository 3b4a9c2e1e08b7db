/** The dialog about a stage: its enemies, its rewards and the way into the fight. */
import { Button, Label, Node, prefab, ref, refs, Widget } from '#engine';
import { BarrierRwdItem, FighterCard, FighterItem, RewardCell } from '#game/common/cells';
import { LandWindow } from '#game/common/scenery/LandWindow';
import { Scenery } from '#game/common/scenery/Scenery';
import type { GoodsEntry } from '#game/common/utils/rewardLists';
import { At, CandyButton, Cells, type Click, Dialog, Line, Page, Tag, Text, Well } from '#game/common/widgets';
import { BaseContent } from '#game/module/BaseContent';
import { BarrierView, PANEL_HEIGHT } from './BarrierView';
import { Hand } from './home/Hand';
import { GoodsTip } from './home/stage/GoodsTip';
import { RewardTip, StageBeads } from './home/stage/parts';
import { StageTabs } from './home/stage/StageTabs';

const [WIDTH, SIDE] = [650, 36];
const [MIDDLE, INNER] = [WIDTH / 2, WIDTH - 2 * SIDE];

const closeTip: Click = [BarrierView, 'onClickBtnCloseTip'];
const heading = (y: number, text: string) => <Text text={text} x={MIDDLE} y={y} size={27} anchor="middle" strong />;

export const bundles = ['fight', 'heads-foes'];

export default prefab(() => {
  const [panel, lower, battleBtn, hand] = refs(Node, 4);
  const [titleLab, smallBg, tabs] = [ref(Label), ref(Scenery), ref(StageTabs)];
  const [heroNodeArr, rewards, tipGoodInfo] = [refs(FighterItem, 5), ref(BaseContent<GoodsEntry>), ref(GoodsTip)];
  return (
    <Page name="BarrierView">
      <BarrierView {...{ panel, lower, titleLab, smallBg, tabs, heroNodeArr, rewards, tipGoodInfo, battleBtn, hand }} />
      <Dialog
        ref={panel}
        w={WIDTH}
        h={PANEL_HEIGHT.bare}
        titleLabel={titleLab}
        close={[BarrierView, 'onClickClose']}
        stretched={
          <node name="paper">
            <Widget all={0} />
            <Button click={closeTip} transition="none" />
          </node>
        }
      >
        <LandWindow land={smallBg} x={SIDE} y={62} w={INNER} h={210} />
        <StageBeads tabs={tabs} x={MIDDLE} y={272} click={(stage) => [BarrierView, 'onClickSmallLv', stage]} />
        <At ref={lower}>
          {heading(302, 'BARRIER_ENEMY_TROOP')}
          <Line name="enemies" x={MIDDLE} y={358} gap={-10}>
            {heroNodeArr.map((cell, slot) => (
              <FighterCard name="enemy" item={cell} level="plate" scale={0.88}>
                {slot === 0 && <Tag name="boss" text="BATTLE_ZDXQ1" x={63} y={-22} size={21} />}
              </FighterCard>
            ))}
          </Line>
          {heading(518, 'BARRIER_PASS_RWD')}
          <Well x={SIDE} y={542} w={INNER} h={140} />
          <Cells
            name="rewards"
            cells={rewards}
            item={<RewardCell size={110} click={[BarrierRwdItem, 'onClickInBarrierView']} />}
            x={MIDDLE}
            y={612}
            gap={14}
          />
          <CandyButton
            name="challenge"
            ref={battleBtn}
            x={135}
            y={710}
            size="large"
            mark="battle"
            text="COMMON_CHALLENGE"
            click={[BarrierView, 'onClickBattle']}
            main
          />
          <Hand ref={hand} x={450} y={790} active={false} />
          <RewardTip tip={tipGoodInfo} x={MIDDLE} y={552} close={closeTip} />
        </At>
      </Dialog>
    </Page>
  );
});
