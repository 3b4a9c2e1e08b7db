/** Pictures behind screens that are not a fight: name → drawings from back to front, and what moves on them. */
import { abyss } from './backdrops/abyss';
import { altar } from './backdrops/altar';
import { arena } from './backdrops/arena';
import { beach } from './backdrops/beach';
import { dusk } from './backdrops/dusk';
import { fair } from './backdrops/fair';
import { guild } from './backdrops/guild';
import { heroes } from './backdrops/heroes';
import { hill } from './backdrops/hill';
import { hunt } from './backdrops/hunt';
import { library } from './backdrops/library';
import { login } from './backdrops/login';
import { market } from './backdrops/market';
import { mine } from './backdrops/mine';
import { newyear } from './backdrops/newyear';
import { pinnacle } from './backdrops/pinnacle';
import { post } from './backdrops/post';
import { shop } from './backdrops/shop';
import { stable } from './backdrops/stable';
import { statues } from './backdrops/statues';
import { summit } from './backdrops/summit';
import { tower } from './backdrops/tower';
import { workshop } from './backdrops/workshop';

export const backdrops = {
  login,
  heroes,
  altar,
  shop,
  guild,
  arena,
  workshop,
  abyss,
  mine,
  tower,
  pinnacle,
  summit,
  hunt,
  statues,
  market,
  fair,
  stable,
  hill,
  dusk,
  newyear,
  beach,
  library,
  post,
};
