/*
 * Sends product events to the backend in one batch and reads back how many were accepted and
 * dropped. Each event is first turned into the server's field names, where a missing name or time
 * discards it and a bad optional field is merely left out. Without a signed-in session or a usable
 * event no request is made. The caller gets null then, and also when the request fails or the
 * receipt cannot be read.
 */
import { ask } from '@/kernel/net/ask';
import { unwrapEnvelope } from '@/kernel/net/envelope';
import { numberOf, withoutNone } from '@/kernel/net/fields';
import { valueOr } from '@/kernel/net/result';
import { asId, asNumber, asOneOf, asText } from '@/kernel/net/values';
import { isSignedInSession } from '@/kernel/session/session-record';
import { readSession } from '@/kernel/session/session-store';
import {
  isDateTime,
  isProductEventName,
  PRODUCT_EVENT_RESULTS,
  type ProductEvent,
} from '@/kernel/telemetry/product-event';

export const EVENTS_PATH = '/api/v1/mobile/events';
export const EVENTS_BATCH_MAX = 20;

const LONGEST_DURATION_MS = 24 * 60 * 60 * 1000;
/**
 * Shared by the duration and by both counts of the receipt: whole numbers from zero up.
 */
const COUNT = { min: 0, whole: true };
const APP_ID = /^[A-Za-z0-9._-]{1,128}$/;
const REASON_CODE = /^[A-Za-z0-9._:-]{1,96}$/;

interface ProductEventReceipt {
  accepted: number;
  dropped: number;
}

/** Sends the first twenty valid events for a signed-in user. Null: nothing sent, or no readable receipt. */
export async function postProductEvents(
  events: ProductEvent[],
  { keepalive }: { keepalive?: boolean } = {},
): Promise<ProductEventReceipt | null> {
  if (!isSignedInSession(readSession())) return null;
  // Invalid events are removed before the batch is cut, so they take no places: of 25 events with
  // 10 invalid ones, all 15 others are sent.
  const sendable = events.map(toWire).filter((event) => event !== null);
  if (sendable.length === 0) return null;
  // What lies beyond the limit is neither sent nor reported back; a caller with more events has to
  // split them up itself.
  const body = { events: sendable.slice(0, EVENTS_BATCH_MAX) };
  return ask({ path: EVENTS_PATH, body, keepalive }, readReceipt).then(valueOr(null));
}

function toWire(event: ProductEvent) {
  const occurredAt = asText(event.occurredAt);
  if (!isProductEventName(event.eventName) || !isDateTime(occurredAt)) return null;
  // Fields that were read as null are removed, so the server gets no key for them.
  return withoutNone({
    event_name: event.eventName,
    occurred_at: occurredAt,
    app_id: asText(event.appId, { pattern: APP_ID }),
    request_id: asId(event.requestId),
    duration_ms: asNumber(event.durationMs, { ...COUNT, max: LONGEST_DURATION_MS }),
    result: asOneOf(event.result, PRODUCT_EVENT_RESULTS),
    reason_code: asText(event.reasonCode, { pattern: REASON_CODE }),
  });
}

function readReceipt(body: unknown): ProductEventReceipt | null {
  const receipt = unwrapEnvelope(body);
  const accepted = numberOf(receipt, 'accepted', COUNT);
  const dropped = numberOf(receipt, 'dropped', COUNT);
  // Compared with null because 0 is a valid count. One missing count makes the whole receipt
  // unreadable.
  return accepted === null || dropped === null ? null : { accepted, dropped };
}
