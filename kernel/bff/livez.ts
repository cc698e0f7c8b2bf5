import type { CopyTree } from '@/kernel/i18n/copy-types';
import { ask } from '@/kernel/net/ask';
import { parseMobileEnvelope, refusalIn } from '@/kernel/net/envelope';
import { isRecord } from '@/kernel/net/values';

export const LIVEZ_PATH = '/livez';

/** Whether the platform answers, and says that it is well. */
export async function probeLivez(): Promise<boolean> {
  return (await ask(LIVEZ_PATH, (body) => isLive(body) || null)).ok;
}

export function livezLabel(live: boolean, shell: CopyTree['shell']): string {
  return live ? shell.bffReady : shell.bffShowcase;
}

/** An empty answer counts as healthy too, but if it names a status, that must be "ok". */
function isLive(body: unknown): boolean {
  if (refusalIn(body) !== null) return false;
  const payload = parseMobileEnvelope(body);
  if (typeof payload === 'string') return ['', 'ok', 'true'].includes(payload.trim().toLowerCase());
  return !isRecord(payload) || !('status' in payload) || payload.status === 'ok';
}
