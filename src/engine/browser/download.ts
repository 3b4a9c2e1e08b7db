/** Fetches a file over a line that may be slow, cut or stalled. */
import { abortIfStalled, inAttempts, noteArrival } from '../assets/loading';

export const download = (address: string) =>
  inAttempts(address, () => abortIfStalled((signal) => fetchWhole(address, signal)));

async function fetchWhole(address: string, signal: AbortSignal) {
  // Requests to the game server go ahead of pictures that still wait for a connection.
  const response = await fetch(address, { signal, priority: 'low' });
  if (!response.ok || !response.body) throw new Error(`Status ${response.status}`);
  const reader = response.body.getReader();
  const parts: BlobPart[] = [];
  for (let part = await reader.read(); !part.done; part = await reader.read()) {
    noteArrival();
    parts.push(part.value);
  }
  return new Blob(parts);
}
