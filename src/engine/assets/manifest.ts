/** The list of everything packed into `public/assets`: written by `art/pack`, read by the engine. */

/** Left, top, right, bottom, in design units. */
export type Margins = [left: number, top: number, right: number, bottom: number];

export interface PictureEntry {
  /** Index into `pages`. */
  page: number;
  /** x, y, width, height on the page, in pixels. Never rotated. */
  frame: [x: number, y: number, width: number, height: number];
  /** Empty pixels around what the frame holds. They belong to the picture, but are not on the page. */
  rim?: [left: number, top: number, right: number, bottom: number];
  /** Natural size in design units. */
  size: [width: number, height: number];
  /** Present on pictures that stretch as nine slices. */
  slice?: Margins;
}

export interface SkeletonEntry {
  json: string;
  atlas: string;
  /** The picture file of the atlas, which has only one. Its colours are not premultiplied by alpha. */
  page: string;
}

export interface FontEntry {
  family: string;
  file: string;
  /** The characters that a late font file adds. Only files that load when they are needed have this. */
  lateSigns?: string;
}

/** All files are relative to the manifest and carry a hash of their content in their name. */
export interface AssetManifest {
  pages: string[];
  /** Bundle name → its pages, so that a group of screens can be loaded ahead. */
  bundles: Record<string, number[]>;
  /** By path: `images/…`. */
  pictures: Record<string, PictureEntry>;
  /** By path: `spine/…`. */
  skeletons: Record<string, SkeletonEntry>;
  /** By path: `audio/…`. */
  sounds: Record<string, string>;
  /** By path: `data/…`; JSON that describes art, such as the layers of a land. */
  data: Record<string, string>;
  /** Set (a language or `<language>-login`) → typeface (`title`, `text`, `strong`) → font files, first choice first. */
  fonts: Record<string, Record<string, FontEntry[]>>;
}
