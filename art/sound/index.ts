// Every sound of the game by its name: { use, level, loop, quality, make } where make() returns its channels.

import { master } from './kit/desk'
import { perform } from './kit/song'
import events from './effects/events'
import fight from './effects/fight'
import buttons from './effects/interface'
import octopus from './effects/octopus'
import summon from './effects/summon'
import workshop from './effects/workshop'
import beijing from './music/beijing'
import battle_start from './music/battle_start'
import battle_start2 from './music/battle_start2'
import dEggs_bgm from './music/dEggs_bgm'
import ny_boss_bgm from './music/ny_boss_bgm'
import tjp_bgm from './music/tjp_bgm'

const song = (use, score, quality = 6) => ({ use, loop: true, quality, make: () => perform(score) })

const effect = ({ use, level, loop = false, make }) => ({ use, loop, quality: 4, make: () => master([make()], { level, loop }) })

export const sounds = {
  beijing: song('home screen and map', beijing, 7),
  battle_start: song('fights', battle_start),
  battle_start2: song('hard fights', battle_start2),
  tjp_bgm: song('workshop', tjp_bgm),
  dEggs_bgm: song('treasure digging', dEggs_bgm),
  ny_boss_bgm: song('festive boss', ny_boss_bgm),
  ...Object.fromEntries(Object.entries({ ...buttons, ...summon, ...fight, ...workshop, ...octopus, ...events }).map(([name, recipe]) => [name, effect(recipe)]))
}
