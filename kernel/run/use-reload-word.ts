import { useRef } from 'react';
import { RUN_SCREEN_TEXTS } from '@/kernel/i18n/english/run-screen';
import { useTexts } from '@/kernel/i18n/use-texts';
import { showToast } from '@/kernel/ui/toast/show-toast';

/** Tells whoever has reloaded an app what came of it, once there is a page to see. */
export function useReloadWord() {
  const { appReloaded } = useTexts(RUN_SCREEN_TEXTS);
  const { connectingSecure } = useTexts(RUN_SCREEN_TEXTS).host;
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
