/** How one request gets onto the wire. Tests put a transport of their own in its place. */

export interface WireRequest {
  method: 'GET' | 'POST';
  address: string;
  headers: Record<string, string>;
  body?: string;
  /** For a file that the device may keep, if it asks the server each time whether the file is still current. */
  mayKeep?: boolean;
}

/** `body` is the answer's text, whatever the HTTP status. */
export type WireOutcome = { kind: 'answer'; body: string } | { kind: 'error'; error: string } | { kind: 'abort' };

/** Sends the request and reports its outcome in a later turn. Returns a function that gives the request up. */
export type Transport = (request: WireRequest, report: (outcome: WireOutcome) => void) => () => void;

export const fetchTransport: Transport = ({ method, address, headers, body, mayKeep }, report) => {
  const controller = new AbortController();
  fetch(address, { method, headers, body, signal: controller.signal, cache: mayKeep ? 'no-cache' : 'no-store' })
    .then((response) => response.text())
    .then(
      (text) => report({ kind: 'answer', body: text }),
      (error: Error) => report(error.name === 'AbortError' ? { kind: 'abort' } : { kind: 'error', error: `${error}` }),
    );
  return () => controller.abort();
};
