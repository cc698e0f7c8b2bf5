import { installLogRelay } from '@/kernel/shell/errors/log-relay';
import { LINK_TARGETS } from '@/kernel/shell/links/link-table';
import { type LinkActions, registerLinkTargets } from '@/kernel/surfaces/links/link-targets';
import { preventAutoHideSplash } from './splash';
import { startTexts } from './start-texts';

/** Late, for it knows the apps that the start doesn't. */
const openApp: LinkActions['openApp'] = (...app) =>
  import('@/kernel/apps/open-app').then(
    (file) => file.openApp(...app),
    () => false,
  );

/** What the entry sets going before the first screen is drawn. It waits for nothing. */
export function startApp(): void {
  preventAutoHideSplash();
  registerLinkTargets({ targets: LINK_TARGETS, openApp });
  void startTexts();
  installLogRelay();
}
