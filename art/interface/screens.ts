/** Every target picture by its file name. */
import * as battle from './screens/battle';
import * as dialogs from './screens/dialogs';
import * as entry from './screens/entry';
import * as heroes from './screens/heroes';
import * as home from './screens/home';
import * as places from './screens/places';

export const screens = {
  home: home.home,
  fight: battle.fight,
  roster: heroes.roster,
  login: entry.login,
  'login-start': entry.loginStart,
  stage: battle.stage,
  'fight-troop': battle.troop,
  win: battle.win,
  lose: battle.lose,
  reward: dialogs.reward,
  hero: heroes.hero,
  levelup: heroes.levelup,
  patrol: dialogs.patrol,
  'patrol-quick': dialogs.quickPatrol,
  skill: heroes.skill,
  starup: heroes.starup,
  'starup-end': heroes.starupEnd,
  stats: battle.stats,
  preview: heroes.preview,
  clouds: home.uncovered,
  unlock: home.unlocked,
  tip: dialogs.tip,
  'tip-locked': dialogs.locked,
  toast: home.toasts,
  summon: places.summon,
  shop: places.shop,
  modes: places.modes,
  ranking: places.ranking,
  pets: places.petBoard,
  guild: places.guild,
  event: places.event,
};
