import { useState } from 'react';

/** For a pull that reads anew: one at a time. */
export function useRefresh(reread: () => Promise<unknown>) {
  const [refreshing, setRefreshing] = useState(false);

  async function refresh(): Promise<void> {
    if (refreshing) return;
    setRefreshing(true);
    await reread().finally(() => setRefreshing(false));
  }

  return { refreshing, refresh };
}
