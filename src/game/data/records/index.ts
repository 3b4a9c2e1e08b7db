/** The types of the player's records and of the answers that carry them. */
export type * from './answers';
export type * from './backpack';
export type * from './campaign';
export type * from './common';
export type * from './corps';
export type * from './deals';
export type * from './events';
export type * from './hero';
export type * from './market';
export type * from './modes';
export type * from './pets';
export type * from './player';
export type * from './players';
export type * from './smithy';
export type * from './tasks';
export type * from './tower';
export type * from './vip';
