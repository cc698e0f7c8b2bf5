import { isRecord } from '@/kernel/net/values';
import { createKeptRecord } from '@/kernel/workspace/kept-record';

/**
 * For each value that still has to be sent, the texts that the account may hold now. First comes the text from before
 * the device changed it (null if unknown), then each text that was sent but never confirmed.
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

/**
 * Null when the device can't read the record. Then unsent changes may exist, so nothing on the device may be
 * overwritten.
 */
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

/** Doesn't tell the user when this record can't be stored: the page is told whether the value itself was kept. */
export async function changeUnsent(
  update: (unsent: UnsentValues) => UnsentValues | null,
): Promise<void> {
  await record.change(update, { tellUser: false });
}
