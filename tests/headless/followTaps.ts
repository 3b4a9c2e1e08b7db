/** Starts a game that is ready for a tap path, and taps along it. */
import { Http } from '#game/network/Http';
import { ServerMsg } from '#game/network/ServerMsg';
import { grant } from '#server/player/goods';
import { markAsSeen } from '#server/player/presets';
import { secondsToEvent } from '#server/testing/eventDates';
import { atSection } from './campaign';
import { enterMainScene, type Game } from './enterMainScene';
import { ACCOUNT } from './logIn';
import { inReach } from './Monkey';
import { type Account, namesOn } from './tapPaths';

export async function enterForTaps(seed: number, { during, later, ...account }: Account = {}): Promise<Game> {
  const game = await enterMainScene({
    stage: { seed, fps: 10 },
    setUp(player) {
      atSection(1, 7)(player);
      const cards = Object.fromEntries(player.heroes.map(({ uuid }) => [`hero_${uuid}`, 9]));
      grant(player, { ...cards, gold: 90_000, exp: 90_000, diamond: 500 });
      player.level = 29;
    },
    ...account,
  });
  if (during) game.stage.time.jump(secondsToEvent(during[0], game.server.now()) * 1000);
  for (const edit of [during && markAsSeen, during?.[1], later]) {
    if (!edit) continue;
    game.server.edit(ACCOUNT, (player) => edit(player, game.server.now()));
    Http._ins.refetchState();
    // On the plain protocol the state is fetched only after another answer.
    if (!Http._ins.speaksExtensions)
      Http._ins.getReq(ServerMsg.vip_show_vip, '', undefined, undefined, { quiet: true });
    await game.settle();
  }
  return game;
}

export async function followTaps({ stage, player }: Game, taps: Parameters<typeof namesOn>[0], onStep?: () => unknown) {
  for (const name of namesOn(taps, player)) {
    await stage.until(() => inReach(name));
    stage.tap(name);
    await stage.play(0.7);
    await onStep?.();
  }
}
