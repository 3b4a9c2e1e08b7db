/** The setting `PAYMENTS`: the simulated payments arrive at once or late, or nothing is for sale. */
const MODES = ['prompt', 'late', 'off'] as const;

export let payments: (typeof MODES)[number] = 'prompt';

export function setPayments(setting?: string) {
  const mode = MODES.find((known) => known === (setting || 'prompt'));
  if (!mode) throw new Error(`PAYMENTS is "${setting}"; it must be one of ${MODES.join(', ')}.`);
  payments = mode;
}
