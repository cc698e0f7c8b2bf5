/*
 * Fills the place of the list when it has no rows to show, either because nothing is there or
 * found, or because the works could not be read.
 */
import { useSession } from '@/kernel/hooks';
import { CREATION_TEXTS } from '@/kernel/i18n/english/creation';
import { useTexts } from '@/kernel/i18n/use-texts';
import { openAuth } from '@/kernel/surfaces/chrome/chrome-open';
import { openCreateStudioHome } from '@/kernel/surfaces/links/create-links';
import { openSearch } from '@/kernel/surfaces/overlay/overlay-store';
import { NoHits } from '@/kernel/ui/empty/no-hits';
import { SignedEmpty } from '@/kernel/ui/empty/signed-empty';

interface CreateHistoryEmptyProps {
  query: string;
  onClearQuery: () => void;
}

/** Why nothing is listed, and the way on. */
export function CreateHistoryEmpty({ query, onClearQuery }: CreateHistoryEmptyProps) {
  const texts = useTexts(CREATION_TEXTS).history;
  const { common } = useTexts();
  // Any session that is not `signed-in` counts as a guest and is offered the sign-in; for others
  // the label is null.
  const isGuest = useSession().kind !== 'signed-in';
  // A query of spaces alone counts as none. Without a query the user has no works yet, and is led
  // to the studio instead of being told of a search.
  if (!query.trim()) {
    return (
      <SignedEmpty
        onAction={() => openCreateStudioHome('create')}
        altLabel={isGuest ? common.signIn : null}
        onAlt={openAuth}
      />
    );
  }
  return (
    <NoHits
      query={query}
      texts={{
        emptyTitle: texts.searchEmptyTitle,
        emptyBody: texts.searchEmptyBody,
        emptyAction: texts.searchEmptyAction,
        emptySearchAll: texts.searchEverywhere,
      }}
      onClear={onClearQuery}
      onSearchAll={openSearch}
    />
  );
}

/**
 * Leaves the reading to the caller: the button only calls `onReload`.
 */
export function CreateHistoryUnread({ onReload }: { onReload: () => void }) {
  const { unreadTitle, unreadBody, unreadAction } = useTexts(CREATION_TEXTS).list;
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
