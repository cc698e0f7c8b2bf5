/*
 * Defines the main screens that can be offered, with their look, address and text keys, and tells
 * which of them a path belongs to. A path should go through readPath before it reaches viewActive,
 * as the home view is matched exactly.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { SETTINGS_TEXTS } from '@/kernel/i18n/english/settings';
import type { AppIconName } from '@/kernel/ui/icons/icon-names';
import { amber } from '@/kernel/ui/theme/palette';

type ViewId = 'standard' | 'discover' | 'wonder' | 'studio' | 'today';
/**
 * Only keys that the dropdown texts have, so a misspelt one fails the type check.
 */
type ViewText = keyof TextsOf<typeof SETTINGS_TEXTS>['dropdown'];

/** One of the main screens, as the appearance panel offers it. */
export interface WorkspaceView {
  id: ViewId;
  icon: AppIconName;
  color: string;
  href: string;
  titleKey: ViewText;
  subKey: ViewText;
}

export function createWorkspaceViews(): WorkspaceView[] {
  return [
    {
      id: 'standard',
      icon: 'home',
      color: '#7C8CFF',
      href: '/',
      titleKey: 'viewStandard',
      subKey: 'viewStandardSub',
    },
    {
      id: 'discover',
      icon: 'explore',
      color: '#818CF8',
      href: '/explore',
      titleKey: 'viewDiscover',
      subKey: 'viewDiscoverSub',
    },
    {
      id: 'wonder',
      icon: 'bulb',
      color: amber,
      href: '/wonder',
      titleKey: 'viewWonder',
      subKey: 'viewWonderSub',
    },
    {
      id: 'studio',
      icon: 'wand',
      color: '#EC4899',
      href: '/create',
      titleKey: 'viewStudio',
      subKey: 'viewStudioSub',
    },
    {
      id: 'today',
      icon: 'clock',
      color: '#10B981',
      href: '/today',
      titleKey: 'viewToday',
      subKey: 'viewTodaySub',
    },
  ];
}

export function readPath(path: string): string {
  // Cuts blanks and trailing slashes: "/explore/" gives "/explore". The root would be left empty
  // by this, so it falls back to "/".
  return path.trim().replace(/\/+$/, '') || '/';
}

/** Whether the view is the one in front. */
export function viewActive(id: ViewId, path: string): boolean {
  // Home can't be matched by containment, since a slash is part of the other paths too.
  if (id === 'standard') return path === '/' || path.endsWith('/index');
  // The word in the address differs from the id for two views: studio is found under "create" and
  // discover under "explore". Containment keeps the mark on deeper pages, so "/explore/new" still
  // counts as discover.
  const word = { studio: 'create', today: 'today', wonder: 'wonder', discover: 'explore' }[id];
  return path.includes(word);
}
