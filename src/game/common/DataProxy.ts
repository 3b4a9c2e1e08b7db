/** All that fills, changes and searches the store, under one name. Each function is best imported from its module. */
import { loadTables } from '#game/data/configuration';
import { formatJson } from '#game/data/formatJson';
import { isGuide } from '#game/data/guideProgress';
import * as artifacts from '#game/data/lookups/artifacts';
import * as campaign from '#game/data/lookups/campaign';
import * as corps from '#game/data/lookups/corps';
import * as events from '#game/data/lookups/events';
import * as goods from '#game/data/lookups/goods';
import * as heroes from '#game/data/lookups/heroes';
import * as modes from '#game/data/lookups/modes';
import * as newYear from '#game/data/lookups/newYear';
import * as pets from '#game/data/lookups/pets';
import * as purchases from '#game/data/lookups/purchases';
import * as skills from '#game/data/lookups/skills';
import * as smithy from '#game/data/lookups/smithy';
import * as merge from '#game/data/merge';
import { loginServer } from '#game/network/login';
import * as boardCell from './utils/boardCell';
import * as prices from './utils/prices';
import * as worded from './utils/wordedLookups';

export const DataProxy = {
  loginServer,
  loadTables,
  isGuide,
  formatJson,
  ...merge,
  ...artifacts,
  ...campaign,
  ...corps,
  ...events,
  ...goods,
  ...heroes,
  ...modes,
  ...newYear,
  ...pets,
  ...purchases,
  ...skills,
  ...smithy,
  ...boardCell,
  ...prices,
  ...worded,
};
