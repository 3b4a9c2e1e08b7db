/** The page with the rewards for invited friends. */
import { type Ref, ref } from '#engine';
import { DESK_TOP } from '#game/common/Desk';
import { AboveHomeBar, Bottom, CandyButton, color, Flat, List, Page } from '#game/common/widgets';
import { Data } from '#game/data/Data';
import type { InviteInfo } from '#game/data/records';
import { BaseItem } from '#game/module/BaseItem';
import { BaseList } from '#game/module/BaseList';
import { playClickSound } from '#game/module/clickSound';
import { LayerType } from '#game/module/LayerType';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { LadderRow, type Rung } from './InviteItem';

const SHEET = { top: DESK_TOP + 24, foot: 1170 };

export class InviteNode extends BaseItem<InviteInfo> {
  ladder!: BaseList<Rung>;

  override onData() {
    const { totalNum, gotInfo } = this.data;
    this.ladder.refreshItems(
      Data.inviteNewConfig.map((row) => ({ ...row, _nowCnt: totalNum, _got: Boolean(gotInfo[row.id]) })),
    );
  }

  onClickRecord() {
    playClickSound();
    UIView._ins.showView(ViewType.InviteRecordView, LayerType.uiLayer, Data.PlayerData.inviteInfo.invitedList);
  }
}

export function InvitePage({ page }: { page: Ref<InviteNode> }) {
  const ladder = ref(BaseList<Rung>);
  const { top, foot } = SHEET;
  return (
    <Page name="InviteNode">
      <InviteNode ref={page} ladder={ladder} />
      <List
        list={ladder}
        item={<LadderRow />}
        y={top}
        w={750}
        h={foot - top}
        top={8}
        bottom={12}
        spacing={8}
        stretch={{ top, bottom: 1334 - foot }}
        fitsEdges
      />
      <Bottom>
        <AboveHomeBar />
        <Flat y={foot} w={750} h={260} paint="#ecd7a8" radius={0} />
        <Flat y={foot} w={750} h={4} paint={color.paperEdge} radius={0} />
        <CandyButton
          name="record"
          x={195}
          y={1200}
          size={[360, 100]}
          paint="blue"
          mark="friends"
          text="ACCINVITE_5"
          click={[InviteNode, 'onClickRecord']}
        />
      </Bottom>
    </Page>
  );
}
