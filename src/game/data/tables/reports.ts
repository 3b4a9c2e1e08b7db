/** What a player can be reported for. */
import type { TablesOf } from '../declared';

const tables = {
  /** `name` is a text key. */
  reportsConfig: { reports: [] as { id: number; name: string }[] },
};
export default tables;

declare module '../declared' {
  interface TableList extends TablesOf<typeof tables> {}
}
