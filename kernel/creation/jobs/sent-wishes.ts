import type { CreationKind } from '@/kernel/bff/creation/creation-job';
import { flagOf, listOf, oneOf, textOf, withoutNone } from '@/kernel/net/fields';
import { createRequestId } from '@/kernel/net/request-ids';
import { asText } from '@/kernel/net/values';
import { createSentBook, isAnswered, readSent, type SentWish } from '@/kernel/wallet/sent-book';
import type { WorkspaceBucket } from '@/kernel/workspace/bucket';
import type { CreateJob } from './create-job';
import { JOB_NOTE_SOURCES, type JobNoteSource } from './job-note';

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

/** A work that was ordered. What has come of it is the id of its job. */
export interface SentWork extends SentWish {
  /** As it was put for the server. */
  prompt: string;
  modelId?: string;
  /** The jobs in the same words that were there before. Missing when nobody knew them: then the list says nothing. */
  before?: readonly string[];
  /** At the press the user wanted it published once it is finished. */
  publish?: boolean;
  /** Who wants a note of it, if anybody. */
  note?: JobNoteSource;
  /** The user has stopped it since, and the server doesn't know yet. */
  isStopped?: boolean;
}

/** The server keeps only the first 800 characters of a wish, and a blank may have stood at the end of them. */
const SHORTEST_CUT = 790;

export const sentWorks = createSentBook<SentWork>('orvanta.create.sent-wishes', (stored) => {
  const [sent, prompt] = [readSent(stored) ?? readEarlier(stored), textOf(stored, 'prompt')];
  if (!sent || !prompt) return null;
  return withoutNone({
    ...sent,
    prompt,
    modelId: textOf(stored, 'modelId'),
    before: listOf(stored, 'before', (id) => asText(id)),
    publish: flagOf(stored, 'publish'),
    note: oneOf(stored, 'note', JOB_NOTE_SOURCES),
    isStopped: flagOf(stored, 'isStopped'),
  });
});

/** The wish as it was sent the last time. */
export async function findSentWish(wish: Wish): Promise<SentWork | null> {
  const name = nameOf(wish);
  return (await sentWorks.rows()).find((sent) => sent.wish === name) ?? null;
}

/** Call it before the wish is sent. If the same one still waits for an answer, that one is returned, with its key. */
export function noteSentWish(
  wish: Wish,
  more: Pick<SentWork, 'prompt' | 'before' | 'publish' | 'note'>,
  bucket: WorkspaceBucket,
): Promise<SentWork> {
  const { modelId } = wish;
  const sent = { wish: nameOf(wish), key: createRequestId(), sentAt: Date.now() };
  return sentWorks.note(withoutNone({ ...sent, ...more, modelId }), bucket);
}

/**
 * The jobs that the list has for wishes without an answer, by the key of the wish. Each belongs to one wish alone: of
 * several in the same words the latest has the latest job.
 */
export function findLostJobs(
  rows: readonly CreateJob[],
  sent: readonly SentWork[],
): ReadonlyMap<string, CreateJob> {
  const found = new Map<string, CreateJob>();
  const taken = new Set(sent.flatMap(({ came }) => came ?? []));
  for (const { wish, key, prompt, before } of sent.filter(isOpen)) {
    const { kind, words } = partsOf(wish);
    const isIts = (row: CreateJob) =>
      !taken.has(row.id) && !before?.includes(row.id) && isInWords(row, kind, [words, prompt]);
    const job = before && rows.find(isIts);
    if (!job) continue;
    taken.add(job.id);
    found.set(key, job);
  }
  return found;
}

export function isInWords(row: CreateJob, kind: string, texts: readonly string[]): boolean {
  const said = row.prompt?.trim() ?? '';
  const isCut = said.length >= SHORTEST_CUT;
  return (
    row.kind === kind && texts.some((text) => text === said || (isCut && text.startsWith(said)))
  );
}

export function wordsOf({ wish }: SentWork): string {
  return partsOf(wish).words;
}

export function isOpen(sent: SentWork): boolean {
  return !isAnswered(sent);
}

function nameOf({ kind, words, aspectRatio, styleId }: Wish): string {
  return [kind, aspectRatio, styleId, words].map((part) => part?.trim() ?? '').join('|');
}

function partsOf(wish: string): { kind: string; words: string } {
  const [kind = '', , , ...words] = wish.split('|');
  return { kind, words: words.join('|') };
}

/** Earlier releases called two of the fields by other names. */
function readEarlier(row: unknown): SentWish | null {
  const [wish, came] = [textOf(row, 'name'), textOf(row, 'jobId')];
  return wish ? readSent({ ...(row as object), wish, came }) : null;
}
