/** The interface for others: the kit, the icons, the logo. */
export * from './panels';
export * from './controls';
export * from './badges';
export { icon, iconAt, iconGroups, icons } from './icons';
export { hungryChest } from './chest';
export { logo } from './logo';
export { slices, piece } from './kit';
export * as draw from './draw';
