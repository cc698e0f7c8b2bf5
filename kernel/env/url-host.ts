/** Null for what is no whole address. */
export function parseUrl(address: string): URL | null {
  try {
    return new URL(address);
  } catch {
    return null;
  }
}

/** Lower-cased; null for what is no address. */
export function hostOf(url: string): string | null {
  return parseUrl(url)?.hostname.toLowerCase() || null;
}
