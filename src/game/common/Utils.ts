/** The general helpers under one name. Each is best imported from the module of its subject. */
import { random } from '#engine';
import * as copying from '#game/base/copying';
import { compareVersion } from '#game/base/version';
import { formatJson } from '#game/data/formatJson';
import { replacePrefix } from '#game/data/goodsKey';
import { initPetTroop, initPetTroop2 } from '#game/data/petTroop';
import * as numberFormat from '#game/i18n/numberFormat';
import * as timeFormat from '#game/i18n/timeFormat';
import { interpolate } from '#game/i18n/wording';
import { playClickSound } from '#game/module/clickSound';
import * as analytics from '#game/network/analytics';
import { Decrypt, Encrypt, encodeContent } from '#game/network/encoding';
import { showFakeTips } from '#game/network/notices';
import * as levelledRows from '#game/rules/levelledRows';
import * as claimButton from './utils/claimButton';
import * as edition from './utils/edition';
import * as guildEmblem from './utils/guildEmblem';
import * as nodes from './utils/nodes';
import * as rewardLists from './utils/rewardLists';
import { gotoTaskAim } from './utils/taskJumps';
import * as textWidth from './utils/textWidth';
import * as unlocks from './utils/unlocks';

export { BtnGotType } from './utils/claimButton';

export const Utils = {
  ...analytics,
  ...claimButton,
  ...copying,
  ...edition,
  ...guildEmblem,
  ...levelledRows,
  ...nodes,
  ...numberFormat,
  ...rewardLists,
  ...textWidth,
  ...timeFormat,
  ...unlocks,
  compareVersion,
  Decrypt,
  Encrypt,
  encodeContent,
  formatJson,
  gotoTaskAim,
  initPetTroop,
  initPetTroop2,
  interpolate,
  playClickSound,
  replacePrefix,
  showFakeTips,

  /** A whole number between two others, both included. */
  randomNum: random.int,
  isFunc: (value: unknown) => typeof value === 'function',
};
