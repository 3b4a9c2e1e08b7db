/** The page of a race: its podium and its goals. */
import { type Label, partsOf, type Ref, refs } from '#engine';
import { ClaimRow, EventList, EventPaper, EventTop } from '#game/common/events';
import { isOwnId, showPlayerCard } from '#game/common/players';
import { CandyButton, Page, Ribbon } from '#game/common/widgets';
import { rankedPlayer } from '#game/data/playerShapes';
import { listOf, optional } from '#game/data/shapes';
import type { RaceName } from '#game/data/tables';
import { i18nUtil } from '#game/i18n/i18nUtil';
import type { BaseList } from '#game/module/BaseList';
import { playClickSound } from '#game/module/clickSound';
import { LayerType } from '#game/module/LayerType';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { expecting } from '#game/network/expecting';
import { RequestLock } from '#game/network/RequestLock';
import { ServerMsg } from '#game/network/ServerMsg';
import { HubPage } from '../perks/HubPage';
import { NewZoneRankItem, type RaceGoal, raceGoals } from './NewZoneRankItem';
import { PodiumPlace, PodiumStep } from './PodiumPlace';
import { getToggleInfo, ROW_INTERVAL, SUB_EVENTS } from './subEvents';

const RANKING = { list: optional(listOf(rankedPlayer)), myRank: optional(rankedPlayer) };

export class NewZoneRankNode extends HubPage<RaceName> {
  list!: BaseList<RaceGoal>;
  title!: Label;
  podium: PodiumPlace[] = [];

  readonly #ranking = new RequestLock({ opensPage: true });

  onClickItem(_tap: unknown, place: string) {
    const leader = getToggleInfo(this.data).list?.at(Number(place) - 1);
    if (!leader || isOwnId(leader.u)) return;
    playClickSound();
    showPlayerCard(leader);
  }

  onClickBtnRank() {
    playClickSound();
    const _type = this.data;
    const onShown = expecting(RANKING, ({ list, myRank }) => {
      if (!this.node.isValid) return;
      UIView._ins.showView(ViewType.NewZoneRankView, LayerType.uiLayer, { _type, list: list ?? [], myRank });
    });
    this.#ranking.getReq(ServerMsg.grand_rank_show, `type=${_type}`, onShown);
  }

  protected build() {
    i18nUtil.t(this.title, SUB_EVENTS[this.data].text);
    this.fill(this.list, raceGoals(this.data), ROW_INTERVAL);
    this.fillPodium();
  }

  protected refresh() {
    this.list.refreshItems(raceGoals(this.data));
    this.fillPodium();
  }

  private fillPodium() {
    for (const [k, place] of this.podium.entries()) place.show(getToggleInfo(this.data).list?.at(k));
  }
}

export function RacePage({ page }: { page: Ref<NewZoneRankNode> }) {
  const own = partsOf(NewZoneRankNode);
  const podium = refs(PodiumPlace, 3);
  return (
    <Page name="race" active={false}>
      <NewZoneRankNode ref={page} parts={own} podium={podium} />
      <EventTop>
        <CandyButton
          name="ranking"
          x={290}
          y={62}
          size={[232, 68]}
          paint="blue"
          mark="ranking"
          text="THRONE_TIPS3"
          click={[NewZoneRankNode, 'onClickBtnRank']}
        />
        <Ribbon name="title" label={own.title} x={125} y={148} w={500} />
        {podium.map((place, k) => (
          <PodiumStep rank={k + 1} place={place} click={[NewZoneRankNode, 'onClickItem', String(k + 1)]} />
        ))}
        <EventPaper y={548} />
      </EventTop>
      <EventList list={own.list} item={<ClaimRow Item={NewZoneRankItem} />} y={578} />
    </Page>
  );
}
