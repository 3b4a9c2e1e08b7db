/** The rows of the configuration tables, and the file that carries them. */
export * from './attributes';
export * from './ConfigFile';
export * from './campaign';
export type * from './events';
export * from './fileKeys';
export type * from './goods';
export * from './heroes';
export * from './shop';
export type * from './skills';
export type * from './tasks';
