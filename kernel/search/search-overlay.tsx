/*
 * Puts the search into a full-size top sheet and keeps its term and tab out here, above the body
 * that shows them.
 */
import { useEffect } from 'react';
import { useTexts } from '@/kernel/i18n/use-texts';
import { closeOverlay } from '@/kernel/surfaces/overlay/overlay-store';
import { AppTopSheet } from '@/kernel/ui/sheets/app-sheet';
import { SearchBody } from './overlay/search-body';
import { useHandedSearch } from './overlay/use-handed-search';
import { noteSearchWord } from './search-word';

/** The search over every screen. What is searched for stands there again when it next opens. */
export function SearchOverlay({ visible }: { visible: boolean }) {
  const { search } = useTexts();
  const wanted = useHandedSearch(visible);
  const { query } = wanted;
  // Runs on hiding too: with visible false the shared word becomes empty at once, though the query
  // itself is kept.
  useEffect(() => noteSearchWord(visible, query), [visible, query]);
  return (
    <AppTopSheet
      visible={visible}
      tellsAtOnce
      title={search.title}
      onClose={closeOverlay}
      size="full"
      scrollsItself
    >
      <SearchBody visible={visible} wanted={wanted} />
    </AppTopSheet>
  );
}
