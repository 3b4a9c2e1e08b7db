/** The rack of tools in front of the workshop's wall, over a sheet with two pages. */

import { Button, partsOf, prefab, refs, Widget } from '#engine';
import { DialogBalances } from '#game/common/DialogBalances';
import { Scenery } from '#game/common/scenery/Scenery';
import { lostHeight } from '#game/common/utils/nodes';
import {
  AboveHomeBar,
  At,
  BalancedText,
  BelowNotch,
  Blocker,
  Bottom,
  CandyButton,
  Cells,
  Choice,
  color,
  Flat,
  LowerPaper,
  Page,
  Ribbon,
  RoundButton,
  Tab,
  Tooltip,
  Top,
} from '#game/common/widgets';
import { BlacksmithToolView } from './BlacksmithToolView';
import { UpgradeLight } from './parts/UpgradeLight';
import { ToolCell } from './tools/BlacksmithToolItem';
import { LevelPagePart } from './tools/LevelPage';
import { RefinePagePart } from './tools/RefinePage';

const SHEET = 600;

export const bundles = ['blacksmith-tools', 'scenery-workshop'];

export default prefab(() => {
  const view = partsOf(BlacksmithToolView);
  const tabs = refs(Choice, 2);
  return (
    <Page name="BlacksmithToolView">
      <BlacksmithToolView parts={view} tabs={tabs} />
      <Blocker />
      <At x={375} y={667 - 62}>
        <Scenery place="workshop" />
      </At>
      <Flat y={-200} w={750} h={1200} paint="#5b2f57" alpha={0.28} radius={0} />
      <Ribbon x={175} y={166 + lostHeight(32)} w={400} h={76} label={view.title} />
      <Cells cells={view.tools} item={<ToolCell />} x={375} y={386} gap={15} />
      <Bottom>
        <AboveHomeBar />
        {['HERO_XINXI_44', 'TJP_27'].map((text, i) => (
          <Tab
            name={`tab${i + 1}`}
            text={text}
            choice={tabs[i]}
            x={32 + i * 244}
            y={SHEET - 78}
            w={236}
            click={[BlacksmithToolView, 'onClickTab', String(i)]}
          />
        ))}
        <LowerPaper y={SHEET} />
        <CandyButton
          name="bonus"
          text="TJP_37"
          paint="blue"
          x={588}
          y={SHEET - 72}
          size={[138, 62]}
          click={[BlacksmithToolView, 'onClickBonus']}
        />
        <At y={SHEET}>
          <LevelPagePart page={view.levelPage} upgrade={[BlacksmithToolView, 'onClickUpgrade']} />
          <RefinePagePart
            page={view.refinePage}
            onRefine={[BlacksmithToolView, 'onClickRefine']}
            onAdopt={[BlacksmithToolView, 'onClickAdopt']}
          />
        </At>
      </Bottom>
      <UpgradeLight ref={view.light} r={170} />
      <Top>
        <BelowNotch />
        <RoundButton name="back" mark="back" x={20} y={60} size={76} click={[BlacksmithToolView, 'onClickClose']} />
      </Top>
      <DialogBalances of={['diamond', 'cast']} />
      <At name="closeTip" ref={view.tipCover} active={false}>
        <Widget all={0} />
        <Button click={[BlacksmithToolView, 'onClickCloseTip']} transition="none" />
        <At name="tip" ref={view.tip}>
          <Tooltip x={-30} y={-140} w={376} h={140} point={100}>
            <BalancedText label={view.tipText} x={188} y={58} w={336} h={98} size={25} paint={color.paper} strong />
          </Tooltip>
        </At>
      </At>
    </Page>
  );
});
