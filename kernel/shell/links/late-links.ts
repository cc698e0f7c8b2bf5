import { textsNow } from '@/kernel/i18n/texts';
import type { LinkActions } from '@/kernel/surfaces/links/link-targets';
import { createLateCode } from '@/kernel/surfaces/screens/late-code';
import { showToast } from '@/kernel/ui/toast/show-toast';

/** Links lead into every feature, and the start does without them: what they do comes after it, or with the first. */
export const LINK_CODE = createLateCode(async () => (await import('./link-table')).LINK_TARGETS);

/** At once when the code is there, so that of two links the later one wins. */
export const followLink: LinkActions['follow'] = (name, query) => {
  const targets = LINK_CODE.peek();
  if (targets) targets[name](query);
  else LINK_CODE.load().then((loaded) => loaded[name](query), tellMissed);
};

export const openLinkedApp: LinkActions['openApp'] = (...app) =>
  import('@/kernel/apps/open-app').then(
    (file) => file.openApp(...app),
    () => false,
  );

function tellMissed(): void {
  showToast(textsNow().common.unreachedBody, { type: 'warning' });
}
