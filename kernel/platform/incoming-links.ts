import { addEventListener, getInitialURL } from 'expo-linking';
import { createBroadcast } from '@/kernel/signals/broadcast';

const links = createBroadcast<string>();
let claims: { take: (link: string) => boolean }[] = [];
let stop: (() => void) | null = null;

/** Hears every link that reaches the running app from outside, unless somebody has claimed it. */
export function subscribeIncomingLinks(listener: (link: string) => void): () => void {
  const unsubscribe = links.subscribe(listener);
  followLinks();
  return () => {
    unsubscribe();
    followLinks();
  };
}

/** Asked before the listeners: a link that the claim takes, answering true, reaches nobody else. */
export function claimIncomingLinks(take: (link: string) => boolean): () => void {
  const claim = { take };
  claims = [claim, ...claims];
  followLinks();
  return () => {
    claims = claims.filter((known) => known !== claim);
    followLinks();
  };
}

/** The link that started the app. */
export async function readInitialLink(): Promise<string | null> {
  try {
    return await getInitialURL();
  } catch {
    return null;
  }
}

function followLinks(): void {
  const wanted = claims.length > 0 || links.listening() > 0;
  try {
    if (wanted && !stop) {
      const listener = addEventListener('url', ({ url }) => deliver(url));
      stop = () => listener.remove();
    } else if (!wanted) {
      stop?.();
      stop = null;
    }
  } catch {
    // Without link events the app only misses links from outside.
  }
}

function deliver(link: string): void {
  if (!claims.some(({ take }) => take(link))) links.emit(link);
}
