import { useEffect, useEffectEvent, useState } from 'react';
import { usePublishReload } from '@/kernel/creation/publish/use-publish-reload';
import type { LocaleCode } from '@/kernel/i18n/locale';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { useLatestRun } from '@/kernel/ui/state/use-latest-run';

interface RowsSource<T> {
  /** Without a request; null for none. */
  atHand: (locale: LocaleCode) => readonly T[] | null;
  /** Never fails. A forced one asks the server although the rows at hand are still fresh. */
  load: (locale: LocaleCode, forceRefresh: boolean) => Promise<readonly T[]>;
}

/**
 * What a section of Home shows of others' works: at once what is at hand, then what the server has. Nothing never
 * replaces something. It is read again in another language, with another key, and when the user has published.
 */
export function useLiveRows<T>({ atHand, load }: RowsSource<T>, reloadKey = 0): readonly T[] {
  const locale = useLocale();
  const run = useLatestRun();
  const [rows, setRows] = useState(() => atHand(locale) ?? []);
  const [first] = useState(locale);

  function read(forceRefresh: boolean): void {
    void run(
      () => load(locale, forceRefresh),
      (live) => {
        if (live.length > 0) setRows(live);
      },
    );
  }

  const reread = useEffectEvent(read);
  useEffect(() => reread(reloadKey > 0 || locale !== first), [reloadKey, locale, first]);
  usePublishReload(() => read(true));
  return rows;
}
