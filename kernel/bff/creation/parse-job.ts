/*
 * Turns untyped answers about creation jobs into `CreationJob` records, with null for what can't
 * be used. A list is first checked for a refusal and unwrapped, then its rows go through
 * `parseJob`, which also takes a single record. There the checks that refuse a record come before
 * the optional fields are read, so a broken rule costs the whole record, while an odd optional
 * field is merely dropped. The artifact and its record travel together as a `JobSource`, because
 * several fields are sought in the first and then in the second.
 */
import { CHARGE_KEYS } from '@/kernel/bff/payment-keys';
import { isLoopbackUrl } from '@/kernel/env/loopback';
import { normalizeCreationMediaUrl, sanitizeRunUrl } from '@/kernel/env/media-address';
import { isFailure, parseMobileEnvelope } from '@/kernel/net/envelope';
import {
  firstOf,
  flagOf,
  idOf,
  listOf,
  oneOf,
  recordOf,
  textOf,
  withoutNone,
} from '@/kernel/net/fields';
import { safeUriOrNull } from '@/kernel/net/safe-uri';
import { asNumber, asText, hasAnyKey, isRecord, type JsonRecord } from '@/kernel/net/values';
import {
  CREATION_KINDS,
  type CreationJob,
  isJobInFlight,
  isJobLost,
  type JobWordings,
} from './creation-job';
import { isStubAddress, type JobSource, readCreationOutput } from './job-output';

const MOST_JOBS = 50;
const LONGEST_TITLE = 240;
const LONGEST_SUMMARY = 800;
const LONGEST_URL = 2048;

/** Nothing that asks for money may come in by a job. */
export const PAYMENT_KEYS = [...CHARGE_KEYS, 'publish_to_zelk'];
/**
 * Nothing anchors the end, so a code that merely begins with one of these counts as a failure.
 */
const FAILURE_CODE =
  /^(?:CREATION_UPSTREAM_|CREATION\.PODCAST_SOR_UNAVAILABLE|CREATION\.PAYMENT_FIELD_FORBIDDEN)/;
/**
 * The part after `ast_` needs 4 to 120 characters: `ast_1234` passes, `ast_123` is too short, and
 * the lookahead turns `ast_stub_12` away.
 */
const ASSET_ID = /^ast_(?!stub_)[A-Za-z0-9._:-]{4,120}$/;
/**
 * Ignores case, unlike the pattern above, so `AST_STUB_1` is recognised as a stub too.
 */
const STUB_ASSET = /^ast_stub_/i;

/** The answer says of itself, or of what it carries, that it failed. */
export function isRefusal(body: unknown): boolean {
  const isDenied = (value: unknown) =>
    isFailure(value) || textOf(value, 'code', { pattern: FAILURE_CODE }) !== null;
  // An envelope can report success while its `data` reports a failure, so both levels are asked.
  return isDenied(body) || (isRecord(body) && isDenied(body.data));
}

export function unwrapCreation(body: unknown): unknown {
  return isRefusal(body) ? null : parseMobileEnvelope(body);
}

/** Null when the whole answer can't be used. */
export function parseJobList(body: unknown, signedIn: boolean): CreationJob[] | null {
  const payload = unwrapCreation(body);
  // A payment key at this level refuses the whole list; one inside a row makes `parseJob` refuse
  // that row.
  if (!isRecord(payload) || hasAnyKey(payload, PAYMENT_KEYS)) return null;
  const read = (row: unknown) => parseJob(row, signedIn);
  return listOf(payload, 'items', read, { max: MOST_JOBS, unique: 'jobId' });
}

/** Null if any part of the record breaks a rule. A signed-in user never gets sample media in place of their own. */
export function parseJob(record: unknown, signedIn: boolean): CreationJob | null {
  // The key alone is enough, whatever its value: `price: null` refuses the record as well.
  if (!isRecord(record) || hasAnyKey(record, PAYMENT_KEYS)) return null;
  if (flagOf(record, ['isSeedFixture', 'is_seed_fixture'])) return null;
  const artifact = recordOf(record, 'artifact');
  // The key may be missing, but if it is there it must hold a record; `artifact: null` is refused.
  if (artifact ? hasAnyKey(artifact, PAYMENT_KEYS) : 'artifact' in record) return null;
  const jobId = idOf(record, 'job_id');
  const kind = oneOf(record, 'kind', CREATION_KINDS);
  const status = textOf(record, 'status', { max: 16 });
  if (!jobId || !kind || !status) return null;

  const source: JobSource = { artifact, record };
  const media = readHttpsMedia(artifact);
  if (contradictsItself(status, source) || (media && isJobInFlight({ status }))) return null;
  if (media && isStubMedia(media, source)) return null;

  // Just the boolean true counts, not a text such as "true".
  const preview = record.is_preview === true;
  const progress = readProgress(record.progress, status);
  const output = readCreationOutput({ kind, status, progress }, source, signedIn);
  // A prompt of 801 characters gives null here, and its shortened start goes to `promptStart`
  // instead. At most one of the two is set.
  const prompt = textOf(record, 'prompt', { max: LONGEST_SUMMARY });
  // The artifact's own address is used for a completed job that is no preview; otherwise the
  // choice of `readCreationOutput` stands. `mediaUrl` has to come after `...output` below, which
  // would overwrite it.
  const ownMedia = media && status === 'completed' && !preview;
  return withoutNone({
    jobId,
    kind,
    status,
    progress,
    preview,
    title: textOf(artifact, 'title', { max: LONGEST_TITLE }),
    summary: textOf(artifact, 'summary', { max: LONGEST_SUMMARY }),
    prompt,
    promptStart: prompt ? null : textOf(record, 'prompt', { max: LONGEST_SUMMARY, cut: true }),
    assetId: readAssetId(source),
    appId: idOf(artifact, 'app_id') ?? idOf(record, 'app_id'),
    openUrl: readOpenUrl(source),
    i18n: readWordings(firstOf(artifact, 'i18n') ?? record.i18n),
    createdAt: textOf(record, 'created_at', { max: 64 }),
    updatedAt: textOf(record, 'updated_at', { max: 64 }),
    ...output,
    mediaUrl: ownMedia ? normalizeCreationMediaUrl(media) : output.mediaUrl,
  });
}

/**
 * A lost job may carry an artifact if that has a summary; `{ title: 'Song' }` alone is a
 * contradiction. A completed job must have no error code, though a blank one counts as none.
 */
function contradictsItself(status: string, { artifact, record }: JobSource): boolean {
  if (isJobLost({ status })) return artifact !== null && !artifact.summary;
  return status === 'completed' && asText(record.error_code) !== null;
}

/** Numbers above 1 are percentages. An unfinished job without a number has just begun. */
function readProgress(value: unknown, status: string): number {
  const progress = asNumber(value) ?? (isJobInFlight({ status }) ? 0 : 1);
  // Exactly 1 means done, not one percent, while 1.5 becomes 0.015. Clamping comes after the
  // division, so 250 ends at 1 and -3 at 0.
  return Math.min(Math.max(progress > 1 ? progress / 100 : progress, 0), 1);
}

function readHttpsMedia(artifact: JsonRecord | null): string | null {
  return textOf(artifact, 'media_url', { max: LONGEST_URL, pattern: /^https:\/\//i });
}

/**
 * One sign is enough: the address, the asset id or the message key. `parseJob` asks this only when
 * there is an https medium, so without one a stub id just costs the job its `assetId`.
 */
function isStubMedia(url: string, { artifact, record }: JobSource): boolean {
  const asset = textOf(artifact, 'asset_id', { max: 160 }) ?? textOf(record, 'asset_id');
  const message = textOf(record, 'message_key', { max: 160 });
  return isStubAddress(url) || STUB_ASSET.test(asset ?? '') || !!message?.includes('.stub.');
}

function readAssetId({ artifact, record }: JobSource): string | null {
  const id = textOf(artifact, 'asset_id', { max: 160 }) ?? asText(record.asset_id);
  // The pattern is applied after the choice, so an artifact id that was read but doesn't fit gives
  // null and doesn't fall back to the record's.
  return asText(id, { pattern: ASSET_ID });
}

/** The page is opened, so it must be one: no script, and no server that a phone can't reach. */
function readOpenUrl({ artifact, record }: JobSource): string | null {
  const url = asText(firstOf(artifact, 'open_url') ?? record.open_url, { max: LONGEST_URL });
  // This must come before the check of the scheme, as a relative path has none until then:
  // `/apps/a` turns into an https address and passes.
  const page = safeUriOrNull(sanitizeRunUrl(url));
  return page && (/^https:/i.test(page) || isLoopbackUrl(page)) ? page : null;
}

export function readWordings(value: unknown): JobWordings | null {
  if (!isRecord(value)) return null;
  // Wordings are judged one by one: in `{ title: 'Lied', summary: 3 }` the title stays and the
  // summary goes.
  const entries = Object.entries(value).map(([locale, words]) => [
    locale,
    withoutNone({ title: textOf(words, 'title'), summary: textOf(words, 'summary') }),
  ]);
  return Object.fromEntries(entries);
}
