import type { CreationKind } from '@/kernel/bff/creation/creation-job';
import { listOf, numberOf, textOf, withoutNone } from '@/kernel/net/fields';
import { createRequestId } from '@/kernel/net/request-ids';
import { msSince } from '@/kernel/signals/elapsed';
import { createKeptRecord } from '@/kernel/workspace/kept-record';

export interface CreateOptions {
  /** Chosen by the app, not by the user. So another model doesn't make it another wish. */
  modelId?: string;
  aspectRatio?: string;
  styleId?: string;
}

/** What somebody asks for. The same in the same words and with the same options is one wish. */
export interface Wish extends CreateOptions {
  kind: CreationKind;
  /** The user's own. */
  words: string;
}

export interface SentWish {
  /** Names the wish, with all that it is asked for with. */
  name: string;
  /** As it was put for the server. */
  prompt: string;
  modelId?: string;
  /** The server makes only one job for each key, however often the request comes. */
  key: string;
  sentAt: number;
  /** Missing while no answer has come. The job may exist and be paid for by then, with only the answer lost. */
  jobId?: string;
}

const MOST_WISHES = 20;
const KEPT_MS = 86_400_000;

/** On the device, since the answer may be lost with the app, and another tab may send the same. */
const sent = createKeptRecord<readonly SentWish[]>({
  prefix: 'orvanta.create.sent-wishes',
  empty: [],
  parse: (stored) => listOf(stored, [], readSentWish),
  echo: false,
});

/** The wish as it was sent the last time. */
export async function findSentWish(wish: Wish): Promise<SentWish | null> {
  const name = nameOf(wish);
  return (await sent.load()).find((other) => other.name === name && isRecent(other)) ?? null;
}

/** The wish that a job of this device was made of. */
export async function wishOfJob(jobId: string): Promise<SentWish | null> {
  return (await sent.load()).find((wish) => wish.jobId === jobId) ?? null;
}

/**
 * Stores the wish before it is sent. If the same wish still waits for an answer, that one is returned, with its key.
 */
export async function noteSentWish(wish: Wish, prompt: string): Promise<SentWish> {
  const name = nameOf(wish);
  const { modelId } = wish;
  const fresh = withoutNone({ name, prompt, modelId, key: createRequestId(), sentAt: Date.now() });
  const isAwaited = (other: SentWish) => other.name === name && !other.jobId && isRecent(other);
  const wishes = await sent.change(
    (known) => {
      if (known.some(isAwaited)) return null;
      const others = known.filter((other) => other.name !== name && isRecent(other));
      return [fresh, ...others].slice(0, MOST_WISHES);
    },
    { tellUser: false },
  );
  return (wishes ?? (await sent.load())).find(isAwaited) ?? fresh;
}

/** Stores the job of a wish. True when this job was not known yet. */
export async function answerWish({ key }: SentWish, jobId: string): Promise<boolean> {
  const wishes = await sent.change(
    (known) => {
      const isNews = known.some((wish) => wish.key === key && wish.jobId !== jobId);
      return isNews ? known.map((wish) => (wish.key === key ? { ...wish, jobId } : wish)) : null;
    },
    { tellUser: false },
  );
  return wishes !== null;
}

/** Nothing has come of it, or nobody wants it any more: the same words are a new wish. */
export async function forgetWish({ key }: SentWish): Promise<void> {
  await sent.change(
    (known) => (known.some((wish) => wish.key === key) ? known.filter((w) => w.key !== key) : null),
    { tellUser: false },
  );
}

function nameOf({ kind, words, aspectRatio, styleId }: Wish): string {
  return [kind, aspectRatio, styleId, words].map((part) => part?.trim() ?? '').join('|');
}

function readSentWish(row: unknown): SentWish | null {
  const [name, prompt, key] = [textOf(row, 'name'), textOf(row, 'prompt'), textOf(row, 'key')];
  const sentAt = numberOf(row, 'sentAt');
  if (!name || !prompt || !key || sentAt === null) return null;
  const [modelId, jobId] = [textOf(row, 'modelId'), textOf(row, 'jobId')];
  return withoutNone({ name, prompt, modelId, key, sentAt, jobId });
}

function isRecent({ sentAt }: SentWish): boolean {
  return msSince(sentAt) < KEPT_MS;
}
