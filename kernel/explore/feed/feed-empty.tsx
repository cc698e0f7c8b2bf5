/*
 * Fills the place of a channel's rows while there are none. The checks run in a fixed order:
 * waiting first, then hidden pieces, then true emptiness, so a channel still being read is not
 * called empty. Only the last state offers a retry, next to a way on that depends on the channel.
 */
import { createCategoryForExplore } from '@/kernel/explore/assembly/studio-category';
import { EXPLORE_TEXTS } from '@/kernel/i18n/english/explore';
import { HOME_TEXTS } from '@/kernel/i18n/english/home';
import { interpolate } from '@/kernel/i18n/translate';
import { useTexts } from '@/kernel/i18n/use-texts';
import { openCreateStudio } from '@/kernel/surfaces/links/create-links';
import { openAssistant } from '@/kernel/surfaces/overlay/overlay-store';
import { SignedEmpty } from '@/kernel/ui/empty/signed-empty';
import { AppShelfSkeleton } from '@/kernel/ui/progress/shelf-skeleton';

interface ExploreFeedEmptyProps {
  channel: string;
  isWaiting: boolean;
  /** How many pieces of the channel the user has hidden. */
  hiddenCount: number;
  onPutBack: () => void;
  onRetry: () => unknown;
}

/** Where the rows of a channel would be: it is being read, all of it is hidden, or there is nothing. */
export function ExploreFeedEmpty({
  channel,
  isWaiting,
  hiddenCount,
  onPutBack,
  onRetry,
}: ExploreFeedEmptyProps) {
  const { surface } = useTexts();
  const home = useTexts(HOME_TEXTS);
  const { hiddenTitle, hiddenBody, hiddenAction } = useTexts(EXPLORE_TEXTS).feed;
  if (isWaiting) return <AppShelfSkeleton />;
  // Here the channel does have pieces, so the action puts them back instead of loading again. The
  // count appears in both the body and the button.
  if (hiddenCount > 0) {
    return (
      <SignedEmpty
        icon="explore"
        title={hiddenTitle}
        body={interpolate(hiddenBody, { count: hiddenCount })}
        actionLabel={interpolate(hiddenAction, { count: hiddenCount })}
        onAction={onPutBack}
      />
    );
  }
  // The agents channel leads to the assistant, every other one to the create studio.
  const wayOn =
    channel === 'agents'
      ? ({ icon: 'robot', actionLabel: home.railAgent, onAction: () => openAssistant() } as const)
      : ({
          icon: 'explore',
          actionLabel: surface.goCreate,
          // The category is worked out from the channel on the press, so the studio opens on what
          // the user was looking at.
          onAction: () => openCreateStudio(createCategoryForExplore(channel)),
        } as const);
  return (
    <SignedEmpty
      title={surface.emptyDiscover}
      body={surface.emptyDiscoverBody}
      onRetry={onRetry}
      {...wayOn}
    />
  );
}
