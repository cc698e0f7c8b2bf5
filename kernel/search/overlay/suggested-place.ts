import type { CopyTree } from '@/kernel/i18n/copy-types';
import { openCreateStudio } from '@/kernel/surfaces/links/create-links';
import { openTodayRoom } from '@/kernel/surfaces/links/today-links';
import type { AppIconName } from '@/kernel/ui/icons/icon-names';

interface SuggestedPlace {
  icon: AppIconName;
  /** As the places are named where one stands in them. */
  where: string;
  open: () => void;
}

/** What the app itself suggests to search for is no app and no work: it leads to where that is made. */
export function suggestedPlace(
  term: string,
  { home, shell, create, today }: CopyTree,
): SuggestedPlace | null {
  switch (term) {
    case home.suggestMusic:
      return {
        icon: 'music',
        where: `${create.tab} · ${create.catMusic}`,
        open: () => openCreateStudio('music', term),
      };
    case home.suggestPpt:
      return {
        icon: 'doc',
        where: `${create.tab} · ${create.catAssistant}`,
        open: () => openCreateStudio('assistant', term),
      };
    case home.suggestBrief:
      return {
        icon: 'news',
        where: `${shell.tabToday} · ${today.brief}`,
        open: () => openTodayRoom('brief'),
      };
    default:
      return null;
  }
}
