/** The fields of a request that hold something for each slot of three teams. */
import { PINNACLE } from '#config/pinnacle';
import type { Call } from '../../core/Feature';
import type { Form } from '../../core/Form';
import { refuse } from '../../core/Refusal';
import { requireOwnPets } from '../../player/teamPets';
import { requireOwnTroops, TROOP_SLOTS } from '../../player/troops';
import type { TeamChoice } from './state';

export function slotsByTeam(form: Form, field: string): number[][] {
  const slots = form.ints(field);
  if (slots.length !== PINNACLE.teams * TROOP_SLOTS) refuse(`The request's field "${field}" must hold three teams.`);
  return Array.from({ length: PINNACLE.teams }, (_, team) => slots.slice(team * TROOP_SLOTS, (team + 1) * TROOP_SLOTS));
}

/** Refuses a hero or a pet that stands in two teams, and a team without a hero. */
export function chosenTeams(call: Call, field: string): TeamChoice {
  const troops = slotsByTeam(call.form, field);
  requireOwnTroops(call.player, ...troops);
  return { troops, pets: requireOwnPets(call, PINNACLE.teams) };
}
