/** The font files of the game. */
import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { create, type Font } from 'fontkit';

const find = createRequire(import.meta.url).resolve;

export const fontFiles = {
  title: find('@expo-google-fonts/titan-one/400Regular/TitanOne_400Regular.ttf'),
  text: find('@expo-google-fonts/baloo-2/600SemiBold/Baloo2_600SemiBold.ttf'),
  strong: find('@expo-google-fonts/baloo-2/800ExtraBold/Baloo2_800ExtraBold.ttf'),
  simplified: find('@expo-google-fonts/zcool-kuaile/400Regular/ZCOOLKuaiLe_400Regular.ttf'),
  /** Also used for every character that the other fonts lack. */
  traditional: find('@expo-google-fonts/chiron-goround-tc/700Bold/ChironGoRoundTC_700Bold.ttf'),
};

export const typefaces = ['title', 'text', 'strong'] as const;
export type Typeface = (typeof typefaces)[number];

export function openFont(file: string): Font {
  const font = create(readFileSync(file));
  if ('fonts' in font) throw new Error(`${file} is a collection of fonts`);
  return font;
}
