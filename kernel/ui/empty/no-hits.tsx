import { interpolate } from '@/kernel/i18n/translate';
import { keepSearchTerm } from '@/kernel/nav/search-term';
import { SignedEmpty } from '@/kernel/ui/empty/signed-empty';

interface NoHitsProps {
  query: string;
  texts: { emptyTitle: string; emptyBody: string; emptyAction: string; emptySearchAll: string };
  onClear: () => void;
  /** Gets a term that a search over everything takes. */
  onSearchAll: (term: string) => void;
}

/** A search of one list found nothing. */
export function NoHits({ query, texts, onClear, onSearchAll }: NoHitsProps) {
  const term = keepSearchTerm(query);
  // By a function: a term may hold what a replacement text would take for its own signs.
  const fill = (text: string) => interpolate(text, { q: query.trim() });
  return (
    <SignedEmpty
      icon="search"
      title={texts.emptyTitle}
      body={fill(texts.emptyBody)}
      actionLabel={texts.emptyAction}
      onAction={onClear}
      altLabel={term && fill(texts.emptySearchAll)}
      onAlt={() => term && onSearchAll(term)}
    />
  );
}
