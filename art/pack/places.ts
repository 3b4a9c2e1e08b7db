/** The folders that a run of the packer reads and writes. */
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';

export interface Places {
  bundles: string;
  overrides: string;
  /** The text tables, which decide what the fonts must hold. */
  texts: string;
  output: string;
  cache: string;
}

export const repository = fileURLToPath(new URL('../..', import.meta.url));

export const gamePlaces: Places = {
  bundles: join(repository, 'art/bundles'),
  overrides: join(repository, 'art/overrides'),
  texts: join(repository, 'src/game/i18n/texts'),
  output: join(repository, 'public/assets'),
  cache: join(repository, '.cache/art'),
};
