import type { InboxItem } from '@/kernel/bff/inbox/inbox-item';
import { isPublicAppId } from '@/kernel/env/app-id';
import { asId } from '@/kernel/net/values';
import { jobIdInText } from './job-tags';

/** What a message leads to: a creation, an app, a link or screen, or nothing but its own text. */
export type InboxDestination = 'job' | 'app' | 'route' | 'preview';

export function inboxJobId({ jobId, body, title }: InboxItem): string | null {
  return asId(jobId) ?? jobIdInText(body) ?? jobIdInText(title);
}

/**
 * The id of the app that the message leads to. If that id can't be opened, there is none: `sourceApp` counts only where
 * `appId` is empty.
 */
export function inboxAppId({ appId, sourceApp }: InboxItem): string | null {
  const id = appId?.trim() || sourceApp?.trim() || '';
  return isPublicAppId(id) ? id : null;
}

export function inboxDestination(item: InboxItem): InboxDestination {
  if (inboxJobId(item)) return 'job';
  if (inboxAppId(item)) return 'app';
  return item.actionRoute?.trim() ? 'route' : 'preview';
}
