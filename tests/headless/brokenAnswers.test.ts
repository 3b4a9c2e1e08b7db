/**
 * One value of a real answer is spoiled while its screens are open. The player must get home again, and the store must
 * end as the server has it. `SPOILED_RUNS=200` gives each road more runs than the usual few.
 */

import { afterEach, expect, test, vi } from 'vitest';
import { configFile } from '#config/index';
import { seededRandom } from '#engine';
import { takeErrors } from '#engine/headless/stage';
import { Data } from '#game/data/Data';
import { isGiven } from '#game/data/shapes';
import { NYGridType } from '#game/data/tables';
import { type EndpointKey, endpoints } from '#game/network/endpoints';
import { Http } from '#game/network/Http';
import { GirdType } from '#game/rules/mining';
import type { EventName } from '#server/core/calendar';
import { grant } from '#server/player/goods';
import { sendMail } from '#server/player/mail';
import type { Player } from '#server/player/Player';
import { markAsSeen } from '#server/player/presets';
import { headingFor, ONE_BOMB_FROM_THE_END, withBoard } from '#server/testing/bossBoard';
import { withCaves } from '#server/testing/caves';
import { secondsToEvent } from '#server/testing/eventDates';
import { withVisitors } from '#server/testing/visitors';
import { expectStoreInStep } from '../checks/inStep';
import { atSection } from './campaign';
import { enterMainScene } from './enterMainScene';
import type { LoginOptions } from './logIn';
import { inReach, Monkey } from './Monkey';
import { type Spoiled, spoil } from './spoil';
import { walkHome } from './walkHome';

function withGear(player: Player) {
  player.level = 35;
  markAsSeen(player);
  grant(player, { blue: 9, diamond: 20, gold: 1000, dust1: 9, special4: 1 });
  player.artifacts.owned[0].hero = player.heroes[0].uuid;
}

function withMail(player: Player) {
  sendMail(player, { title: 'Hello', content: 'A present', rewards: { diamond: 5 } }, player.createdAt);
}

const withGuards = (player: Player) => withCaves(player, { type: 2 });

function withHeroPoints(player: Player) {
  grant(player, { hero_105: 2 });
}

interface Account extends LoginOptions {
  /** The clock is moved into that event, and then its state is set. */
  during?: [EventName, (player: Player) => void];
}

function inFestival(event: EventName, change: (player: Player) => void = () => {}): Account {
  return { preset: 'day3', setUp: markAsSeen, during: [event, change] };
}

const inMine = inFestival('snow', ({ mining }) => {
  mining.map[6].ld[2] = GirdType.Mine_Diamond;
  mining.grade = configFile.miningPassRewards.length;
});
const onBoard = inFestival('island', (player) =>
  withBoard(player, ONE_BOMB_FROM_THE_END, { drumstick: 6, drawing: 9 }),
);
const TO_MINE = 'btnSnow DEggMainView/mine';
const TO_BOARD = 'btnSnow NewYearMainView/boss';
const A_TURN = `${TO_BOARD} NewYearBossView/start NewYearBossView/start`;

/** The endpoint, the taps from the home screen that call it, and the account if the usual one will not do. */
const ROADS: [EndpointKey, taps: string, account?: Account][] = [
  ['hangup_rewards_show', 'chest'],
  ['hangup_rewards_got', 'chest collect'],
  ['hangup_rewards_quick_got', 'chest quick byDiamonds'],
  ['hero_new_levelUp', 'btn_card levelUp'],
  ['hero_new_hero_preview', 'btn_card card<id> evolve'],
  ['hero_new_starUp', 'btn_card card<id> evolve HeroStarUpView/confirm'],
  ['hero_new_batch_starUp', 'btn_card quickEvolve evolveAll'],
  ['mail_show', 'rightArrowNode btnMail', { setUp: withMail }],
  ['mail_detail', 'rightArrowNode btnMail mail1', { setUp: withMail }],
  ['mail_get_all', 'rightArrowNode btnMail claimAll', { setUp: withMail }],
  ['counterpart_fight_show', 'btn_active ActivityView/elite stage4/challenge', { preset: 'day3', setUp: markAsSeen }],
  ['counterpart_rank_show', 'btn_active ActivityView/elite EliteView/ranking', { preset: 'day3', setUp: markAsSeen }],
  ['corps_search', 'btn_soon corps10001/name', { preset: 'day1' }],
  ['corps_join', 'btn_soon corps10001/join', { preset: 'day1' }],
  ['corps_request_record', 'btn_soon members applications', { preset: 'leader' }],
  ['corps_hunting_rank', 'btn_soon trial ranking', { preset: 'leader' }],
  ['zone_show', 'MenuNode/player btnServer'],
  ['hero_new_equip', 'btn_card card<id> slot1 enhance', { setUp: withGear }],
  ['hero_new_equip_reset', 'btn_card card<id> slot1 enhance reset HeroEquipResetView/confirm', { setUp: withGear }],
  ['artifact_put', 'btn_card card<id> artifactTab unequip', { setUp: withGear }],
  ['artifact_upgrade', 'btn_card card<id> artifactTab strengthen fill enhance', { setUp: withGear }],
  [
    'fam_sweep',
    'btn_active ActivityView/trials trial1 ResBarrierView/left ResBarrierView/sweep',
    { preset: 'day3', setUp: markAsSeen },
  ],
  ['abyss_mode', 'btn_active ActivityView/abyss', { preset: 'day1', setUp: markAsSeen }],
  ['abyss_fight_show', 'btn_active ActivityView/abyss floor1', { preset: 'day1', setUp: markAsSeen }],
  ['cave_show', 'btn_active ActivityView/cave', { preset: 'day3', setUp: markAsSeen }],
  ['cave_queue_finish', 'btn_active ActivityView/cave queue1', { preset: 'day3', setUp: markAsSeen }],
  ['cave_mine_show', 'btn_active ActivityView/cave cave1', { preset: 'day3', setUp: withGuards }],
  ['pinnacle_show', 'btn_pk PKView/pinnacle', { preset: 'day3', setUp: markAsSeen }],
  [
    'pinnacle_fight_show',
    'btn_pk PKView/pinnacle PvpMainView/challenge floor2/fight',
    { preset: 'day3', setUp: markAsSeen },
  ],
  ['pinnacle_rank_all', 'btn_pk PKView/pinnacle PvpMainView/ranking', { preset: 'day3', setUp: markAsSeen }],
  ['welfare_show', 'btnPerks', { preset: 'day1', setUp: markAsSeen }],
  ['welfare_draw', 'btnPerks carnival/claimToday', { preset: 'day1', setUp: markAsSeen }],
  ['grand_show', 'BtnNewZone', { preset: 'day1', setUp: markAsSeen }],
  ['grand_rank_show', 'BtnNewZone race/ranking', { preset: 'day1', setUp: markAsSeen }],
  ['tower_show', 'btn_active ActivityView/tower', { preset: 'day1' }],
  ['tower_rank_all', 'btn_active ActivityView/tower ranking', { preset: 'day1' }],
  [
    'tower_fight_finish',
    'btn_active ActivityView/tower TowerView/challenge start',
    { preset: 'day1', setUp: markAsSeen },
  ],
  ['seven_show', 'sevenDaysNode', { preset: 'day1' }],
  ['seven_got', 'sevenDaysNode task12/action', { preset: 'day1' }],
  ['month_got', 'cycleNode monthly goal1/claim', { preset: 'day3', setUp: withHeroPoints }],
  ['mining_show', TO_MINE, inMine],
  ['mining_play', `${TO_MINE} earth/cell6_2`, inMine],
  ['mining_pass_reward', `${TO_MINE} DEggMineView/pass level1/free`, inMine],
  ['mining_rank_show', `${TO_MINE} DEggMineView/ranking`, inMine],
  ['beast_show', TO_BOARD, onBoard],
  ['beast_run', A_TURN, onBoard],
  ['beast_got_reward', A_TURN, onBoard],
  ['beast_prop_upgrade', `${TO_BOARD} NewYearBossView/enhance NewYearBossUpgradeView/enhance`, onBoard],
  ['beast_buy_drumstick', `${TO_BOARD} NewYearBossView/drumsticks offer2/buy`, onBoard],
  [
    'beast_rank_show',
    `${A_TURN} NewYearBossView/ranking`,
    inFestival('island', (player) => withBoard(player, headingFor(NYGridType.Bomb))),
  ],
  ['sign_got', 'signBtn SignView/claim'],
  ['smithy_show', 'smithyNode', { preset: 'day3', setUp: markAsSeen }],
  ['smithy_forge_equip', 'smithyNode BlacksmithView/anvil', { preset: 'day3', setUp: markAsSeen }],
  ['task_show', 'btnTask'],
  ['task_got', 'btnTask TaskView/claim'],
  ['novice_got', 'BattleView/goal StatueView/claim', { setUp: atSection(1, 5) }],
  ['pets_sys_hatch', 'btn_pet hatch', { preset: 'day1' }],
  ['pets_sys_pic_detail', 'btn_pet PetView/manual', { preset: 'day1' }],
  [
    'backpack_exchange',
    'rightArrowNode btnBag BagView/goods use',
    { setUp: (player) => Object.assign(player, { goods: { hang_gold_2: 2 } }) },
  ],
  ['pets_fight_show', 'petBarrierNode', { preset: 'guided', setUp: withVisitors }],
  ['pets_fight_end', 'petBarrierNode start', { preset: 'guided', setUp: withVisitors }],
  ['pets_fight_boss', 'batNode', { preset: 'guided', setUp: withVisitors }],
  ['package_grow_got', 'btnMarket fundsPage growthFund milestone1/claim', { preset: 'payer', setUp: atSection(3, 9) }],
  ['vip_card_got', 'btnMarket fundsPage smc/button', { preset: 'payer', setUp: atSection(3, 9) }],
  ['battle_pass_got', 'btnMarket passPage level1/claim', { preset: 'day1', setUp: atSection(3, 9) }],
  ['pay_test', 'vipNode VipView/week', { preset: 'day3', setUp: undefined }],
  ['vip_got', 'vipNode VipView/claim', { preset: 'payer', setUp: undefined }],
  ['valdor_got', 'btnMarket showPrivilege MarketPrivilegeView/claim', { preset: 'payer', setUp: undefined }],
  ['barrier_next', 'nextChapter', { setUp: atSection(1, 15, { next: 1 }) }],
  ['barrier_show', 'challenge BarrierView/challenge'],
  ['fight_update', 'challenge BarrierView/challenge start'],
  ['barrier_end', 'challenge BarrierView/challenge start'],
];

const RUNS = Number(process.env.SPOILED_RUNS ?? 4);

/**
 * No client can tell these from a sound answer: a record or a field of the bag that is absent counts as unchanged, and
 * a map by id or goods key may have any entries. The shop's and the festival's fields may be left out.
 */
function looksSound({ path, value }: Spoiled) {
  if (isGiven(value)) return false;
  const isMapEntry = /\.(attr|ceil|\d+\.randAttrs\.\d+|(boxes|tools|artifacts)\.\d+)\.\w+$|[a-z]\.\d+$/.test(path);
  return /^(backpack\.)?\w+$|^shop\.|^snow\.\w+$/.test(path) || (value === undefined && isMapEntry);
}

async function enter(seed: number, { during, ...account }: Account = {}) {
  const game = await enterMainScene({
    stage: { seed, fps: 10 },
    setUp(player) {
      atSection(1, 7)(player);
      const cards = Object.fromEntries(player.heroes.map(({ uuid }) => [`hero_${uuid}`, 9]));
      grant(player, { ...cards, gold: 90_000, exp: 90_000, diamond: 500 });
      player.level = 29;
    },
    ...account,
  });
  if (!during) return game;
  const [event, change] = during;
  game.stage.time.jump(secondsToEvent(event, game.server.now()) * 1000);
  for (const edit of [markAsSeen, change]) {
    game.server.edit('tester', edit);
    Http._ins.refetchState();
    await game.settle();
  }
  return game;
}

vi.setConfig({ testTimeout: 60_000 });
afterEach(() => vi.restoreAllMocks());

const runs = ROADS.flatMap(([endpoint, taps, account]) =>
  Array.from({ length: RUNS }, (_, run) => ({ endpoint, taps, account, seed: run + 1 })),
);

test.each(runs)('$endpoint, spoiled by seed $seed', async ({ endpoint, taps, account, seed }) => {
  for (const level of ['debug', 'warn', 'error'] as const) vi.spyOn(console, level).mockImplementation(() => {});
  const game = await enter(seed, account);
  const { stage } = game;
  const random = seededRandom(seed * 7919 + endpoint.length);
  let spoiled: Spoiled | undefined;
  const change = (data: object) => {
    spoiled = spoil(data, random);
    return spoiled.data;
  };

  game.line.next(endpoints[endpoint], { change });
  for (const name of taps.replace('<id>', String(game.player.heroes[0].uuid)).split(' ')) {
    await stage.until(() => inReach(name));
    stage.tap(name);
    await stage.play(0.7);
  }
  await stage.until(() => spoiled, 200);
  await stage.play(3);
  const what = JSON.stringify({ path: spoiled?.path, value: spoiled?.value });
  // Only the request may fail: a broken value that got further would show as an error of a screen or a listener.
  expect(
    takeErrors().filter((error) => !error.includes('The answer has no readable')),
    what,
  ).toEqual([]);
  if (spoiled && looksSound(spoiled)) Http._ins.refetchState();
  await game.settle();
  expect(() => expectStoreInStep(Data, game), what).not.toThrow();
  await walkHome(game, new Monkey(stage, seed));
});
