/** Who a login's fields claim to be. No host is there to ask, so every claim is believed. */
import type { Form } from './Form';
import { refuse } from './Refusal';

/** A browser's name, a mini-game's code, an app's account, or the Taiwan edition's guest or store account. */
export function loginName(form: Form): string {
  const appAccount = form.optional('token') && form.optional('open_id');
  return form.optional('debug') || bearerOf(form.optional('code')) || appAccount || storeLoginName(form);
}

/** Only one of the stores names the user beside the token. */
export function storeLoginName(form: Form): string {
  const name = form.optional('user') || bearerOf(form.optional('idToken'));
  return name || refuse('The local server needs a name to log in with.');
}

/** The stand-ins of the hosts write their codes and tokens as "<who>.<anything>". */
const bearerOf = (token = '') => token.split('.')[0];
