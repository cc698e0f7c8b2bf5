import { getSystemCapText } from '@/kernel/i18n/capability-texts';
import { rejectText } from '@/kernel/i18n/display-copy';
import { askAsUser } from '@/kernel/net/ask';
import { parseMobileEnvelope } from '@/kernel/net/envelope';
import type { Failure } from '@/kernel/net/result';
import { isRecord, type JsonRecord } from '@/kernel/net/values';

export type MobileActionResult =
  | { ok: true; data: JsonRecord }
  | {
      ok: false;
      /** For people to read. */
      error: string;
      notSignedIn?: true;
    };

export const APP_ACTION_PATH = '/api/v1/mobile/apps/action';

const TIMEOUT_MS = 8000;
const LONGEST_ERROR = 256;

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
  return isRecord(payload) ? payload : null;
}

function explainRefusal({ reason, error }: Failure): MobileActionResult {
  if (reason === 'signed-out') {
    return { ok: false, notSignedIn: true, error: getSystemCapText('signInRequired') };
  }
  if (reason === 'unreadable') return { ok: false, error: getSystemCapText('serverFormatError') };
  if (reason !== 'refused') return { ok: false, error: getSystemCapText('networkNotConnected') };
  // A single word is a code for programs, and "http" stands for a refusal without any.
  const said = /^[\w.-]+$/.test(error) ? null : rejectText(error, LONGEST_ERROR);
  return { ok: false, error: said ?? getSystemCapText('actionSubmitFailed') };
}
