/** The top screen, and how to open it again as it was. */
import { type Node, ScrollView } from '#engine';
import { LayerType } from '#game/module/LayerType';
import { UIView } from '#game/module/UIView';
import type { Game } from './enterMainScene';

export type Subject = NonNullable<ReturnType<typeof topScreen>>;

const IS_HOME = /^(BattleView|MenuNode|UserIdView)$/;

export function topView(): Node | undefined {
  const view = [...UIView._ins.winMap.values()].filter((node) => node.activeInHierarchy).at(-1);
  return view && !IS_HOME.test(view.name) ? view : undefined;
}

/** The path and the data with which the top screen was opened. */
export function topScreen() {
  const view = topView();
  const path = view && UIView._ins.getViewPath(view);
  return path && { path, data: UIView._ins.getViewComponent<{ data?: unknown }>(path)?.data };
}

export async function reopen(game: Game, subject = topScreen()) {
  if (!subject) return;
  UIView._ins.destroyView(subject.path);
  game.stage.step();
  await open(game, subject);
}

export async function open({ stage, settle }: Game, { path, data }: Subject) {
  // It may fail, because what the screen was about may be gone.
  await UIView._ins.showView(path, LayerType.uiLayer, data as never).catch(() => {});
  await stage.play(1);
  await settle();
  for (const list of topView()?.getComponentsInChildren(ScrollView) ?? []) list.scrollToTop();
  await stage.play(0.4);
}
