/** Every feature that the server answers. A new one is a module beside this file and a line here. */
import type { Feature, OpenFeature } from '../core/Feature';
import { backpack } from './backpack';
import { campaign } from './campaign';
import { clientData } from './clientData';
import { entry } from './entry';
import { stageFight } from './fight/stageFight';
import { troop } from './fight/troop';
import { collection } from './heroes/collection';
import { stars } from './heroes/stars';
import { teamLevel } from './heroes/teamLevel';
import { idle } from './idle';
import { logs } from './logs';

export const features: Feature[] = [
  clientData,
  idle,
  backpack,
  campaign,
  troop,
  stageFight,
  teamLevel,
  stars,
  collection,
];

export const openFeatures: OpenFeature[] = [entry, logs];
