import { openApp } from '@/kernel/apps/open-app';
import type { InboxItem } from '@/kernel/bff/inbox/inbox-item';
import { LINKS_TEXTS } from '@/kernel/i18n/modules/links/en';
import { textsNow } from '@/kernel/i18n/texts';
import { openHref } from '@/kernel/surfaces/links/open-href';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { type InboxDestination, inboxAppId, inboxDestination } from './destination';

/** What opens each destination. A message that leads to any other is read here, in full. */
const OPENERS: { readonly [place in InboxDestination]?: (item: InboxItem) => void } = {
  app: (item) => void openApp(inboxAppId(item)),
  route: ({ actionRoute = '' }) => void follow(actionRoute),
};

/** Where a press leads today. */
export function shownDestination(item: InboxItem): InboxDestination {
  const destination = inboxDestination(item);
  return OPENERS[destination] ? destination : 'preview';
}

/** False when there is nothing to open, and the message itself is to be shown. */
export function openInboxItem(item: InboxItem, beforeOpen?: () => void): boolean {
  const open = OPENERS[inboxDestination(item)];
  if (!open) return false;
  beforeOpen?.();
  open(item);
  return true;
}

async function follow(route: string): Promise<void> {
  if (await openHref(route)) return;
  showToast(textsNow(LINKS_TEXTS).contentAway, { type: 'warning' });
}
