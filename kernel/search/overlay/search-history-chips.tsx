import { SEARCH_TEXTS } from '@/kernel/i18n/english/search';
import { useTexts } from '@/kernel/i18n/use-texts';
import { searchHistory } from '@/kernel/search/search-history';
import { useRecentSearchTerms } from '@/kernel/surfaces/search/use-recent-terms';
import { RecentSearchChips } from '@/kernel/ui/search/recent-search-chips';

interface SearchHistoryProps {
  /** The terms that fit what stands in the field. */
  shown: readonly string[];
  onPick: (term: string) => void;
}

/** Earlier search terms. Clearing removes all of them, not only those shown, and Undo restores all. */
export function SearchHistory({ shown, onPick }: SearchHistoryProps) {
  const { history, clearHistory } = useTexts(SEARCH_TEXTS);
  const { terms, clear, restore } = useRecentSearchTerms(searchHistory);
  return (
    <RecentSearchChips
      title={history}
      terms={shown}
      clearLabel={clearHistory}
      onPick={onPick}
      onClear={clear}
      onRestore={() => restore(terms)}
    />
  );
}
