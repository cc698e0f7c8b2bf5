/*
 * Fills the place of the cards with a skeleton, an offer to read again, or an empty state with a
 * next step. The cases are tried in that order, so a read under way hides an earlier failure. Taps
 * go to the parent through `onAct`, except the one that opens the search overlay.
 */
import { MARKET_TEXTS } from '@/kernel/i18n/english/market';
import { interpolate } from '@/kernel/i18n/translate';
import { useTexts } from '@/kernel/i18n/use-texts';
import { type MarketEmptyAction, marketEmptyState } from '@/kernel/market/shelf/empty-state';
import type { MarketScope } from '@/kernel/surfaces/links/market-links';
import { openSearch } from '@/kernel/surfaces/overlay/overlay-store';
import { SignedEmpty } from '@/kernel/ui/empty/signed-empty';
import { AppShelfSkeleton } from '@/kernel/ui/progress/shelf-skeleton';

interface MarketShelfBlankProps {
  scope: MarketScope;
  search: string;
  signedIn: boolean;
  waiting: boolean;
  unread: boolean;
  onAct: (kind: MarketEmptyAction['kind']) => void;
}

/** In the place of the apps: that they are coming, that they could not be read, or that there are none. */
export function MarketShelfBlank({
  scope,
  search,
  signedIn,
  waiting,
  unread,
  onAct,
}: MarketShelfBlankProps) {
  const copy = useTexts(MARKET_TEXTS);
  if (waiting) return <AppShelfSkeleton />;
  // Without an account there is nothing that could have been read.
  if (unread && (signedIn || scope === 'featured')) {
    return (
      <SignedEmpty
        icon="refresh"
        title={copy.unreadTitle}
        body={copy.unreadBody}
        actionLabel={copy.unreadAction}
        onAction={() => onAct('retry')}
      />
    );
  }
  // A guest whose shelf is unread also ends up here, unless it is the featured one, which is why
  // `signedIn` is passed on.
  const { title, body, action } = marketEmptyState(copy, scope, search, signedIn);
  // Reading again is an extra way out. It is left out where the main action does the same, and
  // where signing in has to come first.
  const canRetry = action.kind !== 'retry' && action.kind !== 'sign-in';
  return (
    <SignedEmpty
      icon="store"
      title={title}
      body={body}
      actionLabel={action.label}
      onAction={() => onAct(action.kind)}
      altLabel={search && interpolate(copy.emptySearchDiscover, { q: search })}
      onAlt={() => openSearch(search)}
      onRetry={canRetry ? () => onAct('retry') : undefined}
    />
  );
}
