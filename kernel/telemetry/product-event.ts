/*
 * Turns a tracked call, a free name with loose props, into a typed product event or into null. The
 * trimmed name is looked up in the fixed list first and among the aliases second. Only then are
 * the props read, under a camel-case or a snake-case key, and a field that can't be read is left
 * off the event.
 */
import { numberOf, oneOf, textOf, withoutNone } from '@/kernel/net/fields';

export const PRODUCT_EVENT_NAMES = [
  'app_open_intent_received',
  'runtime_launch_started',
  'runtime_ready',
  'task_complete',
  'capability_prompted',
  'runtime_terminated_by_policy',
  'feedback_submitted',
  'creation_job_succeeded',
  'content_published_zelk',
  'identity_silent_hop_issued',
  'identity_silent_hop_consumed',
  'discover_projection_refreshed',
  'ghost_showcase_start',
  'ghost_handover',
  'ghost_step_fail',
  'ghost_task_done',
] as const;

export const PRODUCT_EVENT_RESULTS = ['success', 'failure', 'cancelled'] as const;

type ProductEventName = (typeof PRODUCT_EVENT_NAMES)[number];
type ProductEventResult = (typeof PRODUCT_EVENT_RESULTS)[number];

export interface ProductEvent {
  eventName: ProductEventName;
  occurredAt: string;
  appId?: string;
  requestId?: string;
  durationMs?: number;
  result?: ProductEventResult;
  reasonCode?: string;
}

export type TrackProps = Record<string, unknown>;

/**
 * A Map has no inherited keys, so a tracked name such as "constructor" finds nothing here.
 */
const ALIASES = new Map<string, ProductEventName>([['open_app', 'app_open_intent_received']]);

export function isProductEventName(value: unknown): value is ProductEventName {
  return PRODUCT_EVENT_NAMES.some((name) => name === value);
}

/** The event behind a tracked call. Most tracked names are no product event, and give none. */
export function toProductEvent(
  name: string,
  props: TrackProps = {},
  occurredAt = new Date().toISOString(),
): ProductEvent | null {
  const trimmed = name.trim();
  const eventName = isProductEventName(trimmed) ? trimmed : ALIASES.get(trimmed);
  if (!eventName) return null;
  // A value below 0 is passed over for the next key: -1 under durationMs and 7 under duration_ms
  // give 7. Fractions are rounded below, 12.5 to 13.
  const durationMs = numberOf(props, ['durationMs', 'duration_ms'], { min: 0 });
  return withoutNone({
    eventName,
    occurredAt,
    appId: textOf(props, ['appId', 'app_id']),
    requestId: textOf(props, ['requestId', 'request_id']),
    durationMs: durationMs === null ? null : Math.round(durationMs),
    result: oneOf(props, 'result', PRODUCT_EVENT_RESULTS),
    reasonCode: textOf(props, ['reasonCode', 'reason_code']),
  });
}

/**
 * Date.parse gives NaN for a text it can't read.
 */
export function isDateTime(text: string | null): text is string {
  return text !== null && !Number.isNaN(Date.parse(text));
}
