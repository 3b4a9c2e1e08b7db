/** Finds the way back to the home screen from anywhere, by taps alone. */
import { director } from '#engine';
import { isHeldByGuide } from '#game/main/guidedFight';
import { UIView } from '#game/module/UIView';
import { Http } from '#game/network/Http';
import type { Game } from './enterMainScene';
import { inReach, type Monkey } from './Monkey';

/** What a player taps to get home from anywhere, the first that is in reach. */
const WAYS_OUT = 'login loginNode leave close back anywhere veil confirm exit btn_battle'.split(' ');
const BESIDE_ANY_DIALOG = { x: 4, y: 600 };

/** Until no request is under way. While the player is asked to log in again, none is sent. */
export const untilAnswered = ({ stage }: Game) =>
  stage.until(() => Http._ins.isIdle || stage.shows('CommonTipView'), 120);

/** At each page on the way, it first awaits `look`. */
export async function walkHome(game: Game, monkey: Monkey, look?: () => Promise<unknown>) {
  const { stage, line, settle } = game;
  line.mend();
  for (let taps = 0; taps < 300; taps++) {
    await untilAnswered(game);
    await stage.play(1.5);
    await look?.();
    if (inReach('BattleView/chest') && inReach('MenuNode/btn_card')) return settle();
    // The first fights cannot be left: they have to be fought.
    const wayOut = (isHeldByGuide() && inReach('start')) || inReach(...WAYS_OUT);
    if (taps % 3 === 2) monkey.tapAnything();
    else if (wayOut) stage.tap(wayOut);
    else if (stage.shows('tapToClose')) stage.tap('tapToClose');
    else stage.tapAt(BESIDE_ANY_DIALOG);
  }
  const shown = [...UIView._ins.winMap.keys()].filter((path) => stage.isOpen(path));
  throw new Error(`There is no way home from ${director.scene.name}: ${shown}`);
}
