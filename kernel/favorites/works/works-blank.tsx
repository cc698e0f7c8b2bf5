import { CreateHistoryUnread } from '@/kernel/creation/history/history-empty';
import { readCreateJobs } from '@/kernel/creation/jobs/job-list';
import { useSession } from '@/kernel/hooks';
import { FAVORITES_TEXTS } from '@/kernel/i18n/modules/favorites/en';
import { useTexts } from '@/kernel/i18n/use-texts';
import { closeThenOpen } from '@/kernel/stage/stage';
import { openAuth } from '@/kernel/surfaces/chrome/chrome-open';
import { openCreateStudioHome } from '@/kernel/surfaces/links/create-links';
import { SignedEmpty } from '@/kernel/ui/empty/signed-empty';

const readAgain = () => readCreateJobs({ force: true });

interface FavoredWorksBlankProps {
  /** There are some to star. */
  hasWorks: boolean;
  /** The user leaves for the studio. */
  onOpen: () => void;
}

/** Why no work is listed, and the way on. */
export function FavoredWorksBlank({ hasWorks, onOpen }: FavoredWorksBlankProps) {
  const { today, surface } = useTexts();
  const texts = useTexts(FAVORITES_TEXTS);
  if (useSession().kind !== 'signed-in') {
    return (
      <SignedEmpty
        icon="star"
        title={today.emptyCreationsGuestTitle}
        body={today.emptyCreationsGuestBody}
        actionLabel={today.emptyCreationsSignIn}
        onAction={openAuth}
      />
    );
  }
  if (hasWorks) {
    return (
      <SignedEmpty
        icon="star"
        title={texts.worksEmptyTitle}
        body={texts.worksEmptyBody}
        actionLabel={texts.goWorks}
        onAction={() => closeThenOpen(onOpen, () => openCreateStudioHome('history'))}
      />
    );
  }
  return (
    <SignedEmpty
      icon="wand"
      title={today.emptyCreationsTitle}
      body={today.emptyCreationsBody}
      actionLabel={surface.goCreate}
      onAction={() => closeThenOpen(onOpen, () => openCreateStudioHome())}
      onRetry={readAgain}
    />
  );
}

export function FavoredWorksUnread() {
  return <CreateHistoryUnread onReload={() => void readAgain()} />;
}
