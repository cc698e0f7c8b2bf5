/*
 * Keeps a short list of app names on the device for lookup by id. noteAppName puts a new or
 * renamed app at the front, and lastAppName loads the list and gives null for an unknown id.
 */
import { listOf, textOf } from '@/kernel/net/fields';
import { createKeptRecord } from '@/kernel/workspace/kept-record';

interface NamedApp {
  appId: string;
  name: string;
}

const MOST_NAMES = 100;

/** What the catalog has called apps that ran here, the latest first: without a network nobody can ask it. */
const appNames = createKeptRecord<readonly NamedApp[]>({
  prefix: 'orvanta.apps.names',
  empty: [],
  parse: (stored) => listOf(stored, [], readNamedApp),
});

export async function lastAppName(appId: string): Promise<string | null> {
  return (await appNames.load()).find((app) => app.appId === appId)?.name ?? null;
}

export function noteAppName(appId: string, name: string): void {
  void appNames.change(
    (known) => {
      const others = known.filter((app) => app.appId !== appId);
      const isKnown = known.some((app) => app.appId === appId && app.name === name);
      // Null means no change, so an app noted again under the same name keeps its place. Beyond
      // 100 rows the last one drops out.
      return isKnown ? null : [{ appId, name }, ...others].slice(0, MOST_NAMES);
    },
    { tellUser: false },
  );
}

function readNamedApp(row: unknown): NamedApp | null {
  const [appId, name] = [textOf(row, 'appId'), textOf(row, 'name')];
  return appId && name ? { appId, name } : null;
}
