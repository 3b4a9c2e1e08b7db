/** The hub of the challenge modes, and the towers. */
import { kingTimes } from '#config/tower';
import { markAsSeen } from '#server/player/presets';
import type { Game } from '#tests/browser/harness/index';
import { atSection } from '#tests/headless/campaign';
import { given, open, type Stops, see, wait } from '../steps';

const climbed = (cleared: number) =>
  given((player) => {
    atSection(4, 9)(player);
    markAsSeen(player);
    Object.assign(player.tower, { cleared: [cleared, 11, 11, 11], energy: 3 });
  });
const inTower = (cleared: number) => [
  climbed(cleared),
  'btn_active',
  wait(0.6),
  'ActivityView/tower',
  see('TowerView/challenge'),
  wait(1),
];
const tower = inTower(47);
/** Opens the side tower of the current weekday, which depends on how far earlier stops have moved the clock. */
const openSide = (game: Game) => {
  const weekday = new Date(game.site.server.now()).getDay() || 7;
  return game.tap(`TowerView/tower${kingTimes.slice(1).find(({ openTime }) => openTime.includes(weekday))?.id}`);
};
const side = [...tower, openSide, see('TowerView/days'), wait(0.6)];
const ranks = [...tower, 'TowerView/ranking', see('TowerRankView/place1'), wait(1)];
const fight = ['TowerView/challenge', see('FightView/plaque'), wait(2.5)];
const climber = { h: 101, n: 'Sir Lunch', g: 58, p: 802_000, t: [101, 102, 201, 301, 0], s: [4, 4, 3, 3, 0] };
const nobody = { curSel: 3, rank: { list: [], myRank: { rank: -1, h: 101, n: '', p: 0, layer: 1 } } };

export default {
  'activity/ActivityView': [climbed(47), 'btn_active', wait(1.2)],
  'activity/ActivityView-locked': ['btn_active', wait(1.2)],
  'tower/TowerView': tower,
  'tower/TowerView-side': side,
  'tower/TowerHelpView': [...tower, 'TowerView/help'],
  'tower/TowerHelpView-side': [...side, 'TowerView/help'],
  'tower/TowerEnergyView': [...tower, 'TowerView/energy'],
  'tower/TowerJumpView': [...inTower(2), 'TowerView/challenge', see('TowerJumpView/confirm'), wait(0.6)],
  'tower/TowerRankView': ranks,
  'tower/TowerRankView-empty': [open('tower/TowerRankView', nobody), wait(0.6)],
  'tower/TowerRankDetailView': [open('tower/TowerRankDetailView', climber), wait(0.6)],
  'fight/FightViewTower': [...tower, ...fight],
  'fight/FightViewTower-side': [...side, ...fight],
} satisfies Stops;
