import { openApp } from '@/kernel/apps/open-app';
import type { InboxItem } from '@/kernel/bff/inbox/inbox-item';
import { openJobSheet } from '@/kernel/creation/job-sheet/job-in-front';
import type { CreateJobSeed } from '@/kernel/creation/jobs/create-job';
import { seedKindFromCopy } from '@/kernel/creation/jobs/seed-kind';
import { openHref } from '@/kernel/surfaces/links/open-href';
import { openAssistant } from '@/kernel/surfaces/overlay/overlay-store';
import { type InboxDestination, inboxAppId, inboxDestination, inboxJobId } from './destination';
import { withoutJobTags } from './job-tags';

/** What opens each destination. A message that leads nowhere is read in full where it stands. */
const OPENERS: Record<Exclude<InboxDestination, 'preview'>, (item: InboxItem) => void> = {
  job(item) {
    const job = inboxJobSeed(item);
    if (job) openJobSheet(job);
  },
  app: (item) => void openApp(inboxAppId(item)),
  route: ({ actionRoute = '' }) => void follow(actionRoute),
};

/**
 * What is needed to open the creation that a message names. Its status is left out, since only the server knows the
 * present one.
 */
export function inboxJobSeed(item: InboxItem): CreateJobSeed | null {
  const id = inboxJobId(item);
  if (!id) return null;
  const title = withoutJobTags(item.title);
  const summary = withoutJobTags(item.body);
  return { id, title, summary, kind: seedKindFromCopy(title, summary), live: true };
}

/** False when there is nothing to open, and the message itself is to be shown. */
export function openInboxItem(item: InboxItem, beforeOpen?: () => void): boolean {
  const destination = inboxDestination(item);
  if (destination === 'preview') return false;
  beforeOpen?.();
  OPENERS[destination](item);
  return true;
}

async function follow(route: string): Promise<void> {
  // The address can't be opened, so the assistant opens in its place: the user can ask there.
  if (!(await openHref(route))) openAssistant();
}
