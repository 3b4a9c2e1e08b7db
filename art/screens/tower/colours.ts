/** The colours of the main tower, and of the side towers for fighters, mages and marksmen. */
import { color } from '../../style';

export const TOWERS = [
  { roof: color.yellow, wall: '#fff0cf', pillar: '#e9b55c', shelf: '#bf4640', mark: 'crown' },
  { roof: color.blue, wall: '#ddecfc', pillar: '#86acdc', shelf: '#3f6bab', mark: 'shield' },
  { roof: color.green, wall: '#e4f4d5', pillar: '#8dbd78', shelf: '#4c8748', mark: 'staff' },
  { roof: color.violet, wall: '#ece1fb', pillar: '#a98fda', shelf: '#6c4aa7', mark: 'bow' },
];

export type TowerColours = (typeof TOWERS)[number];
