/** Rewards for the team's levels, in a list under the player's privilege level. */
import { type Label, type Node, partsOf, type Ref } from '#engine';
import { ClaimRow, EVENT_SHEET, EventList, EventPaper, EventTop, POSTER_WORDS, Poster } from '#game/common/events';
import { Bar, CandyButton, Caption, Figure, Icon, Page, Slab, Title } from '#game/common/widgets';
import { Data } from '#game/data/Data';
import { i18nUtil } from '#game/i18n/i18nUtil';
import type { BaseList } from '#game/module/BaseList';
import { playClickSound } from '#game/module/clickSound';
import { LayerType } from '#game/module/LayerType';
import type { MaskProgress } from '#game/module/MaskProgress';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { HubPage } from './HubPage';
import { PerksPageLevelItem, type RewardEntry, ROW_INTERVAL, rewardEntries } from './PerksPageLevelItem';

const entries = () =>
  rewardEntries(
    Data.welfareLevelsConfig.map((row) => ({ ...row, _isLevel: true as const })),
    Data.PerksData.levelInfo.LevelGot,
    ({ receiveGrade }) => Data.TeamData.level >= receiveGrade,
  );

export class PerksPageLevel extends HubPage {
  list!: BaseList<RewardEntry>;
  level!: Label;
  points!: Label;
  bar!: MaskProgress;
  dot!: Node;

  onClickBtnShow() {
    playClickSound();
    UIView._ins.showView(ViewType.MarketPrivilegeView, LayerType.uiLayer);
  }

  protected build() {
    this.fill(this.list, entries(), ROW_INTERVAL);
    this.updateInfo();
  }

  protected refresh() {
    this.list.refreshItems(entries());
    this.updateInfo();
  }

  private updateInfo() {
    const { valdorLevel = 0, valdorProgress: [have, need] = [0, 0], valdorFull, valdorDot } = Data.VipData;
    i18nUtil.t(this.level, 'COMMON_LV', { 1: valdorLevel });
    i18nUtil.t(this.points, valdorFull ? 'COMMON_LV_MAX' : 'COMMON_NULL', { 1: `${have}/${need}` });
    this.bar.Progress = valdorFull ? 1 : need > 0 ? have / need : 0;
    this.dot.active = Boolean(valdorDot);
  }
}

export function GrowthPage({ page }: { page: Ref<PerksPageLevel> }) {
  const own = partsOf(PerksPageLevel);
  return (
    <Page name="growth" active={false}>
      <PerksPageLevel ref={page} parts={own} />
      <EventTop>
        <Figure who="stump" x={132} y={468} scale={0.92} />
        <Poster paint="red" title={{ text: 'JC_FL_14' }}>
          <Caption text="JC_FL_15" x={POSTER_WORDS.x} y={268} size={28} max={450} />
        </Poster>
        <EventPaper y={446} />
        <Slab
          name="privilege"
          x={EVENT_SHEET.left}
          y={476}
          w={EVENT_SHEET.inner}
          h={115}
          radius={32}
          paint="#5a3a8e"
          cutY={9}
          rim={4}
        >
          <Icon icon="crown" x={66} y={42} size={84} />
          <Title name="level" label={own.level} x={66} y={86} size={28} max={110} />
          <Bar name="points" x={126} y={36} w={354} h={38} paint="yellow" bar={own.bar} label={own.points} />
          <CandyButton
            name="view"
            x={500}
            y={20}
            size={[158, 68]}
            paint="blue"
            text="JC_FL_16"
            dot={own.dot}
            click={[PerksPageLevel, 'onClickBtnShow']}
          />
        </Slab>
      </EventTop>
      <EventList list={own.list} item={<ClaimRow Item={PerksPageLevelItem} />} y={610} />
    </Page>
  );
}
