import { useRef } from 'react';
import { RUN_SCREEN_TEXTS } from '@/kernel/i18n/modules/run-screen/en';
import { RUNTIME_HOST_TEXTS } from '@/kernel/i18n/modules/runtime-host/en';
import { useTexts } from '@/kernel/i18n/use-texts';
import { showToast } from '@/kernel/ui/toast/show-toast';

/** Tells whoever has reloaded an app what came of it, once there is a page to see. */
export function useReloadWord() {
  const { appReloaded } = useTexts(RUN_SCREEN_TEXTS);
  const { connectingSecure } = useTexts(RUNTIME_HOST_TEXTS);
  const isAsked = useRef(false);
  return {
    ask(): void {
      isAsked.current = true;
    },
    give(isStandIn: boolean): void {
      if (!isAsked.current) return;
      isAsked.current = false;
      if (isStandIn) showToast(connectingSecure, { type: 'warning' });
      else showToast(appReloaded);
    },
  };
}
