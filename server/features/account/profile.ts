/** The name and the portrait by which others know a player. */
import { constConfig } from '#config/constants';
import { LONGEST_NAME } from '#game/rules/playerName';
import { shuffled } from '../../core/dice';
import type { Feature } from '../../core/Feature';
import type { Form } from '../../core/Form';
import type { Keeper } from '../../core/Keeper';
import { refuse } from '../../core/Refusal';
import { charge } from '../../player/goods';
import { hasBlockedWord } from '../../world/blockedWords';
import { suggestedNames } from '../../world/names';

declare module '../../player/Player' {
  interface FeatureState {
    hasUsedFreeName: boolean;
  }
}

const SUGGESTIONS = 10;
/** Hosts allow longer names than the game's own fields. */
const LONGEST_HOST_NAME = 64;
const LONGEST_ADDRESS = 512;

const NO_NAME = {
  en: 'This name cannot be used.',
  zh: '该昵称无法使用',
  tw: '此暱稱無法使用',
  id: 'Nama ini tidak bisa dipakai.',
};
const SAME_NAME = {
  en: 'That is already your name.',
  zh: '新昵称与当前昵称相同',
  tw: '新暱稱與目前暱稱相同',
  id: 'Itu sudah menjadi namamu.',
};
const NOT_FREE = {
  en: 'Your first name change was free. The next one costs Gems.',
  zh: '首次改名免费，之后需花费钻石',
  tw: '首次改名免費，之後需花費鑽石',
  id: 'Ganti nama gratis hanya sekali. Berikutnya pakai Permata.',
};

export const keeper: Keeper = {
  start: () => ({ hasUsedFreeName: false }),
};

export const handlers: Feature = {
  setting_modify_name({ player, form }) {
    const name = nameIn(form, LONGEST_NAME);
    if (form.flag('gold')) {
      if (name === player.name) refuse(SAME_NAME);
      charge(player, { diamond: constConfig.modifyName });
    } else if (name !== player.name) {
      if (player.hasUsedFreeName) refuse(NOT_FREE);
      player.hasUsedFreeName = true;
    }
    player.name = name;
  },

  setting_get_names: ({ random, language }) => ({
    names: shuffled(random, suggestedNames(language)).slice(0, SUGGESTIONS),
  }),

  setting_modify_headImg({ player, form }) {
    player.headImg = form.row('headImg', player.heroes, 'uuid').uuid;
  },

  /** Only mini-games send this: they take name and picture from their host. An empty picture is the default one. */
  player_auth({ player, form }) {
    const name = nameIn(form, LONGEST_HOST_NAME);
    const headImg = form.text('headImg', LONGEST_ADDRESS);
    if (!/^(https?:\/\/\S+)?$/.test(headImg)) refuse('The picture has to be a web address.');
    Object.assign(player, { name, headImg });
  },
};

/** The name as typed. It has to be visible, on one line, and decent. */
function nameIn(form: Form, longest: number) {
  const name = form.text('name', longest);
  const isLegible = /[^\s\p{Cf}]/u.test(name) && !/[\p{Cc}\p{Zl}\p{Zp}]/u.test(name);
  return isLegible && !hasBlockedWord(name) ? name : refuse(NO_NAME);
}
