/** The pinnacle and its matches. */
import { heroRows } from '#config/heroes';
import { PINNACLE } from '#config/pinnacle';
import { ServerMsg } from '#game/network/ServerMsg';
import { strongestTeams } from '#server/features/pinnacle/state';
import { grant } from '#server/player/goods';
import type { Player } from '#server/player/Player';
import { markAsSeen } from '#server/player/presets';
import { atSection } from '#tests/headless/campaign';
import { given, hoursPass, type Step, type Stops, see, wait } from '../steps';

const ladder = (level = 54, change?: (pinnacle: Player['pinnacle']) => void): Step[] => [
  given((player) => {
    atSection(4, 13)(player);
    player.level = level;
    markAsSeen(player);
    const lacking = heroRows.slice(0, 12).filter(({ uuid }) => !player.heroes.some((hero) => hero.uuid === uuid));
    grant(player, Object.fromEntries(lacking.map(({ uuid }) => [`hero_${uuid}`, 1])));
    player.pinnacle.freeLeft = PINNACLE.freeChallenges;
    player.pinnacle.attack.troops = strongestTeams(player);
    change?.(player.pinnacle);
  }),
  'btn_pk',
  'PKView/pinnacle',
  see('PvpMainView/challenge'),
  wait(1),
];
const opponents = ['PvpMainView/challenge', see('floor2/fight'), wait(0.6)];
const editor = [...opponents, 'floor2/fight', see('FightView/order'), wait(2.5)];
const fought =
  (name: string): Step =>
  (game) =>
    game.fastForward(() => game.see(name));
const match = (level: number, end: string) => [...ladder(level), ...editor, 'FightView/start', fought(end), wait(1.2)];
const lineup = [...ladder(), 'PvpMainView/lineup', see('team1/edit')];
const toTheTop: Step = async (game) => {
  for (let pull = 0; pull < 4; pull++) await game.drag('PvpMainView/islands', { x: 0, y: 480 });
};
const placeIsGone: Step = async (game) =>
  game.site.line.next(ServerMsg.pinnacle_fight_end, { change: () => ({ status: 1 }) });

export default {
  'pvp/PvpMainView': ladder(),
  'pvp/PvpMainView-top': [hoursPass(30), ...ladder(), toTheTop, wait(1)],
  'pvp/PvpHelpView': [...ladder(), 'PvpMainView/help'],
  'pvp/PvpTowerView': [...ladder(), ...opponents],
  'pvp/PvpTowerView-leaders': [...ladder(), 'island2/sign', see('floor0'), wait(0.6)],
  'pvp/PvpFightTipView': [...ladder(54, (own) => Object.assign(own, { freeLeft: 0 })), ...opponents, 'floor2/fight'],
  'pvp/PvpRankView': [...ladder(), 'PvpMainView/ranking', see('rank7'), wait(1.5)],
  'pvp/PvpPlayerInfoView': [...ladder(), 'PvpMainView/ranking', wait(2), 'PvpRankView/place1', see('team1')],
  'pvp/PvpRewardView': [...ladder(), 'PvpMainView/rewards', see('stage1')],
  'pvp/PvpTroopTipView': lineup,
  'pvp/PvpTroopTipView-choosing': [...lineup, 'adjust', 'team1/sort'],
  'pvp/PvpTroopView': [...lineup, 'team1/edit', see('PvpTroopView/start'), wait(1)],
  'pvp/PvpFightPreView': [...ladder(), ...editor, 'FightView/order'],
  'fight/FightViewPinnacle': [...ladder(), ...editor],
  'fight/FightViewPinnacle-first': [...ladder(54, ({ attack }) => attack.troops.splice(0)), ...editor],
  'fight/FightViewPinnacle-round2': [...ladder(70), ...editor, 'FightView/start', fought('other1/broken'), wait(5)],
  'fight/FightViewPinnacle-lose': match(10, 'lost/score'),
  'fight/FightViewPinnacle-invalid': [placeIsGone, ...match(150, 'won/void')],
  'fight/FightViewPinnacle-win': match(150, 'won/score'),
  'pvp/PvpRecordInfoView-battle': [...match(150, 'won/score'), 'won/statistics', see('round1/view')],
  'pvp/PvpRecordView': [...match(150, 'won/score'), 'won/confirm', 'PvpMainView/record', see('match0')],
} satisfies Stops;
