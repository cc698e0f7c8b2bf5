import { installLogRelay } from '@/kernel/shell/errors/log-relay';
import { followLink, openLinkedApp } from '@/kernel/shell/links/late-links';
import { awaitFirstFrame } from '@/kernel/signals/first-frame';
import { registerLinkTargets } from '@/kernel/surfaces/links/link-targets';
import { firstReads } from './first-reads';
import { tellRouterFirstInsets } from './safe-area';
import { preventAutoHideSplash } from './splash';

/** What the entry sets going before the first screen is drawn. It waits for nothing. */
export function startApp(): void {
  awaitFirstFrame();
  tellRouterFirstInsets();
  preventAutoHideSplash();
  registerLinkTargets({ follow: followLink, openApp: openLinkedApp });
  void firstReads();
  installLogRelay();
}
