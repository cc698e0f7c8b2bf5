/*
 * Reads what the platform says about published works, whether its keys come in snake_case or
 * camelCase. A list goes through unwrapPublications, then rowsOf finds its rows, and
 * parsePublication reads them one by one. A row needs an id and a title; other details are left
 * out when they can't be read. WORDS_MAX and ownWords also shape the text that is sent to publish,
 * so a change to them works in both directions.
 */
import { CREATION_KINDS, type CreationKind } from '@/kernel/bff/creation/creation-job';
import { CHARGE_KEYS } from '@/kernel/bff/payment-keys';
import { cutText } from '@/kernel/i18n/cut-text';
import { rejectText } from '@/kernel/i18n/display-copy';
import { isFailure, parseMobileEnvelope } from '@/kernel/net/envelope';
import { addressOf, fieldOf, idOf, numberOf, recordOf, withoutNone } from '@/kernel/net/fields';
import { asOneOf, asText, asWord, hasAnyKey, isRecord, type JsonRecord } from '@/kernel/net/values';

/** "pending": the platform still works on it. */
export type PublicationStatus = 'pending' | 'published' | 'withdrawn';

/** How a published work was made. */
interface AiGeneration {
  prompt?: string;
  negativePrompt?: string;
  model?: string;
  parameters?: JsonRecord;
  durationSeconds?: number;
  width?: number;
  height?: number;
  lyrics?: string;
  panels?: readonly unknown[];
}

/** One of the user's works that others can see, or could. */
export interface Publication {
  contentId: string;
  title: string;
  status: PublicationStatus;
  /** The job that made it. */
  jobId?: string;
  kind?: CreationKind;
  summary?: string;
  coverUrl?: string;
  mediaUrl?: string;
  publishedAt?: string;
  viewCount?: number;
  likeCount?: number;
  commentCount?: number;
  shareCount?: number;
  bookmarkCount?: number;
  prompt?: string;
  negativePrompt?: string;
  model?: string;
  aiGeneration?: AiGeneration;
}

export interface PublicationList {
  publications: readonly Publication[];
  /** False when the server has more than these: what is missing here may well be published. */
  complete: boolean;
}

/** The most characters of what the user has written; more is cut, on the way there and back. */
export const WORDS_MAX = { title: 240, summary: 2000, prompt: 5000, negativePrompt: 2000 } as const;

const MOST_PUBLICATIONS = 100;

/**
 * Words are compared after asWord, which makes "LIVE " count as live, so entries here must be
 * lower case.
 */
const STATUS_WORDS: Readonly<Record<PublicationStatus, readonly string[]>> = {
  pending: ['pending'],
  published: ['published', 'live', 'active', 'ok'],
  withdrawn: ['withdrawn', 'removed', 'deleted', 'offline'],
};

/** What an answer carries; null for one that was refused. */
export function unwrapPublications(body: unknown): unknown {
  // The check runs on the whole answer and again on what was inside it, because either one can
  // carry the failure or a charge key.
  if (isRefused(body)) return null;
  const payload = parseMobileEnvelope(body);
  return isRefused(payload) ? null : payload;
}

/** Null when there is no list, or none of its rows can be read. */
export function parsePublicationList(body: unknown): PublicationList | null {
  const payload = unwrapPublications(body);
  const rows = rowsOf(payload);
  if (!rows) return null;
  const known = new Map<string, Publication>();
  let complete = true;
  for (const row of rows) {
    const publication = parsePublication(row);
    const isRepeated = publication !== null && known.has(publication.contentId);
    // Repeats are skipped before the limit is looked at. The first row of an id wins, and a repeat
    // after 100 different works doesn't make the list incomplete.
    if (isRepeated) continue;
    // Both an unreadable row and a new work beyond the limit end in the else branch. With 101
    // different works, the last one is dropped and complete turns false.
    if (publication && known.size < MOST_PUBLICATIONS)
      known.set(publication.contentId, publication);
    else complete = false;
  }
  // An empty list is a good answer and stays one. Rows of which none can be read give null, so
  // that callers don't take them for "nothing is published".
  if (rows.length > 0 && known.size === 0) return null;
  return { publications: [...known.values()], complete };
}

export function parsePublication(row: unknown): Publication | null {
  if (!isRecord(row) || isRefused(row)) return null;
  const inner = recordOf(row, 'data');
  // The work may be wrapped once more in "data". If that inner record has a charge key, the outer
  // row is read instead. Whichever is chosen is the source for all fields: an id missing there is
  // not looked for in the other.
  const source = inner && !hasAnyKey(inner, CHARGE_KEYS) ? inner : row;
  const contentId = idOf(source, ['content_id', 'contentId']);
  const title = fieldOf(source, ['title', 'name'], ownWords(WORDS_MAX.title));
  if (!contentId || !title) return null;
  const generation = recordOf(source, ['ai_generation', 'aiGeneration']);
  // Read once and used twice, so the publication and its aiGeneration can't disagree. A value on
  // the work itself goes before the one in the generation record.
  const made = {
    prompt: wordsOf([source, generation], ['prompt'], WORDS_MAX.prompt),
    negativePrompt: wordsOf(
      [source, generation],
      ['negative_prompt', 'negativePrompt'],
      WORDS_MAX.negativePrompt,
    ),
    model: displayTextOf(source, 'model', 100) ?? displayTextOf(generation, 'model', 100),
  };
  // The fields without a value are null up to here; withoutNone takes them out, as the optional
  // fields of Publication have no null.
  return withoutNone({
    contentId,
    title,
    status: readStatus(source),
    jobId: idOf(source, ['job_id', 'jobId']),
    kind: fieldOf(source, 'kind', (kind) => asOneOf(asWord(kind), CREATION_KINDS)),
    summary: wordsOf([source], ['summary', 'detail'], WORDS_MAX.summary),
    coverUrl: addressOf(source, ['cover_url', 'coverUrl']),
    mediaUrl: addressOf(source, ['media_url', 'mediaUrl']),
    publishedAt: displayTextOf(source, ['published_at', 'publishedAt'], 64),
    viewCount: numberOf(source, ['view_count', 'viewCount']),
    likeCount: numberOf(source, ['like_count', 'likeCount']),
    commentCount: numberOf(source, ['comment_count', 'commentCount']),
    shareCount: numberOf(source, ['share_count', 'shareCount']),
    bookmarkCount: numberOf(source, ['bookmark_count', 'bookmarkCount']),
    ...made,
    aiGeneration: generation && readGeneration(generation, made),
  });
}

/**
 * Reads a text that the user has written. It is only cut to length. Words such as "offline", which mark a failure
 * elsewhere, are fine in a title.
 */
export function ownWords(max: number) {
  return (value: unknown): string | null => {
    const text = asText(value);
    // A cut can fall just behind a space, so the end is trimmed once more.
    return text && cutText(text, max).trimEnd();
  };
}

function isRefused(value: unknown): boolean {
  return isFailure(value) || (isRecord(value) && hasAnyKey(value, CHARGE_KEYS));
}

function rowsOf(payload: unknown): readonly unknown[] | null {
  if (Array.isArray(payload)) return payload;
  const list = fieldOf(payload, ['items', 'publications'], (rows) =>
    Array.isArray(rows) ? rows : null,
  );
  // A payload that is itself one publication counts as a list of one. It is parsed here only to
  // find that out; the caller parses it again as a row.
  return list ?? (parsePublication(payload) ? [payload] : null);
}

function readStatus(source: JsonRecord): PublicationStatus {
  const word = asWord(source.status) ?? '';
  for (const status of ['pending', 'published', 'withdrawn'] as const) {
    if (STATUS_WORDS[status].includes(word)) return status;
  }
  // Reached when the status is missing or is a word not listed above. A published_at without
  // spaces then decides: "2026-12-22T09:01:00Z" means published, "2026-12-22 09:01" leaves it
  // pending.
  return asText(source.published_at, { max: 64, pattern: /^\S+$/ }) ? 'published' : 'pending';
}

function readGeneration(
  generation: JsonRecord,
  made: { [Key in 'prompt' | 'negativePrompt' | 'model']: string | null },
): AiGeneration {
  // These three are checked for their type only and passed on as they came, without a cut to
  // length.
  const { parameters, lyrics, panels } = generation;
  return withoutNone({
    ...made,
    parameters: isRecord(parameters) ? parameters : null,
    durationSeconds: numberOf(generation, ['duration_seconds', 'durationSeconds']),
    width: numberOf(generation, 'width'),
    height: numberOf(generation, 'height'),
    lyrics: typeof lyrics === 'string' ? lyrics : null,
    panels: Array.isArray(panels) ? panels : null,
  });
}

function wordsOf(
  places: readonly (JsonRecord | null)[],
  keys: readonly string[],
  max: number,
): string | null {
  for (const place of places) {
    // A blank text counts as missing, so the search goes on to the next place.
    const words = fieldOf(place, keys, ownWords(max));
    if (words) return words;
  }
  return null;
}

function displayTextOf(
  record: JsonRecord | null,
  keys: string | readonly string[],
  max: number,
): string | null {
  // Unlike ownWords, rejectText can turn the text down altogether, so this is not for words that
  // the user wrote.
  return fieldOf(record, keys, (text) => rejectText(text, max));
}
