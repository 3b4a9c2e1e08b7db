/** Where the golems stand on their hill, the first of the day at its foot. The hill is drawn around them. */
export const LEDGES = [
  [190, 968],
  [560, 812],
  [196, 640],
  [552, 470],
];
