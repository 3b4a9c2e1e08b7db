/** The quest book, a new player's goals and the sign-in. */
import { addDeed } from '#server/player/deeds';
import { markAsSeen } from '#server/player/presets';
import { atSection } from '#tests/headless/campaign';
import { given, type Stops, see, wait } from '../steps';

const busyDay = given((player) => {
  for (const deed of ['idleClaim', 'quickPatrol', 'fight'] as const) addDeed(player, deed, 5);
  addDeed(player, 'summon', 2);
  player.quests.day = { quests: [1, 2, 3, 18], boxes: 1 };
});
const book = [busyDay, 'btnTask', see('TaskView/description'), wait(0.8)];
const withPass = given((player) => {
  atSection(2, 11)(player);
  markAsSeen(player);
});
const points = given((player) => addDeed(player, 'statuePoints', 100));
const goalsAt = (section: number) =>
  given((player) => {
    atSection(1, section)(player);
    player.claimedGoals = [103, 104];
  });
const signed = (taken: number, hasToday: boolean) =>
  given((player) => Object.assign(player.signIn, { taken, hasToday }));

export default {
  'task/TaskView': book,
  'task/TaskView-box': [...book, 'box4'],
  'task/TaskView-pass': [withPass, ...book, see('bpNode')],
  'task/TaskView-weekly': [...book, 'weekly', see('TaskView/description')],
  'task/TaskView-achievements': [...book, 'achievements'],
  'task/TaskView-statue': [...book, 'statueTab'],
  'task/TaskView-statueReady': [points, ...book, 'statueTab'],
  'task/StatueLvUpView': [points, points, ...book, 'statueTab', 'TaskView/levelUp', see('StatueLvUpView/tapToClose')],
  'task/StatueView': [goalsAt(6), 'BattleView/goal', see('StatueView/preview'), wait(0.4)],
  'task/StatueView-ready': [goalsAt(9), 'BattleView/goal', see('StatueView/preview'), wait(0.4)],
  'sign/SignView': [signed(1, false), 'signBtn'],
  'sign/SignView-signed': [signed(3, true), 'signBtn'],
} satisfies Stops;
