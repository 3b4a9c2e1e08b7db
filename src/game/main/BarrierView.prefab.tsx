/** The dialog about a stage: its enemies, its rewards and the button for the fight. */
import { Button, partsOf, prefab, refs, Widget } from '#engine';
import { BarrierRwdItem, FighterCard, FighterItem, RewardCell } from '#game/common/cells';
import { LandWindow } from '#game/common/scenery/LandWindow';
import { At, CandyButton, Cells, type Click, Dialog, HStack, Page, Tag, Text, Well } from '#game/common/widgets';
import { BarrierView, ENEMY_SCALE, PANEL_HEIGHT } from './BarrierView';
import { Hand } from './home/Hand';
import { RewardTip, StageBeads } from './home/stage/parts';

const [WIDTH, SIDE] = [650, 36];
const [MIDDLE, INNER] = [WIDTH / 2, WIDTH - 2 * SIDE];

const closeTip: Click = [BarrierView, 'onClickBtnCloseTip'];
const heading = (y: number, text: string) => <Text text={text} x={MIDDLE} y={y} size={27} anchor="middle" strong />;

export const bundles = ['fight', 'heads-foes'];

export default prefab(() => {
  const view = partsOf(BarrierView);
  const heroNodeArr = refs(FighterItem, 5);
  return (
    <Page name="BarrierView">
      <BarrierView parts={view} heroNodeArr={heroNodeArr} />
      <Dialog
        ref={view.panel}
        w={WIDTH}
        h={PANEL_HEIGHT.bare}
        titleLabel={view.titleLab}
        close={[BarrierView, 'onClickClose']}
        stretched={
          <node name="paper">
            <Widget all={0} />
            <Button click={closeTip} transition="none" />
          </node>
        }
      >
        <LandWindow land={view.smallBg} x={SIDE} y={62} w={INNER} h={210} />
        <StageBeads tabs={view.tabs} x={MIDDLE} y={272} click={(stage) => [BarrierView, 'onClickSmallLv', stage]} />
        <At ref={view.lower}>
          {heading(302, 'BARRIER_ENEMY_TROOP')}
          <HStack name="enemies" x={MIDDLE} y={358} gap={-8}>
            {heroNodeArr.map((cell, slot) => (
              <FighterCard name="enemy" item={cell} level="plate" scale={ENEMY_SCALE}>
                {slot === 0 && <Tag name="boss" text="BATTLE_ZDXQ1" x={63} y={-22} size={23} />}
              </FighterCard>
            ))}
          </HStack>
          {heading(518, 'BARRIER_PASS_RWD')}
          <Well x={SIDE} y={542} w={INNER} h={140} />
          <Cells
            name="rewards"
            cells={view.rewards}
            item={<RewardCell size={110} click={[BarrierRwdItem, 'onClickInBarrierView']} />}
            x={MIDDLE}
            y={612}
            gap={14}
            max={INNER - 24}
          />
          <CandyButton
            name="challenge"
            ref={view.battleBtn}
            x={135}
            y={710}
            size="large"
            mark="battle"
            text="COMMON_CHALLENGE"
            click={[BarrierView, 'onClickBattle']}
            main
          />
          <Hand ref={view.hand} x={450} y={790} active={false} />
          <RewardTip tip={view.tipGoodInfo} x={MIDDLE} y={552} close={closeTip} />
        </At>
      </Dialog>
    </Page>
  );
});
