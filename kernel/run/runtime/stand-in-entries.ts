import { createKeptRecord } from '@/kernel/workspace/kept-record';

/** The hosted apps in whose offline versions the account has entered something, which the host knows nothing of. */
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

/** The user has the app itself again. What he entered stays in its offline version. */
export function leaveStandIn(appId: string): void {
  void entered.change(
    (known) => (known.includes(appId) ? known.filter((id) => id !== appId) : null),
    { tellUser: false },
  );
}
