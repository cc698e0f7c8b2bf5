import { isRecord } from '@/kernel/net/values';
import { createKeptRecord } from '@/kernel/workspace/kept-record';

/**
 * By a value's name, what the account may hold of it: what it held before the device changed it, null where nobody
 * knows, and then what was sent to it without an answer.
 */
type UnsentValues = Readonly<Record<string, readonly (string | null)[]>>;

/** What micro-apps have stored on this device and the account has not confirmed yet. */
const record = createKeptRecord<UnsentValues>({
  prefix: 'orvanta.apps.unsent',
  empty: {},
  parse: (stored) =>
    isRecord(stored) && Object.values(stored).every(Array.isArray)
      ? (stored as UnsentValues)
      : null,
});

/** Null when the device can't say: then nothing may take the place of what it holds. */
export async function readUnsent(): Promise<UnsentValues | null> {
  let found: UnsentValues | null = null;
  await record.change(
    (unsent) => {
      found = unsent;
      return null;
    },
    { tellUser: false },
  );
  return found;
}

/** The page is told whether the value itself was kept, so nobody else has to be. */
export async function changeUnsent(
  update: (unsent: UnsentValues) => UnsentValues | null,
): Promise<void> {
  await record.change(update, { tellUser: false });
}
