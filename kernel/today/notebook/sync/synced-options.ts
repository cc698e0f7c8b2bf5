import type { WorkspacePage } from '@/kernel/bff/workspace/workspace-page';
import type { Result } from '@/kernel/net/result';
import type { WorkspaceBucket } from '@/kernel/workspace/bucket';
import type { JoinRules } from './join-read';
import type { SyncedRow } from './synced-row';

export interface ServerListRow {
  id: string;
  title: string;
  text: string;
  createdAt?: string;
}

/** All rows of whoever uses the app, the deleted ones too as long as the workspace has them. */
export interface RowStore<Row> {
  /** Null while they have not been read. */
  get(): readonly Row[] | null;
  load(): Promise<readonly Row[]>;
  /** As `change` of a kept record. */
  change(
    update: (rows: readonly Row[]) => readonly Row[] | null,
    options?: { bucket?: WorkspaceBucket },
  ): Promise<readonly Row[] | null>;
}

export interface SyncedListOptions<Row extends SyncedRow, ServerRow extends ServerListRow>
  extends JoinRules<Row, ServerRow> {
  rows: RowStore<Row>;
  read(): Promise<Result<WorkspacePage<ServerRow>>>;
  /** The workspace may give the first answer again for a request that it knows. */
  post(draft: Row, requestId: string): Promise<Result<ServerRow>>;
  /** Sends title, text and kind together: the workspace accepts no single one. */
  reword(row: Row, text: string): Promise<Result<unknown>>;
  tick?(row: Row): Promise<Result<unknown>>;
  remove(id: string): Promise<Result<unknown>>;
  newDraftId(): string;
  /** A row is known by another id from now on. */
  onLanded?(formerId: string, id: string): void;
  /** Rows that the workspace never hears of. */
  isSample?(id: string): boolean;
}
