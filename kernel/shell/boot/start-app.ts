import { openApp } from '@/kernel/apps/open-app';
import { installLogRelay } from '@/kernel/shell/errors/log-relay';
import { LINK_TARGETS } from '@/kernel/shell/links/link-table';
import { registerLinkTargets } from '@/kernel/surfaces/links/link-targets';
import { preventAutoHideSplash } from './splash';
import { startTexts } from './start-texts';

/** What the entry sets going before the first screen is drawn. It waits for nothing. */
export function startApp(): void {
  preventAutoHideSplash();
  registerLinkTargets({ targets: LINK_TARGETS, openApp });
  void startTexts();
  installLogRelay();
}
