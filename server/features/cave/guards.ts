/** The guards of a cave: several teams in a row. Heroes and pets that have beaten one team cannot fight the next. */
import { CAVE_GRADES, CAVE_GUARDS, GUARDS_BY_STAGE } from '#config/cave';
import { enemiesWith } from '#config/enemies';
import { par, parLevel } from '#config/par';
import type { MineEnemy, Side, Troop } from '#game/data/records';
import { MineStatus } from '#game/rules/cave';
import { sideOf } from '#game/rules/enemySide';
import { diceOf, shuffled } from '../../core/dice';
import type { Call } from '../../core/Feature';
import { refuse } from '../../core/Refusal';
import { endFight } from '../../player/fights';
import type { Player } from '../../player/Player';
import { TROOP_SLOTS } from '../../player/troops';
import { freeQueue } from './digging';
import { CAVE_CHANGED, NO_FREE_QUEUE, NOT_FREE } from './refusals';
import { type Assault, caveTypeOf, type Place } from './state';

function guardsOf({ uid }: Player, place: Place): Side[] {
  const { guards, teams } = CAVE_GRADES[caveTypeOf(place).caveQuality - 1];
  const power = guards * par(place.d);
  return GUARDS_BY_STAGE.slice(0, teams).map((share, stage) => {
    const units = shuffled(diceOf('guards', uid, place.id, stage), CAVE_GUARDS).slice(0, TROOP_SLOTS);
    return sideOf(enemiesWith(units, share * power, place.d), parLevel(place.d));
  });
}

/** Looking at the guards begins the assault anew, with their first team. */
export function beginAssault(player: Player, place: Place): MineEnemy {
  const { cave } = player;
  if (cave.assault?.pet !== undefined) cave.leftAssault = cave.assault;
  cave.assault = { id: place.id, won: [] };
  const enemyTeam = guardsOf(player, place);
  const enemyPlayer = { name: '', headImg: enemyTeam[0].troop[0], statueAdd: {} };
  return { status: MineStatus.Guarded, enemyTeam, enemyPlayer };
}

/** Whether the board has a copy of the pet besides those that are `used`. */
export function hasSparePet({ kennel }: Player, pet: number, used: number[]): boolean {
  const copies = (pets: number[]) => pets.filter((one) => one === pet).length;
  return pet === 0 || copies(kennel.board) > copies(used);
}

export function startStage(player: Player, place: Place, troop: Troop, pet: number) {
  const { assault } = player.cave;
  if (assault?.id !== place.id) refuse(CAVE_CHANGED);
  if (!freeQueue(player)) refuse(NO_FREE_QUEUE);
  const isTired = assault.won.some(({ heroes }) => heroes.some((hero) => troop.includes(hero)));
  const usedPets = assault.won.map((team) => team.pet);
  if (isTired || !hasSparePet(player, pet, usedPets)) refuse(NOT_FREE);
  assault.pet = pet;
}

/** Gives the answer's `flag`. A win that is reported again is confirmed, and changes nothing. */
export function endStage(call: Call<'check' | 'idx' | 'win'>, place: Place): number {
  const { player, form } = call;
  const { cave } = player;
  const guards = guardsOf(player, place);
  const stage = form.int('idx', 0, guards.length - 1);
  if (place.isCleared) return 0;
  const isFoughtIn = (one?: Assault) => one?.id === place.id && one.pet !== undefined && stage === one.won.length;
  const assault = [cave.assault, cave.leftAssault].find(isFoughtIn) ?? cave.assault;
  if (assault?.id !== place.id || stage > assault.won.length) refuse(CAVE_CHANGED);
  if (stage < assault.won.length) return 0;
  const { pet } = assault;
  delete assault.pet;
  const tired = assault.won.flatMap(({ heroes }) => heroes);
  const among = player.fights.filter(({ heroes }) => !heroes.some((hero) => tired.includes(hero)));
  // A start always notes the pet, 0 for none: without it no fight has begun at this cave.
  if (pet === undefined || among.length === 0) return Number(form.flag('win'));
  const { isWon, flag, fight } = endFight(call, { enemies: guards[stage].heroes }, { among });
  if (isWon && fight) assault.won.push({ heroes: fight.heroes, pet });
  if (assault.won.length === guards.length) {
    place.isCleared = true;
    for (const key of ['assault', 'leftAssault'] as const) if (cave[key]?.id === place.id) delete cave[key];
  }
  return flag;
}
