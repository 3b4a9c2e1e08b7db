/** For wordings whose numbers should stand out. */
import type { Wordings } from './wording';

const mark = (text: string) => text.replace(/%\{\d+\}%?/g, '<b><color=#2f8f2a>$&</color></b>');

/** Every placeholder in bold green, with its percent sign. */
export const marked = ({ en, zh, tw, id }: Wordings): Wordings => ({
  en: mark(en),
  zh: mark(zh),
  tw: mark(tw),
  id: mark(id),
});
