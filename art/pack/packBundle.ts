/** Draws and writes everything that one bundle holds. */
import type { SkeletonEntry } from '#engine/assets/manifest';
import { layOut, pageOfItsOwn } from './atlas';
import { decode, drawPicture, encode } from './bitmap';
import type { Bundle, Picture, SkeletonFiles } from './bundle';
import { hash, type Output } from './files';
import type { Overrides } from './overrides';
import { emptyLists, type Packed } from './packed';
import { type Trimmed, withoutRim } from './rim';

export async function packBundle(name: string, bundle: Bundle, overrides: Overrides, output: Output): Promise<Packed> {
  return {
    ...emptyLists(),
    ...(await packPictures(name, bundle.pictures ?? {}, overrides, output)),
    skeletons: await mapPaths(bundle.skeletons, async (make, path) =>
      writeSkeleton(path, readSkeleton(path, overrides) ?? (await make()), output),
    ),
    sounds: await mapPaths(bundle.sounds, async (make, path) =>
      output.write(path, 'mp3', overrides.read(path, 'mp3') ?? (await make())),
    ),
    data: await mapPaths(bundle.data, async (make, path) =>
      output.write(path, 'json', overrides.read(path, 'json') ?? JSON.stringify(await make())),
    ),
    files: output.files,
  };
}

/** Like `map` for the values of a record; an error names the path at which it happened. */
async function mapPaths<From, To>(list: Record<string, From> = {}, map: (from: From, path: string) => Promise<To>) {
  const mapped: Record<string, To> = {};
  for (const [path, from] of Object.entries(list)) {
    mapped[path] = await map(from, path).catch((cause) => {
      throw new Error(`Could not make ${path}`, { cause });
    });
  }
  return mapped;
}

async function packPictures(name: string, pictures: Record<string, Picture>, overrides: Overrides, output: Output) {
  // Paths with equal pixels share one frame.
  const distinct = new Map<string, Trimmed>();
  const bitmaps = await mapPaths(pictures, async (picture, path) => {
    const file = overrides.read(path, 'png', 'webp', 'jpg', 'jpeg');
    const bitmap = file ? await decode(file, picture) : drawPicture(picture);
    const key = hash(bitmap.pixels, `${bitmap.width} ${picture.alone} ${picture.slice}`);
    const first = distinct.get(key) ?? (picture.slice ? { bitmap } : withoutRim(bitmap));
    distinct.set(key, first);
    return first;
  });
  const paths = Object.keys(pictures);
  const bitmapsOf = (wanted: string[]) => [...new Set(wanted.map((path) => bitmaps[path].bitmap))];
  const shared = layOut(bitmapsOf(paths.filter((path) => !pictures[path].alone)));
  const pages = [...shared, ...bitmapsOf(paths.filter((path) => pictures[path].alone)).map(pageOfItsOwn)];

  const entries: Packed['pictures'] = {};
  const encoded = pages.map(({ bitmap, frames }, page) => {
    let stretches = false;
    for (const [path, { width, height, slice }] of Object.entries(pictures)) {
      const { bitmap: trimmed, rim } = bitmaps[path];
      const frame = frames.get(trimmed);
      if (!frame) continue;
      entries[path] = { page, frame, rim, size: [width, height], slice };
      if (slice) stretches = true;
    }
    // Stretching would draw the noise of lossy compression out into stripes.
    return encode(bitmap, stretches ? 'lossless' : 'lossy');
  });
  const files = (await Promise.all(encoded)).map((bytes, page) => output.write(`pages/${name}-${page}`, 'webp', bytes));
  return { pages: files, sharedPages: shared.length, pictures: entries };
}

function readSkeleton(path: string, overrides: Overrides): SkeletonFiles | undefined {
  const [json, atlas, png] = ['json', 'atlas', 'png'].map((extension) => overrides.read(path, extension));
  return json && atlas && png && { json: json.toString(), atlas: atlas.toString(), png };
}

async function writeSkeleton(
  path: string,
  { json, atlas, png }: SkeletonFiles,
  output: Output,
): Promise<SkeletonEntry> {
  if (/"spine":\s*"(?!4\.3)/.test(json)) throw new Error('The skeleton must be exported from Spine 4.3');
  if (/^\s*pma:\s*true/m.test(atlas)) throw new Error('The atlas must be exported with straight alpha');
  if (/\n\s*\n\S/.test(atlas.trim())) throw new Error('The atlas must have a single page');
  return {
    json: output.write(path, 'json', json),
    atlas: output.write(path, 'atlas', atlas),
    page: output.write(path, 'webp', await encode(await decode(png), 'lossy')),
  };
}
