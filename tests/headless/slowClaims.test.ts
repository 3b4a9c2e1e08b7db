import { expect, test } from 'vitest';
import { petsExchanges } from '#config/petBoard';
import { ViewType } from '#game/module/ViewType';
import { Http } from '#game/network/Http';
import { ServerMsg } from '#game/network/ServerMsg';
import type { Player } from '#server/player/Player';
import { logIn } from './logIn';

const {
  pets_sys_hatch_exchange: hatch,
  pets_sys_open_box: openBox,
  smithy_order_reward: deliver,
  arena_ticket: tickets,
  player_tga_log: videoLog,
} = ServerMsg;

function withClaims({ goods, kennel, smithy, day }: Player) {
  for (const { purchaseType } of petsExchanges) goods[purchaseType] = 900;
  kennel.score = 900;
  Object.assign(smithy, { day, orders: [2, 23, 17].map((uuid) => ({ uuid, count: 2, got: 0 })) });
}

test.each([
  [ViewType.PetExchangeView, 'offer1 offer2 claim offer1', [hatch, hatch, openBox]],
  [ViewType.BlacksmithOrderView, 'order1/claim order2/claim order1/claim', [deliver, deliver]],
  [ViewType.ArenaTicketView, 'redeem watch redeem', [tickets, videoLog, tickets]],
] as const)(
  'on a slow line %s grants everything that is tapped, and nothing twice: %s',
  async (screen, taps, granted) => {
    const { stage, server, line, settle } = await logIn({ preset: 'day30' });
    server.edit('tester', withClaims);
    Http._ins.refetchState();
    await settle();
    await stage.open(screen);
    const before = line.sent.length;
    line.goBad(1, [{ delay: 4000 }]);
    for (const name of taps.split(' ')) {
      stage.tap(name);
      await stage.play(0.6);
    }
    await settle();
    expect(line.sent.slice(before).map(({ path }) => path)).toEqual(granted);
    expect([line.refused, stage.toasts]).toEqual([[], []]);
  },
);
