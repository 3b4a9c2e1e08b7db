/** The general helpers under one name. Each is written in the module of its subject, and is best imported from there. */
import { random } from '#engine';
import { formatJson } from '#game/data/formatJson';
import { initPetTroop, initPetTroop2 } from '#game/data/petTroop';
import { interpolate } from '#game/i18n/tables';
import { Decrypt, Encrypt, encodeContent } from '#game/network/encoding';
import { showFakeTips } from '#game/network/notices';
import * as analytics from './utils/analytics';
import * as claimButton from './utils/claimButton';
import { playClickSound } from './utils/clickSound';
import * as copying from './utils/copying';
import * as edition from './utils/edition';
import { replacePrefix } from './utils/goodsKey';
import * as guildEmblem from './utils/guildEmblem';
import * as levelledRows from './utils/levelledRows';
import * as nodes from './utils/nodes';
import * as numberFormat from './utils/numberFormat';
import * as rewardLists from './utils/rewardLists';
import { gotoTaskAim } from './utils/taskJumps';
import * as textWidth from './utils/textWidth';
import * as timeFormat from './utils/timeFormat';
import * as unlocks from './utils/unlocks';
import { compareVersion } from './utils/version';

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

  /** A whole number; both bounds can come. */
  randomNum: random.int,
  isFunc: (value: unknown) => typeof value === 'function',
};
