import { scriptLiteral } from '@/kernel/apps/page/script-literal';
import { pageSession, type RuntimeSessionUser } from '@/kernel/apps/page/session-user';
import type { Session } from '@/kernel/session/session-record';
import { declarativeStartScript } from './declarative-start-script';
import { generateVoktRuntimeScript } from './runtime-sdk-script';
import { generateSystemSdkScript } from './system-sdk-script';

interface SessionBridge {
  session: Session;
  sessionUser: RuntimeSessionUser;
  /** The platform has made the page. */
  isOfficial: boolean;
  /** Empty where the run is of no app. */
  appId: string;
  locale: string;
  errorDetection: string;
  postMessageBridge: string;
}

/** All that a page has from the app around it. A part that fails leaves the others alone. */
export function buildSessionBridgeScript({
  session,
  sessionUser,
  isOfficial,
  appId,
  locale,
  errorDetection,
  postMessageBridge,
}: SessionBridge): string {
  const { userId, username, tenant_id: tenantId } = sessionUser;
  const isEnterprise = tenantId.includes('enterprise');
  return [
    `window.__ORVANTA_SESSION__ = ${scriptLiteral(pageSession(session, isOfficial))};
window.__ORVANTA_USER__ = ${scriptLiteral(sessionUser)};
${generateVoktRuntimeScript(appId, userId, username, tenantId, isEnterprise)}`,
    generateSystemSdkScript(),
    declarativeStartScript({ appId, tenantId, locale }),
    errorDetection,
    postMessageBridge,
  ]
    .filter(Boolean)
    .map((part) => `try {\n${part}\n} catch (_) {}`)
    .join('\n');
}
