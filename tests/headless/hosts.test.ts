/** In each app somebody buys in a hurry, on a slow line. He orders nothing twice, and gets whatever he has paid for. */
import { afterEach, expect, test, vi } from 'vitest';
import { director, storage } from '#engine';
import { isReachable } from '#engine/locate';
import { Http } from '#game/network/Http';
import { textsUnder } from '../checks/promises';
import { buttonsUnder, isOnScreen } from './buttons';
import { enterMainScene } from './enterMainScene';
import { LATEST_ANSWER_MS, playOnHost } from './hosts';
import { Monkey } from './Monkey';
import { seedsOr } from './quarters';
import { silenceConsole } from './silenceConsole';
import { walkHome } from './walkHome';

const ONE_FOR_EACH_APP = '25-35';
const SHOPS = ['btnMarket', 'vipNode', 'btnMarket fundsPage'];
const TAPS_A_SHOP = 7;
const IS_MONEY = /[$￥]/;

afterEach(() => vi.restoreAllMocks());

test.each(seedsOr(ONE_FOR_EACH_APP))(
  'player %i gets all that he has paid for in an app, and pays once',
  async (seed) => {
    silenceConsole(['debug', 'warn']);
    // An app asks for its latest version.
    vi.spyOn(globalThis, 'fetch').mockImplementation(async () => new Response('{"version":"3.0.6"}'));
    const game = await enterMainScene({
      preset: 'day8',
      stage: { seed, fps: 5 },
      prepare: ({ stage }) => playOnHost(seed, stage),
    });
    const { stage, line } = game;
    const monkey = new Monkey(stage, seed);
    for (const shop of SHOPS) {
      line.goBad(0.5, [{ delay: 1500 }, 'cutAnswer', { forGood: 'cutRequest' }], seed);
      await monkey.follow(shop.split(' '));
      for (let taps = 0; taps < TAPS_A_SHOP; taps++) {
        const offers = buttonsUnder(director.scene).filter(
          (button) =>
            textsUnder(button).some((text) => IS_MONEY.test(text)) && isOnScreen(button) && isReachable(button),
        );
        if (offers.length > 0) stage.tap(offers[Math.floor(monkey.random() * offers.length)]);
        else monkey.tapAnything();
        await stage.play(monkey.random() * 2);
      }
      await walkHome(game, monkey);
    }

    stage.time.advance(LATEST_ANSWER_MS);
    await game.settle();
    Http._ins.reLogin();
    await walkHome(game, monkey);
    await stage.play(5);
    const owed = game.player.orders.filter(({ payment, isDelivered }) => payment && !isDelivered);
    expect([owed, storage.get('standIn.unfinishedPurchases') ?? '[]']).toEqual([[], '[]']);
  },
);
