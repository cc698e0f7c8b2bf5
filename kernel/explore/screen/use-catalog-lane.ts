import { useEffect, useEffectEvent, useState } from 'react';
import { fetchCatalogApps, getCachedCatalogApps } from '@/kernel/apps/catalog/catalog';
import { getStarterApps } from '@/kernel/apps/starter/starter-apps';
import type { CatalogApp } from '@/kernel/bff/catalog/catalog-app';
import { useSession, useSessionIdentityKey } from '@/kernel/hooks';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { prefetchImages } from '@/kernel/ui/images/prefetch-images';

type Apps = readonly CatalogApp[];

interface CatalogLane {
  apps: Apps;
  /** The first read runs, and nothing is known of the account's apps. */
  isWaiting: boolean;
  read: (forceRefresh?: boolean) => Promise<void>;
}

/** The user's own apps, or for a guest the featured ones; where there are none, those that come with the app. */
export function useCatalogLane(): CatalogLane {
  const account = useSessionIdentityKey();
  const scope = useSession().kind === 'signed-in' ? 'mine' : 'featured';
  const starters = getStarterApps(useLocale());
  const begin = () => {
    const apps = getCachedCatalogApps(scope);
    return { account, apps, isWaiting: !apps };
  };
  const [shown, setShown] = useState(begin);
  if (shown.account !== account) setShown(begin());
  const apps = shown.apps?.length ? shown.apps : starters;

  async function read(forceRefresh = false): Promise<void> {
    const answer = await fetchCatalogApps(scope, { forceRefresh });
    setShown((now) =>
      now.account === account ? { account, apps: answer ?? now.apps, isWaiting: false } : now,
    );
  }

  const enter = useEffectEvent(() => read());
  // biome-ignore lint/correctness/useExhaustiveDependencies: each account has apps of its own.
  useEffect(() => void enter(), [account]);
  useEffect(() => prefetchImages(apps.map(({ iconUrl }) => iconUrl)), [apps]);

  return { apps, isWaiting: shown.isWaiting, read };
}
