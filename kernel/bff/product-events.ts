import { createBffHttp } from '@/kernel/net/bff';
import { isRecord } from '@/kernel/net/envelope';
import { isSignedInSession } from '@/kernel/session/session-record';
import { readSession } from '@/kernel/session/session-store';
import {
  isDateTime,
  isProductEventName,
  isProductEventResult,
  type ProductEvent,
  trimmedText,
  withoutAbsent,
} from '@/kernel/telemetry/product-event';

export const EVENTS_PATH = '/api/v1/mobile/events';
export const EVENTS_BATCH_MAX = 20;

const LONGEST_DURATION_MS = 24 * 60 * 60 * 1000;
const APP_ID = /^[A-Za-z0-9._-]{1,128}$/;
const REQUEST_ID = /^[A-Za-z0-9._:-]{1,128}$/;
const REASON_CODE = /^[A-Za-z0-9._:-]{1,96}$/;

export interface ProductEventReceipt {
  accepted: number;
  dropped: number;
}

/** Sends the first twenty valid events for a signed-in user. Null: nothing sent, or no readable receipt. */
export async function postProductEvents(
  events: ProductEvent[],
  { keepalive }: { keepalive?: boolean } = {},
): Promise<ProductEventReceipt | null> {
  if (!isSignedInSession(readSession())) return null;
  const sendable = events.map(toWire).filter((event) => event !== null);
  if (sendable.length === 0) return null;
  const body = { events: sendable.slice(0, EVENTS_BATCH_MAX) };
  const options = keepalive ? { keepalive } : undefined;
  const result = await createBffHttp().post(EVENTS_PATH, body, options);
  return result.ok ? readReceipt(result.data) : null;
}

function toWire(event: ProductEvent) {
  const occurredAt = trimmedText(event.occurredAt);
  if (!isProductEventName(event.eventName) || !isDateTime(occurredAt)) return null;
  return withoutAbsent({
    event_name: event.eventName,
    occurred_at: occurredAt,
    app_id: matching(event.appId, APP_ID),
    request_id: matching(event.requestId, REQUEST_ID),
    duration_ms: isCount(event.durationMs, LONGEST_DURATION_MS) ? event.durationMs : undefined,
    result: isProductEventResult(event.result) ? event.result : undefined,
    reason_code: matching(event.reasonCode, REASON_CODE),
  });
}

function matching(text: string | undefined, pattern: RegExp): string | undefined {
  const trimmed = trimmedText(text);
  return trimmed && pattern.test(trimmed) ? trimmed : undefined;
}

function readReceipt(answer: unknown): ProductEventReceipt | null {
  if (!isRecord(answer) || answer.ok === false || answer.success === false) return null;
  const payload = 'data' in answer ? answer.data : answer;
  if (!isRecord(payload)) return null;
  const { accepted, dropped } = payload;
  return isCount(accepted) && isCount(dropped) ? { accepted, dropped } : null;
}

function isCount(value: unknown, most = Number.MAX_SAFE_INTEGER): value is number {
  return Number.isSafeInteger(value) && Number(value) >= 0 && Number(value) <= most;
}
