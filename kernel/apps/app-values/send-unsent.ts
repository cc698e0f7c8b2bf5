import { subscribeAccountChange } from '@/kernel/session/session-store';
import { subscribeOnlineReturn } from '@/kernel/signals/online';
import { createOnce, createSingleFlight } from '@/kernel/signals/single-flight';
import { settledWorkspaceBucket } from '@/kernel/workspace/bucket';
import { appValue } from './app-value';
import { readUnsent } from './unsent-values';

/** Sends what was entered in micro-apps while there was no network, without waiting for the user to open them again. */
export const bindUnsentAppValues = createOnce((): void => {
  subscribeAccountChange(() => void sendAll());
  subscribeOnlineReturn(() => void sendAll());
  void sendAll();
});

const sendAll = createSingleFlight(async () => {
  const bucket = await settledWorkspaceBucket();
  for (const name of Object.keys((await readUnsent()) ?? {})) await appValue(name, bucket).sync();
});
