export interface TakeRequest {
  url: string;
  /** Where the file is to lie on the device. */
  to: string;
  headers?: Record<string, string>;
}

/** The status is the server's: a page that tells of an error is a file too. */
export type TakenFile =
  | { ok: true; uri: string; status: number; mime: string }
  /** The device's own words, null when it said nothing. */
  | { ok: false; reason: string | null };
