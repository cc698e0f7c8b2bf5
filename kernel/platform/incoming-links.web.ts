// A browser brings no links from outside: its address bar is the router's, which follows it already.
// The platform's "initial link" there is the page itself, and each window message repeats it as an event.

export function subscribeIncomingLinks(_listener: (link: string) => void): () => void {
  return () => undefined;
}

export function claimIncomingLinks(_take: (link: string) => boolean): () => void {
  return () => undefined;
}

export async function readInitialLink(): Promise<string | null> {
  return null;
}
