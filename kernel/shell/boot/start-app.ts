import { installLogRelay } from '@/kernel/shell/errors/log-relay';
import { followLink, openLinkedApp } from '@/kernel/shell/links/late-links';
import { registerLinkTargets } from '@/kernel/surfaces/links/link-targets';
import { preventAutoHideSplash } from './splash';
import { startTexts } from './start-texts';

/** What the entry sets going before the first screen is drawn. It waits for nothing. */
export function startApp(): void {
  preventAutoHideSplash();
  registerLinkTargets({ follow: followLink, openApp: openLinkedApp });
  void startTexts();
  installLogRelay();
}
