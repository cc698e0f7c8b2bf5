import { isWorkspaceAssetId } from '@/kernel/bff/workspace/asset-id';
import { idOf, numberOf, textOf } from '@/kernel/net/fields';
import { createKeptRecord } from '@/kernel/workspace/kept-record';
import { ASSET_MIME_MAX, ASSET_NAME_MAX } from './asset-names';

/** What this device knows of a file that it has uploaded. A note has the bare ids, and the workspace lists none. */
interface AssetBookEntry {
  id: string;
  /** Empty when unknown; so is the type. */
  name: string;
  mime: string;
  /** In bytes, 0 when unknown. */
  size: number;
}

const MOST_ENTRIES = 200;

/** The newest first. */
export const assetBook = createKeptRecord<readonly AssetBookEntry[]>({
  prefix: 'orvanta.workspace.asset-book',
  empty: [],
  parse: (stored) => (Array.isArray(stored) ? stored.flatMap((row) => readEntry(row) ?? []) : null),
});

export async function rememberAssets(assets: readonly AssetBookEntry[]): Promise<void> {
  const added = assets.flatMap((asset) => readEntry(asset) ?? []);
  if (added.length === 0) return;
  await assetBook.change(
    (book) => {
      const known = new Set(added.map(({ id }) => id));
      return [...added, ...book.filter(({ id }) => !known.has(id))].slice(0, MOST_ENTRIES);
    },
    // If this can't be stored, the file only lacks its name in the list. It still opens.
    { tellUser: false },
  );
}

export function assetBookIndex(
  book: readonly AssetBookEntry[] | null,
): ReadonlyMap<string, AssetBookEntry> {
  return new Map(book?.map((entry) => [entry.id, entry]));
}

function readEntry(value: unknown): AssetBookEntry | null {
  const id = idOf(value, 'id');
  if (!id || !isWorkspaceAssetId(id)) return null;
  return {
    id,
    name: textOf(value, 'name', { max: ASSET_NAME_MAX, cut: true }) ?? '',
    mime: textOf(value, 'mime', { max: ASSET_MIME_MAX, cut: true })?.toLowerCase() ?? '',
    size: Math.floor(numberOf(value, 'size', { min: 0 }) ?? 0),
  };
}
