/** The rack of tools before the workshop's wall, over a sheet with two pages. */

import { Button, Label, Node, prefab, ref, refs, Widget } from '#engine';
import { DialogBalances } from '#game/common/DialogBalances';
import { Scenery } from '#game/common/scenery/Scenery';
import {
  AboveHomeBar,
  At,
  BelowNotch,
  Blocker,
  Bottom,
  CandyButton,
  Cells,
  Choice,
  color,
  Even,
  Flat,
  LowerPaper,
  Page,
  Ribbon,
  RoundButton,
  Tab,
  Tooltip,
  Top,
} from '#game/common/widgets';
import { BaseContent } from '#game/module/BaseContent';
import { BlacksmithToolView } from './BlacksmithToolView';
import { UpgradeLight } from './parts/UpgradeLight';
import { ToolCell, type ToolEntry } from './tools/BlacksmithToolItem';
import { LevelPage, LevelPagePart } from './tools/LevelPage';
import { RefinePage, RefinePagePart } from './tools/RefinePage';

const SHEET = 600;

export const bundles = ['blacksmith-tools', 'scenery-workshop'];

export default prefab(() => {
  const [[title, tipText], [light, tipCover, tip], tools, tabs] = [
    refs(Label, 2),
    refs(Node, 3),
    ref(BaseContent<ToolEntry>),
    refs(Choice, 2),
  ];
  const [levelPage, refinePage] = [ref(LevelPage), ref(RefinePage)];
  const View = BlacksmithToolView;
  return (
    <Page name="BlacksmithToolView">
      <View {...{ title, tools, tabs, levelPage, refinePage, light, tipCover, tip, tipText }} />
      <Blocker />
      <At x={375} y={667 - 62}>
        <Scenery place="workshop" />
      </At>
      <Flat y={-200} w={750} h={1200} paint="#5b2f57" alpha={0.28} radius={0} />
      <Ribbon x={175} y={166} w={400} h={76} label={title} />
      <Cells cells={tools} item={<ToolCell />} x={375} y={386} gap={15} />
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
            click={[View, 'onClickTab', String(i)]}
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
          click={[View, 'onClickBonus']}
        />
        <At y={SHEET}>
          <LevelPagePart page={levelPage} upgrade={[View, 'onClickUpgrade']} />
          <RefinePagePart page={refinePage} onRefine={[View, 'onClickRefine']} onAdopt={[View, 'onClickAdopt']} />
        </At>
      </Bottom>
      <UpgradeLight ref={light} r={170} />
      <Top>
        <BelowNotch />
        <RoundButton name="back" mark="back" x={20} y={60} size={76} click={[View, 'onClickClose']} />
      </Top>
      <DialogBalances of={['diamond', 'cast']} />
      <At name="closeTip" ref={tipCover} active={false}>
        <Widget all={0} />
        <Button click={[View, 'onClickCloseTip']} transition="none" />
        <At name="tip" ref={tip}>
          <Tooltip x={-30} y={-140} w={376} h={140} point={100}>
            <Even label={tipText} x={188} y={58} w={336} h={98} size={25} paint={color.paper} strong />
          </Tooltip>
        </At>
      </At>
    </Page>
  );
});
