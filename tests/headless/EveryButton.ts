/** Rehearses every button of the top screen, and names each that does not do what it promises. */
import type { Node } from '#engine';
import { takeErrors } from '#engine/headless/stage';
import { isVip } from '#game/data/lookups/purchases';
import { i18n } from '#game/i18n/i18n';
import { UIView } from '#game/module/UIView';
import type { Player } from '#server/player/Player';
import type { Deed } from '../checks/deeds';
import {
  chosenTabs,
  coinsOn,
  darkTabs,
  dotOn,
  isLit,
  isPaid,
  leftBeside,
  priceBeside,
  pricesOn,
  showsOneOf,
  textsUnder,
} from '../checks/promises';
import { buttonsUnder, isLeftOut, isShown, kindOf, nameOf, pictureOf, rankOf, rowOf } from './buttons';
import type { Game } from './enterMainScene';
import { FILLS_UP, faultsIn, isGift, type Offer } from './offers';
import { open, topScreen, topView } from './openScreen';
import { Rehearsal } from './Rehearsal';

const MOST_OPENINGS = 2;
const MOST_CLOSINGS = 3;
/** How deep dialogs are followed: to a dialog that a dialog opens. */
const DEEPEST = 2;
const MOST_PRESSED = 100;
const MOST_TIMES_EACH = 2;
/** Dialogs that are left out: the first keeps its choices on the device, an earlier screen tells what the others do. */
export const NOT_TRIED = /^(BlacksmithAutoView|BlacksmithHighSaleView|AbyssShopRefView)$/;
/**
 * Buttons that are hidden on purpose, though the server would grant them: the legion's sign-in comes first, the next
 * video has to wait, and a card that still runs could be lengthened.
 */
const WAITS_ITS_TURN = /is hidden.*(corps.(ask|sign|apply)|purchase2008|useVideo|smithy-change)/;
/** These are lit, but may do nothing here: they wait for a change, slide or reload something, or need a real finger. */
const MOVES =
  /(NewYearBossView.*start|less|more|right|send|refresh|disband|hideOrders|troopEditor.*|UpdateTipView.*confirm)$/;
/** The snow festival's screens: at any other time even a rich account has none of its goods. */
const LAPSES = /^DEgg/;
/** These requests end what their dialog is about, so it closes and cannot offer them again. */
const ENDS_THE_MATTER = /report.user|mine-(exploit|interrupt)|corps.sign/;

interface Pressed {
  faults: string[];
  /** The deeds for which a price was taken. */
  paid: Deed[];
}

export class EveryButton {
  /** The deeds that were granted without a price. */
  free: Deed[] = [];
  private readonly timesLeading = new Map<string, number>();

  constructor(private readonly game: Game) {}

  /** Presses every button without lasting effect. The server must not grant what a hidden one asks for. */
  async press({ isRich = false } = {}): Promise<string[]> {
    const subject = topScreen();
    const faults = new Set<string>();
    this.free = [];
    for (let closings = 0; closings < MOST_CLOSINGS; closings++) {
      const rehearsal = new Rehearsal(this.game);
      for (const fault of (await this.pressAll(rehearsal, isRich)).faults) faults.add(fault);
      rehearsal.end();
      takeErrors();
      if (!subject || UIView._ins.isShow(subject.path)) break;
      await open(this.game, subject);
    }
    return [...faults];
  }

  /** Presses the buttons until one closes the screen; the next call leaves that one out. Also tries new dialogs. */
  private async pressAll(rehearsal: Rehearsal, isRich: boolean, openers: string[] = []): Promise<Pressed> {
    const { game, timesLeading } = this;
    const view = topView();
    if (!view || NOT_TRIED.test(view.name)) return { faults: [], paid: [] };
    const { player } = game;
    const [faults, paid]: [string[], Deed[]] = [[], []];
    if (!isVip() && textsUnder(view).includes(i18n.t('VIP_PRIVILEGE')))
      faults.push(`${view.name} offers what only a VIP has`);
    const offered = new Set<string>();
    let [offer, looked, toasts] = [offerOf(view, view, player), '', game.stage.toasts];
    // Tells apart the same button in different places: the shared dialog asks something else each time, and on another
    // page other goods may pay.
    const way = [...openers, ...chosenTabs(view).map(({ name }) => name)].join();
    const keyOf = (button: Node) => way + kindOf(button);
    const leads = (button: Node) => (timesLeading.get(keyOf(button)) ?? 0) >= MOST_OPENINGS;
    function* lookedAt() {
      for (const button of inTurn(view as Node, leads)) {
        offer = offerOf(button, view as Node, player);
        rehearsal.limit = offer.left;
        if (offer.lit) [looked, toasts] = [pictureOf(view as Node), game.stage.toasts];
        yield button;
      }
    }
    const missed = new Map<string, string>();
    await rehearsal.press(lookedAt(), async (button, deeds, opens) => {
      const [key, name] = [keyOf(button), nameOf(button, view)];
      if (!offer.isShown) {
        for (const deed of deeds) if (deed.hasActed) missed.set(actOf(deed), name);
        return;
      }
      const isClosed = !view.isValid || !view.active;
      if (opens || isClosed) timesLeading.set(key, (isClosed ? MOST_OPENINGS : 1) + (timesLeading.get(key) ?? 0));
      const isIdle = !opens && !isClosed && deeds.length === 0 && !MOVES.test(button.path);
      if (offer.lit && isIdle && pictureOf(view) === looked) {
        const [news] = game.stage.toasts.slice(toasts.length);
        if (!news) faults.push(`${name} is lit, and does nothing`);
        else if (isRich && !LAPSES.test(view.name)) faults.push(`${name} is lit, and only says: ${news}`);
      }
      for (const deed of deeds) {
        if (deed.hasActed && offer.lit !== false) offered.add(actOf(deed));
        if (isFree(deed)) this.free.push(deed);
        const tabs = isGift(deed) ? darkTabs(view) : [];
        if (tabs.length > 0) faults.push(`${name} gives ${JSON.stringify(deed.gained)}, and ${tabs} has no red dot`);
        const isPriceHere = !offer.texts.some((text) => FILLS_UP.test(text));
        if (isPriceHere && Object.values(deed.gained).some((count = 0) => count < 0)) paid.push(deed);
        faults.push(...faultsIn(deed, offer).map((fault) => `${name} ${fault}`));
      }
      if (!opens || isClosed || openers.length === DEEPEST) return;
      const gifts = this.free.length;
      const dialog = await this.pressAll(rehearsal, isRich, [...openers, kindOf(button)]);
      const gift = this.free.slice(gifts).find(isGift);
      faults.push(...dialog.faults, ...unannounced(gift, dialog.paid, offer).map((fault) => `${name} ${fault}`));
    });
    for (const [act, name] of missed) if (!offered.has(act)) faults.push(`${name} is hidden, and ${act} grants it`);
    return { faults: faults.filter((fault) => !WAITS_ITS_TURN.test(fault)), paid };
  }
}

/** What the button should have told of the dialog behind it: a gift by its red dot, and a price if it names one. */
function unannounced(gift: Deed | undefined, paid: Deed[], { prices, coins, dot }: Offer): string[] {
  const isTold = ({ gained }: Deed) =>
    (prices.length === 0 || prices.some((price) => isPaid(price, gained))) &&
    (coins.length === 0 || showsOneOf(coins, gained));
  return [
    ...(gift && dot === false ? [`has no red dot, and leads to ${actOf(gift)}`] : []),
    ...paid
      .filter((deed) => !isTold(deed))
      .map((deed) => `says ${prices} ${coins}, and ${actOf(deed)} takes ${JSON.stringify(deed.gained)}`),
  ];
}

/** The order of pressing: buttons that act come before those that may turn the page. */
enum Turn {
  Lit,
  LeftOut,
  Plain,
}

function turnOf(button: Node): Turn | undefined {
  const isPlain = rankOf(button) === 2;
  if (isShown(button)) return isPlain ? Turn.Plain : Turn.Lit;
  return !isPlain && isLeftOut(button) ? Turn.LeftOut : undefined;
}

/** The buttons in the order of pressing. Some come only when others are pressed, or again when their row changes. */
function* inTurn(view: Node, isLeftAlone: (button: Node) => boolean): Generator<Node> {
  const pressed = new Map<Node, string[]>();
  const isDue = (button: Node) => button.isUnder(view) && turnOf(button) !== undefined && !isLeftAlone(button);
  const isNew = (button: Node) => {
    const paths = pressed.get(button) ?? [];
    return paths.length < MOST_TIMES_EACH && paths.at(-1) !== button.path;
  };
  const due = () =>
    buttonsUnder(view)
      .filter((button) => isDue(button) && isNew(button))
      .sort((one, other) => Number(turnOf(one)) - Number(turnOf(other)));
  let queue = due();
  for (let button = queue.shift(); button && pressed.size < MOST_PRESSED; button = queue.shift()) {
    if (!button.isValid || !isDue(button)) continue;
    pressed.set(button, [...(pressed.get(button) ?? []), button.path]);
    const mayTurnPage = turnOf(button) === Turn.Plain;
    yield button;
    if (mayTurnPage) queue = due();
  }
}

export const offerOf = (button: Node, view: Node, player: Player): Offer => ({
  name: button.name,
  isShown: isShown(button),
  lit: isLit(button),
  player,
  prices: pricesOn(button),
  coins: coinsOn(button),
  priceBeside: priceBeside(button, rowOf(button, view) ?? view),
  left: leftBeside(button, rowOf(button, view)),
  dot: dotOn(button),
  texts: textsUnder(rowOf(button, view) ?? view),
});
const isFree = ({ path, hasActed, gained }: Deed) =>
  hasActed && !ENDS_THE_MATTER.test(path) && Object.values(gained).every((count = 0) => count > 0);

export const actOf = ({ path, form }: Deed) => `${path} ${form}`;
