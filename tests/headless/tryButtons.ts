/** Tries the buttons of whatever is open, and names each that breaks a law. */
import { Button, type Node, ScrollView, Sprite, screen } from '#engine';
import { activeUnder, isReachable, middleOf } from '#engine/locate';
import { Data } from '#game/data/Data';
import { BaseItem } from '#game/module/BaseItem';
import { BaseList } from '#game/module/BaseList';
import { LayerType } from '#game/module/LayerType';
import { UIView } from '#game/module/UIView';
import { Http } from '#game/network/Http';
import { keepers } from '#server/core/Keeper';
import { DEEDS } from '#server/player/deeds';
import type { Player } from '#server/player/Player';
import { type Deed, watchDeeds } from '../checks/deeds';
import { isLit, isWritten, seenUnder, textAt, textsUnder } from '../checks/promises';
import type { enterMainScene } from './enterMainScene';
import { inReach } from './Monkey';

type Game = Awaited<ReturnType<typeof enterMainScene>>;

const ACCOUNT = 'tester';
const MOST_TAPS = 6;
const MOST_OF_A_KIND = 2;
/** What is chosen there outlasts the account's state, or the screen before has told it. */
const NOT_TRIED = /^(BlacksmithAutoView|BlacksmithHighSaleView|AbyssShopRefView)$/;
/** They stay with what the player has picked, move by themselves, or tell of one moment. */
const KEEPS_ITS_SUBJECT =
  /FightView|TroopView|^(MineView|PreviewGoodsArtifact|ResBarrierView|AbyssShop.*|Blacksmith(Material|Change|ToolProp|DexInfo)View|NewYearBoss.*)$/;
const IS_HOME = /^(BattleView|MenuNode|UserIdView)$/;
const LEADS_AWAY = /^(close|cancel|back|leave|help|veil|anywhere|peek|btn_.*|tab.*|.*Tab|.*Page)$/;
const PRIZE = ['tapToClose', 'anywhere'];

/** What the player lacks stands there, though the button is lit. No store has named its prices here. */
const SAYS_WHY = /Please enter|Not enough resources|welfare.draw|circle-reward|not currently for sale/;
/** The screen before has told it, or one is always taken. */
const UNTOLD_PRICE = /forge|hatch|fight.attr|hero-subs/;
/** Chance or the past decides how much these give, or it is told elsewhere. */
const UNTOLD_GAIN =
  /draw|free|quick-got|open-box|jump|equip-reset|circle-reward|statue.upgrade|hangup|shop.buy|beast.run|exchange|sign|interrupt|vip.got|score-got|cost-got|battle-pass.got|got-all|get-all|task.got/;
/** Comes with any payment. */
const SIDE_GAIN = 'vipExp';

/** There a plus stands before what something is worth by now. */
const SHOWS_ATTRIBUTES = /^(Hero|Pet|TaskView)/;

/** An account whose features are further on. */
const LATER = 'later';
const MOST_LEVELS = 10;
const TIME = /\d\d:\d\d|\d ?(d|h|m|s|min)\b|hour/;

export class ButtonTrial {
  private readonly timesTried = new Map<string, number>();
  private readonly changedBehind = new Set<string>();
  private deeds: Deed[] = [];
  /** The row that has just been reached. */
  private goal?: string;

  constructor(private readonly game: Game) {}

  /** The account is afterwards as it was before. */
  async run(): Promise<string[]> {
    const { server, player } = this.game;
    const subject = opening();
    const faults = await this.followsTheAccount(player);
    faults.push(...(await this.reachNextGoal()));
    // Some close when the whole state is fetched.
    if (subject && !UIView._ins.isShow(subject.path)) await this.open(subject);
    const { deeds, stop } = watchDeeds(server, ACCOUNT);
    this.deeds = deeds;
    for (let taps = 0; taps < MOST_TAPS; taps++) {
      const view = topView();
      const button = view && this.nextIn(view);
      if (!button || NOT_TRIED.test(view.name)) break;
      const name = `${view.name}: ${button.path.split('/').slice(-3).join('/')}`;
      for (const fault of await this.tap(button, view)) faults.push(`${name} ${fault}`);
    }
    stop();
    server.edit(ACCOUNT, (now) => {
      for (const key of Object.keys(now)) Reflect.deleteProperty(now, key);
      Object.assign(now, player);
    });
    return faults;
  }

  /** Whatever changes an account, the open screen shows it as if it had been opened afterwards. */
  private async followsTheAccount(player: Player): Promise<string[]> {
    const { server, stage } = this.game;
    const name = topView()?.name;
    if (!name || KEEPS_ITS_SUBJECT.test(name) || this.changedBehind.has(name)) return [];
    this.changedBehind.add(name);
    if (!server.hasAccount(LATER)) server.seed(LATER, 'day8');
    const later = server.player(LATER);
    const features = keepers().flatMap(({ start }) => Object.keys(start?.(0) ?? {})) as (keyof Player)[];
    const copy = (from: Player) => (to: Player) => {
      Object.assign(to, Object.fromEntries(features.map((key) => [key, from[key]])));
    };
    // On its first page, as it will open again.
    await this.reopen();
    await this.change(copy(later));
    const left = lookOf(topView());
    await this.reopen();
    const fresh = lookOf(topView());
    await this.change(copy(player));
    await this.reopen();
    await stage.play(0.4);
    return [...fresh]
      .filter(([place, texts]) => left.has(place) && left.get(place) !== texts)
      .map(([place, texts]) => `${name} keeps "${left.get(place)}" at ${place}, where "${texts}" belongs by now`);
  }

  private async reopen() {
    const subject = opening();
    if (!subject) return;
    UIView._ins.destroyView(subject.path);
    this.game.stage.step();
    await this.open(subject);
  }

  private async open({ path, data }: NonNullable<ReturnType<typeof opening>>) {
    const { stage, settle } = this.game;
    // What it was about may have gone.
    await UIView._ins.showView(path, LayerType.uiLayer, data as never).catch(() => {});
    await stage.play(1);
    await settle();
    for (const list of topView()?.getComponentsInChildren(ScrollView) ?? []) list.scrollToTop();
    await stage.play(0.4);
  }

  /**
   * What the first row lacks is added to all that a row may count, so that it is just enough. It has to look as it does
   * with one more.
   */
  private async reachNextGoal(): Promise<string[]> {
    const rows = topView()?.getComponentsInChildren(BaseItem) ?? [];
    const [next] = rows
      .map(({ node }) => ({ name: node.name, gap: gapIn(node) }))
      .filter(({ gap }) => gap > 0)
      .sort((a, b) => a.gap - b.gap);
    this.goal = next?.name;
    if (!next) return [];
    const { name, gap } = next;
    const countsLevels = gap < MOST_LEVELS;
    const more = await this.rowAfter(name, gap + 1, countsLevels);
    const enough = await this.rowAfter(name, -1, countsLevels);
    const isSame = more === undefined || enough === undefined || more === enough;
    return isSame ? [] : [`${topView()?.name}: ${name} does not open at its goal, but beyond it`];
  }

  /** The signs on the row, once so much more has been done. */
  private async rowAfter(name: string, count: number, countsLevels: boolean): Promise<string | undefined> {
    await this.change((player) => {
      for (const deed of DEEDS) player.deeds[deed] = (player.deeds[deed] ?? 0) + count;
      if (countsLevels) player.level += count;
    });
    for (const list of topView()?.getComponentsInChildren(BaseList) ?? []) {
      const row = list.items.find((item) => item.name === name)?.getComponent(BaseItem);
      if (row) list.scrollToIndex(row.itemID);
    }
    await this.game.stage.play(0.6);
    const row = topView()
      ?.getComponentsInChildren(BaseItem)
      .find(({ node }) => node.name === name && node.activeInHierarchy);
    return (
      row &&
      seenUnder(row.node)
        .map((node) => [node.name, node.getComponent(Sprite)?.path, node.grey].join())
        .join()
    );
  }

  private async change(change: (player: Player) => void) {
    this.game.server.edit(ACCOUNT, change);
    Http._ins.refetchState();
    await this.game.settle();
    await this.game.stage.play(0.6);
  }

  private nextIn(view: Node): Node | undefined {
    const buttons = activeUnder(view).filter(
      (node) => node.getComponent(Button) && !LEADS_AWAY.test(node.name) && isOnScreen(node) && isReachable(node),
    );
    const goal = this.goal && buttons.find(({ path }) => path.includes(`/${this.goal}/`));
    this.goal = undefined;
    if (goal) return goal;
    const tried = (node: Node) => this.timesTried.get(kindOf(node)) ?? 0;
    const [first] = buttons.toSorted((a, b) => tried(a) - tried(b) || rankOf(a) - rankOf(b));
    if (!first || tried(first) >= MOST_OF_A_KIND) return;
    // The second row's, so that none passes for its neighbour.
    const alike = buttons.filter((node) => kindOf(node) === kindOf(first));
    const button = alike[tried(first) === 0 ? Math.min(alike.length - 1, 1) : 0];
    this.timesTried.set(kindOf(first), tried(first) + 1);
    return button;
  }

  private async tap(button: Node, view: Node): Promise<string[]> {
    const { game, deeds } = this;
    const { stage } = game;
    deeds.length = 0;
    const lit = isLit(button);
    const row = rowOf(button, view);
    const [rowName, rowsBefore, before] = [row?.name, rowsBeside(row), pictureOf(view)];
    const texts = textsUnder(row ?? view);
    const promised = SHOWS_ATTRIBUTES.test(view.name)
      ? []
      : texts.flatMap((text) => text.match(/^\+(\d+)$/)?.[1] ?? []);
    const storeBefore = promised.length > 0 ? storedNumbers() : undefined;

    stage.tap(button);
    await stage.play(0.8);
    await game.settle();
    const faults: string[] = [];
    for (const { path, refusal, hasActed, gained } of deeds) {
      if (refusal && lit && !SAYS_WHY.test(path + refusal)) faults.push(`is lit, and ${path} says: ${refusal}`);
      if (hasActed && lit === false) faults.push(`is dark, and ${path} grants it`);
      for (const [key, count = 0] of Object.entries(gained)) {
        const isUntold = count > 0 ? key === SIDE_GAIN || UNTOLD_GAIN.test(path) : UNTOLD_PRICE.test(path);
        const times = texts.includes('+100%') ? 2 : 1;
        const isTold = isUntold || isWritten(Math.abs(count) / times, texts);
        if (!isTold) faults.push(`brings ${count} ${key} by ${path}, and says: ${texts.join(', ')}`);
      }
    }
    if (storeBefore && deeds.some(({ hasActed }) => hasActed)) {
      const steps = new Set([...storedNumbers()].map(([place, count]) => count - (storeBefore.get(place) ?? 0)));
      if (!promised.some((count) => steps.has(Number(count))))
        faults.push(`promises +${promised}, which does not come`);
    }
    for (let prizes = 0; prizes < 6 && inReach(...PRIZE); prizes++) {
      stage.tap(inReach(...PRIZE) as Node);
      await stage.play(0.8);
    }
    if (!deeds.some(({ hasActed }) => hasActed) || !view.isValid || !view.activeInHierarchy) return faults;
    await stage.play(0.6);
    // What only the purse shows is not in the picture.
    const isPurseAlone = deeds.some(({ gained }) => Object.keys(gained).length > 0);
    if (!isPurseAlone && pictureOf(view) === before) faults.push(`does ${deeds[0].path}, and nobody sees it`);
    const rows = rowsBeside(row);
    const changed = [...rowsBefore.keys()].filter((name) => rows.has(name) && rows.get(name) !== rowsBefore.get(name));
    if (rowName && rows.has(rowName) && changed.length > 0 && !changed.includes(rowName))
      faults.push(`changes ${changed} instead`);
    return faults;
  }
}

function topView(): Node | undefined {
  const view = [...UIView._ins.winMap.values()].filter((node) => node.activeInHierarchy).at(-1);
  return view && !IS_HOME.test(view.name) ? view : undefined;
}

/** With what the top screen has been opened. */
function opening() {
  const view = topView();
  const path = view && UIView._ins.getViewPath(view);
  return path && { path, data: UIView._ins.getViewComponent<{ data?: unknown }>(path)?.data };
}

/** Every number in the player's records on the client, by its place. */
function storedNumbers(): Map<string, number> {
  const numbers = new Map<string, number>();
  const read = (value: unknown, place: string) => {
    if (typeof value === 'number') numbers.set(place, value);
    else if (value && typeof value === 'object')
      for (const [key, part] of Object.entries(value)) read(part, `${place}.${key}`);
  };
  for (const [key, record] of Object.entries(Data)) if (key.endsWith('Data')) read(record, key);
  return numbers;
}

const kindOf = ({ path }: Node) => path.replace(/\d+/g, '');

/** What a row does comes first, and what may only lead on last. */
const rankOf = (node: Node) => (node.getComponentInParents(BaseItem) ? 0 : isLit(node) === undefined ? 2 : 1);

function isOnScreen(node: Node) {
  const { x, y } = middleOf(node);
  return x > 0 && x < screen.width && y > 0 && y < screen.height;
}

/** The outermost item of a list that the button is in. */
function rowOf(button: Node, view: Node): Node | undefined {
  const around = [];
  for (let node: Node | null = button; node && node !== view; node = node.parent) around.push(node);
  return around.findLast((node) => node.getComponent(BaseItem));
}

/** How each row of the list looks, by its name. */
function rowsBeside(row?: Node): Map<string, string> {
  const rows = (row?.isValid && row.parent?.children) || [];
  return new Map(rows.filter(({ name }) => /\d/.test(name)).map((one) => [one.name, pictureOf(one)]));
}

/** What a count such as "37/40" lacks. */
function gapIn(row: Node): number {
  const counts = textsUnder(row).map((text) => text.match(/^(\d+)\/(\d+)$/));
  return Math.max(0, ...counts.map((count) => (count ? Number(count[2]) - Number(count[1]) : 0)));
}

const pictureOf = (root: Node) =>
  seenUnder(root)
    .map((node) => [node.name, textAt(node), node.getComponent(Sprite)?.path, node.grey].join())
    .join('\n');

/** The texts that do not count down, by their row or else by their place. */
function lookOf(root?: Node): Map<string, string> {
  const texts = new Map<string, string[]>();
  for (const node of root ? seenUnder(root) : []) {
    const text = textAt(node);
    if (!text || TIME.test(text)) continue;
    const place = node.path.slice(root?.path.length);
    const part = place.match(/^.*?\/[a-z_]+\d+(?=\/)/i)?.[0] ?? place;
    texts.set(part, [...(texts.get(part) ?? []), text]);
  }
  return new Map([...texts].map(([place, all]) => [place, all.sort().join()]));
}
