/** Ways from the home screen into every feature, for tests that start or look there. */
import { caveTypeId } from '#config/cave';
import { TREASURE_MAP } from '#config/holiday';
import { configFile } from '#config/index';
import { Global } from '#game/data/Global';
import { AbyssMode, NYGridType, Track } from '#game/data/tables';
import type { EndpointKey } from '#game/network/endpoints';
import { GirdType } from '#game/rules/mining';
import type { EventName } from '#server/core/calendar';
import { freshRound } from '#server/features/abyss/round';
import { strongestTeams } from '#server/features/pinnacle/state';
import { addDeed } from '#server/player/deeds';
import { grant } from '#server/player/goods';
import { sendMail } from '#server/player/mail';
import type { Player } from '#server/player/Player';
import { markAsSeen } from '#server/player/presets';
import { headingFor, ONE_BOMB_FROM_THE_END, withBoard } from '#server/testing/bossBoard';
import { withCaves } from '#server/testing/caves';
import { withVisitors } from '#server/testing/visitors';
import { RIVALS } from '#server/world/rivals';
import { atSection, atTeamStage, threeTeams } from './campaign';
import type { MainSceneOptions } from './enterMainScene';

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

export interface Account extends MainSceneOptions {
  /** The event into which the clock is moved, and what then sets the player's state. */
  during?: [EventName, (player: Player) => void];
  /** Changes the account after the login, which begins a new day. */
  later?(player: Player, now: number): unknown;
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
const DAY_1: Account = { preset: 'day1', setUp: markAsSeen };
const DAY_3: Account = { preset: 'day3', setUp: markAsSeen };
const LATE: Account = { preset: 'day30', setUp: undefined };
const LATE_AND_RICH: Account = { preset: 'day30', setUp: withCoins };
/** In a chat app, where the game has friends to share with. */
const inChatApp: Account = { ...LATE, prepare: () => Object.assign(Global, { isWX: true }) };
const inHoliday = inFestival('holiday', (player) => {
  player.goods[TREASURE_MAP] = 24;
  addDeed(player, 'arenaFight', 3);
});
const withFinds = (event: 'snow' | 'island') =>
  inFestival(event, (player) => {
    Object.assign(player.goods, { year_3: 26, christmas_7: 26, year_5: 54, christmas_4: 54 });
    player.islandPass.points = 220;
    addDeed(player, 'drumstick', 12);
  });

function withManyDeeds(player: Player) {
  addDeed(player, 'summon', 28);
  addDeed(player, 'wish', 9);
  addDeed(player, 'heroGained', 9, 4);
}

function withCoins(player: Player) {
  Object.assign(player.goods, { arenaCoin: 90_000, petExp: 90_000, cast: 90_000, refresh: 9 });
}

function onHardTrack(player: Player) {
  atTeamStage(Track.Hard, 3, 15)(player);
  markAsSeen(player);
  player.level = 160;
  const { 1: first, 2: second } = threeTeams(player);
  player.barrier.hardTroop = { 1: first, 2: second };
}

const GOLD_MINE = caveTypeId('gold', 1, 5);
const LOOT = { type: GOLD_MINE, holder: { uid: RIVALS[0].uid, loot: 777 } };

/** An account a month old, able to win whatever comes. */
const strong = (change: (player: Player) => void = () => {}): Account => ({
  preset: 'day30',
  setUp(player) {
    markAsSeen(player);
    player.level = 160;
    change(player);
  },
});
const inCave = (...caves: Parameters<typeof withCaves>[1][]) => strong((player) => withCaves(player, ...caves));
const MINERS = [102, 103, 104, 105, 106].map((uuid) => `MineExploitView/hero${uuid}`).join(' ');
const robbed: Account = {
  ...strong(),
  later: ({ cave }, now) => cave.log.unshift({ uid: RIVALS[0].uid, at: now, type: GOLD_MINE, taken: 5 }),
};

const inAbyss = (round: Partial<Player['abyss']>): Account => ({
  ...strong(),
  later: (player) => Object.assign(player.abyss, freshRound(), { mode: AbyssMode.Normal, distance: 33 }, round),
});
const onLadder = (state: (now: number) => Partial<Player['pinnacle']> = () => ({})): Account => ({
  ...strong(),
  later(player, now) {
    player.pinnacle.attack.troops = strongestTeams(player);
    Object.assign(player.pinnacle, { best: 3000 }, state(now));
  },
});
const inArena: Account = {
  ...strong(),
  later: ({ arena }) => Object.assign(arena, { score: 1380, bestBadge: 6, claimed: [] }),
};
const busy: Account = {
  ...strong(),
  later: (player) => addDeed(player, 'fight', 300),
};
const withOrders: Account = {
  ...strong(),
  later: ({ smithy, day }) =>
    Object.assign(smithy, { day, orders: [2, 23, 17].map((uuid) => ({ uuid, count: 2, got: 0 })) }),
};

const TO_ABYSS = 'btn_active ActivityView/abyss';
const TO_CAVE = 'btn_active ActivityView/cave';
const TO_LADDER = 'btn_pk PKView/pinnacle PvpMainView';
const TO_MINE = 'btnSnow DEggMainView/mine';
const TO_BOARD = 'btnSnow NewYearMainView/boss';
const A_TURN = `${TO_BOARD} NewYearBossView/start NewYearBossView/start`;

/** The endpoint, the taps from the home screen that call it, and the account if the usual one will not do. */
export const TAP_PATHS: [EndpointKey, taps: string, account?: Account][] = [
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
  ['counterpart_fight_show', 'btn_active ActivityView/elite stage4/challenge', DAY_3],
  ['counterpart_rank_show', 'btn_active ActivityView/elite EliteView/ranking', DAY_3],
  ['corps_search', 'btn_soon corps10001/name', { preset: 'day1' }],
  ['corps_join', 'btn_soon corps10001/join', DAY_1],
  ['corps_request_record', 'btn_soon members applications', { preset: 'leader' }],
  ['corps_hunting_rank', 'btn_soon trial ranking', { preset: 'leader' }],
  ['zone_show', 'MenuNode/player btnServer'],
  ['hero_new_equip', 'btn_card card<id> slot1 enhance', { setUp: withGear }],
  ['hero_new_equip_reset', 'btn_card card<id> slot1 enhance reset HeroEquipResetView/confirm', { setUp: withGear }],
  ['artifact_put', 'btn_card card<id> artifactTab unequip', { setUp: withGear }],
  ['artifact_upgrade', 'btn_card card<id> artifactTab strengthen fill enhance', { setUp: withGear }],
  ['fam_sweep', 'btn_active ActivityView/trials trial1 ResBarrierView/left ResBarrierView/sweep', DAY_3],
  ['abyss_mode', 'btn_active ActivityView/abyss', DAY_1],
  ['abyss_fight_show', 'btn_active ActivityView/abyss floor1', DAY_1],
  ['cave_show', 'btn_active ActivityView/cave', DAY_3],
  ['cave_queue_finish', 'btn_active ActivityView/cave queue1', DAY_3],
  ['cave_mine_show', 'btn_active ActivityView/cave cave1', { preset: 'day3', setUp: withGuards }],
  ['cave_refresh', 'btn_active ActivityView/cave MineView/scout', DAY_3],
  ['pinnacle_show', 'btn_pk PKView/pinnacle', DAY_3],
  ['pinnacle_fight_show', 'btn_pk PKView/pinnacle PvpMainView/challenge floor2/fight', DAY_3],
  ['pinnacle_rank_all', 'btn_pk PKView/pinnacle PvpMainView/ranking', DAY_3],
  ['welfare_show', 'btnPerks', DAY_1],
  ['welfare_draw', 'btnPerks carnival/claimToday', DAY_1],
  ['grand_show', 'BtnNewZone', DAY_1],
  ['grand_rank_show', 'BtnNewZone race/ranking', DAY_1],
  ['tower_show', 'btn_active ActivityView/tower', { preset: 'day1' }],
  ['tower_rank_all', 'btn_active ActivityView/tower ranking', { preset: 'day1' }],
  ['tower_fight_finish', 'btn_active ActivityView/tower TowerView/challenge start', DAY_1],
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
    inFestival('island', (player) => withBoard(player, { ...headingFor(NYGridType.Bomb), beaten: 20, life: 9000 })),
  ],
  ['sign_got', 'signBtn SignView/claim'],
  ['smithy_show', 'smithyNode', DAY_3],
  ['smithy_forge_equip', 'smithyNode BlacksmithView/anvil', DAY_3],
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
  ['arena_show', 'btn_pk PKView/arena', LATE],
  ['arena_fight_show', 'btn_pk PKView/arena ArenaMainView/challenge', LATE],
  ['arena_fight_record', 'btn_pk PKView/arena ArenaMainView/record', LATE],
  ['arena_save_troop', 'btn_pk PKView/arena ArenaMainView/lineup ArenaTroopView/start', LATE],
  ['arena_fight_end', 'btn_pk PKView/arena ArenaMainView/challenge ArenaEnemyView/fight FightView/start', LATE],
  ['abyss_shop_show', 'shopNode tab3', LATE],
  ['arena_shop_buy', 'shopNode tab2 slot3 buy', LATE_AND_RICH],
  ['shop_buy', 'MenuNode/btn_shop heroic/btnHeroBoxOne', LATE],
  ['fam_show', 'btn_active ActivityView/trials', LATE],
  ['fam_fight_show', 'btn_active ActivityView/trials trial1 ResBarrierView/challenge', DAY_3],
  ['corps_member_list', 'btn_soon members', { preset: 'leader' }],
  ['corps_sign', 'btn_soon CorpsMainNode/sign CorpsSignView/sign', { preset: 'leader' }],
  ['corps_help', 'btn_soon CorpsView/help', { preset: 'leader' }],
  ['corps_hunting_show', 'btn_soon trial', { preset: 'leader' }],
  ['cave_plunder_record', 'btn_active ActivityView/cave MineView/log', LATE],
  ['pinnacle_match', 'btn_pk PKView/pinnacle PvpMainView/challenge', LATE],
  ['pinnacle_defend_show', 'btn_pk PKView/pinnacle PvpMainView/lineup', LATE],
  ['pinnacle_rank_reward', 'btn_pk PKView/pinnacle PvpMainView/rewards', LATE],
  ['practice_show', 'btnNational', inHoliday],
  ['practice_draw', 'btnNational NationalDayView/once', inHoliday],
  ['practice_task_got', 'btnNational tab_1 goal1/claim', inHoliday],
  ['payment_show', 'btnAccrued', inFestival('topUp')],
  ['payment_got_rewards', 'btnAccrued goal1/claim', inFestival('topUp', (player) => addDeed(player, 'payment', 34))],
  ['snow_show', 'btnSnow', inFestival('snow')],
  ['snow_sign_got', 'btnSnow DEggMainView/sign day1/claim', inFestival('snow')],
  ['snow_exchange', 'btnSnow DEggMainView/exchange trade1/trade', withFinds('snow')],
  ['snow_draw', 'btnSnow DEggMainView/reindeer one', withFinds('snow')],
  ['snow_fight_end', 'btnSnow DEggMainView/map challenge start', withFinds('snow')],
  ['snow_battle_pass', 'btnSnow NewYearMainView/pass level1/free', withFinds('island')],
  ['snow_rabbit_task', 'btnSnow NewYearMainView/pass NewYearBPView/tasks claim', withFinds('island')],
  ['week_show', 'btnTask weekly', LATE],
  ['statue_upgrade', 'btnTask statueTab TaskView/levelUp', { setUp: (player) => addDeed(player, 'statuePoints', 100) }],
  ['player_notice_show', 'rightArrowNode btnMail noticeTab'],
  ['pets_sys_pet_detail', 'btn_pet petNode_0', LATE],
  ['pets_sys_statue_levelUp', 'btn_pet PetView/levelUp', LATE_AND_RICH],
  ['setting_modify_headImg', 'MenuNode/player changeHeadBtn head102', LATE],
  ['smithy_illustrate_attr', 'smithyNode BlacksmithView/codex BlacksmithDexView/bonus', LATE],
  ['smithy_shelf_attr', 'smithyNode BlacksmithView/shelves contents/bonus', LATE],
  ['smithy_tool_upgrade', 'smithyNode BlacksmithView/tools levelPage/enhance', LATE_AND_RICH],
  [
    'smithy_order_refresh',
    'smithyNode BlacksmithView/orders order1/refresh BlacksmithRefreshView/confirm',
    LATE_AND_RICH,
  ],
  ['illustrate_dot', 'btn_card manual'],
  ['weekly_got', 'cycleNode goal1/claim', inFestival('cyclePages', withManyDeeds)],
  ['energy_add', 'btn_active ActivityView/cave MineView/stamina EnergyGetView/claim', LATE],
  ['share_show', 'inviteNode shareTab', inChatApp],
  ['invite_show', 'inviteNode', inChatApp],
  ['welfare_sign', 'btnPerks tab_welfareSign dailyGift/claimToday', DAY_1],
  ['barrier_hard_fight_show', 'challenge BarrierView/challenge', { preset: 'day30', setUp: onHardTrack }],
  [
    'barrier_hard_fight_end',
    'challenge BarrierView/challenge FightView/start',
    { preset: 'day30', setUp: onHardTrack },
  ],
  [
    'counterpart_fight_end',
    'btn_active ActivityView/elite stage1/challenge EliteBarrierView/challenge EliteFightView/start',
    strong(),
  ],
  ['abyss_fight_end', `${TO_ABYSS} floor1 AbyssBarrierView/challenge AbyssFightView/start`, inAbyss({})],
  ['abyss_choose_buff', `${TO_ABYSS} card1`, inAbyss({ cleared: 3, offer: [12, 73, 114] })],
  ['abyss_open_box', `${TO_ABYSS} finalBox`, inAbyss({ cleared: 15 })],
  [
    'fam_fight_end',
    'btn_active ActivityView/trials trial1 ResBarrierView/challenge FightView/start',
    { preset: 'day3', setUp: strong().setUp },
  ],
  ['cave_mine_fight_end', `${TO_CAVE} cave1 MineBarrierView/fight troopEditor/start`, inCave({ type: GOLD_MINE })],
  ['cave_mine_plunder', `${TO_CAVE} cave1 MineBarrierView/fight troopEditor/start`, inCave(LOOT)],
  ['cave_mine_exploit', `${TO_CAVE} cave1 ${MINERS} dig`, inCave({ type: GOLD_MINE, isCleared: true })],
  [
    'cave_plunder_revenge_res',
    `${TO_CAVE} MineView/log MineMessageView/revenge MineBarrierView/fight troopEditor/start`,
    robbed,
  ],
  [
    'corps_hunting_hurt',
    'btn_soon trial CorpsBossView/challenge FightView/start',
    { preset: 'leader', setUp: markAsSeen },
  ],
  ['corps_hunting_reward', 'btn_soon trial CorpsBossView/rewards', { preset: 'leader' }],
  ['pinnacle_fight_end', `${TO_LADDER}/challenge floor2/fight FightView/start`, onLadder()],
  ['pinnacle_record', `${TO_LADDER}/record`, onLadder()],
  ['pinnacle_user_detail', `${TO_LADDER}/ranking place1`, onLadder()],
  [
    'pinnacle_gather',
    'btn_pk PKView/pinnacle chest',
    onLadder((now) => ({ box: { coins: 50, since: now, speed: 9 } })),
  ],
  ['pinnacle_rank_reward_got', `${TO_LADDER}/rewards stage1/claim`, onLadder()],
  ['arena_rank_reward', 'btn_pk PKView/arena ArenaMainView/rewards ArenaRewardView/claim', inArena],
  ['other_rank_detail', 'btn_pk PKView/arena ladder/rank1 ArenaPlayerInfoView/hero1', inArena],
  ['week_got', 'btnTask weekly quests/claim', busy],
  ['smithy_order_reward', 'smithyNode BlacksmithView/orders order1/claim', withOrders],
  ['welfare_level', 'btnPerks tab_welfareLevel row1/claim', DAY_1],
  ['grand_reward', 'BtnNewZone row1/claim', DAY_1],
  ['practice_time_got', 'btnNational tab_2 online1/claim', inHoliday],
];

/** The names to tap, with a hero of the player's own in the place of "<id>". */
export const namesOn = (taps: string, { heroes }: Player) => taps.replace('<id>', String(heroes[0].uuid)).split(' ');
