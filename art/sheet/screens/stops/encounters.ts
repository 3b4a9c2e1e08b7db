/** The visitors of the home screen, and their fights. */
import { withVisitors } from '#server/testing/visitors';
import type { Game } from '#tests/browser/harness/index';
import { given, type Stops, see, wait } from '../steps';

const won = (page: string) => (game: Game) => game.fastForward(() => game.see(page));

const home = given(withVisitors);
const bat = [home, 'batNode', see('BatFightView')];
const cage = [home, 'petBarrierNode', see('FightView/start'), wait(2)];

export default {
  'main/BattleView-visitors': [home, see('batNode')],
  'batFight/BatFightView': [...bat, wait(4)],
  'batFight/BatFightView-win': [...bat, won('win'), wait(1)],
  'fight/FightViewDelivery': cage,
  'fight/FightViewDelivery-win': [...cage, 'FightView/start', won('winNodePet'), wait(1.5)],
} satisfies Stops;
