import type { CopyTree } from '@/kernel/i18n/copy-types';
import { openCreateStudio } from '@/kernel/surfaces/links/create-links';
import { openTodayRoom } from '@/kernel/surfaces/links/today-links';
import type { AppIconName } from '@/kernel/ui/icons/icon-names';

interface SuggestedPlace {
  icon: AppIconName;
  /** The name of the place, as its own screen shows it. */
  where: string;
  open: () => void;
}

/**
 * Where a suggested term leads. The app's own suggestions are no apps or works, but lead to where such things are made.
 */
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
