import { useEffect, useState } from 'react';
import { fetchBootstrap, type MobileBootstrap } from '@/kernel/bff/bootstrap';
import { useSessionIdentityKey } from '@/kernel/hooks';
import type { SessionIdentityKey } from '@/kernel/session/session-record';
import { createKeyedSingleFlight } from '@/kernel/signals/single-flight';

/** The header and the composer ask at the same moment. */
const readFor = createKeyedSingleFlight((_account: SessionIdentityKey) => fetchBootstrap());

/** What the server has to say about the assistant. The last good answer stays until there is a new one. */
export function useLiveBootstrap(): MobileBootstrap | null {
  const account = useSessionIdentityKey();
  const [live, setLive] = useState<MobileBootstrap | null>(null);
  useEffect(() => {
    let isCurrent = true;
    void readFor(account).then((record) => {
      if (isCurrent && record) setLive(record);
    });
    return () => {
      isCurrent = false;
    };
  }, [account]);
  return live;
}
