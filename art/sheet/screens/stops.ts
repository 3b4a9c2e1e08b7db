/** Every screen in its main states, and how to get there from the home screen. A new screen adds its line here. */
import { Data } from '#game/data/Data';
import { endpoints } from '#game/network/endpoints';
import { grant } from '#server/player/goods';
import type { Player } from '#server/player/Player';
import { shardsFor } from '#server/testing/shards';
import type { Game } from '#tests/browser/harness/index';
import { fightResult, logInAs, startFight } from '#tests/browser/steps';
import { atSection } from '#tests/headless/campaign';
import { loadRareGoods, OWN_ARTIFACT } from '#tests/headless/rareGoods';

/** The name of a node to tap, or anything else to do. */
export type Step = string | ((game: Game) => Promise<unknown>);
/** By the picture's name, which is that of its target in `art/targets` if it has one. */
export type Stops = Record<string, Step[]>;

const HEROES = [104, 105, 106, 206, 302, 304, 403, 404, 408];
const TROOP = [106, 105, 302, 206, 408];
const SOME_GOODS = { gold: 12_800, diamond: 60, exp: 5410, hero_302: 3 };
const MANY_GOODS = { ...SOME_GOODS, ...Object.fromEntries(HEROES.map((id) => [`hero_${id}`, 2])) };

/** The account with which each stop begins. */
export function midGame(player: Player) {
  atSection(2, 7, { taskId: 5, next: 0, full: 0 })(player);
  player.level = 37;
  if (player.heroes.some(({ uuid }) => uuid === HEROES[0])) return;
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
const atLevel = (level: number) => given((player) => Object.assign(player, { level }));
const open = (view: string, data?: unknown) => (game: Game) => game.open(view, data);
const see = (name: string) => (game: Game) => game.see(name);
const wait = (seconds: number) => (game: Game) => game.page.waitForTimeout(seconds * 1000);
const hoursPass = (hours: number) => async (game: Game) => game.site.passTime(hours * 3600);

/** Opens a screen whose data are texts, given by their keys. */
const openWorded =
  (view: string, keys: Record<string, string>, more = {}) =>
  async (game: Game) => {
    const word = (key: string) => game.page.evaluate((name) => window.game.i18n.t(name, { 1: 20 }), key);
    const texts = await Promise.all(Object.entries(keys).map(async ([field, key]) => [field, await word(key)]));
    await game.open(view, { ...Object.fromEntries(texts), ...more });
  };

/** The configuration has no boxes and artifacts yet: the page gets those of the tests. */
async function withRareGoods(game: Game) {
  loadRareGoods();
  const rare = Object.entries(Data).filter(([key]) => /^(good|artifact|attribute|Backpack)/.test(key));
  await game.page.evaluate((tables) => void Object.assign(window.game.Data, tables), Object.fromEntries(rare));
}

const dealt = TROOP.map((heroId, rank) => ({ heroId, attack: 9000 - rank * 1700, reduceHp: rank * 900, recover: 300 }));
const statistics = { headMine: 102, lvMine: 37, resultData: { 1: [dealt], 2: [] } };
const tip = { title: 'HERO_BUFF_151', des: 'HERO_BUFF_153' };
const heroes = 'MenuNode/btn_card';
const hero = [heroes, 'card302'];
const patrol = [hoursPass(5), 'BattleView/chest', see('OnhookView')];
const troop = ['BattleView/challenge', 'BarrierView/challenge', see('FightView/start')];
const win = [given(atSection(1, 7)), startFight, fightResult, wait(1)];

export const BEFORE_LOGIN: Stops = {
  'login/LoadingScene-name': [],
  'login/LoadingScene-failed': [
    async (game) => game.site.line.next(endpoints.user_login, { refuse: 40001 }),
    (game) => logInAs(game, 'tester'),
    see('problem'),
  ],
};

export const IN_THE_GAME: Stops = {
  'main/BattleView': [],
  'main/BarrierView': ['pin'],
  'main/BarrierView-ahead': ['section10', 'rewardCell'],
  'main/OnhookView-empty': ['BattleView/chest'],
  'main/OnhookView': patrol,
  'main/OnhookPreviewView': [...patrol, 'preview'],
  'main/OnhookTipQuickView': [...patrol, 'quick'],
  'main/BattleView-start': [given(atSection(1, 1, { taskId: 1 }))],
  'main/FingerShow': [given(atSection(1, 15, { next: 1, taskId: 3 })), wait(1)],
  'main/BarrierNextView': [given(atSection(1, 15, { next: 1 })), 'nextChapter'],
  'main/NextMapAddView': [given(atSection(1, 15, { next: 1 })), 'nextChapter', see('NextMapAddView/finds')],
  'main/BattleView-difficulty': [open('HardNextView', { hard: 1 })],

  'main/FightView': troop,
  'main/CampAddView': [...troop, 'campAddMine'],
  'main/FightView-fight': [startFight, wait(3)],
  'main/FightView-win': win,
  'battleResult/BattleResult1': [...win, 'win/statistics'],
  'battleResult/BattleResult2': [open('BattleResult2', { ...statistics, starNum: 2, team2: [104, 304, 403, 0, 0] })],
  'battleResult/BattleResult3': [open('BattleResult3', { ...statistics, damageMax: 28_000 })],
  'main/FightView-lose': [given(atSection(1, 14)), atLevel(1), startFight, fightResult, wait(1)],

  'hero/HeroView': [heroes],
  'hero/HeroView-manual': [heroes, 'manual'],
  'hero/HeroInfoView-preview': [heroes, 'manual', 'card106'],
  'hero/HeroInfoView': hero,
  'hero/SkillInfoView': [...hero, 'HeroInfoView/skill'],
  'hero/HeroPropView': [...hero, 'allAttributes'],
  'hero/PropDescView': [...hero, 'allAttributes', 'HeroPropView/repel'],
  'hero/HeroLevelUpView': [heroes, 'quickEvolve'],
  'hero/HeroStarUpView': [...hero, 'evolve'],
  'hero/HeroStarUpEndView': [...hero, 'evolve', 'HeroStarUpView/confirm', see('HeroStarUpEndView/tapToClose')],
  'hero/HeroLvUpView': [atLevel(39), heroes, 'HeroView/levelUp', see('HeroLvUpView/tapToClose')],

  'setting/SettingView': ['MenuNode/player'],
  'setting/SettingLaguageView': ['MenuNode/player', 'btnLanguage'],

  'common/CommonRewardView': [open('CommonRewardView', { rewards: SOME_GOODS })],
  'common/CommonRewardView-full': [open('CommonRewardView', { rewards: MANY_GOODS }), wait(0.5)],
  'common/PreviewGoods': [open('PreviewGoods', { icon: 'gold', num: 500 })],
  'common/PreviewGoods-hero': [open('PreviewGoods', { icon: 'hero_302', num: 1 })],
  'common/CommonTipView': [openWorded('CommonTipView', tip, { winType: 2 })],
  'common/CommonHelpView': [openWorded('CommonHelpView', { title: 'GOODS_XINXI_2', des: 'LIMIT_DIAMOND_EARN' })],
  'common/CommonUnlockTipView': [
    openWorded('CommonUnlockTipView', { title: 'TJP_0', des: 'LIMIT_DIAMOND_EARN', unlockDes: 'HERO_BUFF_505' }),
  ],
  'common/UnlockView': [open('UnlockView', { cfg: { key: 'TJP_0' }, unlockType: 2 }), wait(0.3)],
  'common/UpdateTipView': [open('UpdateTipView')],
  'common/SatisfactionView': [open('SatisfactionView')],
  'main/DiamondLessView': [open('DiamondLessView')],
  'main/ForbidView': [open('ForbidView')],
  'common/PreviewGoodsExchange': [withRareGoods, open('PreviewGoodsExchange', { icon: 'prop1', num: 1 })],
  'common/PreviewGoodsArtifact': [
    withRareGoods,
    open('PreviewGoodsArtifact', { icon: '_artifact_', num: OWN_ARTIFACT }),
  ],
};
