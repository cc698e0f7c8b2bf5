/** The built-in demo, which no catalogue lists. */
export const DEMO_APP_ID = 'demo.kernel';

export type ParsedAppId =
  { ok: true; appId: string } | { ok: false; reason: 'missing' | 'multiple' | 'invalid' };

const FORM = /^(?:(?:app|daraz|job)_[A-Za-z0-9_]{1,124}|(?:shelf|demo)\.[A-Za-z0-9._-]+)$/;
/** Ids of test data, by what follows "app_" or "job_"; they must never reach a user. */
const PLACEHOLDER = /^.{4}(?:stub|fixture|local|seed|fake|mock)(?:[_-]|$)/i;

export function isPublicAppId(text: string): boolean {
  if (text === DEMO_APP_ID) return true;
  return FORM.test(text) && !text.includes('..') && !PLACEHOLDER.test(text);
}

/** Reads the id that a route or a link carries. */
export function parsePublicAppId(value: string | string[] | null | undefined): ParsedAppId {
  if (Array.isArray(value)) return { ok: false, reason: 'multiple' };
  const appId = value?.trim() ?? '';
  if (appId === '') return { ok: false, reason: 'missing' };
  return isPublicAppId(appId) ? { ok: true, appId } : { ok: false, reason: 'invalid' };
}
