/** Banners, chests, faces and plates of the guild, and its wheel. */
import { at } from '../interface/draw';
import { picturesMatching } from '../interface/select';
import type { Bundle } from '../pack/bundle';
import { deckEdge, podium, TRIAL, tail, trialPlate } from '../screens/corps/hall';
import { disk, hub, legs, pointer } from '../screens/corps/wheel';

export default {
  pictures: {
    ...picturesMatching(/^corps\//),
    'images/corps/trial': { width: TRIAL.w, height: TRIAL.h, draw: trialPlate },
    'images/corps/deck': { width: 750, height: 40, draw: deckEdge },
    'images/corps/tail-own': { width: 28, height: 30, draw: () => tail('#d9f3a8') },
    'images/corps/tail-other': { width: 28, height: 30, draw: () => tail('#ffffff') },
    'images/corps/podium': { width: 692, height: 132, alone: true, draw: () => at(346, 56, podium()) },
    'images/corps/wheel': { width: 644, height: 644, alone: true, draw: () => at(322, 322, disk()) },
    'images/corps/legs': { width: 480, height: 350, density: 1, alone: true, draw: () => at(240, -110, legs()) },
    'images/corps/hub': { width: 184, height: 184, draw: () => at(92, 92, hub()) },
    'images/corps/pointer': { width: 80, height: 100, draw: () => at(40, 40, pointer()) },
  },
} satisfies Bundle;
