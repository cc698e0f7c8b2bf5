import { scriptLiteral } from '@/kernel/apps/page/script-literal';
import type { RuntimeSessionUser } from '@/kernel/apps/page/session-user';
import { isRecord } from '@/kernel/net/values';
import { ensureConsents } from './app-consents';
import { interruptionLimit, requestLimit } from './capability-rate-limit';
import { getCapability, registerRunCleanup, runOf } from './capability-registry';
import type {
  CapabilityContext,
  CapabilityRequest,
  CapabilityResult,
  PageRef,
} from './capability-types';
import { ensurePermissions } from './permissions';

const TIER_WITH_PERMISSIONS = 2;

/**
 * Answers one request of a page. Never throws. `isOwnPage` is for pages that Orvanta itself has made: they need no
 * consent.
 */
export async function dispatchCapability(
  request: CapabilityRequest,
  webView: PageRef,
  appId: string | undefined,
  sessionUser: RuntimeSessionUser,
  isOwnPage = false,
): Promise<void> {
  const context = contextOf(webView, appId, sessionUser, isOwnPage);
  // Before anything is waited for, so that requests which come together are all counted.
  const result = requestLimit.check(appId)
    ? await answer(request, context)
    : refusal('rate_limit_exceeded');
  if (request.requestId) context.injectScript(callbackScript(request.requestId, result));
}

async function answer(
  { type, payload: given }: CapabilityRequest,
  context: CapabilityContext,
): Promise<CapabilityResult> {
  const capability = getCapability(type.startsWith('ai.') ? `system.${type}` : type);
  if (!capability) return { ...refusal('unknown_capability'), type };
  const { tier, permissions = [], interrupts, handler } = capability;
  const payload = isRecord(given) ? given : {};
  try {
    if (!context.isOwnPage && !(await ensureConsents(capability, payload, context))) {
      return refusal('permission_denied');
    }
    if (tier >= TIER_WITH_PERMISSIONS && !(await ensurePermissions(permissions))) {
      return refusal('permission_denied');
    }
    if (interrupts && !context.isOwnPage && !interruptionLimit.check(context.appId)) {
      return refusal('rate_limit_exceeded');
    }
    return await handler(payload, context);
  } catch (error) {
    return refusal(messageOf(error));
  }
}

function contextOf(
  webView: PageRef,
  appId: string | undefined,
  { userId, tenant_id }: RuntimeSessionUser,
  isOwnPage: boolean,
): CapabilityContext {
  const run = runOf(appId);
  return {
    appId,
    userId,
    tenantId: tenant_id || 'tenant_guest',
    isOwnPage,
    injectScript: (script) => {
      // The same view may hold the page of another app by now.
      if (!run.isOver) webView.current?.injectJavaScript(`${script}; true;`);
    },
    allowCapture: (kind) => {
      if (!run.isOver) webView.current?.allowCapture?.(kind);
    },
    registerCleanup: (cleanup) => registerRunCleanup(run, appId, cleanup),
  };
}

function callbackScript(requestId: string, result: CapabilityResult): string {
  return `try { window.__voktSystemCallback__(${scriptLiteral(requestId)}, JSON.parse(decodeURIComponent("${encoded(result)}"))); } catch (error) { console.error("[VOKT Callback Parse Error]", error); }`;
}

/** Encoded, so that no sign in it can end the script or its text. */
function encoded(result: CapabilityResult): string {
  try {
    return encodeURIComponent(JSON.stringify(result) ?? 'null');
  } catch (error) {
    // A result that is no JSON must not leave the page waiting for ever.
    return encodeURIComponent(JSON.stringify(refusal(messageOf(error))));
  }
}

function refusal(reason?: string): { ok: false; reason?: string } {
  return { ok: false, reason };
}

function messageOf(error: unknown): string | undefined {
  return (error instanceof Error && error.message) || undefined;
}
