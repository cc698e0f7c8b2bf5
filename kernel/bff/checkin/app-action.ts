/*
 * Sends an action to the server for the signed-in user and returns either the answer's payload or
 * a sentence to show. A body without a usable payload makes the call fail, and the reason of a
 * failure decides which sentence is picked.
 */
import { getSystemCapText } from '@/kernel/i18n/capability-texts';
import { askAsUser } from '@/kernel/net/ask';
import { parseMobileEnvelope } from '@/kernel/net/envelope';
import type { Failure } from '@/kernel/net/result';
import { serverWords } from '@/kernel/net/server-words';
import { isRecord, type JsonRecord } from '@/kernel/net/values';

type MobileActionResult =
  | { ok: true; data: JsonRecord }
  | {
      ok: false;
      /** For people to read. */
      error: string;
      /**
       * Lets a caller recognise this case without comparing texts.
       */
      notSignedIn?: true;
    };

export const APP_ACTION_PATH = '/api/v1/mobile/apps/action';

const TIMEOUT_MS = 8000;

/** Records what the user did in a micro-app, which may earn credits. */
export async function submitAppAction(
  appId: string,
  action: string,
  targetId: string | undefined,
  metadata: object,
): Promise<MobileActionResult> {
  const body = { app_id: appId, action, target_id: targetId, metadata };
  const call = { path: APP_ACTION_PATH, body, timeoutMs: TIMEOUT_MS };
  const result = await askAsUser(call, readPayload);
  return result.ok ? { ok: true, data: result.value } : explainRefusal(result.failure);
}

function readPayload(body: unknown): JsonRecord | null {
  const payload = parseMobileEnvelope(body);
  // So an answer of `{ ok: true }` with no data fails as unreadable, even with the status 200.
  return isRecord(payload) ? payload : null;
}

function explainRefusal(failure: Failure): MobileActionResult {
  const { reason } = failure;
  if (reason === 'signed-out') {
    return { ok: false, notSignedIn: true, error: getSystemCapText('signInRequired') };
  }
  if (reason === 'unreadable') return { ok: false, error: getSystemCapText('serverFormatError') };
  // Every reason not named above is put down to the network. Only a real refusal gets to the last
  // line, where the server's words come before the general text.
  if (reason !== 'refused') return { ok: false, error: getSystemCapText('networkNotConnected') };
  return { ok: false, error: serverWords(failure) ?? getSystemCapText('actionSubmitFailed') };
}
