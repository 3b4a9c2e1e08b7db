/** Invitations and the daily share. The list of friends stays empty, because the host draws it. */
import { markAsSeen } from '#server/player/presets';
import { atSection } from '#tests/headless/campaign';
import { given, open, type Step, type Stops, see, wait } from '../steps';

const ladder = (shares: number): Step[] => [
  given((player) => {
    atSection(4, 2)(player);
    markAsSeen(player);
    Object.assign(player.invitations, { guests: [1001, 1002, 1003], claimed: [1], today: { shares, gotInfo: 1 } });
  }),
  open('invite/InviteShareView', {}),
  wait(0.5),
];
const daily = (shares: number) => [...ladder(shares), 'shareTab', see('ShareNode/task'), wait(0.5)];

export default {
  'invite/InviteShareView': ladder(0),
  'invite/InviteShareView-share': daily(1),
  'invite/InviteShareView-ready': daily(3),
  'invite/InviteRecordView': [...ladder(0), 'InviteNode/record'],
} satisfies Stops;
