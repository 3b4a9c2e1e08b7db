/** The folders that a run of the packer reads and writes. */
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';

export interface Places {
  bundles: string;
  overrides: string;
  /** The text tables, which decide what the fonts must hold. */
  texts: string;
  /** The folder with the features' buttons on the home screen, whose characters are in the fonts that load first. */
  features?: string;
  /** Folders that have texts outside the text tables, such as the server's. Their characters load last. */
  further?: string[];
  output: string;
  cache: string;
}

export const repository = fileURLToPath(new URL('../..', import.meta.url));

export const gamePlaces: Places = {
  bundles: join(repository, 'art/bundles'),
  overrides: join(repository, 'art/overrides'),
  texts: join(repository, 'src/game/i18n/texts'),
  features: join(repository, 'src/game'),
  further: ['server', 'config', 'src/game/i18n'].map((folder) => join(repository, folder)),
  output: join(repository, 'public/assets'),
  cache: join(repository, '.cache/art'),
};
