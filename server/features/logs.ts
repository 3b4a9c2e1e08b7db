/** What clients report. Errors go to the server's log; analytics are taken and dropped. */
import type { OpenFeature } from '../core/Feature';

const MAX_REPORT_LENGTH = 1000;

/** The text on one line, without control characters, which a terminal would obey. */
const printable = (text: string) => text.slice(0, MAX_REPORT_LENGTH).replace(/\p{Cc}/gu, ' ');

export const openHandlers: OpenFeature = {
  player_log: ({ form, log }) => log(`A client reports: ${printable(form.text('params'))}`),
  player_ad_revenue: ({ form, log }) =>
    log(`Ad revenue: ${printable(`${form.text('revenue')} (${form.text('type')})`)}`),
  player_tga_log: () => {},
};
