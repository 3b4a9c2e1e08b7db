import { caveTypeId } from '#config/cave';
import { HOUR_MS } from '#server/core/calendar';
import { markAsSeen } from '#server/player/presets';
import { FIRST_CAVE, withCaves } from '#server/testing/caves';
import { RIVALS } from '#server/world/rivals';
import type { Game } from '#tests/browser/harness/index';
import { fightResult } from '#tests/browser/steps';
import { atSection } from '#tests/headless/campaign';
import { given, type Step, type Stops, see, TROOP, wait } from '../steps';

const gold = (quality: number) => caveTypeId('gold', quality, 5);
const gems = (quality: number) => caveTypeId('diamond', quality, 5);

function inCave(layout: number): Step[] {
  const prepare = (game: Game) =>
    given((player) => {
      const now = game.site.server.now();
      const troop = player.heroes.map(({ uuid }) => uuid).filter((uuid) => !TROOP.includes(uuid));
      atSection(4, 3)(player);
      markAsSeen(player);
      withCaves(
        player,
        { type: gold(1) },
        { type: gems(2), isCleared: true },
        { type: gold(3), holder: { uid: RIVALS[20].uid, loot: 18_600 } },
        { type: gold(3), d: 12 },
        ...[gems(1), gold(2), gems(3), gold(1)].map((type) => ({ type })),
      );
      const dig = { type: gold(1), minutes: 44 * 60, speed: 10, troop: troop.slice(0, 5), pet: 0, lost: 0 };
      player.cave.digs = [{ ...dig, id: FIRST_CAVE, queue: 1, since: now - 1.05 * HOUR_MS }];
      if (layout === 2) player.cave.digs.push({ ...dig, id: 1, queue: 2, troop: [], since: now - 5 * HOUR_MS });
      player.cave.log = [2400, 12, 0, 3100, 0, 1800].map((taken, index) => ({
        uid: RIVALS[100 + index].uid,
        at: now - index ** 3 * 0.2 * HOUR_MS,
        taken,
        type: index % 3 === 1 ? gems(1) : gold(1),
        isAvenged: index > 1,
      }));
      Object.assign(player.cave, { layout, hasNews: layout === 1, searchesToday: layout === 1 ? 4 : 0 });
      Object.assign(player, { staminaAt: 0 });
      player.kennel.board.splice(0, 4, 1, 8, 15, 17);
      player.goods.energy = layout === 1 ? 46 : 60;
    })(game);
  return [prepare, 'MenuNode/btn_active', 'ActivityView/cave', see('MineView/cave1'), wait(1)];
}

const map = inCave(1);
const guards = [...map, 'cave4', see('MineBarrierView/fight'), wait(0.5)];
const occupier = [...map, 'cave3', see('MineBarrierView/fight'), wait(0.5)];
const editor = [...guards, 'MineBarrierView/fight', see('MineFightView/start'), wait(2.5)];
const miners = [
  ...map,
  'cave2',
  see('dig'),
  wait(0.8),
  ...TROOP.slice(0, 3).map((uuid) => `MineExploitView/hero${uuid}`),
];

export default {
  'mine/MineView': map,
  'mine/MineView-crystal': inCave(2),
  'mine/MineSearchTipView': [...map, 'scout'],
  'mine/MineView-scouting': [...map, 'scout', 'MineSearchTipView/confirm', see('scouting')],
  'mine/MineBarrierView': guards,
  'mine/MineBarrierView-loot': occupier,
  'mine/MineExploitView': miners,
  'mine/MineExploitView-pet': [...miners, 'petSeat/window'],
  'mine/MineExploitingView': [...map, 'queue1', see('giveUp'), wait(0.8)],
  'mine/MineMessageView': [...map, 'MineView/log', see('visit')],
  'mine/MineFightView': editor,
  'mine/MineFightView-win': [...editor, 'MineFightView/start', fightResult, wait(1)],
  'mine/MineFightView-loot': [...occupier, 'MineBarrierView/fight', 'MineFightView/start', fightResult, wait(1)],
} satisfies Stops;
