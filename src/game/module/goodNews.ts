/**
 * The short messages that report a success. All others say why something is not possible, and come with another sound.
 */
import { i18n } from '#game/i18n/i18n';

/** Their keys, in one string: the build adds the texts of keys that stand alone in quotes to the first download. */
export const GOOD_NEWS =
  'DESKTOP_ADDED EVOLUTION_6 EXP_04 Elite_15 HERO_BUFF_297 HERO_BUFF_509 HERO_BUFF_70 HERO_XINXI_45 LEGION_107 LEGION_44 LEGION_45 LEGION_83 LEGION_95 PAY_LINK_COPIED REPORT_8 SETTING_COPIED SETTING_UPDATED SET_LAG_4 SHOP_FUFEI48 TJP_142 VIDEO_FREE activity_national41'.split(
    ' ',
  );

/** Compares the message with those texts, so that callers need not say which kind it is. */
export const isGoodNews = (text: string) => GOOD_NEWS.some((key) => i18n.has(key) && i18n.t(key) === text);
