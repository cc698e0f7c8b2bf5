import { isFailure, parseMobileEnvelope } from '@/kernel/net/envelope';
import { flagOf, listOf, oneOf, textOf, withoutNone } from '@/kernel/net/fields';
import { asText, hasAnyKey, isRecord, type JsonRecord } from '@/kernel/net/values';
import { PAYMENT_KEYS } from './parse-job';

/** A text that waits at the platform to be made into something. */
export interface CreationDraft {
  draftId: string;
  body: string;
  title?: string;
  /** As a rule that of the composer it was saved in. */
  category?: string;
  presetId?: string;
  modalities?: string[];
  updatedAt?: string;
}

/** What is sent of a draft. */
export interface DraftInput {
  body: string;
  title?: string;
  category?: string;
  presetId?: string;
}

export type CreationDraftReceipt = Pick<CreationDraft, 'draftId' | 'updatedAt'>;

const FAILURE_CODE = /^(?:CREATION_UPSTREAM_|CREATION\.)/;
const DRAFT_ID = /^draft:[\w.:-]{1,128}$/;
const LONGEST = { body: 8000, title: 240, category: 64, preset_id: 128, updated_at: 64 } as const;
const MOST_DRAFTS = 50;
const MOST_MODALITIES = 12;

export function readDraftId(value: unknown): string | null {
  return asText(value, { pattern: DRAFT_ID });
}

/** Null if any part of the list can't be read: nobody could tell which drafts are missing. */
export function parseDraftList(answer: unknown): CreationDraft[] | null {
  const payload = readPayload(answer);
  if (!payload || !Array.isArray(payload.items)) return null;
  if ('count' in payload && payload.count !== payload.items.length) return null;
  return listOf(payload, 'items', parseDraft, { max: MOST_DRAFTS, unique: 'draftId' });
}

export function parseDraftAnswer(answer: unknown): CreationDraft | null {
  return parseDraft(readPayload(answer));
}

/** The result of saving a draft. For a draft that existed before, the answer must have the same id. */
export function parseReceipt(answer: unknown, expectedId?: string): CreationDraftReceipt | null {
  const payload = readPayload(answer);
  const draftId = isKept(payload) ? readDraftId(payload?.draft_id) : null;
  if (!draftId || (expectedId && draftId !== expectedId)) return null;
  return withoutNone({ draftId, updatedAt: fieldOfDraft(payload, 'updated_at') });
}

export function isRemovalOf(answer: unknown, draftId: string): boolean {
  const payload = readPayload(answer);
  return flagOf(payload, 'deleted') && readDraftId(payload?.draft_id) === draftId;
}

/** Null for a draft that can't be sent whole. A field that is not given is left as the platform has it. */
export function toDraftBody({ body, title, category, presetId }: DraftInput): JsonRecord | null {
  const given = Object.entries({ body, title, category, preset_id: presetId });
  const fields = given.filter(([, value]) => value !== undefined);
  const sent = fields.map(([key, value]) => [
    key,
    asText(value, { max: LONGEST[key as keyof typeof LONGEST] }),
  ]);
  return sent.some(([, value]) => value === null) ? null : Object.fromEntries(sent);
}

function parseDraft(record: unknown): CreationDraft | null {
  if (!isRecord(record) || hasAnyKey(record, PAYMENT_KEYS) || !isKept(record)) return null;
  const draftId = readDraftId(record.draft_id);
  const body = fieldOfDraft(record, 'body');
  if (!draftId || !body) return null;
  const modalities = listOf(record, 'modalities', (value) => asText(value, { max: 32 })) ?? [];
  const known = [...new Set(modalities)].slice(0, MOST_MODALITIES);
  return withoutNone({
    draftId,
    body,
    title: fieldOfDraft(record, 'title'),
    category: fieldOfDraft(record, 'category'),
    presetId: fieldOfDraft(record, 'preset_id'),
    modalities: known.length > 0 ? known : null,
    updatedAt: fieldOfDraft(record, 'updated_at'),
  });
}

/** Refuses an answer that contains anything about payment. */
function readPayload(answer: unknown): JsonRecord | null {
  const payload = isRefusal(answer) ? null : parseMobileEnvelope(answer);
  const isOurs = isRecord(payload) && !isRefusal(payload) && !hasAnyKey(payload, PAYMENT_KEYS);
  return isOurs ? payload : null;
}

function isRefusal(value: unknown): boolean {
  return isFailure(value) || textOf(value, 'code', { pattern: FAILURE_CODE }) !== null;
}

function isKept(record: JsonRecord | null): boolean {
  return flagOf(record, 'saved') && oneOf(record, 'mode', ['draft']) !== null;
}

function fieldOfDraft(record: JsonRecord | null, key: keyof typeof LONGEST): string | null {
  return textOf(record, key, { max: LONGEST[key] });
}
