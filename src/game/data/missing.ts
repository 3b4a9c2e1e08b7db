/** The one rule for what is missing or unreadable: one console warning, no exception. The caller shows what it can. */

const reported = new Set<string>();

/** Warns once for each subject and key: `warnMissing('hero row', 107)`. */
export function warnMissing(subject: string, key: unknown): void {
  const message = `Missing ${subject}: ${String(key)}`;
  if (reported.has(message)) return;
  reported.add(message);
  console.warn(message);
}

/** For tests: the warnings about a subject since the last call. */
export function takeMissing(subject: string) {
  const messages = [...reported].filter((message) => message.startsWith(`Missing ${subject}: `));
  for (const message of messages) reported.delete(message);
  return messages;
}

/** For a fresh start between tests. */
export function forgetMissing() {
  reported.clear();
}

/** Returns the value, and warns if it is undefined. */
export function expected<T>(value: T | undefined, subject: string, key: unknown): T | undefined {
  if (value === undefined) warnMissing(subject, key);
  return value;
}
