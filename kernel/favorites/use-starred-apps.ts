import { rowsInTab, type SearchRow } from '@/kernel/apps/search-row';
import { useAppRows } from '@/kernel/apps/use-app-rows';
import { useSession } from '@/kernel/hooks';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { searchSamples } from '@/kernel/search/samples';
import type { SearchBucket } from '@/kernel/surfaces/overlay/search-bucket';
import { matchesWords } from '@/kernel/surfaces/search/match-words';

/** The apps of a tab; a guest without any sees samples in place of favourites. */
export function useFavoriteStars(tab: SearchBucket) {
  const isGuest = useSession().kind === 'guest';
  const samples = searchSamples(useLocale()).favorites;
  const { rows, reading, unread: isUnread, reload } = useAppRows();
  // Recently opened apps are stored on the device, so they can be shown without the server.
  const unread = isUnread && tab !== 'recent';
  const own = rowsInTab(rows, tab).filter(({ title }) => title.trim() !== '');
  const apps = isGuest && tab === 'favorite' && own.length === 0 ? samples : own;
  const isKnown = apps.length > 0 || (!reading && !unread);
  return { apps: isKnown ? apps : null, unread, reload };
}

export function matchesApp({ title, subtitle }: SearchRow, term: string): boolean {
  return matchesWords(term, title, subtitle);
}
