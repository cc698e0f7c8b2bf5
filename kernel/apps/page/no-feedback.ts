/** Asks a hosted page to come without its own feedback button: the app has one. */
export function appendNoFeedback(url: string): string {
  return !url || url.includes('nofeedback=') ? url : addToQuery(url, 'nofeedback=1');
}

/** Before the fragment, which a page may take for its own route. */
export function addToQuery(url: string, pair: string): string {
  const at = url.indexOf('#');
  const [address, fragment] = at < 0 ? [url, ''] : [url.slice(0, at), url.slice(at)];
  return `${address}${address.includes('?') ? '&' : '?'}${pair}${fragment}`;
}
