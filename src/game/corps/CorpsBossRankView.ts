/** Who has hit the boss hardest: the guilds, or the members of the player's own. */
import type { Node } from '#engine';
import type { ArenaRankItem } from '#game/common/players';
import { type Choice, choose } from '#game/common/widgets';
import { rankedPlayer } from '#game/data/playerShapes';
import type { RankedCorps } from '#game/data/records';
import { amount, each, listOf, pairOf, recordWith, text, textOrNumber } from '#game/data/shapes';
import type { BaseList } from '#game/module/BaseList';
import { ClosableView } from '#game/module/ClosableView';
import { playClickSound } from '#game/module/clickSound';
import { expecting } from '#game/network/expecting';
import { RequestLock } from '#game/network/RequestLock';
import { ServerMsg } from '#game/network/ServerMsg';
import type { CorpsBossRankCorpsItem } from './boss/CorpsBossRankCorpsItem';

type CorpsRanking = { list: RankedCorps[]; myRank: RankedCorps };

declare module '#game/module/ViewType' {
  interface ViewData {
    CorpsBossRankView: CorpsRanking;
  }
}

const GUILDS = 0;
const MEMBERS = 1;

const rankedCorps = recordWith<RankedCorps>({
  c: textOrNumber,
  ...each(['l', 'f', 'i', 'rank', 'score'], amount),
  n: text,
  mn: pairOf(amount),
});

export function fetchCorpsRanking(request: RequestLock, use: (ranking: CorpsRanking) => void, failed?: () => void) {
  const onAnswer = expecting<CorpsRanking>({ list: listOf(rankedCorps), myRank: rankedCorps }, use);
  request.getReq(ServerMsg.corps_hunting_rank, 'type=2', onAnswer, failed);
}

export class CorpsBossRankView extends ClosableView<CorpsRanking> {
  /** The tabs with their pages and lists, the guilds' first. */
  toggles: Choice[] = [];
  pages: Node[] = [];
  lists: BaseList[] = [];
  ownCorps!: CorpsBossRankCorpsItem;
  ownMember!: ArenaRankItem;

  #shown = GUILDS;
  readonly #request = new RequestLock();

  override onOpen() {
    this.showGuilds(this.data);
  }

  onClickToggle(_: unknown, index: string) {
    const tab = Number(index);
    if (this.#request.locked || tab === this.#shown) return;
    playClickSound();
    choose(this.toggles, tab);
    const turnBack = () => this.isOpen && choose(this.toggles, this.#shown);
    if (tab === GUILDS) return fetchCorpsRanking(this.#request, (ranking) => this.showGuilds(ranking), turnBack);
    const onMembers = expecting({ list: listOf(rankedPlayer), myRank: rankedPlayer }, ({ list, myRank }) => {
      if (this.show(MEMBERS, list)) this.ownMember.data = myRank;
    });
    this.#request.getReq(ServerMsg.corps_hunting_rank, 'type=1', onMembers, turnBack);
  }

  private showGuilds({ list, myRank }: CorpsRanking) {
    if (this.show(GUILDS, list)) this.ownCorps.data = myRank;
  }

  /** Shows a tab's rows. Returns whether the screen is still open. */
  private show(tab: number, rows: unknown[]) {
    if (!this.isOpen) return false;
    this.#shown = tab;
    choose(this.toggles, tab);
    for (const [index, page] of this.pages.entries()) page.active = index === tab;
    this.lists[tab].setDataProvider(rows);
    return true;
  }
}
