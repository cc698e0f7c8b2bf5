import { useEffect, useEffectEvent, useState } from 'react';
import { fetchCatalogApps, listCatalogApps } from '@/kernel/apps/catalog/catalog';
import { useSessionIdentityKey } from '@/kernel/hooks';
import { useRereadOnReturn } from '@/kernel/signals/return-hooks';
import { useValue } from '@/kernel/signals/use-value';
import { appRows } from './app-rows';
import type { SearchRow } from './search-row';

interface AppRows {
  /** Of all three tabs: see `rowsInTab`. */
  rows: readonly SearchRow[];
  reading: boolean;
  /** The favourites could not be read, and the server has told none before. */
  unread: boolean;
  reload: () => void;
}

/** For the search and the favourites sheet, which read the lists afresh when they open. */
export function useAppRows(): AppRows {
  const account = useSessionIdentityKey();
  const rows = useValue(appRows);
  const [answer, setAnswer] = useState<{ account: string; unread: boolean } | null>(null);

  const read = useEffectEvent(async () => {
    void listCatalogApps('mine');
    const favorites = await fetchCatalogApps('favorites');
    setAnswer({ account, unread: favorites === null });
  });
  useEffect(() => {
    if (account) void read();
  }, [account]);
  useRereadOnReturn(() => void read());

  return {
    rows,
    reading: answer?.account !== account,
    unread: answer?.account === account && answer.unread,
    reload() {
      setAnswer(null);
      void read();
    },
  };
}
