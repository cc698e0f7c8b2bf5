import { createBroadcast } from '@/kernel/signals/broadcast';

// Panels and screens say here what a window title would show. The app has no such title yet, on the
// phone or in a browser, so nothing is kept and nothing is sent.

/** For hosts that have a window to name. @public */
export const panelTitleBroadcast = createBroadcast();

export function usePanelWebTitle(_title: string, _active: boolean): void {}

export function useLiveWebTitle(_title?: string | null): void {}

/** For hosts that have a window to name. @public */
export function topPanelTitle(): string | null {
  return null;
}
