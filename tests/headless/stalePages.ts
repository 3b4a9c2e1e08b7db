/** Notices an open page that has not followed what has happened: closed and opened anew, it looks different. */
import { Button, director, Label, type Node, ScrollView } from '#engine';
import { Data } from '#game/data/Data';
import { isGuide } from '#game/data/guideProgress';
import { updateData } from '#game/data/merge';
import { FightScreen } from '#game/fight/FightScreen';
import { BaseList } from '#game/module/BaseList';
import { isMainScreen } from '#game/module/registry/backKey';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import type { Endpoint } from '#game/network/endpoints';
import { Http } from '#game/network/Http';
import { chosenTabs, isLit } from '../checks/promises';
import type { Game } from './enterMainScene';
import { inReach, type Monkey } from './Monkey';
import { lookUnder, OF_THE_MOMENT, TIME } from './texts';
import { untilAnswered, walkHome } from './walkHome';

/** By then a free box can be claimed again, and numbers have stopped counting up. */
const REST_SECONDS = 6;
/** Until a new page takes taps. */
const TAB_SECONDS = 0.5;
/** The requests that only ask what the server has, and need no form for it. */
const READS = /\/(show|basic|[\w-]+-(list|record|show))\?(seenDay=\d+&)?time=\d+$/;

/** One begins a fight when it is opened, the other draws new opponents. */
const LEFT_OUT: ViewType[] = [ViewType.BatFightView, ViewType.PvpTowerView];

/**
 * A login folds the column of entries, forgets what the workshop had to tell and the chest in the Temple of War, and asks
 * again for a guild that the server has refused to show. In an app it also asks for the latest version.
 */
const NOT_KEPT = /rightArrowNode|smithyNode|btn_(pk|soon)\/+red|UserIdView/;

/**
 * Walks home, and compares the first page on the way that is at rest. Returns the places that look different anew. What a
 * player has chosen there ends with the page, so random players don't use it.
 */
export async function walkHomeComparing(game: Game, monkey: Monkey): Promise<string[]> {
  let changes: string[] | undefined;
  await walkHome(game, monkey, async () => {
    changes ??= await changesWhenOpenedAnew(game);
  });
  return changes ?? [];
}

/** Logs in again on the home screen, and returns the places that look different then. */
export async function changesWithLogin(game: Game, monkey: Monkey): Promise<string[]> {
  await rest(game);
  const changes = await changesBy(game, async () => {
    Http._ins.reLogin();
    await walkHome(game, monkey);
  });
  return changes ?? [];
}

/**
 * Closes the page on top, opens it anew after a fetch of all that it shows, and returns the places that look different
 * then. Returns nothing while the game isn't at rest, or if the page is a part of something else, as a question is.
 */
async function changesWhenOpenedAnew(game: Game): Promise<string[] | undefined> {
  const { stage } = game;
  await rest(game);
  const path = pageOnTop();
  if (!path || LEFT_OUT.includes(path) || isBusy(game)) return;
  const page = stage.view<{ node: Node; data?: unknown }>(path);
  if (page instanceof FightScreen || Object.values(page.data ?? {}).some(isFunction)) return;

  const tabs = chosenTabs(page.node).map((tab) => tab.path);
  const changes = await changesBy(game, async () => {
    fetchAll(game);
    await untilAnswered(game);
    if (!Http._ins.isIdle) return;
    UIView._ins.destroyView(path);
    stage.step();
    await UIView._ins.showView<ViewType>(path, 'uiLayer', page.data as never);
    if (isMainScreen(page.node)) UIView._ins.changeViewOrder(ViewType.MenuNode, 'uiLayer');
    await untilAnswered(game);
    for (const tab of tabs.filter((tab) => !isChosen(tab))) {
      await stage.play(TAB_SECONDS);
      const node = inReach(tab.slice(director.scene.path.length + 1));
      if (node) stage.tap(node);
    }
  });
  return tabs.every(isChosen) ? changes : undefined;
}

/** Returns nothing if something has come meanwhile, as from a payment that is confirmed late. */
async function changesBy(game: Game, act: () => Promise<void>): Promise<string[] | undefined> {
  const account = () => JSON.stringify([game.player.goods, game.player.deeds]);
  const [before, had] = [looks(), account()];
  await act();
  await rest(game);
  return account() === had ? differences(before, looks()) : undefined;
}

/** Texts, how long lists are, and which buttons and red dots are lit. */
const looks = () =>
  lookUnder(director.scene, (node) => {
    if (node.name === 'red') return node.active ? 'on' : 'off';
    const lit = node.getComponent(Button) && isLit(node);
    if (typeof lit === 'boolean') return !node.active ? 'hidden' : lit ? 'lit' : 'dark';
    if (!node.active) return;
    const list = node.getComponent(BaseList);
    return list ? `${list.listData.length} entries` : node.getComponent(Label)?.string;
  });

/** Only of places that are there both times: a bubble or another sheet that a tap has opened is not there anew. */
const differences = (before: Record<string, string>, anew: Record<string, string>) =>
  Object.keys(before)
    .filter((place) => place in anew && before[place] !== anew[place])
    .filter((place) => !TIME.test(before[place] + anew[place]))
    .filter((place) => !OF_THE_MOMENT.test(place) && !NOT_KEPT.test(place))
    .map((place) => `${place}: "${before[place]}", anew "${anew[place]}"`);

const isBusy = ({ stage }: Game) =>
  director.scene.name !== 'MainScene' ||
  isGuide() ||
  !Http._ins.isIdle ||
  UIView._ins.clickBlock.active ||
  Data.SmithyAutoForging ||
  stage.shows('tapToClose');

const isChosen = (tab: string) => chosenTabs(director.scene).some(({ path }) => path === tab);
const isFunction = (value: unknown) => typeof value === 'function';

function pageOnTop() {
  const pages = UIView._ins.layerMap.uiLayer.children.filter(({ active, name }) => active && name !== 'MenuNode');
  return pages.map((page) => UIView._ins.getViewPath(page)).findLast(Boolean);
}

async function rest(game: Game) {
  for (let second = 0; second < REST_SECONDS; second++) {
    game.stage.step(1);
    await game.stage.settle();
  }
  for (const list of director.scene.getComponentsInChildren(ScrollView)) list.scrollToTop();
  await untilAnswered(game);
  game.stage.step();
}

/** Fetches the state, and once more each record that has been fetched since the login. */
function fetchAll({ line }: Game) {
  const login = line.sent.findLastIndex(({ path }) => path.endsWith('/login'));
  const reads = line.sent.slice(login).filter(({ method, address }) => method === 'GET' && READS.test(address));
  Http._ins.refetchState();
  for (const path of new Set(reads.map(({ path }) => path)))
    Http._ins.getReq(path as Endpoint<''>, '', (answer) => updateData(answer), undefined, { quiet: true });
}
