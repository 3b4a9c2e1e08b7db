/** The server's clock, which `CLOCK_OFFSET` sets ahead of the machine's so that any event can be looked at. */

const UNIT_MS = { d: 86_400_000, h: 3_600_000, m: 60_000 };
const OFFSET = /^(?:(\d+)d)?(?:(\d+)h)?(?:(\d+)m)?$/;

let offset = 0;

/** Takes a text such as "15d4h" or "90m". */
export function setClockOffset(text = '') {
  const [, days = 0, hours = 0, minutes = 0] = OFFSET.exec(text) ?? unreadable(text);
  offset = Number(days) * UNIT_MS.d + Number(hours) * UNIT_MS.h + Number(minutes) * UNIT_MS.m;
}

/** The offset as `CLOCK_OFFSET` takes it, rounded up to the minute. */
export function offsetText(ms: number): string {
  const minutes = Math.ceil(ms / UNIT_MS.m);
  return `${Math.floor(minutes / 1440)}d${Math.floor(minutes / 60) % 24}h${minutes % 60}m`;
}

export const serverNow = () => Date.now() + offset;

/** Converts a time of the server's clock to Unix seconds of the real clock, which the client's own clock shows. */
export const clientDate = (time: number) => Math.floor((time - offset) / 1000);

function unreadable(text: string): never {
  throw new Error(`CLOCK_OFFSET is "${text}"; it should look like 15d4h30m.`);
}
