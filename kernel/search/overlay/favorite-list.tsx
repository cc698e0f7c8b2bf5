/*
 * Draws the apps of a tab as rows, page by page, with a star at the side of those that have an app
 * id. It also holds the props, the star and the press handling that the grid of recommendations
 * uses, so a change to them shows in both. The list keeps no stars of its own: a press on one is
 * handed up through onStar, and the new state comes back with the rows.
 */
import { MicroAppBadge } from '@/kernel/apps/badge/micro-app-badge';
import { openApp } from '@/kernel/apps/open-app';
import type { SearchRow } from '@/kernel/apps/search-row';
import { SEARCH_TEXTS } from '@/kernel/i18n/english/search';
import { useTexts } from '@/kernel/i18n/use-texts';
import { ShelfStarButton } from '@/kernel/market/shelf/star-button';
import { hapticLight } from '@/kernel/platform/haptics';
import { HitRow } from '@/kernel/search/hits/hit-row';
import { MoreRows } from '@/kernel/ui/layout/more-rows';
import { useShownRows } from '@/kernel/ui/layout/use-shown-rows';
import { LongRows } from '@/kernel/ui/lists/long-rows';
import type { StarPress } from './use-star-press';

export interface RowListProps {
  items: readonly SearchRow[];
  /** Names the list: another one begins with its first rows. */
  listKey: string;
  /**
   * Gets the whole row, not just its app id.
   */
  onStar: StarPress;
  onOpen: () => void;
}

/**
 * Rows that a page adds.
 */
const STEP = 10;

/** The apps of a tab. */
export function FavoriteList({ items, listKey, onStar, onOpen }: RowListProps) {
  const { more, fold } = useTexts(SEARCH_TEXTS);
  const shown = useShownRows(items, STEP, listKey);
  return (
    <>
      <LongRows
        rows={shown.rows}
        rowKey={({ id }) => id}
        renderRow={(row) => (
          <HitRow
            picture={
              <MicroAppBadge appId={row.appId} title={row.title} uri={row.iconUrl} size={36} />
            }
            title={row.title}
            body={row.subtitle}
            onPress={() => openRow(row, onOpen)}
            actions={<RowStar row={row} onStar={onStar} />}
          />
        )}
      />
      <MoreRows of={shown} more={more} fold={fold} />
    </>
  );
}

export function RowStar({ row, onStar }: { row: SearchRow; onStar: StarPress }) {
  const { appId, starred } = row;
  // A star belongs to an app id, so a row without one gets none.
  if (!appId) return null;
  return <ShelfStarButton app={{ appId, favorite: starred }} onToggle={() => onStar(row)} />;
}

/** The run screen takes the place of the search. When there is no app to open, the search stays. */
export function openRow({ appId, title, cdnUrl }: SearchRow, onOpen: () => void): void {
  // The haptic and onOpen come first and do not wait for the app, whose opening goes on by itself.
  hapticLight();
  onOpen();
  void openApp(appId, title, cdnUrl);
}
