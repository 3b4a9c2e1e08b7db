/** The button of the festival on the home screen. It leads to whichever of the two festivals runs. */
import { Label, Sprite } from '#engine';
import { isSnowFestival, openFestival } from '#game/common/festival/openFestival';
import { type HomeEntry, LeftEntry } from '#game/common/homeEntry';
import { isFuncUnlock } from '#game/common/utils/unlocks';
import { breakCaption, iconPath } from '#game/common/widgets';
import { Data } from '#game/data/Data';
import { i18n } from '#game/i18n/i18n';
import { write } from '#game/i18n/i18nUtil';

const FESTIVAL_UNLOCK = 15;
const DOTS = ['signDot', 'fightDot', 'saleDot', 'bpDot', 'taskDot', 'beastDot'] as const;

export default {
  name: 'btnSnow',
  place: { area: 'left', id: LeftEntry.Spring },
  icon: 'island',
  caption: { text: 'CJ_HD37' },
  isShown: () => isFuncUnlock(FESTIVAL_UNLOCK) && Data.DEggData.on,
  hasDot: () => DOTS.some((dot) => Data.DEggData[dot]),
  open: (request) => openFestival(request),
  onRedraw(node) {
    const [icon, caption] = [
      node.find('plate')?.children[0].getComponent(Sprite),
      node.find('caption')?.getComponent(Label),
    ];
    if (icon) icon.path = iconPath(isSnowFestival() ? 'mitten' : 'island');
    const festival = isSnowFestival() ? 'christma_17' : 'CJ_HD37';
    if (caption) write(caption, () => breakCaption(i18n.t(festival)));
  },
} satisfies HomeEntry;
