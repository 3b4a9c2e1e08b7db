/** A guild's emblem is one of eight signs on one of eight shields. */

export const CorpsImageBgPath = 'images/corps/icons/icon_bg_';
export const CorpsImageIconPath = 'images/corps/icons/icon_';
export const CorpsIconBgCnt = 8;
export const CorpsIconCnt = 8;

export const getCorpsIconBg = (shield: number) => `${CorpsImageBgPath}${shield}`;
export const getCorpsIcon = (sign: number) => `${CorpsImageIconPath}${sign}`;
