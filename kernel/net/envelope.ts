/** The backend's wrapper of an answer. */
export interface MobileEnvelope {
  ok?: boolean;
  success?: boolean;
  data?: unknown;
}

export function isRecord(value: unknown): value is Record<string, unknown> {
  return typeof value === 'object' && value !== null && !Array.isArray(value);
}

/** The record says of itself that it failed. */
export function isDeniedClaim(record: Record<string, unknown>): boolean {
  return ('ok' in record && record.ok !== true) || record.success === false;
}

/** What the answer carries, or null when it carries nothing or says that it failed. */
export function parseMobileEnvelope(value: unknown): unknown {
  if (!isRecord(value)) return value ?? null;
  if (isDeniedClaim(value)) return null;
  if (!('data' in value)) return value.ok === true ? null : value;
  const { data } = value;
  return isRecord(data) && isDeniedClaim(data) ? null : (data ?? null);
}
