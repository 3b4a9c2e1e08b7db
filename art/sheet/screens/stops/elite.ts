/** The elite stages and their fight. */
import { ELITE_STAGES } from '#config/elite';
import { markAsSeen } from '#server/player/presets';
import { atSection } from '#tests/headless/campaign';
import { given, HEROES, type Step, type Stops, see, TROOP, wait } from '../steps';

/** `stars` are those won in each stage, from the first on. */
function stages(stars: number[], level = 50): Step[] {
  const met = stars.map((count, index) => [index + 1, ELITE_STAGES[index].threeStarsCondition.slice(0, count)]);
  return [
    given((player) => {
      atSection(4, 14)(player);
      markAsSeen(player);
      const troops = [TROOP, [...HEROES.filter((id) => !TROOP.includes(id)), 0]];
      player.level = level;
      Object.assign(player.elite, { tickets: 3, met: Object.fromEntries(met), openedBoxes: [1, 2], troops });
    }),
    'MenuNode/btn_active',
    'ActivityView/elite',
    see('EliteView/stage3'),
    wait(1),
  ];
}

const list = stages([3, 3, 1]);
const preview = ['stage3/challenge', see('EliteBarrierView/challenge'), wait(1)];
const editor = [...preview, 'EliteBarrierView/challenge', see('EliteFightView/start'), wait(2)];
const start = ['EliteFightView/start', 'EliteTroopLessView/confirm'];
const until =
  (name: string): Step =>
  (game) =>
    game.fastForward(() => game.see(name));

export default {
  'elite/EliteView': list,
  'elite/EliteView-ready': stages([3, 3, 3, 3]),
  'elite/EliteBarrierView': [...list, ...preview],
  'elite/EliteBoxView': [...list, 'EliteView/box'],
  'elite/EliteCntGetView': [...list, 'addTickets'],
  'elite/EliteRankView': [...list, 'EliteView/ranking', see('rank7'), wait(0.5)],
  'elite/EliteHelpView': [...list, 'EliteView/help'],
  'elite/EliteFightView': [...list, ...editor, `hero${TROOP[0]}`, `hero${TROOP[0]}`, wait(1)],
  'elite/EliteFightView-next': [...stages([3, 3, 1], 40), ...editor, ...start, until('secondTroop')],
  'elite/EliteFightView-fight': [...stages([3, 3, 1], 40), ...editor, ...start, until('secondTroop'), wait(4)],
  'elite/EliteFightView-win': [...stages([3, 3, 1], 90), ...editor, ...start, until('win/anywhere'), wait(1.5)],
} satisfies Stops;
