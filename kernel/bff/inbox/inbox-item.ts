import { hasPaymentKeys } from '@/kernel/bff/payment-keys';
import {
  fieldOf,
  firstOf,
  flagOf,
  idOf,
  isoTimeOf,
  textOf,
  withoutNone,
} from '@/kernel/net/fields';

const CATEGORIES = ['system', 'agent', 'interaction'] as const;
export type InboxCategory = (typeof CATEGORIES)[number];

/** A message to the user: what happened to their works, who liked them, what the platform has to say. */
export interface InboxItem {
  id: string;
  category: InboxCategory;
  title: string;
  body: string;
  /** ISO 8601, or empty when the server gave no time. */
  createdAt: string;
  /** The server's flag. What was read on this device stands in the read marks. */
  read: boolean;
  appId?: string;
  sourceApp?: string;
  /** A link or a path of the app. */
  actionRoute?: string;
  /** The creation that the message tells of. */
  jobId?: string;
}

const LONGEST_TITLE = 256;
const LONGEST_BODY = 4096;
const LONGEST_ID = 128;
const LONGEST_ROUTE = 512;

/** Other words of the server for messages that come from people. */
const OF_PEOPLE = /mention|friend|group|interaction/;
const OF_AGENTS = /agent|bot/;

export function readInboxItem(record: unknown): InboxItem | null {
  if (hasPaymentKeys(record)) return null;
  const id = idOf(record, 'id', { fromNumber: true });
  const title = textOf(record, 'title', { max: LONGEST_TITLE });
  const body = fieldOf(record, ['body', 'content', 'message'], asBody);
  if (id === null || title === null || body === null) return null;
  return {
    id,
    category: categoryOf(firstOf(record, ['category', 'type'])),
    title,
    body,
    createdAt: isoTimeOf(record, ['created_at', 'createdAt', 'created']) ?? '',
    read: flagOf(record, ['read', 'is_read']),
    ...withoutNone({
      appId: textOf(record, ['app_id', 'appId'], { max: LONGEST_ID }),
      sourceApp: textOf(record, ['source_app', 'sourceApp'], { max: LONGEST_ID }),
      actionRoute: textOf(record, ['action_route', 'actionRoute', 'link'], { max: LONGEST_ROUTE }),
      jobId: textOf(record, ['job_id', 'jobId'], { max: LONGEST_ID }),
    }),
  };
}

/** Blanks and line breaks are the sender's, and an empty body is one. */
function asBody(value: unknown): string | null {
  return typeof value === 'string' && value.length <= LONGEST_BODY ? value : null;
}

function categoryOf(value: unknown): InboxCategory {
  const known = CATEGORIES.find((category) => category === value);
  if (known || typeof value !== 'string') return known ?? 'system';
  const word = value.toLowerCase();
  if (OF_PEOPLE.test(word)) return 'interaction';
  return OF_AGENTS.test(word) ? 'agent' : 'system';
}
