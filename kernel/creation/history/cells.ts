import { isJobInFlight, isJobLost } from '@/kernel/bff/creation/creation-job';
import type { ReceiptPhase } from '@/kernel/creation/publish/publish-receipts';
import { publishBadgeLabel } from '@/kernel/creation/publish/publish-words';
import { resolveWorkCover } from '@/kernel/creation/works/work-cover';
import { noteKindFromCreationKind, workMediaKind } from '@/kernel/creation/works/work-kinds';
import type { CreateHistoryEntry } from './rows';

type Phases = ReadonlyMap<string, ReceiptPhase>;

/** A row with what the list draws beside its own words. */
export interface CreateHistoryCell {
  row: CreateHistoryEntry;
  tag: string;
  /** Empty when it has no picture. */
  cover: string;
  /** It can be listened to. */
  play: boolean;
  /** What its button does. */
  action: 'publish' | 'retry' | 'none';
}

interface CellOptions {
  /** The works that are published or about to be. */
  phases: Phases;
  locale: string;
  /** Whether works can be published at all. */
  canPublish: boolean;
}

export function createHistoryCell(
  row: CreateHistoryEntry,
  { phases, locale, canPublish }: CellOptions,
): CreateHistoryCell {
  const phase = isJobInFlight(row) ? undefined : phases.get(row.id);
  return {
    row,
    tag: phase ? publishBadgeLabel(phase, locale) : row.tag,
    cover: coverOf(row),
    play: workMediaKind(noteKindFromCreationKind(row.kind)) === 'audio',
    action: actionOf(row, canPublish && !phase),
  };
}

export function coverOf(row: CreateHistoryEntry): string {
  return resolveWorkCover({ ...row, kind: noteKindFromCreationKind(row.kind) });
}

function actionOf(row: CreateHistoryEntry, canPublish: boolean): CreateHistoryCell['action'] {
  if (isJobLost(row)) return 'retry';
  return canPublish && row.status === 'completed' && !row.seed ? 'publish' : 'none';
}
