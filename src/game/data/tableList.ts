/** The list of all tables: what every file of `tables/` declares, found by its place. */
import type { TableList } from './declared';

const files = import.meta.glob<object>(['./tables/*.ts', '!./tables/index.ts'], { eager: true, import: 'default' });

export const TABLES: TableList = Object.assign({}, ...Object.values(files));
