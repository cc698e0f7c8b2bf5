import { isRunInFront } from '@/kernel/apps/run-in-front';
import { claimHardwareBack } from '@/kernel/nav/back-claims';
import { registerCapability } from './capability-registry';

const ASK_PAGE =
  'try { if (window.vokt && typeof window.vokt.onBackPressed === "function") window.vokt.onBackPressed(); } catch (error) {}';

/** One page at most has the key. */
let release: (() => void) | null = null;

export function registerBackKeyCapability(): void {
  registerCapability({
    id: 'system.backHandler.intercept',
    tier: 0,
    label: '物理返回键接管',
    handler: (payload, { appId = '', injectScript, registerCleanup }) => {
      release?.();
      release = null;
      const enabled = payload.enabled ?? true;
      if (enabled) {
        const own = claimHardwareBack('screen', () => {
          if (!isRunInFront(appId)) return false;
          injectScript(ASK_PAGE);
          return true;
        });
        release = own;
        registerCleanup(() => {
          own();
          if (release === own) release = null;
        });
      }
      return { ok: true, enabled };
    },
  });
}
