import { createKeptRecord } from '@/kernel/workspace/kept-record';

/** Hosted apps in whose offline version the user has entered something. The app's host doesn't have these entries. */
const entered = createKeptRecord<readonly string[]>({
  prefix: 'orvanta.apps.offline_entries',
  empty: [],
  parse: (stored) => (Array.isArray(stored) ? stored.filter((id) => typeof id === 'string') : null),
});

export async function hasStandInEntries(appId: string): Promise<boolean> {
  return (await entered.load()).includes(appId);
}

export function noteStandInEntry(appId: string): void {
  void entered.change((known) => (known.includes(appId) ? null : [...known, appId]), {
    tellUser: false,
  });
}

/** To be called when the hosted app is shown again. What the user has entered offline stays in the offline version. */
export function leaveStandIn(appId: string): void {
  void entered.change(
    (known) => (known.includes(appId) ? known.filter((id) => id !== appId) : null),
    { tellUser: false },
  );
}
