export interface TakeRequest {
  url: string;
  /** Where the file is to lie on the device: a whole address, or a path in the cache. */
  to: string;
  headers?: Record<string, string>;
}

/** The status is the server's: a page that tells of an error is a file too. */
export type TakenFile =
  | {
      ok: true;
      uri: string;
      status: number;
      mime: string;
      /** In bytes, 0 when nobody knows. */
      size: number;
      /** What the server says of the file, by the name in lower case; null when it doesn't. */
      header(name: string): string | null;
      /** Gives it another name, by which other apps will know it. Resolves to where it lies then. */
      rename(name: string): Promise<string>;
      /** To be called when nobody needs the file any more. */
      release(): void;
    }
  /** The device's own words, null when it said nothing. */
  | { ok: false; reason: string | null };
