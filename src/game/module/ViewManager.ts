/** Reward popups, jumps and small effects under one name. Each is best imported from the module of its subject. */
import { showFlyEffectMany, showFlyEffectNode, showFlyEffectParticle } from './effects/flights';
import { hideFontUpItem, initFontUpPool, showFontUpItem } from './effects/fontUp';
import { createFingerAct, NYTaskComplete } from './effects/hints';
import { actTip, labelNumberAction, ProgressAction, shakeEffect } from './effects/motions';
import { createCommonHeroItem, createCommonRewardItem } from './services/cellFactories';
import * as jumps from './services/jumps';
import { showFlyToBag, showMenu, showRewardFly, updateMenuRed } from './services/mainMenu';
import { showPreviewGoods, showReward, showRewardCommon } from './services/rewardPopups';

export const ViewManager = {
  _ins: {
    initFontUpPool,
    showFontUpItem,
    hideFontUpItem,
    showMenu,
    updateMenuRed,
    showRewardFly,
    showFlyToBag,
    showRewardCommon,
    showReward,
    showFlyEffectNode,
    NYTaskComplete,
    ...jumps,
  },
  createCommonRewardItem,
  createCommonHeroItem,
  showPreviewGoods,
  showFlyEffectParticle,
  showFlyEffectMany,
  shakeEffect,
  labelNumberAction,
  ProgressAction,
  actTip,
  createFingerAct,
};
