import { useEffect, useEffectEvent, useState } from 'react';
import { fetchCatalogApps } from '@/kernel/apps/catalog/catalog';
import { catalogApps } from '@/kernel/apps/catalog/catalog-lists';
import { getStarterApps } from '@/kernel/apps/starter/starter-apps';
import type { CatalogApp } from '@/kernel/bff/catalog/catalog-app';
import { useSessionIdentityKey } from '@/kernel/hooks';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { useValue } from '@/kernel/signals/use-value';
import { prefetchImages } from '@/kernel/ui/images/prefetch-images';

interface CatalogLane {
  apps: readonly CatalogApp[];
  /** The first read runs, and the server has told of none so far. */
  isWaiting: boolean;
  read: (forceRefresh?: boolean) => Promise<void>;
}

/** The user's own apps, or for a guest the featured ones; where there are none, those that come with the app. */
export function useCatalogLane(): CatalogLane {
  const locale = useLocale();
  const account = useSessionIdentityKey();
  const scope = account === 'guest' ? 'featured' : 'mine';
  const listed = useValue(catalogApps(scope));
  const starters = getStarterApps(locale);
  const apps = listed?.length ? listed : starters;
  const lane = `${account} ${locale}`;
  const [readIn, setReadIn] = useState('');

  async function read(forceRefresh = false): Promise<void> {
    await fetchCatalogApps(scope, { forceRefresh });
    setReadIn(lane);
  }

  const enter = useEffectEvent(() => read());
  // biome-ignore lint/correctness/useExhaustiveDependencies: each account has apps of its own, named in each language.
  useEffect(() => void enter(), [lane]);
  useEffect(() => prefetchImages(apps.map(({ iconUrl }) => iconUrl)), [apps]);

  const isTold = listed !== null && listed !== starters;
  return { apps, isWaiting: !isTold && readIn !== lane, read };
}
