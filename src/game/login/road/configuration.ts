/** Fetches the configuration file that the login answer names, and fills the tables of the store from it. */
import { clock } from '#engine';
import { loadTables } from '#game/data/configuration';
import { Http } from '#game/network/Http';
import { LoginFailure } from './LoginFailure';

const TIMEOUT_MS = 30_000;

export async function loadConfiguration(address: string) {
  if (!loadTables(parsed(await download(address)))) throw new LoginFailure('LOGIN_NO_CONFIG');
}

/** Fetches a plain file, without the request queue and the format of the game's requests. */
function download(address: string) {
  return new Promise<string>((resolve, reject) => {
    const fail = () => reject(new LoginFailure('LOGIN_NO_SERVER'));
    const giveUp = Http._ins.transport({ method: 'GET', address, headers: {}, mayKeep: true }, (outcome) => {
      clock.clear(timeout);
      if (outcome.kind === 'answer') resolve(outcome.body);
      else fail();
    });
    const timeout = clock.setTimeout(() => {
      giveUp();
      fail();
    }, TIMEOUT_MS);
  });
}

function parsed(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch (error) {
    console.warn('The configuration file is not JSON:', error);
    throw new LoginFailure('LOGIN_NO_CONFIG');
  }
}
