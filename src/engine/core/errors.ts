/** Game code that throws is reported once, with the place where it happened, and the frame goes on. */

export type ErrorReporter = (message: string, error: unknown) => void;

interface Place {
  readonly path: string;
}

const seen = new Set<string>();
const reporters = new Set<ErrorReporter>();

/** Also passes each report to `reporter`. Returns a function that stops this. */
export function onError(reporter: ErrorReporter): () => void {
  reporters.add(reporter);
  return () => reporters.delete(reporter);
}

export function reportError(error: unknown, what: string, place?: Place | null) {
  const message = `${what}${place ? ` of ${place.path}` : ''} failed: ${error}`;
  if (seen.has(message)) return;
  seen.add(message);
  console.error(message, error);
  for (const reporter of reporters) reporter(message, error);
}

export function guarded(action: () => void, what: string, place?: Place | null) {
  try {
    action();
  } catch (error) {
    reportError(error, what, place);
  }
}

export function warnOnce(message: string) {
  if (seen.has(message)) return;
  seen.add(message);
  console.warn(message);
}

export function forgetReports() {
  seen.clear();
}
