import { useEffect } from 'react';
import { useValue } from '@/kernel/signals/use-value';
import { syncPublishLedger } from './publish-ledger';
import type { ReceiptPhase } from './publish-receipts';
import {
  hasReceipt,
  listPublishedContents,
  type PublishStates,
  publishStates,
} from './publish-state';
import { watchQueuedPublications } from './queued-watch';

type Phases = ReadonlyMap<string, ReceiptPhase>;

/** The jobs whose works are published or will be soon. When `trigger` changes, the server is asked again if needed. */
export function usePublishPhases(trigger?: unknown): Phases {
  return listPublishPhases(useWatchedStates(trigger));
}

/** The same by publication, for lists of published works. */
export function useOwnContentPhases(trigger?: unknown): Phases {
  return listPublishedContents(useWatchedStates(trigger));
}

/** The user's own job behind a publication, if it is one of theirs. */
export function useOwnPublication(
  contentId: string,
): { jobId: string; phase: ReceiptPhase } | null {
  const states = [...useWatchedStates(contentId).values()];
  const own = states.find((state) => state.contentId === contentId.trim());
  return own?.jobId && hasReceipt(own) ? { jobId: own.jobId, phase: own.phase } : null;
}

export function badgePhase(phases: Phases, id: string): ReceiptPhase | null {
  return phases.get(id) ?? null;
}

function listPublishPhases(states: PublishStates): Phases {
  const phases = new Map<string, ReceiptPhase>();
  for (const [jobId, state] of states) if (hasReceipt(state)) phases.set(jobId, state.phase);
  return phases;
}

function useWatchedStates(trigger: unknown): PublishStates {
  const states = useValue(publishStates);
  const isWaiting = [...states.values()].some(({ phase }) => phase === 'queued');
  // biome-ignore lint/correctness/useExhaustiveDependencies: the trigger says when to look again.
  useEffect(() => void syncPublishLedger(), [trigger]);
  useEffect(() => (isWaiting ? watchQueuedPublications() : undefined), [isWaiting]);
  return states;
}
