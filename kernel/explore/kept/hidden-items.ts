import { listOf, textOf, withoutNone } from '@/kernel/net/fields';
import { asText, isRecord } from '@/kernel/net/values';
import { createKeptRecord } from '@/kernel/workspace/kept-record';

/** A piece that the user has put away. */
export interface DiscoverHide {
  id: string;
  title?: string;
}

export type HiddenMap = Readonly<Record<string, true>>;

const HIDES_MAX = 200;
const ID_MAX = 80;

/** Oldest first. */
export const hiddenItems = createKeptRecord<readonly DiscoverHide[]>({
  prefix: 'orvanta.discover.hides',
  empty: [],
  parse: (stored) =>
    Array.isArray(stored)
      ? (listOf(stored, [], readHide, { unique: 'id' })?.slice(-HIDES_MAX) ?? null)
      : null,
  merge: (account, guest) => guest.reduce(withHide, account),
  kind: 'mark',
});

/** For followers outside of views. @public */
export const subscribeDiscoverHides = hiddenItems.subscribe;

/** All that is hidden afterwards. The piece is not among it when it could not be hidden. */
export async function hideDiscoverItem(id: string, title?: string): Promise<HiddenMap> {
  const hide = readHide({ id, title });
  if (!hide) return toMap(hiddenItems.get() ?? []);
  return toMap((await hiddenItems.change((hides) => withHide(hides, hide))) ?? []);
}

/** How many of them are hidden now, those that were before included. */
export async function hideDiscoverItems(items: readonly DiscoverHide[]): Promise<number> {
  const added = items.map(readHide).filter((hide) => hide !== null);
  if (added.length === 0) return 0;
  const changed = await hiddenItems.change((hides) => added.reduce(withHide, hides));
  return changed ? added.length : 0;
}

export async function restoreDiscoverItem(id: string): Promise<boolean> {
  return (await restoreDiscoverItems([id])) > 0;
}

/** How many were hidden and are no longer. */
export async function restoreDiscoverItems(ids: readonly string[]): Promise<number> {
  const wanted = new Set(ids.map((id) => id.trim()));
  let removed = 0;
  const changed = await hiddenItems.change((hides) => {
    const left = hides.filter(({ id }) => !wanted.has(id));
    removed = hides.length - left.length;
    return removed > 0 ? left : null;
  });
  return changed ? removed : 0;
}

/**
 * Shows all hidden works again. `returning` counts those that the device could not delete from its list: they will be
 * hidden again at the next start.
 */
export async function clearDiscoverHides(): Promise<{ cleared: number; returning: number }> {
  const { landing, own } = await hiddenItems.clearIn();
  return landing === 'kept'
    ? { cleared: own.length, returning: 0 }
    : { cleared: 0, returning: own.length };
}

/** For readers outside of views: the newest first. @public */
export async function listDiscoverHides(): Promise<DiscoverHide[]> {
  return (await hiddenItems.load()).toReversed();
}

export async function loadDiscoverHides(): Promise<HiddenMap> {
  return toMap(await hiddenItems.load());
}

/** Hidden again, it counts as the newest. */
function withHide(hides: readonly DiscoverHide[], hide: DiscoverHide): readonly DiscoverHide[] {
  return [...hides.filter(({ id }) => id !== hide.id), hide].slice(-HIDES_MAX);
}

/** Earlier lists held the ids alone. */
function readHide(value: unknown): DiscoverHide | null {
  const id = asText(isRecord(value) ? value.id : value, { max: ID_MAX });
  if (!id) return null;
  return withoutNone({ id, title: textOf(value, 'title', { max: 120, cut: true }) });
}

function toMap(hides: readonly DiscoverHide[]): HiddenMap {
  return Object.fromEntries(hides.map(({ id }) => [id, true]));
}
