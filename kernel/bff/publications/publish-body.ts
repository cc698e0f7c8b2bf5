import type { CreationKind } from '@/kernel/bff/creation/creation-job';
import { buildSettings } from '@/kernel/env/build-settings';
import { withoutNone } from '@/kernel/net/fields';
import { safeUriOrNull } from '@/kernel/net/safe-uri';
import { asId, asNumber, asText, isRecord, type JsonRecord } from '@/kernel/net/values';
import type { Session } from '@/kernel/session/session-record';
import { ownWords, WORDS_MAX } from './publication';

/** A finished work, as it is handed over to be published. */
export interface PublishableWork {
  jobId: string;
  title: string;
  /** Of the job. Without one the work counts as finished. */
  status?: string;
  kind?: CreationKind;
  summary?: string;
  coverUrl?: string;
  mediaUrl?: string;
  assetId?: string;
  prompt?: string;
  negativePrompt?: string;
  model?: string;
  parameters?: JsonRecord;
  /** Whether others may read what was asked for. */
  promptPublic?: boolean;
  durationSeconds?: number;
  width?: number;
  height?: number;
  lyrics?: string;
  panels?: readonly unknown[];
  tags?: readonly string[];
}

const ASSET_ID = /^ast_[A-Za-z0-9._:-]{4,120}$/;
const LONGEST_MODEL = 100;
const LONGEST_LYRICS = 10_000;

/** The same for each try, so that a work is published once, however often it is sent. */
export function publishKey(jobId: string): string {
  return `publish-${jobId}`;
}

/** What a publish sends; null for a work without a proper id or a title. */
export function toPublishBody(work: PublishableWork, session: Session): JsonRecord | null {
  const jobId = asId(work.jobId);
  const title = ownWords(WORDS_MAX.title)(work.title);
  if (!jobId || !title) return null;
  return withoutNone({
    job_id: jobId,
    title,
    target: buildSettings.publishTarget,
    visibility: 'public',
    source: 'orvanta',
    idempotency_key: publishKey(jobId),
    asset_id: asText(work.assetId, { pattern: ASSET_ID }) ?? `ast_${jobId}`,
    kind: work.kind,
    summary: ownWords(WORDS_MAX.summary)(work.summary),
    // A work with one picture alone shows it as both.
    cover_url: safeUriOrNull(work.coverUrl || work.mediaUrl),
    media_url: safeUriOrNull(work.mediaUrl || work.coverUrl),
    prompt: ownWords(WORDS_MAX.prompt)(work.prompt),
    negative_prompt: ownWords(WORDS_MAX.negativePrompt)(work.negativePrompt),
    model: ownWords(LONGEST_MODEL)(work.model),
    parameters: isRecord(work.parameters) ? work.parameters : null,
    prompt_public: work.promptPublic,
    duration_seconds: roundedFrom(work.durationSeconds, 0),
    width: roundedFrom(work.width, Number.MIN_VALUE),
    height: roundedFrom(work.height, Number.MIN_VALUE),
    lyrics: ownWords(LONGEST_LYRICS)(work.lyrics),
    panels: work.panels,
    tags: work.tags?.length ? work.tags : null,
    author_sub: authorOf(session),
  });
}

function roundedFrom(value: number | undefined, min: number): number | null {
  const number = asNumber(value, { min });
  return number === null ? null : Math.round(number);
}

function authorOf(session: Session): string | null {
  if (session.kind === 'guest') return null;
  return session.did ?? `did:maspir:${session.userId}`;
}
