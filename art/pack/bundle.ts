/** What a file in `art/bundles/` gives to the packer as its default export. The file's name is the bundle's name. */
import type { Margins } from '#engine/assets/manifest';

export interface Picture {
  /** In design units. */
  width: number;
  height: number;
  /** SVG content, drawn from the upper left corner. */
  draw: () => string;
  slice?: Margins;
  /** Pixels per design unit, where the packer's usual density is too much or too little. */
  density?: number;
  /** Gives a large picture, such as a map, a page of its own, which loads only when it is shown. */
  alone?: boolean;
}

export interface SkeletonFiles {
  json: string;
  atlas: string;
  png: Uint8Array;
}

type Make<T> = () => T | Promise<T>;

/** What a bundle holds. Each key is the path by which the game asks for the picture, skeleton or sound. */
export interface Bundle {
  pictures?: Record<string, Picture>;
  skeletons?: Record<string, Make<SkeletonFiles>>;
  /** MP3 bytes. */
  sounds?: Record<string, Make<Uint8Array>>;
  data?: Record<string, Make<unknown>>;
}
