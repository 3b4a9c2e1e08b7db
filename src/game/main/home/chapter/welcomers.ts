/** Who stands on the page of a new chapter. */
export const WELCOMERS = [
  { who: 'boom', x: 236, y: 448, scale: 0.72 },
  { who: 'boo', x: 508, y: 448, scale: 0.72 },
  { who: 'pail', x: 375, y: 458, scale: 0.86 },
];
