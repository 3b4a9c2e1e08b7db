/** Every feature that the server answers. A new one is a module beside this file and a line here. */
import type { Feature, OpenFeature } from '../core/Feature';
import { clientData } from './clientData';
import { entry } from './entry';
import { stageFight } from './fight/stageFight';
import { troop } from './fight/troop';
import { logs } from './logs';

export const features: Feature[] = [clientData, troop, stageFight];

export const openFeatures: OpenFeature[] = [entry, logs];
