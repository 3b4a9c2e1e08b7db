/** Everything that fills, changes and searches the store, under one name. Best imported from its own module. */
import { loadTables } from './configuration';
import { formatJson } from './formatJson';
import { loginServer } from './login';
import * as artifacts from './lookups/artifacts';
import * as campaign from './lookups/campaign';
import * as corps from './lookups/corps';
import * as events from './lookups/events';
import * as goods from './lookups/goods';
import * as heroes from './lookups/heroes';
import * as modes from './lookups/modes';
import * as newYear from './lookups/newYear';
import * as pets from './lookups/pets';
import * as purchases from './lookups/purchases';
import * as skills from './lookups/skills';
import * as smithy from './lookups/smithy';
import * as merge from './merge';

export const DataProxy = {
  loginServer,
  loadTables,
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
};
