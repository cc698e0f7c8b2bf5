import { subscribeAccountChange } from '@/kernel/session/session-store';
import { subscribeOnlineReturn } from '@/kernel/signals/online';
import { createOnce, createSingleFlight } from '@/kernel/signals/single-flight';
import { settledWorkspaceBucket } from '@/kernel/workspace/bucket';
import { appValue } from './app-value';
import { readUnsent } from './unsent-values';

/** What was entered in micro-apps without a network reaches the account without their being opened again. */
export const bindUnsentAppValues = createOnce((): void => {
  subscribeAccountChange(() => void sendAll());
  subscribeOnlineReturn(() => void sendAll());
  void sendAll();
});

const sendAll = createSingleFlight(async () => {
  const bucket = await settledWorkspaceBucket();
  for (const name of Object.keys((await readUnsent()) ?? {})) await appValue(name, bucket).sync();
});
