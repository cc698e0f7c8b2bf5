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

export type ProductEventName = (typeof PRODUCT_EVENT_NAMES)[number];
export type ProductEventResult = (typeof PRODUCT_EVENT_RESULTS)[number];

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

const ALIASES = new Map<string, ProductEventName>([['open_app', 'app_open_intent_received']]);

export function isProductEventName(value: unknown): value is ProductEventName {
  return PRODUCT_EVENT_NAMES.some((name) => name === value);
}

export function isProductEventResult(value: unknown): value is ProductEventResult {
  return PRODUCT_EVENT_RESULTS.some((result) => result === value);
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
  const result = trimmedText(props.result);
  return withoutAbsent({
    eventName,
    occurredAt,
    appId: trimmedText(props.appId) ?? trimmedText(props.app_id),
    requestId: trimmedText(props.requestId) ?? trimmedText(props.request_id),
    durationMs: duration(props.durationMs) ?? duration(props.duration_ms),
    result: isProductEventResult(result) ? result : undefined,
    reasonCode: trimmedText(props.reasonCode) ?? trimmedText(props.reason_code),
  });
}

export function trimmedText(value: unknown): string | undefined {
  return typeof value === 'string' ? value.trim() || undefined : undefined;
}

export function isDateTime(text: string | undefined): text is string {
  return text !== undefined && !Number.isNaN(Date.parse(text));
}

/** Optional fields are left out of a record, never held as undefined. */
export function withoutAbsent<T extends object>(record: T): T {
  return Object.fromEntries(Object.entries(record).filter(([, value]) => value !== undefined)) as T;
}

function duration(value: unknown): number | undefined {
  if (typeof value !== 'number' || !Number.isFinite(value) || value < 0) return undefined;
  return Math.round(value);
}
