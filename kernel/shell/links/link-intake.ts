import { readInitialLink, subscribeIncomingLinks } from '@/kernel/platform/incoming-links';
import { isSessionSettled, whenSessionSettled } from '@/kernel/session/session-settle';
import { msSince } from '@/kernel/signals/elapsed';
import { createOnce } from '@/kernel/signals/single-flight';
import { isAllowedHref } from '@/kernel/surfaces/links/href-rules';
import { browserReturnPath } from './browser-return';

type FollowLink = (link: string) => void;

/** A platform may tell of one link twice: as the one that started the app, and as an event. */
const REPEAT_MS = 800;
const LONGEST_QUEUE = 8;

let follow: FollowLink | null = null;
let isNavigationReady = false;
/** Links that came before the app could follow them. */
let waiting: string[] = [];
let last = { link: '', at: 0 };

const flushOnceSettled = createOnce(() => void whenSessionSettled(flush));

/** Hands over each link from outside, in order, once it is known who the user is. One handler counts, the newest. */
export function subscribeDeepLinks(handler: FollowLink): () => void {
  follow = handler;
  flushOnceSettled();
  const stop = subscribeIncomingLinks(takeIn);
  void readInitialLink().then((link) => {
    if (link) takeIn(link);
  });
  flush();
  return () => {
    if (follow === handler) follow = null;
    stop();
  };
}

export const markNavigationReady = createOnce(() => {
  isNavigationReady = true;
  flushOnceSettled();
  flush();
});

function takeIn(link: string): void {
  if (!isAllowedHref(link) || browserReturnPath(link) !== null) return;
  if (link === last.link && msSince(last.at) < REPEAT_MS) return;
  waiting = [...waiting.filter((known) => known !== link), link].slice(-LONGEST_QUEUE);
  flush();
}

function flush(): void {
  if (!follow || !isNavigationReady || !isSessionSettled()) return;
  const links = waiting;
  waiting = [];
  for (const link of links) {
    last = { link, at: Date.now() };
    follow?.(link);
  }
}
