import type { CapabilityItem } from '@/kernel/bff/capabilities/capability-page';
import { recordOf, textOf, withoutNone } from '@/kernel/net/fields';
import { isWonderLabId } from './lab-ids';
import type { WonderLabItem } from './lab-items';

/** Words from the server for a game. Without an id nobody knows for which one. */
export interface WonderLabOverlay {
  id?: string;
  title?: string;
  body?: string;
}

export function wonderLabOverlaysFromItems(items: readonly CapabilityItem[]): WonderLabOverlay[] {
  return items.flatMap(({ envelope }) => {
    const overlay = overlayOf(envelope);
    return Object.keys(overlay).length > 0 ? [overlay] : [];
  });
}

export function overlayWonderLabItems(
  items: readonly WonderLabItem[],
  overlays: readonly WonderLabOverlay[],
): WonderLabItem[] {
  return items.map((item) => {
    const overlay = overlays.find(({ id }) => id === item.id);
    return overlay ? { ...item, ...overlay, id: item.id } : item;
  });
}

/**
 * Reads a game's texts. Several services send them in different forms: the inner definition wins over the fields around
 * it.
 */
function overlayOf(envelope: unknown): WonderLabOverlay {
  const snapshot = recordOf(envelope, 'snapshot');
  const definition = recordOf(snapshot, 'definition') ?? recordOf(envelope, 'definition');
  const places = [definition, snapshot, envelope];
  const first = (...keys: string[]) =>
    places.map((place) => textOf(place, keys)).find((text) => text !== null);
  const id = places
    .map((place) => textOf(place, ['lab_id', 'id']))
    .find((text) => text !== null && isWonderLabId(text));
  return withoutNone({
    id,
    title: first('title', 'name'),
    body: first('summary', 'description', 'body'),
  });
}
