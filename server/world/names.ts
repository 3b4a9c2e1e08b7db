/** Random names, for computer players and as a suggestion for new ones. */

const combined = (firsts: string, lasts: string) =>
  firsts.split(' ').flatMap((first) => lasts.split(' ').map((last) => first + last));

export const LATIN_NAMES = combined(
  'Amber Bold Brisk Cosy Dusty Fuzzy Giddy Happy Iron Jolly Lucky Merry Misty Nifty Plucky Rusty Sleepy Snowy Sunny Wild',
  'Acorn Badger Bean Comet Fox Maple Mochi Moth Noodle Otter Panda Pebble Pickle Robin Waffle',
);

/** Names that are the same in simplified and in traditional Chinese. */
const CHINESE_NAMES = combined(
  '快活的 勇敢的 迷糊的 安心的 神秘的 打盹的 好奇的 自在的',
  '豆子 松果 狐狸 山羊 月亮 石子 布丁 海星',
);

export const suggestedNames = (language: string) => (['zh', 'tw'].includes(language) ? CHINESE_NAMES : LATIN_NAMES);
