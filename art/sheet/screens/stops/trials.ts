import { markAsSeen } from '#server/player/presets';
import { atSection } from '#tests/headless/campaign';
import { atLevel, given, type Step, type Stops, see, wait } from '../steps';

const hub: Step[] = [
  given((player) => {
    atSection(3, 3)(player);
    markAsSeen(player);
    player.trials = { won: { 1: 2, 2: 4, 3: 1 }, used: { 2: 1 } };
    player.goods.key1 = 4;
  }),
  'MenuNode/btn_active',
  'ActivityView/trials',
  see('ResBattleView/trial1'),
  wait(0.5),
];
const gold = [...hub, 'trial1', see('ResBarrierView/challenge'), wait(0.5)];

export default {
  'resBattle/ResBattleView': hub,
  'resBattle/ResHelpView': [...hub, 'ResBattleView/help'],
  'resBattle/ResBuyView': [...hub, 'ResBattleView/key1'],
  'resBattle/ResBarrierView': gold,
  'resBattle/ResBarrierView-sweep': [...gold, 'ResBarrierView/left'],
  'resBattle/ResBarrierView-preview': [...gold, 'preview', see('ResBarrierView/enemies'), wait(0.5)],
  'resBattle/ResBarrierView-locked': [atLevel(30), ...hub, 'trial2', see('ResBarrierView/lock'), wait(0.5)],
  'fight/FightViewTrial': [...gold, 'ResBarrierView/challenge', see('FightView/start'), wait(2.5)],
} satisfies Stops;
