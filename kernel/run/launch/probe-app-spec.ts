import { plainFetch } from '@/kernel/apps/page/plain-fetch';
import { textOf } from '@/kernel/net/fields';
import { parseJson } from '@/kernel/net/parse-json';

type SpecProbe = { ok: true } | { ok: false; reason?: string };

const TIMEOUT_MS = 1000;

/** Asks the run host whether it serves the app. Only its own refusal counts: no answer is none. */
export async function probeAppSpec(runBase: string, appId: string): Promise<SpecProbe> {
  const base = runBase.replace(/\/+$/, '');
  const address = `${base}/mobile/runtime/spec?app_id=${encodeURIComponent(appId)}`;
  const answer = await plainFetch(address, TIMEOUT_MS).catch(() => null);
  if (!answer || (answer.status >= 200 && answer.status < 300)) return { ok: true };
  return { ok: false, reason: textOf(parseJson(answer.text), 'message') ?? undefined };
}
