/** Reporting a player: the reasons, and how many reports a player can send in a day. */
import { upTo } from './numbers';
import type { TableShare } from './tableShare';

export const REPORTS_PER_DAY = 3;
export const reports = upTo(5).map((id) => ({ id, name: `REPORT_${id}` }));

export const tables: TableShare = { reports, constConfig: { numberOfReports: REPORTS_PER_DAY } };
