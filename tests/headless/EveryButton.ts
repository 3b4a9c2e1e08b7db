/** Rehearses every button of the top screen, and names each that does not keep its word. */
import type { Node } from '#engine';
import { takeErrors } from '#engine/headless/stage';
import { UIView } from '#game/module/UIView';
import type { Player } from '#server/player/Player';
import type { Deed } from '../checks/deeds';
import { isLit, pricesOn, textsUnder } from '../checks/promises';
import { buttonsUnder, isLeftOut, isShown, kindOf, nameOf, pictureOf, rankOf, rowOf } from './buttons';
import type { enterMainScene } from './enterMainScene';
import { faultsIn, type Offer } from './offers';
import { open, opening, topView } from './openScreen';
import { rehearse } from './rehearsal';

type Game = Awaited<ReturnType<typeof enterMainScene>>;

const MOST_OPENINGS = 2;
const MOST_CLOSINGS = 3;
const MOST_PRESSED = 100;
/** Each. */
const MOST_TIMES = 2;
/** What is chosen there outlasts the account's state, or the screen before has told it. */
export const NOT_TRIED = /^(BlacksmithAutoView|BlacksmithHighSaleView|AbyssShopRefView)$/;
/**
 * Hidden on purpose, though the server would grant it: the legion's sign-in comes first, the next video has its time, and a
 * card that runs can be lengthened.
 */
const WAITS_ITS_TURN = /is hidden.*(corps.ask|purchase2008|useVideo|beast.run)|Guide/;
/** They wait for a word or a change, slide something or load the page anew, or the finger has to touch them. */
const MOVES =
  /(NewYearBossView.*start|less|more|left|right|send|reset|refresh|disband|hideOrders|HeroView.*levelUp|troopEditor.*|UpdateTipView.*confirm)$/;
/** At another time than the festival's nobody has its goods. */
const LAPSES = /^(DEgg|NewYear)/;
/** The dialog that asks for it goes with it. */
const ENDS_THE_MATTER = /report.user|mine-exploit|corps.sign/;

export class EveryButton {
  /** What was granted without a price. */
  free: Deed[] = [];
  private readonly timesLeading = new Map<string, number>();

  constructor(
    private readonly game: Game,
    private readonly account: string,
  ) {}

  /** Each button is pressed, and nothing comes of it. What is left out would not be granted. */
  async press({ isRich = false } = {}): Promise<string[]> {
    const subject = opening();
    const faults = new Set<string>();
    this.free = [];
    for (let closings = 0; closings < MOST_CLOSINGS; closings++) {
      for (const fault of await this.pressAll(isRich)) faults.add(fault);
      if (!subject || UIView._ins.isShow(subject.path)) break;
      await open(this.game, subject);
    }
    return [...faults];
  }

  /** Up to one that closes the screen; the next time that one is left out. */
  private async pressAll(isRich: boolean): Promise<string[]> {
    const { game, timesLeading } = this;
    const view = topView();
    if (!view || NOT_TRIED.test(view.name)) return [];
    const { player } = game;
    const faults: string[] = [];
    const offered = new Set<string>();
    let [offer, looked, toasts] = [offerOf(view, view, player), '', game.stage.toasts];
    const leads = (button: Node) => (timesLeading.get(kindOf(button)) ?? 0) >= MOST_OPENINGS;
    function* lookedAt() {
      for (const button of inTurn(view as Node, leads)) {
        offer = offerOf(button, view as Node, player);
        if (offer.lit) [looked, toasts] = [pictureOf(view as Node), game.stage.toasts];
        yield button;
      }
    }
    const missed = new Map<string, string>();
    await rehearse(game, this.account, lookedAt(), (button, deeds, opens) => {
      const [kind, name] = [kindOf(button), nameOf(button, view)];
      if (!offer.isShown) {
        for (const deed of deeds) if (deed.hasActed) missed.set(actOf(deed), name);
        return;
      }
      const isClosed = !view.isValid || !view.active;
      if (opens || isClosed) timesLeading.set(kind, (isClosed ? MOST_OPENINGS : 1) + (timesLeading.get(kind) ?? 0));
      const isIdle = !opens && !isClosed && deeds.length === 0 && !MOVES.test(button.path);
      if (offer.lit && isIdle && pictureOf(view) === looked) {
        const [news] = game.stage.toasts.slice(toasts.length);
        if (!news) faults.push(`${name} is lit, and does nothing`);
        else if (isRich && !LAPSES.test(view.name)) faults.push(`${name} is lit, and only says: ${news}`);
      }
      for (const deed of deeds) {
        if (deed.hasActed && offer.lit !== false) offered.add(actOf(deed));
        if (isFree(deed)) this.free.push(deed);
        faults.push(...faultsIn(deed, offer).map((fault) => `${name} ${fault}`));
      }
    });
    for (const [act, name] of missed) if (!offered.has(act)) faults.push(`${name} is hidden, and ${act} grants it`);
    takeErrors();
    return faults.filter((fault) => !WAITS_ITS_TURN.test(fault));
  }
}

/** What acts comes before what may turn the page. */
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

/** Also those on the pages to which others lead. One whose row has changed its name comes again, but not endlessly. */
function* inTurn(view: Node, isLeftAlone: (button: Node) => boolean): Generator<Node> {
  const pressed = new Map<Node, string[]>();
  const isDue = (button: Node) => button.isUnder(view) && turnOf(button) !== undefined && !isLeftAlone(button);
  const isNew = (button: Node) => {
    const paths = pressed.get(button) ?? [];
    return paths.length < MOST_TIMES && paths.at(-1) !== button.path;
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
  ...{ name: button.name, isShown: isShown(button), lit: isLit(button), player },
  prices: pricesOn(button),
  texts: textsUnder(rowOf(button, view) ?? view),
});

const isFree = ({ path, hasActed, gained }: Deed) =>
  hasActed && !ENDS_THE_MATTER.test(path) && Object.values(gained).every((count = 0) => count > 0);

export const actOf = ({ path, form }: Deed) => `${path} ${form}`;
