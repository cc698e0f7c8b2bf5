import { useEffect, useEffectEvent, useState } from 'react';
import { usePublishReload } from '@/kernel/creation/publish/use-publish-reload';
import type { LocaleCode } from '@/kernel/i18n/locale';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { useLatestRun } from '@/kernel/ui/state/use-latest-run';

interface RowsSource<T> {
  /** The rows that are known already. Sends no request. Null when there are none. */
  atHand: (locale: LocaleCode) => readonly T[] | null;
  /** Never fails. A forced one asks the server although the rows at hand are still fresh. */
  load: (forceRefresh: boolean, locale: LocaleCode) => Promise<readonly T[]>;
}

interface LiveRows<T> {
  rows: readonly T[];
  /** Asks the server now. Never fails; settled, the answer is on the screen. */
  reread: () => Promise<void>;
}

/**
 * Rows of other people's works for a section: first those that are known, then the server's. An empty answer doesn't
 * replace rows in the same language. They are read again when `reloadKey` changes, and when the user has published
 * something.
 */
export function useLiveRows<T>({ atHand, load }: RowsSource<T>, reloadKey = 0): LiveRows<T> {
  const locale = useLocale();
  const run = useLatestRun();
  const begin = () => ({ locale, rows: atHand(locale) ?? [] });
  const [shown, setShown] = useState(begin);
  if (shown.locale !== locale) setShown(begin());

  function read(forceRefresh: boolean): Promise<void> {
    return run(
      () => load(forceRefresh, locale),
      (rows) => {
        if (rows.length > 0) setShown({ locale, rows });
      },
    );
  }

  const reread = useEffectEvent(read);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each language has rows of its own.
  useEffect(() => void reread(reloadKey > 0), [reloadKey, locale]);
  usePublishReload(() => void read(true));
  return { rows: shown.rows, reread: () => read(true) };
}
