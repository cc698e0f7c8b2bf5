import { openApp } from '@/kernel/apps/open-app';
import { closeChromeSheet } from '@/kernel/surfaces/chrome/chrome-trail';
import { closeOverlay } from '@/kernel/surfaces/overlay/overlay-store';

interface OfferedApp {
  appId: string;
  title?: string;
  /** What is done in the app once it is open. */
  ghostScript?: object;
}

/** Opens an app out of a message. What the message stood in leaves first: it would cover the app. */
export function openOfferedApp({ appId, title, ghostScript }: OfferedApp): void {
  closeOverlay();
  closeChromeSheet();
  void openApp(appId, title, undefined, { ghostScript });
}
