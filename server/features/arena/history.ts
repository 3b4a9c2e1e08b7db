/** The last fights of each account, attacks and defences alike. They are shared, since an attacker writes to both. */
import type { ArenaFight, ArenaFightSide, CountById } from '#game/data/records';
import { powerWithPet } from '../../player/troops';
import { guildNameOf, slotFields, troopFields } from '../../world/cards';
import { rivalOf } from '../../world/rivals';
import type { World } from '../../world/World';
import type { Duellists } from './ladder';
import type { Contestant } from './opponents';

declare module '../../world/World' {
  interface Documents {
    /** An account's fights by uid, the newest first. */
    arenaHistory: { fights: (Omit<ArenaFight, 'c'> & { at: number })[] };
  }
}

const KEPT = 20;

export interface Party extends Contestant {
  change: number;
  /** 1 for each hero who stood at the end. */
  standing: CountById;
}

export function noteFight(world: World, parties: Duellists<Party>, { isWon, at }: { isWon: boolean; at: number }) {
  const [attacker, defender] = [sideOf(world, parties.attacker), sideOf(world, parties.defender)];
  const views = [
    { at, w: isWon, d: false, m: attacker, o: defender },
    { at, w: !isWon, d: true, m: defender, o: attacker },
  ];
  for (const fight of views.filter(({ m }) => !rivalOf(Number(m.u)))) {
    const fights = [fight, ...(world.get('arenaHistory', fight.m.u)?.fights ?? [])];
    world.put('arenaHistory', fight.m.u, { fights: fights.sort((a, b) => b.at - a.at).slice(0, KEPT) });
  }
}

export function historyOf(world: World, uid: number, now: number): ArenaFight[] {
  const { fights = [] } = world.get('arenaHistory', uid) ?? {};
  return fights.map(({ at, ...fight }) => ({ ...fight, c: Math.max(0, Math.floor((now - at) / 1000)) }));
}

function sideOf(world: World, { uid, name, headImg, side, score, change, standing }: Party): ArenaFightSide {
  const { troop } = troopFields(side.heroes);
  const { t, s, e } = slotFields(troop);
  return {
    u: uid,
    h: headImg,
    n: name,
    tg: side.teamLevel,
    p: powerWithPet(side),
    crops: guildNameOf(world, uid),
    t,
    st: s,
    es: e,
    ps: score,
    s: change,
    td: Object.fromEntries(troop.map(({ uuid }) => [uuid, Number(Boolean(standing[uuid]))])),
  };
}
