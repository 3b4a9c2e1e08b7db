/** The main troop: saved whenever a fight starts with it. */
import type { Feature } from '../../core/Feature';
import { refuse } from '../../core/Refusal';
import { heroRecords } from '../../player/heroes';
import type { Player } from '../../player/Player';

const SLOTS = 5;

const NO_SUCH_TROOP = {
  en: 'This troop cannot be deployed.',
  zh: '无法使用该阵容',
  tw: '無法使用該陣容',
  id: 'Pasukan ini tidak bisa diturunkan.',
};

export const troop: Feature = {
  /** `attr` and `power` are the client's word, and the server knows both better. */
  fight_update({ player, form, now }) {
    const slots = form.ints('troop');
    const heroes = slots.filter(Boolean);
    const owned = player.heroes.filter(({ uuid }) => heroes.includes(uuid));
    if (slots.length !== SLOTS || heroes.length === 0 || owned.length !== heroes.length) refuse(NO_SUCH_TROOP);
    player.troop = slots;
    player.fightSince = now;
  },
};

export function troopPower(player: Player): number {
  return heroRecords(player).reduce((sum, hero) => (player.troop.includes(hero.uuid) ? sum + hero.power : sum), 0);
}
