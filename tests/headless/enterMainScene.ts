/** A logged-in headless game with the main scene running: menu, home screen and tickers. */
import { director, Node, prefab } from '#engine';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { addScenes } from '#game/scenes';
import { type LoginOptions, logIn } from './logIn';

export interface MainSceneOptions extends LoginOptions {
  /** Screens that are replaced by an empty page. */
  standIns?: ViewType[];
  /** Runs on the filled store, before the scene starts. */
  prepare?(game: Awaited<ReturnType<typeof logIn>>): void;
}

export type Game = Awaited<ReturnType<typeof enterMainScene>>;

export async function enterMainScene({ standIns = [], prepare, ...options }: MainSceneOptions = {}) {
  const game = await logIn(options);
  for (const view of standIns)
    game.stage.standIn(
      view,
      prefab(() => new Node()),
    );
  prepare?.(game);
  addScenes();
  await director.loadScene('MainScene');
  await game.stage.until(() => UIView._ins.getView(ViewType.BattleView));
  await game.settle();
  return game;
}
