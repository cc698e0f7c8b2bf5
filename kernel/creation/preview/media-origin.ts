import { isSampleMediaUrl } from '@/kernel/bff/creation/sample-media';
import { isLoopbackUrl } from '@/kernel/env/loopback';

/** The job's own, a sample in its place, or nothing that could be played. */
export type MediaOrigin = 'live' | 'sample' | 'none';

export function mediaOriginOf(url: string | undefined): MediaOrigin {
  const address = url?.trim();
  if (!address) return 'none';
  if (isSampleMediaUrl(address)) return 'sample';
  const isLive = /^(?:https:\/\/|data:(?:image|audio|video)\/)/i.test(address);
  return isLive || isLoopbackUrl(address) ? 'live' : 'none';
}
