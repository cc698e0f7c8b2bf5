import { subscribeKvChange } from '@/kernel/storage/kv-change';
import { getKv, setKv } from '@/kernel/storage/kv-store';
import { readSwitch } from './pref-table';

/** Deleted with the preferences at a reset, but not one of them: it belongs to the list of notes. */
export const TODAY_CAPTURE_KEY = 'orvanta.today.captureFloat';

/** Whether the composer floats over the list of notes. */
export async function loadTodayCaptureFloat(): Promise<boolean> {
  return readSwitch(await getKv(TODAY_CAPTURE_KEY));
}

export function saveTodayCaptureFloat(on: boolean): Promise<boolean> {
  return setKv(TODAY_CAPTURE_KEY, String(on));
}

/** Hears the value after each reset of the settings. */
export function subscribeTodayCaptureFloat(listener: (on: boolean) => void): () => void {
  return subscribeKvChange(TODAY_CAPTURE_KEY, () => {
    void loadTodayCaptureFloat().then(listener);
  });
}
