/*
 * Sends feedback and plugin calls through a request function that the host supplies. Both
 * functions check their input before anything is sent and turn a failure of the request into a
 * plain result, so callers need no catch of their own. A plugin call also has a time limit, and
 * counts as done only when the answer names the same plugin.
 */
import {
  FEEDBACK_PATH,
  type FeedbackReference,
  feedbackBody,
  readFeedbackReference,
} from '@/kernel/bff/feedback/feedback-rules';
import { asText, isRecord } from '@/kernel/net/values';

/** Asks the platform in the name of the host. Rejects when no answer comes. */
export type BridgeRequest = (address: string, init?: RequestInit) => Promise<Response>;

export interface FeedbackMessage {
  category: string;
  message: string;
}

export type PluginInvocation =
  | { ok: true; pluginId: string }
  /** 0 when nothing was sent, or no answer came. */
  | { ok: false; status: number };

const IM_HOST_PLUGINS_PATH = '/v1/assistant/plugins';
export const IM_HOST_PLUGIN_INVOKE_PATH = `${IM_HOST_PLUGINS_PATH}/invoke`;
const IM_HOST_APP_ID_HEADER = 'X-Host-App-Id';

/** A field that sends waits for the answer, and is busy until then. */
const LONGEST_WAIT_MS = 15_000;

/**
 * At least two parts joined by dots, each starting with a small letter: "notes.open" fits, while
 * "notes", "Notes.open" and "notes.2go" do not.
 */
const PLUGIN_ID = /^[a-z][a-z0-9]*(\.[a-z][a-z0-9]*)+$/;

export async function submitFeedbackViaRequest(
  request: BridgeRequest,
  { category, message }: FeedbackMessage,
  hostAppId: string,
): Promise<FeedbackReference | null> {
  const body = feedbackBody({ category, message, appId: hostAppId });
  if (!body) return null;
  try {
    const answer = await request(FEEDBACK_PATH, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify(body),
    });
    // The `await` must stay inside the `try`, so that a body which is not JSON ends as null and
    // not as a rejection.
    return answer.ok ? readFeedbackReference(await answer.json()) : null;
  } catch {
    return null;
  }
}

export async function invokePluginViaRequest(
  request: BridgeRequest,
  pluginId: string,
  hostAppId: string,
): Promise<PluginInvocation> {
  const id = asText(pluginId, { pattern: PLUGIN_ID });
  const host = hostAppId.trim();
  if (!id || !host) return { ok: false, status: 0 };
  const wait = new AbortController();
  // The timer runs until `finally`, so the limit covers reading the body as well as waiting for
  // the response.
  const timer = setTimeout(() => wait.abort(), LONGEST_WAIT_MS);
  try {
    const path = `${IM_HOST_PLUGIN_INVOKE_PATH}?host=${encodeURIComponent(host)}`;
    const answer = await request(path, {
      method: 'POST',
      headers: {
        Accept: 'application/json',
        'Content-Type': 'application/json',
        [IM_HOST_APP_ID_HEADER]: host,
      },
      body: JSON.stringify({ plugin_id: id, host }),
      signal: wait.signal,
    });
    const isTaken = answer.ok && invokedPlugin(await answer.json()) === id;
    // The status is passed on as it came, so a failure can carry 200: the platform answered, but
    // did not confirm this plugin.
    return isTaken ? { ok: true, pluginId: id } : { ok: false, status: answer.status };
  } catch {
    return { ok: false, status: 0 };
  } finally {
    // Needed on every way out, or the timer would go on running after the call has ended.
    clearTimeout(timer);
  }
}

function invokedPlugin(body: unknown): string | null {
  // Only a literal `true` counts; a missing `ok` or a truthy value such as 1 is no confirmation.
  if (!isRecord(body) || body.ok !== true) return null;
  const rules = { pattern: PLUGIN_ID };
  return asText(body.plugin_id, rules) ?? asText(body.pluginId, rules);
}
