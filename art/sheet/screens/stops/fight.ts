import { fightResult, startFight } from '#tests/browser/steps';
import { atSection } from '#tests/headless/campaign';

import { atLevel, given, open, type Stops, see, TROOP, wait } from '../steps';

const dealt = TROOP.map((heroId, rank) => ({ heroId, attack: 9000 - rank * 1700, reduceHp: rank * 900, recover: 300 }));
const statistics = { headMine: 102, lvMine: 37, resultData: { 1: [dealt], 2: [] } };
const troop = ['BattleView/challenge', 'BarrierView/challenge', see('FightView/start'), wait(2)];
const ownPets = given((player) => {
  player.kennel.board.splice(0, 6, 1, 2, 3, 4, 5, 6);
  player.pet = 0;
});
const petChosen = [ownPets, ...troop, 'petMine/window', 'pet3004'];
const win = [given(atSection(1, 7)), startFight, fightResult, wait(1)];

export default {
  'main/FightView': troop,
  'main/CampAddView': [...troop, 'campAddMine'],
  'main/FightView-fight': [startFight, wait(3)],
  'main/FightView-pets': petChosen,
  'main/FightView-volcano': [...petChosen, 'petPicker/confirm', 'FightView/start', see('petSkillMine'), wait(0.3)],
  'main/FightView-win': win,
  'battleResult/BattleResult1': [...win, 'win/statistics'],
  'battleResult/BattleResult2': [open('BattleResult2', { ...statistics, starNum: 2, team2: [104, 304, 403, 0, 0] })],
  'battleResult/BattleResult3': [open('BattleResult3', { ...statistics, damageMax: 28_000 })],
  'main/FightView-lose': [given(atSection(3, 12)), atLevel(20), startFight, fightResult, wait(1)],
} satisfies Stops;
