/** The sheet on which teams are put together. It changes the `Teams` that it is opened with, not a copy. */
import {
  Component,
  DESIGN_HEIGHT,
  type Label,
  type Layout,
  type Node,
  ref,
  type ScrollView,
  type Widget,
} from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import type { EventPayloads } from '#game/base/EventPayloads';
import { TROOP_SIZE } from '#game/battle/rules/formation';
import type { FilterBar } from '#game/common/heroFilter/FilterBar';
import { listedHeroes } from '#game/common/heroFilter/heroOrder';
import { type Candy, type Choice, choose } from '#game/common/widgets';
import { getHeroInfoById } from '#game/data/lookups/heroes';
import { i18n } from '#game/i18n/i18n';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { playClickSound } from '#game/module/clickSound';
import { Toast } from '#game/module/Toast';
import { askPlayer } from '../question';
import { BarrierHeroItem, HeroCell } from './BarrierHeroItem';
import type { HeroStanding, TeamRules, Teams } from './Teams';

/** Where the list begins on the page. On a tall screen it begins lower, by half of the extra height. */
export const LIST_TOP = 862;
const ROW_GAP = { plain: 16, withBars: 48 };
/** The colours of the number of heroes and of the number of places after it. */
const COUNT_PAINT = { full: ['#77ea16', '#77ea16'], open: ['#ff4646', '#e5fdff'] };

export class TroopEditor extends Component {
  count!: Label;
  countSuffix!: Label;
  listWindow!: Widget;
  heroList!: ScrollView;
  grid!: Layout;
  filterBar!: FilterBar;
  tabs: Choice[] = [];
  startButton!: Candy;
  startLabel!: Label;
  /** Covers all that changes the troop, while the editor is locked. */
  lock!: Node;

  /** Raised after a hero has joined or left the chosen team. */
  changeEvent: 'CHANGE_TROOP_HERO' | 'CHANGE_ARENA_SAVE_TROOP' = EventConst.CHANGE_TROOP_HERO;
  /** Called at a tap on a team's tab. The screen then sets the teams' index, and opens the editor again. */
  onTeamChosen?: (index: number) => void;

  #teams!: Teams;
  #rules: TeamRules = {};
  readonly #cells: BarrierHeroItem[] = [];

  get firstCell(): Node | undefined {
    return this.#cells[0]?.node;
  }

  override onLoad() {
    this.filterBar.onChange = () => {
      this.refresh();
      this.heroList.scrollToTop();
    };
    this.onResize();
  }

  override onResize() {
    this.listWindow.top = LIST_TOP + (this.node.height - DESIGN_HEIGHT) / 2;
    this.heroList.scrollToTop();
  }

  /** Shows the editor, or draws it anew. While it is locked, only the way back takes taps. */
  open(teams: Teams, rules: TeamRules, { locked = false } = {}) {
    this.#teams = teams;
    this.#rules = rules;
    this.lock.active = locked;
    this.node.active = true;
    this.startButton.paint = locked ? 'grey' : 'yellow';
    i18nUtil.t(this.startLabel, rules.startText?.() ?? 'COMMON_START_BATTLE');
    this.tabs.forEach(({ node }, team) => {
      node.active = Boolean(rules.hasTeamTabs) && team < teams.troops.length;
    });
    choose(this.tabs, teams.index);
    this.refresh();
  }

  onClickTeam(_: unknown, index: string) {
    playClickSound();
    if (Number(index) !== this.#teams.index) this.onTeamChosen?.(Number(index));
  }

  onClickReset() {
    playClickSound();
    if (!this.#rules.resetsSilently) Toast.show(i18n.t('Elite_15'));
    this.#teams.troop.fill(0);
    this.refresh();
    EventCenter.dispatchEvent(EventConst.ELITE_TROOP_RESET);
  }

  private refresh() {
    const { troop, troops } = this.#teams;
    const heroes = listedHeroes(this.filterBar.filter);
    const standings = heroes.map(({ uuid }) => this.standingOf(uuid));
    const hasPreview = !this.#rules.withoutPreview;
    while (this.#cells.length < heroes.length) this.addCell();
    this.#cells.forEach((cell, i) => {
      cell.node.active = i < heroes.length;
      if (!heroes[i]) return;
      cell.show(heroes[i], { ...standings[i], isDeployed: troop.includes(heroes[i].uuid), hasPreview });
    });
    const gap = standings.some(({ life }) => life !== undefined) ? ROW_GAP.withBars : ROW_GAP.plain;
    this.grid.gapY = this.grid.paddingBottom = gap;
    this.showCount(this.#rules.countsAllTeams ? troops : [troop]);
  }

  private showCount(troops: readonly number[][]) {
    const [deployed, slots] = [troops.flat().filter(Boolean).length, troops.length * TROOP_SIZE];
    this.count.string = String(deployed);
    this.countSuffix.string = `/${slots}`;
    [this.count.color, this.countSuffix.color] = COUNT_PAINT[deployed < slots ? 'open' : 'full'];
  }

  private standingOf(uuid: number): HeroStanding {
    const otherTeam = this.#teams.otherTeamOf(uuid);
    const standing = this.#rules.standingOf?.(uuid, otherTeam) ?? {};
    if (standing.barred || otherTeam === undefined) return standing;
    return { ...standing, barred: { onTap: () => this.offerMove(uuid, otherTeam) } };
  }

  private onHeroTapped({ uuid }: BarrierHeroItem) {
    if (this.#teams.troop.includes(uuid)) return this.withdraw(uuid);
    const { barred } = this.standingOf(uuid);
    if (barred) return barred.onTap?.();
    playClickSound();
    if (this.#teams.troop.includes(0)) this.deploy(uuid);
  }

  private offerMove(uuid: number, otherTeam: number) {
    if (!this.#teams.troop.includes(0)) return;
    const values = { 1: () => i18n.t(getHeroInfoById(uuid)?.name ?? ''), 2: otherTeam + 1 };
    askPlayer('KNGK_1', { values, yes: () => this.isValid && this.deploy(uuid) });
  }

  private deploy(uuid: number) {
    this.#teams.deploy(uuid);
    this.announce({ uuid, changeType: 1, index: this.#teams.troop.indexOf(uuid) });
  }

  private withdraw(uuid: number) {
    const index = this.#teams.troop.indexOf(uuid);
    playClickSound();
    this.#teams.withdraw(uuid);
    this.announce({ uuid, changeType: 2, index });
  }

  private announce(change: EventPayloads['CHANGE_TROOP_HERO']) {
    this.refresh();
    EventCenter.dispatchEvent(this.changeEvent, change);
  }

  private addCell() {
    const item = ref(BarrierHeroItem);
    this.heroList.content.addChild(<HeroCell item={item} onTap={(cell) => this.onHeroTapped(cell)} />);
    this.#cells.push(item.value);
  }
}
