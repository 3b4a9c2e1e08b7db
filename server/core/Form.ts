/** The fields of a request. Each reader refuses the request when its field is missing or malformed. */
import { refuse } from './Refusal';

export class Form {
  private readonly fields = new Map<string, string>();

  /**
   * Clients send most values unescaped, so this is more tolerant than a standard parser: "+" and a stray "%" stay.
   * `rawField` names a field that may hold "&" and "=": it runs up to the closing time stamp.
   */
  constructor(text: string, rawField?: string) {
    const raw = rawField && new RegExp(`^(|.*?&)${rawField}=(.*?)(&time=\\d+)?$`, 's').exec(text);
    for (const pair of (raw ? raw[1] + (raw[3] ?? '') : text).split('&')) {
      const equals = pair.indexOf('=');
      if (equals > 0) this.fields.set(pair.slice(0, equals), unescapeValue(pair.slice(equals + 1)));
    }
    if (raw) this.fields.set(rawField, raw[2]);
  }

  optional(name: string): string | undefined {
    return this.fields.get(name);
  }

  text(name: string): string {
    return this.optional(name) ?? malformed(name);
  }

  /** A whole number, by default not below 0. */
  int(name: string, min = 0, max = Number.MAX_SAFE_INTEGER): number {
    const text = this.text(name);
    const value = Number(text);
    return /^-?\d+$/.test(text) && value >= min && value <= max ? value : malformed(name);
  }

  /** True for "true" and "1"; a missing field is false. */
  flag(name: string): boolean {
    return ['true', '1'].includes(this.optional(name) ?? '');
  }

  /** A list of whole numbers not below 0, such as "[101,102,0]". */
  ints(name: string): number[] {
    const list = this.json(name);
    return Array.isArray(list) && list.every((n) => Number.isSafeInteger(n) && n >= 0) ? list : malformed(name);
  }

  json(name: string): unknown {
    try {
      return JSON.parse(this.text(name));
    } catch {
      return malformed(name);
    }
  }
}

function malformed(name: string): never {
  return refuse(`The request's field "${name}" is missing or malformed.`);
}

function unescapeValue(value: string): string {
  return value.replace(/(%[0-9a-f]{2})+/gi, (run) => {
    try {
      return decodeURIComponent(run);
    } catch {
      return run;
    }
  });
}
