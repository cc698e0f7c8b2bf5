/*
 * Fills the place of the starred works when none are listed or the jobs could not be read. The way
 * on depends on the user: signing in comes first, then the history for those who have works, and
 * otherwise the studio's home. The retry and the reload share one forced read of the jobs.
 */
import { CreateHistoryUnread } from '@/kernel/creation/history/history-empty';
import { readCreateJobs } from '@/kernel/creation/jobs/job-list';
import { useSession } from '@/kernel/hooks';
import { FAVORITES_TEXTS } from '@/kernel/i18n/english/favorites';
import { useTexts } from '@/kernel/i18n/use-texts';
import { closeThenOpen } from '@/kernel/stage/stage';
import { openAuth } from '@/kernel/surfaces/chrome/chrome-open';
import { openCreateStudioHome } from '@/kernel/surfaces/links/create-links';
import { SignedEmpty } from '@/kernel/ui/empty/signed-empty';

const readAgain = () => readCreateJobs({ force: true });

interface FavoredWorksBlankProps {
  /** Whether the user has works that could be starred. */
  hasWorks: boolean;
  /** The user leaves for the studio. */
  onOpen: () => void;
}

/** Why no work is listed, and the way on. */
export function FavoredWorksBlank({ hasWorks, onOpen }: FavoredWorksBlankProps) {
  const { common, surface } = useTexts();
  const { worksEmptyTitle, worksEmptyBody, goWorks } = useTexts(FAVORITES_TEXTS);
  const blank = { icon: 'star', title: worksEmptyTitle, body: worksEmptyBody } as const;
  // Has to come before hasWorks, which useFavoredWorks also reports as true while the jobs are
  // unknown. A signed-out user would otherwise be sent to a history.
  if (useSession().kind !== 'signed-in') {
    return <SignedEmpty {...blank} actionLabel={common.signIn} onAction={openAuth} />;
  }
  const openStudio = (tab?: 'history') => closeThenOpen(onOpen, () => openCreateStudioHome(tab));
  if (hasWorks) {
    return <SignedEmpty {...blank} actionLabel={goWorks} onAction={() => openStudio('history')} />;
  }
  return (
    <SignedEmpty
      {...blank}
      actionLabel={surface.goCreate}
      onAction={() => openStudio()}
      onRetry={readAgain}
    />
  );
}

export function FavoredWorksUnread() {
  return <CreateHistoryUnread onReload={() => void readAgain()} />;
}
