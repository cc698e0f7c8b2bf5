import { parseJson } from '@/kernel/net/parse-json';
import { isRecord } from '@/kernel/net/values';
import { parseRuntimeWireEvent, type RuntimeWireEvent } from '@/kernel/run/runtime-wire-event';
import { isCapabilityRequest } from '@/kernel/system/capability-request';
import type { CapabilityRequest } from '@/kernel/system/capability-types';

type PageMessage =
  | { kind: 'request'; request: CapabilityRequest }
  | { kind: 'ready' }
  /** The page is an error page. */
  | { kind: 'failed' }
  /** The user has entered something that the page keeps. */
  | { kind: 'entry' }
  | { kind: 'event'; event: RuntimeWireEvent };

const READY_WORDS: readonly unknown[] = [
  'runtime_ready',
  'runtime.ready',
  'vokt:ready',
  'app.ready',
  'ready',
];

/** Sorts what a page has posted. Null for what is none of the app's business. */
export function readPageMessage(text: string, appId: string): PageMessage | null {
  const message = parseJson(text);
  if (!isRecord(message)) return null;
  if (isCapabilityRequest(message)) return { kind: 'request', request: message };
  const word = message.type || message.event;
  if (READY_WORDS.includes(word)) return { kind: 'ready' };
  if (word === 'runtime.consume_failed') return { kind: 'failed' };
  if (word === 'runtime.entry') return { kind: 'entry' };
  const event = parseRuntimeWireEvent(message, appId);
  return event && { kind: 'event', event };
}
