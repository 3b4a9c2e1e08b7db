/** Compares the numbers that texts state with those that count. The English texts stand for all languages. */
import { expect, test } from 'vitest';
import { ABYSS_FLOORS } from '#game/data/tables';
import { translate } from '#game/i18n/tables';
import { EVENTS } from '#server/core/calendar';
import { ARENA } from './arena';
import { ARENA_POINTS, HERO_POINTS } from './cycle';
import { MOST_OFFICERS } from './guild';
import { EPIC, LEGENDARY, RARE, TREASURE_HUNT } from './holiday';
import { IDLE } from './idle';
import { LEAGUE } from './island';
import { CARD_DAYS } from './marketFunds';
import { toDecimals } from './numbers';
import { EGGS, MERGE } from './petBoard';
import { CARD_TERMS } from './smithy';
import { WISH_LUCK } from './summon';
import { famSwitches } from './trials';
import { FRAGMENTS_PER_CARD } from './worth';

const percent = (share: number) => toDecimals(100 * share, 1);

/** The numbers that a text has to begin with, by its key. */
const COUNTS: Record<string, number[]> = {
  CH_XT_29: [MERGE.fragments.failed],
  CH_XT_31: [EGGS.minutes, EGGS.most],
  CH_XT_33: MERGE.chances.slice(0, -1).map(percent),
  CJ_HD79: [EVENTS.island.days / LEAGUE.roundDays, LEAGUE.roundDays],
  GOODS_DESCRIBE_5: [FRAGMENTS_PER_CARD],
  GOODS_DESCRIBE_6: [FRAGMENTS_PER_CARD],
  GOODS_DESCRIBE_28: [Math.max(...famSwitches.map(({ key1 }) => key1))],
  HERO_BUFF_65: [ABYSS_FLOORS],
  HERO_BUFF_223: [CARD_DAYS],
  HERO_BUFF_257: [ARENA.freeFights],
  HERO_BUFF_261: [EVENTS.arenaSeason.days],
  HERO_BUFF_357: ([1, 2, 3, 4] as const).map((quality) => HERO_POINTS[quality]),
  HERO_BUFF_359: [ARENA_POINTS.won, ARENA_POINTS.lost],
  HERO_BUFF_526: [WISH_LUCK.ceiling],
  LEGION_77: [MOST_OFFICERS],
  ONHOOK_QUICK_DESC: [IDLE.quickHours],
  TJP_144: [CARD_TERMS.days],
  TJP_149: [percent(CARD_TERMS.fasterBread)],
  TJP_150: [percent(CARD_TERMS.moreSilver)],
  activity_national34: [percent(TREASURE_HUNT.odds[RARE])],
  activity_national35: [percent(TREASURE_HUNT.odds[EPIC])],
  activity_national36: [percent(TREASURE_HUNT.odds[LEGENDARY])],
};

const WORDS = ['two', 'three', 'four', 'five', 'six', 'seven', 'eight', 'nine', 'ten'];

/** The numbers in a text, in digits or words, but not those of its points. */
function numbersIn(text: string) {
  const plain = text.replace(/<.*?>|%\{\d+\}/g, '').replace(/^\d+\. /gm, '');
  const found = plain.toLowerCase().match(new RegExp(`\\d+(\\.\\d+)?|\\b(${WORDS.join('|')})\\b`, 'g')) ?? [];
  return found.map((number) => Number(number) || WORDS.indexOf(number) + 2);
}

test('texts state the numbers of the tables', () => {
  const stated = Object.entries(COUNTS).map(([key, counts]) => {
    const numbers = numbersIn(translate('en', key));
    return [key, numbers.slice(0, counts.length)];
  });
  expect(Object.fromEntries(stated)).toEqual(COUNTS);
});
