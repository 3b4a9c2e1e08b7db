/** What the server pushes reaches the game, unless its login has ended meanwhile. */
import { clock } from '#engine';
import { currentGeneration, isCurrentGeneration } from '#game/data/session';
import { handlePush } from '#game/network/pushes';
import type { Game } from './enterMainScene';

const PUSH_DELAY_MS = 20;

export function deliverPushes({ server, player }: Game) {
  server.pushes.on('push', ({ uid, type, content }) => {
    const generation = currentGeneration();
    const deliver = () => isCurrentGeneration(generation) && handlePush(JSON.stringify({ type, content }));
    if (uid === player.uid) clock.setTimeout(deliver, PUSH_DELAY_MS);
  });
}
