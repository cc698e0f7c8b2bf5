import { asText } from '@/kernel/net/values';
import type { Source } from '@/kernel/signals/cell';
import { createKeptRecord } from '@/kernel/workspace/kept-record';

/** What is made is published, until the user says otherwise. */
export const DEFAULT_AUTO_PUBLISH = true;

const MOST_PROMISES = 60;

/** Whether new works are published by themselves, as 1 or 0. */
const choice = createKeptRecord<0 | 1>({
  prefix: 'orvanta.publish.auto',
  empty: DEFAULT_AUTO_PUBLISH ? 1 : 0,
  parse: (stored) => (stored === 0 || stored === 1 ? stored : null),
  // Off if either says so: publishing against a choice would be worse than not publishing.
  merge: (account, guest) => (account === 1 ? guest : 0),
  kind: 'pref',
});

/** The jobs whose works are to be published once they are finished, the latest last. */
const promises = createKeptRecord<readonly string[]>({
  prefix: 'orvanta.publish.queued',
  empty: [],
  parse: (stored) =>
    Array.isArray(stored) ? stored.map((id) => asText(id)).filter((id) => id !== null) : null,
  merge: (account, guest) => [...new Set([...account, ...guest])].slice(-MOST_PROMISES),
  kind: 'mark',
});

export const autoPublishChoice: Source<0 | 1 | null> = choice;
export const publishPromises: Source<readonly string[] | null> = promises;

export async function hydratePublishIntent(): Promise<void> {
  await Promise.all([choice.load(), promises.load()]);
}

/** For screens to show. Whoever acts on it takes `settledAutoPublish`. */
export function readAutoPublish(stored: 0 | 1 | null = choice.get()): boolean {
  return stored === null ? DEFAULT_AUTO_PUBLISH : stored === 1;
}

/** What the user has chosen. A choice that can't be read counts as off: publishing against it would be worse. */
export async function settledAutoPublish(): Promise<boolean> {
  let isOn = false;
  // This changes nothing. It is used since the function is only called with a value that was really read.
  await choice.change(
    (value) => {
      isOn = value === 1;
      return null;
    },
    { tellUser: false },
  );
  return isOn;
}

export async function writeAutoPublish(on: boolean): Promise<void> {
  await choice.change(() => (on ? 1 : 0));
}

export function hasPublishIntent(
  jobId: string,
  promised: readonly string[] | null = promises.get(),
): boolean {
  return promised?.includes(jobId.trim()) ?? false;
}

export async function promisePublishIntent(jobId: string): Promise<void> {
  const id = jobId.trim();
  if (!id) return;
  await promises.change((ids) => (ids.includes(id) ? null : [...ids, id].slice(-MOST_PROMISES)));
}

export async function retirePublishIntent(jobId: string): Promise<void> {
  const id = jobId.trim();
  await promises.change((ids) => (ids.includes(id) ? ids.filter((other) => other !== id) : null));
}
