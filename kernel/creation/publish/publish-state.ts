import type { Publication, PublicationList } from '@/kernel/bff/publications/publication';
import { withoutNone } from '@/kernel/net/fields';
import { subscribeAccountLeaving } from '@/kernel/session/account-leaving';
import { subscribeAccountChange } from '@/kernel/session/session-store';
import { createCell, type Source } from '@/kernel/signals/cell';
import { createOnce } from '@/kernel/signals/single-flight';
import { settledWorkspaceBucket, stillCurrentWorkspace } from '@/kernel/workspace/bucket';
import { isOut, isTakenDownHere, type OwnPublication, withList } from './own-publications';
import {
  isKept,
  keepReceipts,
  phaseOf,
  publishReceipts,
  type ReceiptPhase,
  readReceipts,
  statusOf,
} from './publish-receipts';

export type PublishPhase = 'idle' | 'publishing' | 'failed' | ReceiptPhase;

export interface PublishState {
  phase: PublishPhase;
  /** Missing where it is not known. */
  jobId?: string;
  /** Under which the platform knows the published work. */
  contentId?: string;
  publishedAt?: string;
}

/** By job, or by publication where its job is not known. Whatever is not in it is not published. */
export type PublishStates = ReadonlyMap<string, PublishState>;

interface Ledger {
  /** The latest first; those that were taken down, too. */
  publications: readonly OwnPublication[];
  /** Requests that are under way or have failed, by job. */
  tries: ReadonlyMap<string, PublishPhase>;
  /** What the last run of the app has left was read. */
  isRestored: boolean;
}

const IDLE: PublishState = { phase: 'idle' };
const NOTHING: Ledger = { publications: [], tries: new Map(), isRestored: false };

const ledger = createCell(NOTHING);

/** The one home of what the user has published and is publishing. All else follows from it. */
export const publishLedger: Source<Ledger> = ledger;

/** How far each publication has got. */
export const publishStates = pickPublished(({ publications, tries }) => {
  const states = new Map<string, PublishState>();
  for (const [jobId, phase] of tries) states.set(jobId, { phase, jobId });
  // Of two publications of one job the latest counts.
  for (const { jobId, contentId, status, publishedAt } of publications.filter(isOut).reverse()) {
    const state = { phase: phaseOf(status), jobId, contentId, publishedAt };
    states.set(jobId ?? contentId, withoutNone(state));
  }
  return states;
});

const follow = createOnce(() => {
  subscribeAccountLeaving(leave);
  subscribeAccountChange(() => {
    leave();
    void hydratePublishStates();
  });
});

/** What was taken down remains: the lists that everybody sees may still hold it, whoever looks at them next. */
function leave(): void {
  const gone = ledger.get().publications.filter(isTakenDownHere);
  const publications = gone.map(({ contentId }): OwnPublication => {
    return { contentId, title: '', status: 'withdrawn', changedAt: 0 };
  });
  ledger.set({ ...NOTHING, publications });
}

/**
 * Takes over what the last run of the app has left, until the server tells. False if somebody else has signed in
 * meanwhile.
 */
export async function hydratePublishStates(): Promise<boolean> {
  follow();
  const bucket = await settledWorkspaceBucket();
  const kept = ledger.get().isRestored ? [] : await readReceipts();
  if (!stillCurrentWorkspace(bucket)) return false;
  const { publications, isRestored, tries } = ledger.get();
  if (isRestored) return true;
  const gone = new Set(publications.map(({ contentId }) => contentId));
  const left = kept.filter(({ contentId }) => !gone.has(contentId));
  ledger.set({ tries, publications: [...publications, ...left], isRestored: true });
  return true;
}

/** `details` are what is known of the publication besides. */
export async function writePublishState(
  jobId: string,
  { phase, contentId, publishedAt }: PublishState,
  details: Partial<Publication> = {},
): Promise<void> {
  const id = jobId.trim();
  if (!id || !(await hydratePublishStates())) return;
  const { publications, tries } = ledger.get();
  if (!contentId) return change({ tries: new Map(tries).set(id, phase) });
  const others = publications.filter((other) => other.contentId !== contentId);
  const own = { title: '', ...details, jobId: id, contentId, publishedAt };
  return change({
    publications: [{ ...own, status: statusOf(phase), changedAt: Date.now() }, ...others],
    tries: new Map([...tries].filter(([other]) => other !== id)),
  });
}

/** These are gone, whoever had published them. */
export async function forgetPublication(...contentIds: readonly string[]): Promise<void> {
  if (!(await hydratePublishStates())) return;
  const { publications } = ledger.get();
  const known = new Map(publications.map((own) => [own.contentId, own]));
  for (const contentId of contentIds) {
    const own = known.get(contentId) ?? { contentId, title: '' };
    known.set(contentId, { ...own, status: 'withdrawn', changedAt: Date.now() });
  }
  return change({ publications: [...known.values()] });
}

/** Takes over the server's list. */
export async function adoptPublications(
  list: PublicationList,
  askedAt = Date.now(),
): Promise<void> {
  const { publications, tries } = ledger.get();
  const isOpen = ({ jobId = '' }) => tries.get(jobId) === 'publishing';
  return change({ publications: withList(publications, { ...list, askedAt, isOpen }) });
}

async function change(news: Partial<Ledger>): Promise<void> {
  const before = publishStates.get();
  const next = { ...ledger.get(), ...news };
  ledger.set(next);
  if (publishStates.get() !== before) await keepReceipts(next.publications);
}

/** Hears that another tab has published something, or taken it down. */
export function subscribeOtherTabs(listener: () => void): () => void {
  return publishReceipts.subscribe((kept) => {
    if (!isKept(kept, ledger.get().publications)) listener();
  });
}

/** What follows from the ledger: the same value until its content changes, so that no screen is drawn for less. */
export function pickPublished<T extends Iterable<unknown>>(pick: (from: Ledger) => T): Source<T> {
  let last = { from: NOTHING, value: pick(NOTHING), text: '[]' };
  function get(): T {
    const from = ledger.get();
    if (from !== last.from) {
      const value = pick(from);
      const text = JSON.stringify([...value]);
      last = { from, text, value: text === last.text ? last.value : value };
    }
    return last.value;
  }
  return { get, subscribe: (listener) => ledger.subscribe(() => listener(get())) };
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

/** The publications that others see, or soon will. */
export function listPublishedContents(
  states: PublishStates = publishStates.get(),
): ReadonlyMap<string, ReceiptPhase> {
  const phases = new Map<string, ReceiptPhase>();
  for (const state of states.values()) {
    if (hasReceipt(state) && state.contentId) phases.set(state.contentId, state.phase);
  }
  return phases;
}

/** Hears of each job whose state changes; in place of a job's id, that of a publication which has no job here. */
export function subscribePublishState(
  listener: (jobId: string, state: PublishState) => void,
): () => void {
  let known = publishStates.get();
  return publishStates.subscribe((states) => {
    const before = known;
    known = states;
    for (const id of new Set([...before.keys(), ...states.keys()])) {
      const [was, is] = [readPublishState(id, before), readPublishState(id, states)];
      if (was.phase !== is.phase || was.contentId !== is.contentId) listener(id, is);
    }
  });
}
