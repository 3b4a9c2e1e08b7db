/** Every sound effect by its name. */
import events from './effects/events';
import fight from './effects/fight';
import buttons from './effects/interface';
import octopus from './effects/octopus';
import summon from './effects/summon';
import workshop from './effects/workshop';
import { effect } from './sound';

const recipes = { ...buttons, ...summon, ...fight, ...workshop, ...octopus, ...events };

export const effects = Object.fromEntries(Object.entries(recipes).map(([name, recipe]) => [name, effect(recipe)]));
