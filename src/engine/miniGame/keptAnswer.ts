/**
 * The last answer that the game may use again, as long as the server calls it current: its tables, which are large and
 * fetched at each start. These apps keep no answers themselves.
 */
import { device, readText } from './device.ts';

interface KeptAnswer {
  url: string;
  /** By which the server knows this version. */
  tag: string;
  text: string;
}

export const KEPT_ANSWER = 'answer.json';
const filePath = () => `${device.env.USER_DATA_PATH}/${KEPT_ANSWER}`;

/** Nothing if it was cut off, as the app ended while it was written. */
export async function keptAnswer(url: string) {
  try {
    const answer: KeptAnswer = JSON.parse(await readText(filePath()));
    return answer.url === url ? answer : undefined;
  } catch {
    return undefined;
  }
}

export function keepAnswer(answer: KeptAnswer) {
  try {
    JSON.parse(answer.text);
  } catch {
    // It was cut off on its way. Kept, it would come back at each start, and the player could never log in.
    return;
  }
  device.getFileSystemManager().writeFile({ filePath: filePath(), data: JSON.stringify(answer), encoding: 'utf8' });
}
