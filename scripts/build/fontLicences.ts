/** Puts the fonts' licences beside the build, as they demand. Vite writes down those of the libraries. */
import { readdirSync, readFileSync } from 'node:fs';
import type { Plugin } from 'vite';

const FONTS = new URL('../../node_modules/@expo-google-fonts/', import.meta.url);

export function fontLicences(folder: string): Plugin {
  return {
    name: 'font-licences',
    apply: 'build',
    generateBundle() {
      for (const font of readdirSync(FONTS)) {
        const source = readFileSync(new URL(`${font}/LICENSE_FONT`, FONTS));
        this.emitFile({ type: 'asset', fileName: `${folder}/${font}.txt`, source });
      }
    },
  };
}
