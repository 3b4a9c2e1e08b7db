/** Compares what the server takes from a player with what he has read on the screen that he tapped. */
import { isDeepStrictEqual as isEqual } from 'node:util';
import { vi } from 'vitest';
import { Button, director, type Node, targetsAt, touches } from '#engine';
import { Data } from '#game/data/Data';
import { getGoodsNum } from '#game/data/lookups/goods';
import type { Rewards } from '#game/data/records';
import { currentGeneration } from '#game/data/session';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { endpoints } from '#game/network/endpoints';
import { Http } from '#game/network/Http';
import { belongings, type Deed, deedOf } from '../checks/deeds';
import { isPriced, pricesBy, textsUnder } from '../checks/promises';
import type { Game } from './enterMainScene';
import { COUNTS_TAPS, FILLS_UP, hasToWait, UNTOLD_PRICE } from './offers';

/** Whoever uses a thing of the bag again before the answer has used two. */
const USES_ANOTHER: string = endpoints.backpack_exchange;
/** Takes all that the player has, as its question says. */
const DELETES_PLAYER: string = endpoints.zone_delete;

const LEAVES = /^(close|cancel|back|leave|veil)$/;

/** What the player saw at his last tap before a request. */
interface Look {
  screen: Node;
  prices: string[];
  texts: string[];
  owned: Rewards;
  /** His goods as the store had them, which the server may have changed already. */
  purses: Rewards;
  /** He was leaving a page, or closing a dialog. */
  leaves: boolean;
}

/** A look at the tap that has sent a request. */
interface Asked extends Look {
  /** False while the fate of an earlier request was unknown. */
  isSure: boolean;
}

/** The last payment by a request: the day, what the player saw in his purses, and the question that was open. */
interface Payment {
  purses: Rewards;
  day?: string;
  question?: Node;
}

/** Returns a list to which each charge is added that the player could not expect. Ends with `vi.restoreAllMocks`. */
export function watchCharges(game: Game): string[] {
  const surprises: string[] = [];
  /** By login and request, the looks at the taps that have asked for it and are not answered yet. */
  const asked = new Map<string, Asked[]>();
  const paid = new Map<string, Payment>();
  const seen = new Set<string>();
  let look: Look | undefined;

  const { end } = touches;
  vi.spyOn(touches, 'end').mockImplementation((point, time) => {
    const [target] = targetsAt(point);
    if (target) look = lookAt(target, belongings(game.player));
    end(point, time);
  });

  const { onBackPressed } = UIView._ins;
  vi.spyOn(UIView._ins, 'onBackPressed').mockImplementation(() => {
    // The key works only while touches do.
    if (look && !UIView._ins.clickBlock.active) look = { ...look, leaves: true };
    onBackPressed.call(UIView._ins);
  });

  const { postReq } = Http._ins;
  vi.spyOn(Http._ins, 'postReq').mockImplementation((url, form, ...rest) => {
    const waiting = Http._ins.countOf(url);
    const { isSure } = Http._ins;
    postReq.call(Http._ins, url, form, ...rest);
    const hasJoined = Http._ins.countOf(url) === waiting;
    // Auto-forge pays without a tap, also behind other screens.
    const isAutomatic = url === endpoints.smithy_forge_equip && Data.SmithyAutoForging;
    const request = `${currentGeneration()} ${url} ${form}`;
    if (look && !hasJoined && !isAutomatic) asked.set(request, [...(asked.get(request) ?? []), { ...look, isSure }]);
  });

  const { server } = game;
  const answer = server.answer.bind(server);
  vi.spyOn(server, 'answer').mockImplementation((wire) => {
    const before = game.player;
    const text = answer(wire);
    const bytes = wire.address + wire.body;
    if (wire.method !== 'POST' || seen.has(bytes)) return text;
    seen.add(bytes);
    const after = game.player;
    const deed = deedOf(wire, text, before, after);
    const { path, form } = deed;
    const request = `${path} ${form}`;
    const look = asked.get(`${currentGeneration()} ${request}`)?.shift();
    // Who changes the server plays on with other goods.
    const isOther = after.zone !== before.zone;
    // The first request after an event's end takes away what was left of its goods.
    const hasEventEnded = Object.entries(after.rounds).some(
      ([name, round]) => round?.isClosed && !before.rounds[name]?.isClosed,
    );
    const isExpected = isOther || hasEventEnded || COUNTS_TAPS.test(path) || path === DELETES_PLAYER;
    if (!look || pricesIn(deed).length === 0 || isExpected) return text;
    const last = paid.get(request);
    const day = wire.body?.match(/seenDay=\d+/)?.[0];
    paid.set(request, { purses: look.purses, day, question: UIView._ins.getView(ViewType.CommonTipView) });
    // Requests of two days are never joined: on a new day, the same place of a shop holds other goods.
    if (!last || last.day === day) surprises.push(...surprisesIn(deed, look, belongings(before), last));
    return text;
  });
  return surprises;
}

/** What the player could not expect of a payment. He `had` these goods on the server before it. */
function surprisesIn(deed: Deed, look: Asked, had: Rewards, last?: Payment): string[] {
  const { path, form, gained } = deed;
  const request = `${path} ${form}`;
  const surprises: string[] = [];
  if (look.leaves)
    surprises.push(`${request} took ${JSON.stringify(gained)} from a player who was leaving ${look.screen.name}`);
  for (const [key, count = 0] of pricesIn(deed)) {
    const charge = `${request} took ${-count} ${key}`;
    const isEachTold = isTold(-count / piecesIn(form), key, look);
    // The question that buys missing goods names the gems alone.
    const isFilledUp = key !== 'diamond' && look.texts.some((text) => FILLS_UP.test(text));
    if (!isEachTold && !isTold(-count, key, look) && !isFilledUp && !UNTOLD_PRICE.test(path))
      surprises.push(`${charge}, and ${look.screen.name} said ${look.prices}: ${look.texts.join(', ')}`);
    const isUnseen = look.purses[key] !== had[key] && isEqual(look.purses, last?.purses);
    if (look.purses[key] && isUnseen && path !== USES_ANOTHER)
      surprises.push(`${charge} again, before the screen showed the first payment`);
  }
  if (!look.isSure && hasToWait(deed))
    surprises.push(`${request} was paid after a lost answer, before the state had come`);
  if (last?.question === look.screen) surprises.push(`${request} was paid by a question from before the last payment`);
  return surprises;
}

const pricesIn = ({ gained }: Deed) => Object.entries(gained).filter(([, count = 0]) => count < 0);

function lookAt(target: Node, owned: Rewards): Look {
  let screen: Node | null = target;
  while (screen && !UIView._ins.getViewPath(screen)) screen = screen.parent;
  screen ??= director.scene;
  const button = target.getComponentInParents(Button)?.node ?? target;
  return {
    screen,
    leaves: LEAVES.test(button.name),
    prices: pricesBy(button, screen),
    texts: textsUnder(screen),
    owned,
    purses: Object.fromEntries(Object.keys(owned).map((key) => [key, getGoodsNum(key)])),
  };
}

/** How many pieces of the goods the player has chosen, where a screen tells the price of one. */
const piecesIn = (form: string) => Number(form.match(/\bcnt=(\d+)/)?.[1] ?? 1);

/** Goods that the same answer brings may lower the price, and a single piece of anything needs none. */
const isTold = (count: number, key: string, look: Look) =>
  count === 1 || isPriced(count, look.owned[key] ?? 0, look) || look.prices.some((price) => Number(price) > count);
