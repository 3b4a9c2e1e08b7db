import { Const, Rating } from '#game/data/Const';
import { grant } from '#server/player/goods';
import type { Player } from '#server/player/Player';
import { markAsSeen } from '#server/player/presets';
import { shardsFor } from '#server/testing/shards';
import type { Game } from '#tests/browser/harness/index';
import { atSection } from '#tests/headless/campaign';

/** The name of a node to tap, or anything else to do. */
export type Step = string | ((game: Game) => Promise<unknown>);
/** The steps to each screen, by the name of its screenshot: "<folder>/<Screen>" or "<folder>/<Screen>-<state>". */
export type Stops = Record<string, Step[]>;

export const HEROES = [104, 105, 106, 206, 302, 304, 403, 404, 408];
export const TROOP = [106, 105, 302, 206, 408];

/** The account with which each stop begins. */
export function midGame(player: Player) {
  atSection(2, 7, { taskId: 5, next: 0, full: 0, hardMap: 0, nightMap: 0 })(player);
  player.level = 37;
  markAsSeen(player);
  // Otherwise the game asks for a rating at the end of a chapter, which covers the stops that follow a fight.
  player.clientData[Const.SATISFACTION_RECORD] = Rating.Answered;
  if (HEROES.every((id) => player.heroes.some(({ uuid }) => uuid === id))) return;
  grant(player, { gold: 1_280_000, exp: 541_000, diamond: 2400 });
  grant(player, Object.fromEntries(HEROES.map((id) => [`hero_${id}`, 1])));
  grant(player, { hero_105: 8, hero_302: shardsFor(302, 2, 7), hero_106: shardsFor(106, 3, 8) });
  player.troop = [...TROOP];
}

export const given = (change: (player: Player) => void) => async (game: Game) => {
  game.site.server.edit('tester', change);
  await game.page.evaluate(() => window.game.Http._ins.refetchState());
  await game.calm();
};
export const atLevel = (level: number) => given((player) => Object.assign(player, { level }));
export const open = (view: string, data?: unknown) => (game: Game) => game.open(view, data);
export const see = (name: string) => (game: Game) => game.see(name);
export const wait = (seconds: number) => (game: Game) => game.page.waitForTimeout(seconds * 1000);
export const hoursPass = (hours: number) => async (game: Game) => game.site.passTime(hours * 3600);

/** Opens a screen whose data are texts, given by their keys. */
export const openWithTexts =
  (view: string, keys: Record<string, string>, more = {}) =>
  async (game: Game) => {
    await game.page.evaluate(
      ([path, fields, data]) => {
        const texts = Object.entries(fields).map(([field, key]) => [field, () => window.game.i18n.t(key, { 1: 20 })]);
        return window.game.open(path, { ...Object.fromEntries(texts), ...data });
      },
      [view, keys, more] as const,
    );
    await game.calm();
  };

export async function goHome(game: Game) {
  await closeAll(game);
  await given(midGame)(game);
  // The last stop's account may have opened more in the meantime, such as the tutorial.
  await closeAll(game);
}

function closeAll(game: Game) {
  return game.page.evaluate(() => {
    const views = window.game.UIView._ins;
    // Auto-forging would continue behind the next stops.
    window.game.Data.SmithyAutoForging = false;
    const stays = (path: string) => /\/(MenuNode|BattleView|UserIdView)$/.test(path);
    for (const path of [...views.winMap.keys()].reverse()) if (!stays(path)) views.destroyView(path);
    views.hideLoading();
    views.getViewComponent<{ showBattleView(): void }>('common/MenuNode')?.showBattleView();
  });
}
