/*
 * Holds what the favorites lists show when they have no rows and no search explains it, each a
 * SignedEmpty with a single way onward. StarsBlank leads out of the sheet, while the other two
 * only switch to another tab.
 */
import { FAVORITES_TEXTS } from '@/kernel/i18n/english/favorites';
import { SEARCH_TEXTS } from '@/kernel/i18n/english/search';
import { interpolate } from '@/kernel/i18n/translate';
import { useTexts } from '@/kernel/i18n/use-texts';
import { closeThenOpen } from '@/kernel/stage/stage';
import { openDiscoverList } from '@/kernel/surfaces/links/explore-links';
import { SignedEmpty } from '@/kernel/ui/empty/signed-empty';

/** The user leaves for another screen or surface. */
interface Leaving {
  onOpen: () => void;
}

export function StarsBlank({ onOpen }: Leaving) {
  const texts = useTexts(FAVORITES_TEXTS);
  // closeThenOpen gets both steps, the caller's onOpen and the opening of the Discover list, so
  // the button doesn't call onOpen by itself.
  return (
    <SignedEmpty
      icon="star"
      title={texts.starsEmptyTitle}
      body={texts.starsEmptyBody}
      actionLabel={texts.goDiscover}
      onAction={() => closeThenOpen(onOpen, openDiscoverList)}
    />
  );
}

/** Shown when the user has only starred their own works, which are in another tab. */
export function OwnStarsBlank({ tab, onTab }: { tab: string; onTab: () => void }) {
  // The button's words come from the search texts, with the label of the other tab put in.
  const { onlyOwnWorks } = useTexts(FAVORITES_TEXTS);
  const { elsewhereAction } = useTexts(SEARCH_TEXTS);
  return (
    <SignedEmpty
      icon="star"
      title={onlyOwnWorks}
      body=""
      actionLabel={interpolate(elsewhereAction, { tab })}
      onAction={onTab}
    />
  );
}

export function RecentBlank({ onStars }: { onStars: () => void }) {
  const texts = useTexts(FAVORITES_TEXTS);
  return (
    <SignedEmpty
      icon="clock"
      title={texts.recentEmptyTitle}
      body={texts.recentEmptyBody}
      actionLabel={texts.backToStars}
      onAction={onStars}
    />
  );
}
