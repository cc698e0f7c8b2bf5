import type { CopyTree } from '@/kernel/i18n/copy-types';
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { HomeTexts } from '@/kernel/i18n/english/home';
import type { SEARCH_TEXTS } from '@/kernel/i18n/english/search';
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
  { shell }: CopyTree,
  home: HomeTexts,
  texts: TextsOf<typeof SEARCH_TEXTS>,
): SuggestedPlace | null {
  switch (term) {
    case home.suggestMusic:
      return {
        icon: 'music',
        where: `${shell.tabCreate} · ${texts.placeMusic}`,
        open: () => openCreateStudio('music', term),
      };
    case home.suggestPpt:
      return {
        icon: 'doc',
        where: `${shell.tabCreate} · ${texts.placeText}`,
        open: () => openCreateStudio('assistant', term),
      };
    case home.suggestBrief:
      return {
        icon: 'news',
        where: `${shell.tabToday} · ${texts.placeBrief}`,
        open: () => openTodayRoom('brief'),
      };
    default:
      return null;
  }
}
