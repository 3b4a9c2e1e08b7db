/** Reward popups, jumps and small effects under one name. Each is best imported from the module of its subject. */
import { showFlyEffectMany, showFlyEffectNode, showFlyEffectParticle } from '#game/module/effects/flights';
import { hideFontUpItem, initFontUpPool, showFontUpItem } from '#game/module/effects/fontUp';
import { createFingerAct, NYTaskComplete } from '#game/module/effects/hints';
import { actTip, labelNumberAction, ProgressAction, shakeEffect } from '#game/module/effects/motions';
import { createCommonHeroItem, createCommonRewardItem } from '#game/module/services/cellFactories';
import { showFlyToBag, showMenu, showRewardFly, updateMenuRed } from '#game/module/services/mainMenu';
import { showPreviewGoods, showReward, showRewardCommon } from '#game/module/services/rewardPopups';
import * as jumps from './jumps';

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
