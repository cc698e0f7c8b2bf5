import { textOf, withoutNone } from '@/kernel/net/fields';
import { WONDER_LAB_IDS } from './lab-ids';
import type { WonderLabOverlay } from './lab-overlay';

export const OVERLAY_TITLE_MAX = 64;
export const OVERLAY_BODY_MAX = 120;

/** What fits on a tile, each once, and no more than there are games. A long text is left out, never cut. */
export function compactOverlays(list: readonly WonderLabOverlay[]): WonderLabOverlay[] {
  const kept = new Map<string, WonderLabOverlay>();
  for (const overlay of list) {
    const clean = cleanOverlay(overlay);
    const key = clean.id ?? `${clean.title ?? ''}\u0000${clean.body ?? ''}`;
    if (Object.keys(clean).length > 0 && !kept.has(key)) kept.set(key, clean);
  }
  return [...kept.values()].slice(0, WONDER_LAB_IDS.length);
}

function cleanOverlay(overlay: WonderLabOverlay): WonderLabOverlay {
  return withoutNone({
    id: overlay.id,
    title: textOf(overlay, 'title', { max: OVERLAY_TITLE_MAX }),
    body: textOf(overlay, 'body', { max: OVERLAY_BODY_MAX }),
  });
}
