/*
 * Turns the loosely shaped messages of a page into one strict union, or null. The protocol version
 * and the type word are checked first; then the app and request ids are filled in, and only data
 * syncs and events go on to have their payload, user and tenant read. Nothing is kept between
 * messages, and fields of the wrong type count as absent.
 */
import { isPublicAppId } from '@/kernel/env/app-id';
import { withoutNone } from '@/kernel/net/fields';
import { isRecord, type JsonRecord } from '@/kernel/net/values';
import { RUNTIME_PROTOCOL_VERSION } from './runtime-protocol';

interface WireSource {
  /** The app that the page names, where it can be one. */
  appId: string;
  requestId: string;
}

interface WireData {
  user?: string;
  tenantId?: string;
}

/** What a micro-app's page tells the run screen. */
export type RuntimeWireEvent = WireSource &
  (
    | { type: 'runtime.ready' | 'task.complete' }
    | { type: 'runtime.error'; code: string }
    | ({ type: 'data.sync'; payload: JsonRecord; before?: JsonRecord } & WireData)
    | ({ type: 'runtime.event'; event: string; payload: JsonRecord | string } & WireData)
  );

/**
 * The keys have underscores because `readType` replaces the dots first: 'DATA.SYNC' becomes
 * 'data_sync' and is found as 'data.sync'.
 */
const TYPES = new Map<string, RuntimeWireEvent['type']>([
  ['runtime_ready', 'runtime.ready'],
  ['task_complete', 'task.complete'],
  ['runtime_error', 'runtime.error'],
  ['runtime_event', 'runtime.event'],
  ['data_sync', 'data.sync'],
]);
/** Some pages send the event's name as the message type. These are the names to expect. */
const EVENT_TYPE = /^(?:app$|app_|haptic|(?:toast|alert|close)$)/;
const SHORT_NAMES = new Map([
  ['close', 'app.close'],
  ['exit', 'app.close'],
  ['back', 'app.back'],
  ['toast', 'app.toast'],
  ['haptic', 'app.haptic'],
]);

/** Reads a message of a page, in whichever of its forms. Null for what is none of ours. */
export function parseRuntimeWireEvent(
  message: unknown,
  routeAppId: string,
): RuntimeWireEvent | null {
  if (!isRecord(message)) return null;
  // A missing version counts as the current one. The prefix alone is compared, so
  // 'a2ui.runtime.v9' passes and 'other.v1' doesn't.
  const version = asString(message.protocol_version) ?? RUNTIME_PROTOCOL_VERSION;
  const type = version.startsWith('a2ui.runtime') ? readType(message) : null;
  if (!type) return null;
  const source = {
    appId:
      [asString(message.app_id), routeAppId].find((id) => id && isPublicAppId(id)) ?? 'app_default',
    requestId: asString(message.request_id) || `req_wire_${Date.now().toString(36)}`,
  };
  if (type === 'runtime.error')
    return { type, ...source, code: asString(message.code) || 'runtime' };
  if (type === 'runtime.ready' || type === 'task.complete') return { type, ...source };

  const data = withoutNone({ user: asString(message.user), tenantId: asString(message.tenant_id) });
  if (type === 'data.sync') {
    // The first truthy value is taken before its shape is checked, so a list or a string ends as
    // an empty record.
    const payload = message.state_payload || message.payload || message.data;
    const before = isRecord(message.before) ? message.before : undefined;
    return { type, ...source, payload: isRecord(payload) ? payload : {}, before, ...data };
  }
  return { type, ...source, event: readName(message), payload: readPayload(message), ...data };
}

function readType(message: JsonRecord): RuntimeWireEvent['type'] | null {
  // An empty type gives way to the event, but a type of 5 is truthy and ends as null whatever the
  // event says.
  const word = asString(message.type || message.event)
    ?.toLowerCase()
    .trim()
    .replaceAll('.', '_');
  if (!word) return null;
  return TYPES.get(word) ?? (EVENT_TYPE.test(word) ? 'runtime.event' : null);
}

function readName(message: JsonRecord): string {
  // Here the event comes before the type, the other way round from `readType`, because the type
  // may be just 'runtime_event'.
  const raw = asString(message.event) || asString(message.type) || 'unknown';
  // Only the first underscore is replaced: 'expense_split_updated' becomes
  // 'expense.split_updated'.
  const name = raw.includes('.') ? raw : raw.replace('_', '.');
  return SHORT_NAMES.get(name) ?? name;
}

/** The data stand beside the event's name, below `payload`, or in both. */
function readPayload(message: JsonRecord): JsonRecord | string {
  const { type, event, app_id, request_id, protocol_version, user, tenant_id, ...rest } = message;
  // What was taken out by name up to here describes the message itself and must not turn up among
  // the data. Where both places have a field, the inner one wins.
  const { state_payload, payload, ...fields } = rest;
  const inner = state_payload || payload;
  if (typeof inner === 'string') return inner;
  return isRecord(inner) ? { ...fields, ...inner } : fields;
}

function asString(value: unknown): string | null {
  return typeof value === 'string' ? value : null;
}
