import { CREATE_HISTORY_TEXTS } from '@/kernel/i18n/modules/create-history/en';
import { CREATE_LIST_TEXTS } from '@/kernel/i18n/modules/create-list/en';
import { useTexts } from '@/kernel/i18n/use-texts';
import { keepSearchTerm } from '@/kernel/nav/search-term';
import { openCreateStudioHome } from '@/kernel/surfaces/links/create-links';
import { openSearch } from '@/kernel/surfaces/overlay/overlay-store';
import { SignedEmpty } from '@/kernel/ui/empty/signed-empty';

interface CreateHistoryEmptyProps {
  query: string;
  onClearQuery: () => void;
}

/** Why nothing is listed, and the way on. */
export function CreateHistoryEmpty({ query, onClearQuery }: CreateHistoryEmptyProps) {
  const texts = useTexts(CREATE_HISTORY_TEXTS);
  const shown = query.trim();
  if (!shown) return <SignedEmpty onAction={() => openCreateStudioHome('create')} />;
  const term = keepSearchTerm(query);
  // By a function: a word may hold the signs that a replacement gives a meaning.
  const naming = (text: string) => text.replace('{q}', () => shown);
  return (
    <SignedEmpty
      icon="wand"
      title={texts.searchEmptyTitle}
      body={naming(texts.searchEmptyBody)}
      actionLabel={texts.searchEmptyAction}
      onAction={onClearQuery}
      altLabel={term && naming(texts.searchEverywhere)}
      onAlt={() => openSearch(term ?? undefined)}
    />
  );
}

export function CreateHistoryUnread({ onReload }: { onReload: () => void }) {
  const { unreadTitle, unreadBody, unreadAction } = useTexts(CREATE_LIST_TEXTS);
  return (
    <SignedEmpty
      icon="wand"
      title={unreadTitle}
      body={unreadBody}
      actionLabel={unreadAction}
      onAction={onReload}
    />
  );
}
