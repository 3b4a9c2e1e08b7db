/** All text files, one line each. A plain list, so that it also loads in Node.js without a bundler. */

export { default as attributes } from './attributes';
export { default as cast } from './cast';
export { default as chapters } from './chapters';
export { default as common } from './common';
export { default as dialogs } from './dialogs';
export { default as fight } from './fight';
export { default as goods } from './goods';
export { default as hero } from './hero';
export { default as home } from './home';
export { default as idle } from './idle';
export { default as login } from './login';
export { default as menu } from './menu';
export { default as network } from './network';
export { default as platform } from './platform';
export { default as recorder } from './recorder';
export { default as setting } from './setting';
export { default as skills } from './skills';
export { default as time } from './time';
export { default as unlock } from './unlock';
