import { isoTimeOf, textOf } from '@/kernel/net/fields';

/** What a read of the workspace has shown of one list. */
export interface WorkspacePage<Row> {
  rows: Row[];
  /** Whether the list was seen to its end, and each row has said its id: what is missing then is gone. */
  complete: boolean;
  /** Every id that was listed, those of unreadable rows too. */
  onPage: ReadonlySet<string>;
}

const LONGEST_TIME = 64;

/** When a row was made, in the server's own words where it has some; empty when it does not say. */
export function createdAtOf(row: unknown, keys: readonly string[]): string {
  return textOf(row, keys, { max: LONGEST_TIME, cut: true }) ?? isoTimeOf(row, keys) ?? '';
}
