/** How the cave takes part in what all features share, such as new days and records. */
import { QUEUE_UNLOCKS } from '#config/cave';
import { upTo } from '#config/numbers';
import { HOUR_MS } from '../../core/calendar';
import { diceOf } from '../../core/dice';
import type { Keeper } from '../../core/Keeper';
import { unpaidStart } from '../../player/fights';
import { TROOP_SLOTS } from '../../player/troops';
import { isUnlocked } from '../../player/unlocks';
import { noteVisit, settleRaids, startDig } from './digging';
import { scout } from './scouting';
import { caveDot } from './shown';
import { caveTypeOf, isKnownType } from './state';

/** Mining hours by quality, for old saves that do not contain them. */
const FORMER_HOURS = [12, 14, 18];

export const keeper: Keeper = {
  opens: ['cave', 'lastCaveQueue'],

  start: () => ({
    cave: {
      layout: 0,
      places: [],
      lastId: 0,
      searchesToday: 0,
      digs: [],
      log: [],
      hasNews: false,
      raidDay: 0,
      start: unpaidStart(),
    },
  }),

  mend({ cave }) {
    cave.places = cave.places.filter(isKnownType);
    cave.digs = cave.digs.filter(isKnownType);
    for (const dig of cave.digs) dig.minutes ??= 60 * FORMER_HOURS[caveTypeOf(dig).caveQuality - 1];
    cave.log = cave.log.filter(isKnownType);
    if (cave.loot && !isKnownType(cave.loot)) delete cave.loot;
    cave.unreported = cave.unreported?.filter(({ loot }) => isKnownType(loot));
  },

  /** Gives a preset a map, and an hour of mining by the heroes outside the main troop. One queue stays free. */
  seed(player, _d, { now, world }) {
    if (!isUnlocked(player, 'cave')) return;
    scout({ player, now, world, random: diceOf('cave', player.uid) });
    const bench = player.heroes.map(({ uuid }) => uuid).filter((uuid) => !player.troop.includes(uuid));
    const queues = QUEUE_UNLOCKS.filter((name) => isUnlocked(player, name)).length;
    for (const queue of upTo(queues - 1)) {
      const isMined = (id: number) => player.cave.digs.some((dig) => dig.id === id);
      const place = player.cave.places.find(({ id, holder }) => !holder && !isMined(id));
      const troop = bench.splice(0, TROOP_SLOTS);
      if (!place || troop.length < TROOP_SLOTS) return;
      startDig({ player, world, now: now - HOUR_MS }, place, { queue, troop, pet: 0 });
    }
  },

  atLogin: (player, now) => ({ caveDot: caveDot(player, now) }),
  newDay: ({ cave }) => Object.assign(cave, { searchesToday: 0 }),
  catchUp: (player, now, { random }) => settleRaids(player, now, random),
  receive: { caveVisit: (player, { digId, ...visit }) => noteVisit(player, digId, visit) },
};
