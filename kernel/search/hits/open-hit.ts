import { openWork } from '@/kernel/apps/open-work';
import { isPublicAppId } from '@/kernel/env/app-id';
import { detailSeed } from '@/kernel/explore/assembly/live-record';
import type { ContentMore, ContentSeed } from '@/kernel/surfaces/overlay/content-queue';
import { openContent } from '@/kernel/surfaces/overlay/overlay-store';
import { resolveWorkVisual, type WorkVisual } from '@/kernel/ui/visuals/work-visual';
import type { ContentHit } from './content-hits';

/** What the hit is. An article about apps is none: only what leads to an app counts as one. */
export function hitVisual(hit: ContentHit): WorkVisual {
  const { id, title, kind, appId, meta, detail } = hit;
  if (leadsToApp(hit)) return resolveWorkVisual({ type: 'app' });
  const visual = resolveWorkVisual({ id, title, type: kind, appId, meta: meta ?? detail });
  return visual.type === 'app' ? resolveWorkVisual({ type: 'article' }) : visual;
}

/** An app runs. Anything else is shown with the others of its list to step through, videos too. */
export function openHit(
  hit: ContentHit,
  queue: readonly ContentSeed[],
  more: ContentMore | null,
): void {
  const seed = detailSeed(hit);
  if (leadsToApp(hit)) {
    const { id, title, meta, appId, cdnUrl } = hit;
    openWork({ id, title, meta, appId, cdnUrl, type: 'app' });
  } else if (seed) {
    openContent(seed, queue, more);
  }
}

function leadsToApp({ id, kind, appId, cdnUrl }: ContentHit): boolean {
  const isNamed = isPublicAppId(appId ?? '') || isPublicAppId(id);
  return isNamed || (kind === 'app' && cdnUrl !== undefined);
}
