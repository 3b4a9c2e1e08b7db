/** All icons by name; each draws within 100 × 100. */
import { at } from './draw';
import { doors } from './icons/doors';
import { faces } from './icons/faces';
import { festive } from './icons/festive';
import { forged } from './icons/forge';
import { gear } from './icons/gear';
import { glyphs } from './icons/glyphs';
import { goods } from './icons/goods';
import { materials } from './icons/materials';
import { modes } from './icons/modes';
import { money } from './icons/money';
import { occasions } from './icons/occasions';
import { people } from './icons/people';
import { places } from './icons/places';
import { ranks } from './icons/ranks';
import { relics } from './icons/relics';
import { signs } from './icons/signs';
import { petSkills, shrine, skills } from './icons/skills';
import { stock } from './icons/stock';
import { wear } from './icons/wear';

export const iconGroups = {
  goods,
  money,
  stock,
  materials,
  festive,
  gear,
  wear,
  forged,
  relics,
  places,
  modes,
  occasions,
  doors,
  people,
  faces,
  ranks,
  signs: { ...signs, valor: glyphs.valor, sun: glyphs.sun },
  skills,
  petSkills,
  shrine,
};
const icons: Record<string, () => string> = Object.assign({}, ...Object.values(iconGroups));

const drawn = new Map<string, string>();
export function icon(name: string): string {
  if (!icons[name]) throw new Error(`There is no icon "${name}".`);
  const drawing = drawn.get(name) ?? icons[name]();
  drawn.set(name, drawing);
  return drawing;
}
/** An icon around a middle point, `size` wide. */
export const iconAt = (name: string, x: number, y: number, size = 60, turn = 0) =>
  at(x, y, at(-size / 2, -size / 2, icon(name), size / 100), 1, turn);
