/** The rows of the configuration tables, and the file that carries them. */
export * from './attributes';
export * from './buffIds';
export * from './ConfigFile';
export * from './campaign';
export type * from './events';
export * from './fileKeys';
export type * from './goods';
export * from './heroes';
export * from './market';
export * from './petBoard';
export * from './shop';
export * from './skillKinds';
export type * from './skills';
export type * from './tasks';
export type * from './tower';
export * from './trials';
export * from './vip';
