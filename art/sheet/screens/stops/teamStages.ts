/** The fights of the hard and the nightmare track. */
import { Track } from '#game/data/tables';
import { markAsSeen } from '#server/player/presets';
import { fightResult } from '#tests/browser/steps';
import { atTeamStage } from '#tests/headless/campaign';
import { given, HEROES, type Step, type Stops, see, TROOP, wait } from '../steps';

const stage = (track: Track, level: number): Step[] => [
  given((player) => {
    atTeamStage(track, 3, 15)(player);
    markAsSeen(player);
    player.level = level;
    player.barrier.hardTroop = { 1: TROOP, 2: [...HEROES.filter((id) => !TROOP.includes(id)), 0] };
  }),
  'BattleView/challenge',
  'BarrierView/challenge',
  see('FightView/start'),
  wait(2.5),
];
const hard = stage(Track.Hard, 160);

export default {
  'fight/FightViewHard': [...hard, 'step1', wait(1.5)],
  'fight/FightViewHard-nightmare': stage(Track.Nightmare, 160),
  'fight/FightViewHard-fight': [...hard, 'FightView/start', wait(4)],
  'fight/FightViewHard-halfway': [...hard, 'FightView/start', fightResult, wait(1)],
  'elite/EliteTroopLessView': [...hard, 'step1', wait(1), 'FightView/start', see('EliteTroopLessView')],
} satisfies Stops;
