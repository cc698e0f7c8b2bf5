/*
 * Shows the user's apps one tab at a time, with a segmented control above the list. The rows
 * arrive already filtered; what is decided here is what to say when there are none: first a hint
 * at another tab with matches, then a retry if the apps couldn't be read, then a plain text.
 * Changing tabs, by control, keys or hint, goes through onTab to the caller that owns the tab.
 */
import { View } from 'react-native';
import { SEARCH_TEXTS } from '@/kernel/i18n/english/search';
import { interpolate } from '@/kernel/i18n/translate';
import { useTexts } from '@/kernel/i18n/use-texts';
import { useSheetTabKeys } from '@/kernel/keyboard/tab-keys';
import { HitRow } from '@/kernel/search/hits/hit-row';
import { SEARCH_BUCKET_ORDER, type SearchBucket } from '@/kernel/surfaces/overlay/search-bucket';
import { AppSegmented } from '@/kernel/ui/controls/app-segmented';
import { ListState } from '@/kernel/ui/lists/list-state';
import { AppText } from '@/kernel/ui/text/app-text';
import { space } from '@/kernel/ui/theme/tokens';
import { FavoriteList } from './favorite-list';
import type { ShownLists } from './shown-lists';
import type { StarPress } from './use-star-press';

interface SearchTabsProps {
  tab: SearchBucket;
  lists: ShownLists;
  listKey: string;
  /** Nothing is searched for. */
  isIdle: boolean;
  /** Null unless the apps could not be read. */
  onReadApps: (() => void) | null;
  onTab: (tab: SearchBucket) => void;
  onStar: StarPress;
  onOpen: () => void;
}

/** The user's own apps: starred, opened lately, made. */
export function SearchTabs({
  tab,
  lists,
  listKey,
  isIdle,
  onReadApps,
  onTab,
  onStar,
  onOpen,
}: SearchTabsProps) {
  const texts = useTexts(SEARCH_TEXTS);
  const { search } = useTexts();
  // elsewhere is set only when the chosen tab has no matching rows; it names another tab and the
  // count to show for it.
  const { bucket: items, elsewhere } = lists;
  useSheetTabKeys(SEARCH_BUCKET_ORDER, tab, onTab);
  // A search that no tab can answer hides the control as well, and the retry with it. An idle
  // search keeps the tabs even when empty. The hooks must stay above this line.
  if (!isIdle && items.length === 0 && !elsewhere) return null;

  const labels: Record<SearchBucket, string> = {
    favorite: search.favorites,
    recent: texts.recent,
    created: texts.created,
  };
  const blanks: Record<SearchBucket, string> = {
    favorite: texts.favoritesNone,
    recent: texts.recentNone,
    created: texts.createdNone,
  };
  // Fills in the tab; the body then gets its count in a second pass. The empty text is never
  // shown, as both uses need elsewhere.
  const naming = (text: string) =>
    interpolate(text, { tab: elsewhere ? labels[elsewhere.tab] : '' });
  return (
    <View style={COLUMN}>
      <AppSegmented
        options={SEARCH_BUCKET_ORDER.map((id) => ({ id, label: labels[id] }))}
        value={tab}
        onChange={onTab}
      />
      {elsewhere && (
        <HitRow
          icon="search"
          title={naming(texts.elsewhereAction)}
          body={interpolate(naming(texts.elsewhereBody), { count: elsewhere.count })}
          onPress={() => onTab(elsewhere.tab)}
        />
      )}
      {items.length === 0 &&
        !elsewhere &&
        // Recently opened apps are stored on the device, so that tab needs no retry.
        (onReadApps && tab !== 'recent' ? (
          <ListState rows={null} failure onRetry={onReadApps} />
        ) : (
          <AppText size="caption" tone="muted">
            {blanks[tab]}
          </AppText>
        ))}
      <FavoriteList items={items} listKey={listKey} onStar={onStar} onOpen={onOpen} />
    </View>
  );
}

const COLUMN = { gap: space.sm };
