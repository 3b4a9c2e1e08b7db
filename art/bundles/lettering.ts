/**
 * Words that are pictures in simplified Chinese, and ordinary text in the other languages. Each is named after its
 * text key, and only loads when it is shown.
 */
import activity from '#game/i18n/texts/activity';
import common from '#game/i18n/texts/common';
import corps from '#game/i18n/texts/corps';
import cycle from '#game/i18n/texts/cycle';
import elite from '#game/i18n/texts/elite';
import hero from '#game/i18n/texts/hero';
import holiday from '#game/i18n/texts/holiday';
import market from '#game/i18n/texts/market';
import privilege from '#game/i18n/texts/privilege';
import sign from '#game/i18n/texts/sign';
import summon from '#game/i18n/texts/summon';
import tower from '#game/i18n/texts/tower';
import vip from '#game/i18n/texts/vip';
import { lettering, type Tones } from '../interface/lettering';
import type { Bundle, Picture } from '../pack/bundle';

const GOLD: Tones = ['#fff6bd', '#ffd53f', '#ff9f22'];
const CREAM: Tones = ['#ffffff', '#fff7e2', '#ffd68a'];
const SKY: Tones = ['#f3fbff', '#a5e0ff', '#57b0f5'];
const LILAC: Tones = ['#ffffff', '#e3ccff', '#b58af0'];

/** The size and the tones of each line. */
type Look = [size: number, tones: Tones][];

const pictures: Record<string, Picture> = {};

function letter<Key extends string>(texts: Record<Key, { zh: string }>, looks: Partial<Record<Key, Look>>) {
  for (const [key, look] of Object.entries(looks) as [Key, Look][]) {
    const text = texts[key].zh.replace(/<.*?>/g, '');
    const lines = text.includes('\n') ? text.split('\n') : inParts(text, look.length);
    pictures[`images/lettered/${key}`] = lettering(
      ...lines.map((words, i) => ({ words, size: look[i][0], tones: look[i][1] })),
    );
  }
}

const inParts = (text: string, count: number) =>
  Array.from({ length: count }, (_, i) => text.slice((text.length * i) / count, (text.length * (i + 1)) / count));

const RIBBON: Look = [[48, CREAM]];
const HEAD: Look = [[48, GOLD]];

letter(activity, { Elite_01: HEAD });
letter(tower, { MATCH_RANK_LIST: HEAD });
letter(common, { PIC_21: RIBBON, COMMON_RWD: RIBBON });
letter(elite, { PIC_6: RIBBON });
letter(hero, { PIC_11: RIBBON });
letter(holiday, { activity_national13: RIBBON });
letter(cycle, {
  HERO_BUFF_372: RIBBON,
  HERO_BUFF_210: [
    [64, CREAM],
    [70, GOLD],
  ],
});
letter(privilege, { HERO_BUFF_224: RIBBON });
letter(vip, { GIFT_TIPS1: RIBBON, FIRST_TOP_UP: [[120, GOLD]] });
letter(corps, { LEGION_58: [[38, CREAM]] });
letter(sign, {
  PIC_17: [[30, CREAM]],
  PIC_19: [
    [37, CREAM],
    [52, GOLD],
  ],
});
letter(summon, {
  PIC_13: [[44, SKY]],
  PIC_14: [[54, GOLD]],
  PIC_31: [[54, LILAC]],
  PIC_16: [
    [48, CREAM],
    [48, CREAM],
  ],
});
letter(market, { PIC_23: [[36, GOLD]], PIC_25: [[56, CREAM]] });

export default { pictures } satisfies Bundle;
