/*
 * Reads agents out of loosely shaped records into the rows that Today lists. An envelope may hold
 * its facts at three depths, so each field is searched through a list of places, the innermost
 * first. A recommended item is flat and is read by its keys alone. Both readers give null rather
 * than a row without a title.
 */
import { appOfItem } from '@/kernel/bff/recommendations/recommendation-item';
import { textOf } from '@/kernel/net/fields';
import { asNumber, asText, isRecord, type JsonRecord } from '@/kernel/net/values';

/** An agent at work, as Today lists it. */
export interface TodayAgentRow {
  id: string;
  title: string;
  body: string;
  /** How far it has come, from 0 to 100. */
  percent: number;
}

type Place = readonly [record: JsonRecord, ...keys: string[]];

/** Several services write an agent, each in its own way. Null for one without a name. */
export function agentFromEnvelope(envelope: unknown, index: number): TodayAgentRow | null {
  if (!isRecord(envelope)) return null;
  // A missing record becomes an empty one, so the lookups below need no checks.
  const inner = (record: JsonRecord, key: string) => (isRecord(record[key]) ? record[key] : {});
  const snapshot = inner(envelope, 'snapshot');
  // One definition is chosen whole and the two are not merged: with one in the snapshot, the outer
  // one is not read at all.
  const definition = isRecord(snapshot.definition)
    ? snapshot.definition
    : inner(envelope, 'definition');
  const title = firstText([definition, 'name', 'title'], [envelope, 'title', 'name']);
  if (!title) return null;
  return {
    id:
      firstText([definition, 'id'], [snapshot, 'id'], [envelope, 'capability_id', 'id']) ??
      `cap-${index}`,
    title,
    body: firstText([definition, 'summary', 'description'], [envelope, 'summary', 'body']) ?? title,
    percent: percentOf(
      definition.progress ?? snapshot.progress ?? envelope.percent ?? envelope.progress,
    ),
  };
}

/** An agent that is recommended rather than at work. */
export function agentFromItem(item: unknown): TodayAgentRow | null {
  const title = textOf(item, 'title');
  const id = appOfItem(item) ?? textOf(item, 'id');
  if (!title || !id) return null;
  const body = textOf(item, ['subtitle', 'detail', 'meta', 'kindLabel', 'domainLabel']);
  return { id, title, body: body ?? title, percent: 0 };
}

function firstText(...places: readonly Place[]): string | null {
  for (const [record, ...keys] of places) {
    for (const key of keys) {
      const value = record[key];
      // A finite number counts as text, so the id 7 becomes "7".
      const text = asText(Number.isFinite(value) ? String(value) : value);
      if (text) return text;
    }
  }
  return null;
}

/**
 * Rounds and clamps: 37.5 gives 38, 140 gives 100, and "soon" gives 0.
 */
function percentOf(value: unknown): number {
  const percent = asNumber(value, { fromText: true }) ?? 0;
  return Math.min(100, Math.max(0, Math.round(percent)));
}
