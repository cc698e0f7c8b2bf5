import { installLogRelay } from '@/kernel/shell/errors/log-relay';
import { followLink, openLinkedApp } from '@/kernel/shell/links/late-links';
import { awaitFirstFrame } from '@/kernel/signals/first-frame';
import { registerLinkTargets } from '@/kernel/surfaces/links/link-targets';
import { firstReads } from './first-reads';
import { preventAutoHideSplash } from './splash';

/** What the entry sets going before the first screen is drawn. It waits for nothing. */
export function startApp(): void {
  awaitFirstFrame();
  preventAutoHideSplash();
  registerLinkTargets({ follow: followLink, openApp: openLinkedApp });
  void firstReads();
  installLogRelay();
}
