import type { WorkspacePage } from '@/kernel/bff/workspace/workspace-page';
import type { Result } from '@/kernel/net/result';

export interface ListRow {
  id: string;
  title: string;
  body: string;
  createdAt?: string;
  assetRefs?: readonly string[];
}

export interface ServerListRow {
  id: string;
  title: string;
  text: string;
  createdAt?: string;
  assetRefs?: readonly string[];
}

export type ListName = 'notes' | 'tasks';
/** What the workspace has not heard yet of a row that it knows: other words, a tick, or that it is gone. */
export type Change = 'words' | 'tick' | 'gone';
type Edit = Exclude<Change, 'gone'>;

/** The rows of whoever uses the app, on the device. */
export interface RowStore<Row> {
  load(): Promise<readonly Row[]>;
  /** As `change` of a kept record. */
  change(update: (rows: readonly Row[]) => readonly Row[] | null): Promise<readonly Row[] | null>;
}

export interface JoinedRows<Row> {
  rows: readonly Row[];
  /** Drafts that the workspace turned out to have, with their ids there. */
  landed: ReadonlyMap<string, string>;
}

export interface SyncedListOptions<Row extends ListRow, ServerRow extends ServerListRow> {
  name: ListName;
  rows: RowStore<Row>;
  /** Checks a row that was stored. */
  parse(stored: unknown): Row | null;
  read(): Promise<Result<WorkspacePage<ServerRow>>>;
  post(draft: Row): Promise<Result<ServerRow>>;
  send(row: Row, change: Edit): Promise<Result<unknown>>;
  remove(id: string): Promise<Result<unknown>>;
  /** What the workspace does not know of a row, given the one that it was told. */
  changesOf(row: Row, told: Row): readonly Edit[];
  /** What the workspace knows of a row that has just been posted. */
  told(draft: Row): Row;
  /** The device's rows after a read. Those that are ours stay as the device has them, or stay away. */
  join(
    device: readonly Row[],
    page: WorkspacePage<ServerRow>,
    isOurs: (id: string) => boolean,
  ): JoinedRows<Row>;
  /** A draft is known by another id from now on. */
  onLanded?(draftId: string, id: string): void;
  /** Rows that the workspace never hears of. */
  isSample?(id: string): boolean;
}

/** A draft as it is once the workspace has taken it in: what the user has done since stands in it. */
export function asLanded<Row extends ListRow>(
  draft: Row,
  { id, createdAt }: Pick<ServerListRow, 'id' | 'createdAt'>,
): Row {
  return { ...draft, id, ...(createdAt && { createdAt }) };
}
