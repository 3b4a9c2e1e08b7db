/** A player's roles in the zones, the store accounts linked to them, and the deletion of all of them. */
import { NEWEST_ZONE } from '#config/accounts';
import type { Call, Feature } from '../../core/Feature';
import { storeLoginName } from '../../core/loginName';
import { refuse } from '../../core/Refusal';

const TAKEN = {
  en: 'This store account already has a game of its own.',
  zh: '该账号已有游戏数据，无法绑定',
  tw: '此帳號已有遊戲資料，無法綁定',
  id: 'Akun toko ini sudah memiliki data game sendiri.',
};

function bindStoreAccount({ owner, form }: Call<'idToken'>) {
  if (!form.text('idToken')) refuse('A binding needs the token of the store.');
  if (!owner.bind(storeLoginName(form))) refuse(TAKEN);
}

export const handlers: Feature = {
  zone_show: ({ owner, player }) => ({
    zoneIdx: NEWEST_ZONE,
    zoneInfo: owner.roles().map(({ uid, zone, name, level, headImg }) => ({
      zoneId: zone,
      name,
      teamLevel: level,
      headImg,
      current: uid === player.uid,
    })),
  }),

  zone_choose({ owner, form }) {
    owner.zone = form.int('id', 1, NEWEST_ZONE);
  },

  zone_delete: ({ owner }) => owner.deleteAll(),

  account_apple_bind: bindStoreAccount,
  account_google_bind: bindStoreAccount,
};
