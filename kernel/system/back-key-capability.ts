import { isRunInFront } from '@/kernel/apps/run-in-front';
import { claimHardwareBack } from '@/kernel/nav/back-claims';
import { registerCapability } from './capability-registry';
import { createRunKeeper } from './run-keeper';

const ASK_PAGE =
  'try { if (window.vokt && typeof window.vokt.onBackPressed === "function") window.vokt.onBackPressed(); } catch (error) {}';

/**
 * Each page has its own claim on the back key. A page that is covered by another can neither take the key from it nor
 * release it.
 */
const claims = createRunKeeper((release: () => void) => release());

export function registerBackKeyCapability(): void {
  registerCapability({
    id: 'system.backHandler.intercept',
    tier: 0,
    label: '物理返回键接管',
    handler: (payload, context) => {
      claims.get(context)?.();
      const enabled = payload.enabled ?? true;
      const claim = () =>
        claimHardwareBack('screen', () => {
          if (!isRunInFront(context.appId ?? '')) return false;
          context.injectScript(ASK_PAGE);
          return true;
        });
      claims.set(context, enabled ? claim() : () => undefined);
      return { ok: true, enabled };
    },
  });
}
