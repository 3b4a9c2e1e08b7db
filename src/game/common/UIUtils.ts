/** Asset paths and the order of goods under one name. Each is best imported from the module of its subject. */
import { actTip } from '#game/module/effects/motions';
import * as assetPaths from './utils/assetPaths';
import { getFragmentInfo } from './utils/goodsKey';
import { sortArtifact, sortRwd } from './utils/goodsOrder';
import * as goodsPictures from './utils/goodsPictures';
import { destroySomeNodes, generateSomeNodes } from './utils/nodes';
import { getStringByList } from './utils/numberFormat';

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
