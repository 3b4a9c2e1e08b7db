/** The cave's part in what all features share. */
import { HOUR_MS } from '../../core/calendar';
import { diceOf } from '../../core/dice';
import type { Keeper } from '../../core/Keeper';
import { notPaid } from '../../player/fights';
import { TROOP_SLOTS } from '../../player/troops';
import { isUnlocked } from '../../player/unlocks';
import { noteVisit, settleRaids, startDig } from './digging';
import { scout } from './scouting';
import { caveDot } from './shown';
import { isKnownType } from './state';

export const keeper: Keeper = {
  opens: ['cave', 'lastCaveQueue'],

  start: () => ({
    cave: {
      ...{ layout: 0, places: [], lastId: 0, searchesToday: 0, digs: [], log: [], hasNews: false, raidDay: 0 },
      start: notPaid(),
    },
  }),

  mend({ cave }) {
    cave.places = cave.places.filter(isKnownType);
    cave.digs = cave.digs.filter(isKnownType);
    cave.log = cave.log.filter(isKnownType);
    if (cave.loot && !isKnownType(cave.loot)) delete cave.loot;
    cave.unreported = cave.unreported?.filter(({ loot }) => isKnownType(loot));
  },

  /** A map, and the bench at work in one of its caves for an hour. */
  seed(player, _d, { now, world }) {
    if (!isUnlocked(player, 'cave')) return;
    scout({ player, now, world, random: diceOf('cave', player.uid) });
    const place = player.cave.places.find(({ holder }) => !holder);
    const bench = player.heroes.map(({ uuid }) => uuid).filter((uuid) => !player.troop.includes(uuid));
    if (!place || bench.length < TROOP_SLOTS) return;
    startDig({ player, world, now: now - HOUR_MS }, place, { queue: 1, troop: bench.slice(0, TROOP_SLOTS), pet: 0 });
  },

  atLogin: (player, now) => ({ caveDot: caveDot(player, now) }),
  newDay: ({ cave }) => Object.assign(cave, { searchesToday: 0 }),
  catchUp: (player, now, { random }) => settleRaids(player, now, random),
  receive: { caveVisit: (player, { digId, ...visit }) => noteVisit(player, digId, visit) },
};
