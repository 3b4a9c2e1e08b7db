/** How the payment systems that this server pretends to hear from behave: the setting `PAYMENTS`. */
const MODES = ['prompt', 'late', 'off'] as const;

export let payments: (typeof MODES)[number] = 'prompt';

export function setPayments(setting?: string) {
  const mode = MODES.find((known) => known === (setting || 'prompt'));
  if (!mode) throw new Error(`PAYMENTS is "${setting}"; it must be one of ${MODES.join(', ')}.`);
  payments = mode;
}
