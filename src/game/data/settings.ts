/** Build settings: the `VITE_*` variables, each with a default that is safe for a local game. */

const EDITIONS = ['tw', 'wx', 'qq', 'tt', 'ttapp', 'oneapp'] as const;
export type Edition = (typeof EDITIONS)[number];

// The bundler fills `import.meta.env`; the server and the tools run without it and read the process's variables.
const variables: Record<string, string | undefined> = import.meta.env ?? globalThis.process?.env ?? {};

/** The address of `npm start`, for a client that has no page. */
export const LOCAL_SERVER = 'http://127.0.0.1:5173';

/** The value of `VITE_<name>`, or the fallback when it is unset or empty. */
export function setting(name: string, fallback = ''): string {
  return variables[`VITE_${name}`] || fallback;
}

/** A switch: on for "1" and "true". */
export function isSettingOn(name: string, fallback?: string): boolean {
  return ['1', 'true'].includes(setting(name, fallback));
}

export function readEdition(name = setting('EDITION', 'tw')): Edition {
  const edition = EDITIONS.find((known) => known === name);
  if (!edition) throw new Error(`The edition is "${name}"; it must be one of ${EDITIONS.join(', ')}.`);
  return edition;
}
