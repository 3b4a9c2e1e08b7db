/** Writes parameters as a request body. */

export type FormFields = Record<string, string | number | boolean | undefined>;

/** "a=1&b=2". Nothing is escaped: pass what a player typed through `encodeContent` first. */
export function formatJson(fields: FormFields): string {
  return Object.entries(fields)
    .map(([name, value]) => `${name}=${value}`)
    .join('&');
}
