/** Imports the scripts that are fetched during play. In a build, this replaces `import()`. */
import { abortIfStalled, DownloadFailed, trackLoad } from '../assets/loading';

/** How the browsers say that a script did not come, as opposed to an error in it. */
const NOT_FETCHED = /dynamically imported module|module script|^Stalled$/i;

declare global {
  interface Window {
    importScript(address: string): Promise<unknown>;
  }
}

export function scriptImporter(onFailed?: (address: string) => void) {
  const imports = new Map<string, Promise<unknown>>();
  let failures = 0;

  async function importAnew(address: string) {
    // A browser never fetches an address again that has failed once.
    const arrival = import(/* @vite-ignore */ failures > 0 ? `${address}?again=${failures}` : address);
    try {
      return await abortIfStalled(() => arrival);
    } catch (error) {
      if (!(error instanceof Error && NOT_FETCHED.test(error.message))) throw error;
      failures++;
      imports.delete(address);
      // If the script was only slow and arrives after all, the next attempt uses it.
      arrival.then(
        () => imports.has(address) || imports.set(address, arrival),
        () => {},
      );
      onFailed?.(address);
      throw new DownloadFailed(`${address} did not come: ${error}`);
    }
  }

  return (address: string) => {
    const script = imports.get(address) ?? trackLoad(importAnew(address));
    imports.set(address, script);
    return script;
  };
}
