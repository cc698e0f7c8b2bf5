import { numberOf, oneOf, textOf, withoutNone } from '@/kernel/net/fields';
import { parseJson } from '@/kernel/net/parse-json';
import { runOnKvLine } from '@/kernel/signals/key-line';
import { deleteKv, readKv, setKv } from '@/kernel/storage/kv-store';
import {
  isDateTime,
  PRODUCT_EVENT_NAMES,
  PRODUCT_EVENT_RESULTS,
  type ProductEvent,
} from './product-event';

const PARKING_KEY = 'orvanta.telemetry.parked';
const MOST_PARKED = 60;
const LONGEST_PARKED_MS = 24 * 60 * 60 * 1000;

/** Keeps the events on the device until a signed-in user is back. */
export async function parkProductEvents(events: ProductEvent[]): Promise<void> {
  if (events.length === 0) return;
  // Reading and writing are one step on the line: events taken out in between would come back.
  await runOnKvLine(PARKING_KEY, async () => {
    const parked = await readKv(PARKING_KEY);
    // What the device holds but cannot read now is worth more than the few events at hand.
    if (parked.failed) return;
    const joined = [...readParked(parked.text), ...events].slice(-MOST_PARKED);
    await setKv(PARKING_KEY, JSON.stringify(joined));
  });
}

/** Hands the parked events out once: none while the device still holds on to them. */
export function takeParkedEvents(): Promise<ProductEvent[]> {
  return runOnKvLine(PARKING_KEY, async () => {
    const { text } = await readKv(PARKING_KEY);
    if (!text) return [];
    if (await deleteKv(PARKING_KEY)) return readParked(text);
    // Put back, or the store would repeat the refused removal later, with the events still unsent.
    await setKv(PARKING_KEY, text);
    return [];
  });
}

function readParked(text: string | null): ProductEvent[] {
  const oldest = Date.now() - LONGEST_PARKED_MS;
  const parked = parseJson(text);
  return (Array.isArray(parked) ? parked : [])
    .map(restoreEvent)
    .filter((event) => event !== null)
    .filter((event) => Date.parse(event.occurredAt) >= oldest);
}

function restoreEvent(stored: unknown): ProductEvent | null {
  const eventName = oneOf(stored, 'eventName', PRODUCT_EVENT_NAMES);
  const occurredAt = textOf(stored, 'occurredAt');
  if (!eventName || !isDateTime(occurredAt)) return null;
  return withoutNone({
    eventName,
    occurredAt,
    appId: textOf(stored, 'appId'),
    requestId: textOf(stored, 'requestId'),
    durationMs: numberOf(stored, 'durationMs', { min: 0, whole: true }),
    result: oneOf(stored, 'result', PRODUCT_EVENT_RESULTS),
    reasonCode: textOf(stored, 'reasonCode'),
  });
}
