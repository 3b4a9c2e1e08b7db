/** Asset paths and the order of goods under one name. Each is best imported from the module of its subject. */

import { getFragmentInfo } from '#game/data/goodsKey';
import { getStringByList } from '#game/i18n/numberFormat';
import { actTip } from '#game/module/effects/motions';
import * as assetPaths from './utils/assetPaths';
import { sortArtifact, sortRwd } from './utils/goodsOrder';
import * as goodsPictures from './utils/goodsPictures';
import { destroySomeNodes, generateSomeNodes } from './utils/nodes';

export const UIUtils = {
  ...assetPaths,
  ...goodsPictures,
  actTip,
  destroySomeNodes,
  generateAllNodes: generateSomeNodes,
  generateSomeNodes,
  getFragmentInfo,
  getStringByList,
  sortArtifact,
  sortRwd,
};
