import type { HomeTexts } from '@/kernel/i18n/english/home';
import type { CreateCategory } from '@/kernel/surfaces/links/create-category';
import { openCreateStudio } from '@/kernel/surfaces/links/create-links';
import type { AppIconName } from '@/kernel/ui/icons/icon-names';

/** One of the core spaces: a corner of the studio, or an app. */
export interface HomeTile {
  id: string;
  title: string;
  body: string;
  hint: string;
  icon?: AppIconName;
  iconUrl?: string;
  onPress: () => void;
}

type Row = readonly [id: CreateCategory, icon: AppIconName, ...words: [string, string, string]];

/** The spaces that are there without a server: each opens the studio on its category. */
export function homeTiles(home: HomeTexts): HomeTile[] {
  const rows: Row[] = [
    ['music', 'palette', home.spaceWorkshop, home.spaceWorkshopBody, home.spaceWorkshopHint],
    ['manga', 'grid', home.spaceStudio, home.spaceStudioBody, home.spaceStudioHint],
    ['visual', 'photo', home.spaceVisual, home.spaceVisualBody, home.spaceVisualHint],
    ['notes', 'note', home.spaceNotes, home.spaceNotesBody, home.spaceNotesHint],
  ];
  return rows.map(([id, icon, title, body, hint]) => ({
    id,
    title,
    body,
    hint,
    icon,
    onPress: () => openCreateStudio(id),
  }));
}
