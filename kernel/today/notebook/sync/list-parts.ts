import type { NoteKind } from '@/kernel/bff/workspace/note-kinds';
import type { WorkspacePage } from '@/kernel/bff/workspace/workspace-page';
import type { Result } from '@/kernel/net/result';

export interface ListRow {
  id: string;
  title: string;
  body: string;
  kind?: NoteKind;
  done?: boolean;
  createdAt?: string;
  assetRefs?: readonly string[];
  /** The workspace has more of its text than the device keeps. */
  isCut?: boolean;
  /** What it was called before. Open views, other tabs too, go on naming it by the id that it had when they opened. */
  formerIds?: readonly string[];
}

export interface ServerListRow {
  id: string;
  title: string;
  text: string;
  kind?: NoteKind | null;
  done?: boolean;
  createdAt?: string;
  assetRefs?: readonly string[];
}

export type ListName = 'notes' | 'tasks';
/** What the workspace has not heard yet of a row that it knows: one of its words, a tick, or that it is gone. */
export type Change = 'title' | 'body' | 'kind' | 'tick' | 'gone';
type Edit = Exclude<Change, 'gone'>;

/** The rows of whoever uses the app, on the device. */
export interface RowStore<Row> {
  /** Null while they have not been read. */
  get(): readonly Row[] | null;
  load(): Promise<readonly Row[]>;
  /** As `change` of a kept record. */
  change(update: (rows: readonly Row[]) => readonly Row[] | null): Promise<readonly Row[] | null>;
}

export interface JoinedRows<Row> {
  rows: readonly Row[];
  /** Drafts that the workspace turned out to have, with their ids there. */
  landed: ReadonlyMap<string, string>;
  /** Rows that are hidden because another row has the same words, by the id of that other row. */
  twins: ReadonlyMap<string, readonly string[]>;
}

export interface SyncedListOptions<Row extends ListRow, ServerRow extends ServerListRow> {
  name: ListName;
  rows: RowStore<Row>;
  /** Checks a row that was stored. */
  parse(stored: unknown): Row | null;
  read(): Promise<Result<WorkspacePage<ServerRow>>>;
  post(draft: Row): Promise<Result<ServerRow>>;
  /** Sends title, text and kind together: the workspace accepts no single one. */
  reword(words: ServerListRow): Promise<Result<unknown>>;
  tick?(row: Row): Promise<Result<unknown>>;
  remove(id: string): Promise<Result<unknown>>;
  /** What has changed in a row since `told`, the state that the workspace knows. */
  changesOf(row: Row, told: Row): readonly Edit[];
  /** The part of a posted draft that the workspace stores. */
  told(draft: Row): Row;
  /**
   * Joins the workspace's rows with those of the device. Rows for which `isOurs` is true stay as they are on the
   * device, and deleted ones stay deleted.
   */
  join(
    device: readonly Row[],
    page: WorkspacePage<ServerRow>,
    isOurs: (id: string) => boolean,
  ): JoinedRows<Row>;
  newDraftId(): string;
  /** A row is known by another id from now on. */
  onLanded?(formerId: string, id: string): void;
  /** Rows that the workspace never hears of. */
  isSample?(id: string): boolean;
}

/** All ids that a row has had: the `formerIds` of the same row under another id. */
export function idsOf({ id, formerIds = [] }: ListRow): readonly string[] {
  return [...formerIds, id];
}

/** The draft with its id from the workspace. It keeps what the user has changed while it was being sent. */
export function asLanded<Row extends ListRow>(
  draft: Row,
  { id, createdAt }: Pick<ServerListRow, 'id' | 'createdAt'>,
): Row {
  return { ...draft, id, formerIds: idsOf(draft), ...(createdAt && { createdAt }) };
}

/** A row as the workspace has it, but for what was changed here and has not been heard there. */
export function withUnsent<There extends ServerListRow>(
  there: There,
  row: ListRow,
  changes: readonly string[],
): There {
  const isOwn = (change: Change) => changes.includes(change);
  // A row without a text of its own has its title as text. Then both change together.
  const isCopy = row.body === row.title && there.text === there.title;
  return {
    ...there,
    ...(isOwn('title') && { title: row.title }),
    ...((isOwn('body') || (isOwn('title') && isCopy)) && { text: row.body }),
    ...(isOwn('kind') && { kind: row.kind }),
    ...(isOwn('tick') && { done: row.done }),
  };
}
