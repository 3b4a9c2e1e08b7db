/** The two manifests of the hot update. One that does not parse or has the wrong shape counts as absent. */
import { amount, anyRecord, fits, listOf, mapOf, optional, recordWith, type Shape, text } from '#game/data/shapes';

export interface VersionManifest {
  version: string;
  /** Ends with "/". */
  packageUrl?: string;
}

export interface Asset {
  size: number;
  md5: string;
}

export interface ProjectManifest extends VersionManifest {
  assets: Record<string, Asset>;
}

const HEAD = { version: text, packageUrl: optional(text) };
const list = mapOf(recordWith<Asset>({ size: amount, md5: text }));
/** An empty list, which `mapOf` takes for an empty record, would pass for an update without files. */
const assets: typeof list = (value, before, notes) => list(anyRecord(value, before, notes), before, notes);

export const readVersion = reader(recordWith<VersionManifest>(HEAD));
export const readProject = reader(recordWith<ProjectManifest>({ ...HEAD, assets }));
export const readPaths = reader(listOf(text));

/** Whether the path names a file inside the folder that it is put after, on any system. */
export const staysInside = (path: string) =>
  !/[\\:\p{Cc}]/u.test(path) && path.split('/').every((part) => !['', '.', '..'].includes(part));

/** What is downloaded will be run, so it comes over TLS or from this machine. */
export const isTrustedAddress = (address: string) =>
  /^(https:\/\/|http:\/\/(localhost|127\.0\.0\.1)(:\d+)?\/)/.test(address);

function reader<T>(shape: Shape<T>) {
  return (json?: string | null): T | undefined => {
    if (!json) return undefined;
    try {
      const value: unknown = JSON.parse(json);
      return fits(shape, value) ? value : undefined;
    } catch (error) {
      console.warn('A file of the update is not JSON:', error);
      return undefined;
    }
  };
}
