/** A sheet under the top bar: the search at the top, guilds in the middle, and two buttons at the bottom. */
import { type Node, partsOf, type Ref } from '#engine';
import {
  AboveHomeBar,
  At,
  BelowNotch,
  Bottom,
  CandyButton,
  Figure,
  Hop,
  Icon,
  List,
  LowerPaper,
  Page,
  RoundButton,
  Text,
  TextField,
  Top,
} from '#game/common/widgets';
import { GUILD_LIMITS } from '#game/rules/guild';
import { CorpsJoinNode } from './CorpsJoinNode';
import { SearchRow } from './CorpsSearchItem';

const LIST = { top: 292, foot: 1070 };

export function JoinPage({ page }: { page: Ref<Node> }) {
  const own = partsOf(CorpsJoinNode);
  const click = (method: string) => [CorpsJoinNode, method] as const;
  return (
    <Page name="CorpsJoinNode" ref={page} active={false}>
      <Top>
        <BelowNotch />
        <LowerPaper y={184} />
        <TextField
          name="searchBox"
          box={own.editBox}
          x={24}
          y={210}
          w={548}
          hint="LEGION_2"
          maxLength={GUILD_LIMITS.search}
          room={44}
          changed={click('onTextChanged')}
        />
        <RoundButton
          name="clear"
          ref={own.clearButton}
          mark="cross"
          paint="grey"
          x={508}
          y={221}
          size={48}
          click={click('onClickBtnClear')}
        />
        <CandyButton
          name="search"
          x={584}
          y={211}
          size={[142, 72]}
          paint="blue"
          text="LEGION_1"
          click={click('onClickBtnSearch')}
        />
      </Top>
      <List
        name="guilds"
        list={own.list}
        item={<SearchRow />}
        y={LIST.top}
        w={750}
        h={LIST.foot - LIST.top}
        stretch={{ top: LIST.top, bottom: 1334 - LIST.foot }}
        fitsEdges
        top={6}
        bottom={6}
        spacing={8}
      />
      <At name="nobody" ref={own.emptyNote} active={false}>
        <Figure who="spore" x={375} y={780} scale={1.05} shadow={90} />
        <Text text="LEGION_105" x={375} y={852} size={38} anchor="middle" strong />
        <Icon icon="arrowDown" x={498} y={1020} size={76}>
          <Hop />
        </Icon>
      </At>
      <Bottom>
        <AboveHomeBar />
        <CandyButton
          name="refresh"
          x={24}
          y={1084}
          size={[230, 92]}
          paint="blue"
          mark="refresh"
          text="QUICK_REFRESH"
          click={click('onClickBtnRefresh')}
        />
        <CandyButton
          name="create"
          x={270}
          y={1078}
          size={[456, 104]}
          mark="guild"
          text="LEGION_3"
          click={click('onClickBtnCreate')}
          main
        />
      </Bottom>
      <CorpsJoinNode parts={own} />
    </Page>
  );
}
