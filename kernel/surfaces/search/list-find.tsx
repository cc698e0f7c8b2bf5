import { View } from 'react-native';
import { dismissKeyboard } from '@/kernel/keyboard/keyboard';
import { AppSearchField } from '@/kernel/ui/search/app-search-field';
import { RecentSearchChips } from '@/kernel/ui/search/recent-search-chips';
import { useLaterNote } from '@/kernel/ui/state/use-later-note';
import { space } from '@/kernel/ui/theme/tokens';
import type { RecentSearchLane } from './recent-lane';
import { useRecentSearchTerms } from './use-recent-terms';

interface ListFindProps {
  lane: RecentSearchLane;
  query: string;
  onQuery: (query: string) => void;
  /** Hears what is searched for without doubt: a term that was submitted or picked, or none after clearing. */
  onSearch?: (term: string) => void;
  /** Whether the list has anything for the term; null while that is not known. */
  hasHits: (term: string) => boolean | null;
  placeholder: string;
  recentTitle: string;
  recentClear: string;
}

/** Searches one list. What was searched for before waits under the empty field. */
export function ListFind({
  lane,
  query,
  onQuery,
  onSearch,
  hasHits,
  placeholder,
  recentTitle,
  recentClear,
}: ListFindProps) {
  const recent = useRecentSearchTerms(lane);
  const note = useLaterNote(recent.note, hasHits);

  function search(term: string) {
    onSearch?.(term);
    note(term);
  }

  return (
    <View style={{ gap: space.sm }}>
      <AppSearchField
        value={query}
        onChangeText={onQuery}
        placeholder={placeholder}
        onSubmitEditing={() => search(query)}
        onClear={() => {
          dismissKeyboard();
          onSearch?.('');
        }}
      />
      {query === '' && (
        <RecentSearchChips
          title={recentTitle}
          terms={recent.terms}
          clearLabel={recentClear}
          onPick={(term) => {
            onQuery(term);
            search(term);
          }}
          onClear={recent.clear}
          onRestore={recent.restore}
        />
      )}
    </View>
  );
}
