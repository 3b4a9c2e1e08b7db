/** The guild and its boss. */
import { keeper } from '#server/features/guild/keeper';
import { markAsSeen, PRESETS, type PresetName } from '#server/player/presets';
import type { Game } from '#tests/browser/harness/index';
import { atSection } from '#tests/headless/campaign';
import { given, type Step, type Stops, see, wait } from '../steps';

/** Gives the player the guild of a preset, or none, as if he had done nothing there today. */
const as = (name: PresetName) => async (game: Game) => {
  game.site.server.edit('tester', (player, around) => {
    atSection(3, 3)(player);
    markAsSeen(player);
    Object.assign(player, keeper.start?.(0));
    keeper.seed?.(player, 0, { ...PRESETS[name], ...around, name, now: game.site.server.now() });
  });
  await given((player) => Object.assign(player.goods, { diamond: 2400 }))(game);
};
const tap = (name: string, shown: string): Step[] => [name, see(shown), wait(0.6)];
const say = (words: string): Step[] => [(game) => game.type('chatBox', words), 'CorpsMainNode/send'];

const outside = [as('day1'), ...tap('MenuNode/btn_soon', 'CorpsJoinNode')];
const editor = [...outside, ...tap('CorpsJoinNode/create', 'CorpsCreateView')];
const founded = [
  ...editor,
  (game: Game) => game.type('nameBox', 'Spoon Club'),
  'CorpsCreateView/create',
  see('CorpsFirstInView/close'),
];
const home = [as('leader'), ...tap('MenuNode/btn_soon', 'CorpsMainNode')];
const wheel = [...home, ...tap('CorpsMainNode/sign', 'CorpsSignView/sign')];
const signed = [as('leader'), given((player) => Object.assign(player.guild, { hasSigned: true })), ...home.slice(1)];
const members = [...home, ...tap('CorpsMainNode/members', 'CorpsMenberView')];
async function anotherMember(game: Game) {
  const other = await game.page.evaluate(() => {
    const { CorpsData, PlayerData } = window.game.Data;
    return CorpsData.corpsMember?.find(({ u }) => u !== PlayerData.uid)?.u;
  });
  await game.tap(`member${other}`);
}
const boss = [...home, ...tap('CorpsMainNode/trial', 'CorpsBossView/challenge')];
const ranking = [...boss, ...tap('CorpsBossView/ranking', 'CorpsBossRankView')];
const choosing = [...boss, 'CorpsBossView/challenge', see('FightView/start'), wait(2.5)];
const fighting = [...choosing, 'FightView/start', (game: Game) => game.see('bossNode/boxes', /X[2-9]/)];
const ended = [...fighting, (game: Game) => game.fastForward(() => game.see('bossEndNode')), wait(1)];

export default {
  'corps/CorpsView-none': outside,
  'corps/CorpsInfoView': [...outside, ...tap('corps10001/name', 'CorpsInfoView'), wait(0.5)],
  'corps/CorpsCreateView': editor,
  'corps/CorpsChangeIconView': [...editor, ...tap('changeBanner', 'CorpsChangeIconView')],
  'corps/CorpsFirstInView': founded,
  'corps/CorpsView-young': [...founded, 'CorpsFirstInView/close', wait(0.5)],
  'corps/CorpsView-sign': home,
  'corps/CorpsView': [...signed, ...say('Only the cherry. |emoji1|'), 'CorpsMainNode/ask', wait(0.5)],
  'corps/CorpsView-contents': [
    ...signed,
    ...say('Who ate the trial boss? '.repeat(4)),
    ...tap('requests/chest', 'chestTip'),
  ],
  'corps/CorpsSignView': wheel,
  'corps/CorpsHelpView': [...home, ...tap('CorpsMainNode/rules', 'CorpsHelpView')],
  'corps/CorpsCreateView-change': [...home, ...tap('CorpsMainNode/settings', 'CorpsCreateView')],
  'corps/CorpsChangeNameView': [...home, ...tap('CorpsMainNode/rename', 'CorpsChangeNameView')],
  'corps/CorpsMenberView': members,
  'corps/CorpsPlayerInfoView': [...members, anotherMember, see('CorpsPlayerInfoView'), wait(0.6)],
  'corps/CorpsApplicationView': [...members, ...tap('applications', 'CorpsApplicationView')],
  'corps/CorpsDisbandView': [...members, ...tap('CorpsMenberView/exit', 'CorpsDisbandView')],
  'corps/CorpsBossView': boss,
  'corps/CorpsBossView-contents': [
    ...ended,
    'bossEndNode/confirm',
    wait(0.6),
    ...tap('CorpsBossView/box6', 'chestTip'),
  ],
  'corps/CorpsBossRankView': ranking,
  'corps/CorpsBossRankView-members': [...ranking, ...tap('CorpsBossRankView/members', 'memberPage')],
  'corps/CorpsBossRewardView': [...boss, ...tap('CorpsBossView/rewards', 'CorpsBossRewardView')],
  'fight/FightViewBoss': choosing,
  'fight/FightViewBoss-explained': [...fighting, ...tap('bossNode/craze', 'crazeTip')],
  'fight/FightViewBoss-end': ended,
} satisfies Stops;
