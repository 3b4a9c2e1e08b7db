/** Finds the name behind a login. The local server cannot ask a host whether the name is genuine, and believes it. */
import type { Form } from './Form';
import { refuse } from './Refusal';

/** A browser's name, a mini-game's code, an app's account, or the Taiwan edition's guest or store account. */
export function loginName(form: Form): string {
  const appAccount = form.optional('token') && form.optional('open_id');
  return form.optional('debug') || bearerOf(form.optional('code')) || appAccount || storeLoginName(form);
}

/** The name behind a store account. One store sends it as a field of its own, the other only within the token. */
export function storeLoginName(form: Form): string {
  const name = form.optional('user') || bearerOf(form.optional('idToken'));
  return name || refuse('The local server needs a name to log in with.');
}

/** The stand-ins of the hosts write their codes and tokens as "<who>.<anything>". */
const bearerOf = (token = '') => token.split('.')[0];
