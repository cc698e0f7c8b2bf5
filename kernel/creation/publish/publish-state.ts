import type { Publication } from '@/kernel/bff/publications/publication';
import { subscribeAccountChange } from '@/kernel/session/session-store';
import { createBroadcast } from '@/kernel/signals/broadcast';
import { createCell, type Source } from '@/kernel/signals/cell';
import { msSince } from '@/kernel/signals/elapsed';
import { joinSources } from '@/kernel/signals/joined-source';
import { createOnce } from '@/kernel/signals/single-flight';
import {
  changeReceipts,
  publishReceipts,
  type Receipt,
  type ReceiptPhase,
  withoutReceipts,
  withReceipt,
  withReceipts,
} from './publish-receipts';

export type PublishPhase = 'idle' | 'publishing' | 'failed' | ReceiptPhase;

export interface PublishState {
  phase: PublishPhase;
  /** Under which the platform knows the published work. */
  contentId?: string;
  publishedAt?: string;
}

/** By job. A job that is not in it has never been published. */
export type PublishStates = ReadonlyMap<string, PublishState>;

type Listed = Pick<Publication, 'contentId' | 'jobId' | 'status' | 'publishedAt'>;

export const IDLE: PublishState = { phase: 'idle' };

/** For so long the server's list may not know yet of what was just published. */
const GRACE_MS = 90_000;

/** What holds for this run alone: a request that is under way, or has failed. */
const attempts = createCell<PublishStates>(new Map());
/** Tells of withdrawn publications whose job is not known on this device. */
const strangers = createBroadcast<string>();
const touchedAt = new Map<string, number>();
/** When publications were taken down here: a list may still name them, too. */
const takenDownAt = new Map<string, number>();

const follow = createOnce(() =>
  subscribeAccountChange(() => {
    touchedAt.clear();
    takenDownAt.clear();
    attempts.reset();
  }),
);

/** How far each job's publication has got, in the present workspace. */
export const publishStates: Source<PublishStates> = joinSources(
  publishReceipts,
  attempts,
  (kept, tried) => new Map([...tried, ...Object.entries(kept ?? {})]),
);

export async function hydratePublishStates(): Promise<void> {
  await publishReceipts.load();
}

export function readPublishState(
  jobId: string | null | undefined,
  states: PublishStates = publishStates.get(),
): PublishState {
  return states.get(jobId?.trim() ?? '') ?? IDLE;
}

export function hasReceipt(state: PublishState): state is PublishState & { phase: ReceiptPhase } {
  return state.phase === 'published' || state.phase === 'queued';
}

/**
 * Taken when a work has just been published, it tells later on whether the work is still out. It counts as that where
 * the device can't keep the receipt.
 */
export function untilTakenDown(jobId: string): () => boolean {
  const isOut = () => hasReceipt(readPublishState(jobId));
  const wasOut = isOut();
  return () => !wasOut || isOut();
}

/** Resolves once a receipt is held, or gone. */
export async function writePublishState(jobId: string, state: PublishState): Promise<void> {
  const id = jobId.trim();
  if (!id) return;
  follow();
  const { contentId } = state;
  if (state.phase === 'publishing' || state.phase === 'failed') {
    attempts.set(new Map(attempts.get()).set(id, state));
    return;
  }
  const isKept = hasReceipt(state) && contentId;
  await changeReceipts((kept) => {
    if (!isKept) {
      noteTakenDown(kept[id]?.contentId);
      return withoutReceipts(kept, [id]);
    }
    touchedAt.set(id, Date.now());
    takenDownAt.delete(contentId);
    return withReceipt(kept, id, { ...state, phase: state.phase as ReceiptPhase, contentId });
  });
  forgetAttempts([id]);
}

/**
 * Takes over the publications that the server lists, withdrawn ones too. If the list is complete, whatever is missing
 * in it is no longer published.
 */
export async function adoptPublications(
  publications: readonly Listed[],
  { complete = false } = {},
): Promise<void> {
  follow();
  const isLive = ({ status }: Listed) => status !== 'withdrawn';
  const live = publications.filter(isLive);
  const listedJobs = new Set(live.map(({ jobId }) => jobId));
  const listedContents = new Set(live.map(({ contentId }) => contentId));
  const withdrawn = new Set(publications.filter((item) => !isLive(item)).map((p) => p.contentId));

  await changeReceipts((kept) => {
    const news = new Map<string, Receipt>();
    for (const { jobId, contentId, status, publishedAt } of live) {
      const phase: ReceiptPhase = status === 'published' ? 'published' : 'queued';
      const known = jobId ? kept[jobId] : undefined;
      if (!jobId || (known?.phase === phase && known.contentId === contentId)) continue;
      if (isFresh(takenDownAt.get(contentId))) continue;
      touchedAt.set(jobId, Date.now());
      news.set(jobId, { phase, contentId, publishedAt });
    }
    const next = withReceipts(kept, news);
    const gone = Object.entries(next).filter(([jobId, { contentId }]) => {
      const isListed = listedJobs.has(jobId) || listedContents.has(contentId);
      return !isListed && !isFresh(touchedAt.get(jobId)) && (complete || withdrawn.has(contentId));
    });
    return withoutReceipts(
      next,
      gone.map(([jobId]) => jobId),
    );
  });
  forgetAttempts([...listedJobs]);
}

/** The publication is gone, whichever job made it. */
export async function forgetPublication(contentId: string): Promise<void> {
  const id = contentId.trim();
  if (!id) return;
  follow();
  noteTakenDown(id);
  const isOurs = await changeReceipts((kept) =>
    withoutReceipts(
      kept,
      Object.keys(kept).filter((jobId) => kept[jobId]?.contentId === id),
    ),
  );
  if (!isOurs) strangers.emit(id);
}

export function findPublishedContent(
  contentId: string,
  states: PublishStates = publishStates.get(),
): { jobId: string; state: PublishState } | null {
  const id = contentId.trim();
  for (const [jobId, state] of states) {
    if (id && hasReceipt(state) && state.contentId === id) return { jobId, state };
  }
  return null;
}

/** The phase of each job that has a receipt. */
export function listPublishPhases(
  states: PublishStates = publishStates.get(),
): ReadonlyMap<string, ReceiptPhase> {
  const phases = new Map<string, ReceiptPhase>();
  for (const [jobId, state] of states) if (hasReceipt(state)) phases.set(jobId, state.phase);
  return phases;
}

/** The same by publication. Where two jobs share one, "published" counts. */
export function listPublishedContents(
  states: PublishStates = publishStates.get(),
): ReadonlyMap<string, ReceiptPhase> {
  const phases = new Map<string, ReceiptPhase>();
  for (const state of states.values()) {
    if (!hasReceipt(state) || !state.contentId) continue;
    if (phases.get(state.contentId) !== 'published') phases.set(state.contentId, state.phase);
  }
  return phases;
}

/** Hears of each job whose state changes; in place of a job's id, that of a publication which has no job here. */
export function subscribePublishState(
  listener: (jobId: string, state: PublishState) => void,
): () => void {
  let known = publishStates.get();
  const ends = [
    publishStates.subscribe((states) => {
      const before = known;
      known = states;
      for (const jobId of new Set([...before.keys(), ...states.keys()])) {
        const state = states.get(jobId);
        if (before.get(jobId) !== state) listener(jobId, state ?? IDLE);
      }
    }),
    strangers.subscribe((contentId) => listener(contentId, IDLE)),
  ];
  return () => {
    for (const end of ends) end();
  };
}

function noteTakenDown(contentId: string | undefined): void {
  if (contentId) takenDownAt.set(contentId, Date.now());
}

/** So young that the server's list may not know of it. */
function isFresh(time = 0): boolean {
  return msSince(time) < GRACE_MS;
}

function forgetAttempts(jobIds: readonly (string | undefined)[]): void {
  const left = [...attempts.get()].filter(([jobId]) => !jobIds.includes(jobId));
  if (left.length < attempts.get().size) attempts.set(new Map(left));
}
