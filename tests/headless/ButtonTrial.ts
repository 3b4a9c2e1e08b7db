/** Tries the buttons of whatever is open, and names each that breaks a rule. */
import { configFile } from '#config/index';
import { Button, type Node, Sprite } from '#engine';
import { activeUnder, isReachable } from '#engine/locate';
import { CommonRewardItem } from '#game/common/cells';
import { getPriceById, getPriceLabById } from '#game/common/utils/prices';
import { type GoodsEntry, rewardDataToList } from '#game/common/utils/rewardLists';
import { Data } from '#game/data/Data';
import { AbyssMode } from '#game/data/tables';
import { BaseItem } from '#game/module/BaseItem';
import { BaseList } from '#game/module/BaseList';
import { UIView } from '#game/module/UIView';
import { Http } from '#game/network/Http';
import { keepers } from '#server/core/Keeper';
import type { Player } from '#server/player/Player';
import { type Deed, watchDeeds } from '../checks/deeds';
import { isWritten, seenUnder, textAt, textsUnder } from '../checks/promises';
import { advancePlayer } from './advancePlayer';
import { isOnScreen, kindOf, LEADS_AWAY, nameOf, pictureOf, rankOf, rowOf } from './buttons';
import { actOf, EveryButton, NOT_TRIED, offerOf } from './EveryButton';
import type { Game } from './enterMainScene';
import { ACCOUNT } from './logIn';
import { inReach } from './Monkey';
import { faultsIn, isGift } from './offers';
import { open, reopen, topScreen, topView } from './openScreen';

const MOST_TAPS = 6;
const MOST_OF_A_KIND = 2;
/** Screens that need not follow the account: they keep the player's choice, move by themselves, or show one moment. */
const KEEPS_ITS_SUBJECT =
  /FightView|TroopView|^(SettingNameView|Mine.*View|PetInfoView|PvpRewardView|MarketPrivilegeView|PreviewGoodsArtifact|ResBarrierView|ShopHeroGetView|AbyssShop.*|Blacksmith(Material|Change|ToolProp|DexInfo)View|NewYearBoss.*)$/;
/** Claims that must not pay twice. Other requests give something several times a day. */
const PAYS_ONCE = /(?<!hangup-rewards.)got|reward$/;
const PRIZE = ['tapToClose', 'anywhere'];

/** The rows of these screens are drawn from ids, and take their counts from tables or collections. */
const COUNTS_FROM_TABLES = /^(Blacksmith|PetAtlas|HeroArtifact|PreviewGoodsArtifact)/;
/** On these screens a plus stands before a present value, and promises nothing. */
const SHOWS_ATTRIBUTES = /^(Hero|Pet|TaskView)/;

/** The name of a second account, whose features are more advanced. */
const LATER = 'later';
const TIME = /\d\d:\d\d|\d ?(d|h|m|s|min)\b|hour/;

export class ButtonTrial {
  private readonly timesTried = new Map<string, number>();
  private readonly changedBehind = new Set<string>();
  private deeds: Deed[] = [];
  /** The row whose goal has just been reached. */
  private goal?: string;

  private readonly every: EveryButton;

  constructor(private readonly game: Game) {
    this.every = new EveryButton(game);
  }

  /** `dark` are the buttons on the way here that show no red dot. Afterwards the account is as it was before. */
  async run(dark: string[]): Promise<string[]> {
    const { server, player } = this.game;
    const subject = topScreen();
    const faults = [...strayCounts(topView(), player), ...untoldGoods(topView())];
    faults.push(...(await this.every.press()));
    const gift = this.every.free.find(isGift);
    if (gift && dark.length > 0) faults.push(`${dark} has no red dot, and leads to ${actOf(gift)}`);
    faults.push(...(await this.followsTheAccount(player)));
    faults.push(...(await this.reachNextGoal()));
    // Some screens close when the whole state is fetched.
    if (subject && !UIView._ins.isShow(subject.path)) await open(this.game, subject);
    const { deeds, stop } = watchDeeds(server, ACCOUNT);
    this.deeds = deeds;
    for (let taps = 0; taps < MOST_TAPS; taps++) {
      const view = topView();
      const button = view && this.nextIn(view);
      if (!button || NOT_TRIED.test(view.name)) break;
      const name = nameOf(button, view);
      for (const fault of await this.tap(button, view)) faults.push(`${name} ${fault}`);
    }
    stop();
    faults.push(...(await this.knowsWhatIsClaimed(subject)));
    for (let top = topScreen(); top; top = topScreen()) UIView._ins.destroyView(top.path);
    this.game.stage.step();
    server.edit(ACCOUNT, (now) => {
      for (const key of Object.keys(now)) Reflect.deleteProperty(now, key);
      Object.assign(now, player);
    });
    return faults;
  }

  /** Claims all free goods on the server, without a tap on the open screen. Then nothing there may offer them again. */
  private async knowsWhatIsClaimed(subject: ReturnType<typeof topScreen>): Promise<string[]> {
    if (!subject || this.every.free.length === 0) return [];
    for (let top = topScreen(); top && top.path !== subject.path; top = topScreen()) UIView._ins.destroyView(top.path);
    await reopen(this.game, subject);
    const taken = new Set(this.every.free.map(actOf));
    for (const { path, form } of this.every.free)
      Http._ins.postReq<string>(path, form, undefined, undefined, { quiet: true });
    await this.game.settle();
    await this.change(() => {});
    if (topScreen()?.path !== subject.path) return [];
    const faults = await this.every.press();
    const again = this.every.free.filter((deed) => PAYS_ONCE.test(deed.path) && taken.has(actOf(deed)));
    return [...faults, ...again.map((deed) => `${actOf(deed)} pays a second time`)];
  }

  /** Whatever changes an account, the open screen shows it as if it had been opened afterwards. */
  private async followsTheAccount(player: Player): Promise<string[]> {
    const { server, stage } = this.game;
    const name = topView()?.name;
    if (!name || KEEPS_ITS_SUBJECT.test(name) || this.changedBehind.has(name)) return [];
    this.changedBehind.add(name);
    if (!server.hasAccount(LATER)) {
      server.seed(LATER, 'day8');
      server.edit(LATER, enrich);
    }
    const later = server.player(LATER);
    const features = ['goods', ...keepers().flatMap(({ start }) => Object.keys(start?.(0) ?? {}))] as (keyof Player)[];
    const copy = (from: Player) => (to: Player) => {
      Object.assign(to, Object.fromEntries(features.map((key) => [key, from[key]])));
    };
    // The screen shows its first page, as it will when it is opened again.
    await reopen(this.game);
    await this.change(copy(later));
    const left = lookOf(topView());
    await reopen(this.game);
    const fresh = lookOf(topView());
    const { free } = this.every;
    const faults = await this.every.press({ isRich: true });
    this.every.free = free;
    await this.change(copy(player));
    await reopen(this.game);
    await stage.play(0.4);
    const stale = [...fresh].filter(([place, texts]) => left.has(place) && left.get(place) !== texts);
    return [
      ...faults,
      ...stale.map(([place, now]) => `${name} keeps "${left.get(place)}" at ${place}, where "${now}" belongs by now`),
    ];
  }

  /** Brings the row that is nearest to its goal exactly there. It has to look as it does one step further on. */
  private async reachNextGoal(): Promise<string[]> {
    const rows = topView()?.getComponentsInChildren(BaseItem) ?? [];
    const [next] = rows
      .map(({ node }) => ({ name: node.name, gap: gapIn(node) }))
      .filter(({ gap }) => gap > 0)
      .sort((a, b) => a.gap - b.gap);
    this.goal = next?.name;
    if (!next) return [];
    const { name, gap } = next;
    const { player } = this.game;
    const more = await this.rowAfter(name, gap + 1, player);
    const enough = await this.rowAfter(name, gap, player);
    const faults = enough === undefined ? [] : await this.every.press();
    const isSame = more === undefined || enough === undefined || more === enough;
    return isSame ? faults : [...faults, `${topView()?.name}: ${name} does not open at its goal, but beyond it`];
  }

  /** The pictures on the row, once `count` more has been done. */
  private async rowAfter(name: string, count: number, start: Player): Promise<string | undefined> {
    await this.change((player) => {
      Object.assign(player, structuredClone(start));
      advancePlayer(player, count);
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
    // Takes the second row's button, to notice one that acts for the wrong row.
    const alike = buttons.filter((node) => kindOf(node) === kindOf(first));
    const button = alike[tried(first) === 0 ? Math.min(alike.length - 1, 1) : 0];
    this.timesTried.set(kindOf(first), tried(first) + 1);
    return button;
  }

  private async tap(button: Node, view: Node): Promise<string[]> {
    const { game, deeds } = this;
    const { stage } = game;
    deeds.length = 0;
    const offer = offerOf(button, view, game.player);
    const row = rowOf(button, view);
    const [rowName, rowsBefore, before] = [row?.name, rowsBeside(row), pictureOf(view)];
    const promised = SHOWS_ATTRIBUTES.test(view.name)
      ? []
      : offer.texts.flatMap((text) => text.match(/^\+(\d+)$/)?.[1] ?? []);
    const storeBefore = promised.length > 0 ? storedNumbers() : undefined;

    stage.tap(button);
    await stage.play(0.8);
    await game.settle();
    const faults = deeds.flatMap((deed) => faultsIn(deed, offer));
    // This request claims all tasks that are done, so their points come in one sum.
    const isOneOfMany = deeds.some(({ path }) => path === '/seven/got');
    if (storeBefore && !isOneOfMany && deeds.some(({ hasActed }) => hasActed)) {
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
    // Goods may show in the purse alone, which is not in the picture.
    const isPurseAlone = deeds.some(({ gained }) => Object.keys(gained).length > 0);
    const isNote = deeds.every(({ path }) => path.includes('client-data'));
    if (!isPurseAlone && !isNote && pictureOf(view) === before)
      faults.push(`does ${deeds[0].path}, and nobody sees it`);
    const rows = rowsBeside(row);
    const changed = [...rowsBefore.keys()].filter((name) => rows.has(name) && rows.get(name) !== rowsBefore.get(name));
    if (rowName && rows.has(rowName) && changed.length > 0 && !changed.includes(rowName))
      faults.push(`changes ${changed} instead`);
    return faults;
  }
}

/** A different number of each kind of goods, so that a mix-up shows. Nobody stands in an abyss without a mode. */
function enrich(player: Player) {
  player.abyss.mode = AbyssMode.Normal;
  const types = configFile.goodTools.map(({ type }) => type).filter((type) => !type.startsWith('hero_'));
  for (const [index, type] of types.entries()) player.goods[type] = 7001 + index;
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

/** How each row of the list looks, by its name. */
function rowsBeside(row?: Node): Map<string, string> {
  const rows = (row?.isValid && row.parent?.children) || [];
  return new Map(rows.filter(({ name }) => /\d/.test(name)).map((one) => [one.name, pictureOf(one)]));
}

/** Counts on rows that stand neither in the entries that they are drawn from nor in what the player has. */
function strayCounts(view: Node | undefined, { goods, level }: Player): string[] {
  if (!view || COUNTS_FROM_TABLES.test(view.name)) return [];
  const rows = view.getComponentsInChildren(BaseItem).filter(({ node, data }) => data && node.activeInHierarchy);
  return rows.flatMap(({ node, data, itemID }) => {
    const drawn = numbersIn(data);
    const products = drawn.flatMap((one) => drawn.map((other) => one * other));
    const known = new Set([...drawn, ...products, ...numbersIn(goods), level, itemID + 1]);
    const own = seenUnder(node).filter((one) => one.getComponentInParents(BaseItem)?.node === node);
    const counts = own.map(textAt).filter((text) => /^\+?\d+(\/\d+)?$/.test(text));
    const stray = counts.filter((text) => text.split('/').some((number) => !known.has(Number(number))));
    return stray.map((text) => `${view.name}: ${node.name} says ${text}, and is drawn from ${drawn}`);
  });
}

/**
 * Rows that do not show each of the goods that their entry in a table pays, with its count, or what they cost in money.
 * A closed chest shows no goods at all.
 */
function untoldGoods(view: Node | undefined): string[] {
  const rows = view?.getComponentsInChildren(BaseItem).filter(({ node, data }) => data && node.activeInHierarchy) ?? [];
  return rows.flatMap(({ node, data }) => {
    const entry = Object.fromEntries(Object.entries(data as object));
    const texts = textsUnder(node);
    const cells = node.getComponentsInChildren(CommonRewardItem).filter((cell) => cell.node.activeInHierarchy);
    // A cell without a count leaves it to a label beside it.
    const isCounted = (shown: number, num: number) => (shown ? shown === num : isWritten(num, texts));
    const isTold = ({ icon, num }: GoodsEntry) =>
      cells.some(({ data }) => data.icon === icon && isCounted(data.num, num));
    const goods = Object.keys(entry)
      .filter((key) => /(reward|goods)Type$/i.test(key))
      .flatMap((key) => rewardDataToList(entry[key], entry[key.replace(/Type$/, 'Num')]));
    const untold = cells.length > 0 ? goods.filter((one) => !isTold(one)).map(({ icon, num }) => `${num} ${icon}`) : [];
    const [product] = entry.buyID ?? [];
    if (product && getPriceById(product) > 0 && !texts.includes(getPriceLabById(product)))
      untold.push(getPriceLabById(product));
    return untold.length > 0 ? [`${view?.name}: ${node.name} does not tell ${untold}, and says: ${texts}`] : [];
  });
}

const numbersIn = (value: unknown): number[] =>
  typeof value === 'number'
    ? [value]
    : value && typeof value === 'object'
      ? Object.values(value).flatMap(numbersIn)
      : [];

/** What a count such as "37/40" lacks. */
function gapIn(row: Node): number {
  const counts = textsUnder(row).map((text) => text.match(/^(\d+)\/(\d+)$/));
  return Math.max(0, ...counts.map((count) => (count ? Number(count[2]) - Number(count[1]) : 0)));
}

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
