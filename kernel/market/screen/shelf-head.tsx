/*
 * Lays out the top of the market: the search field, a row of other ways in, the rail of shelves
 * with the categories below it, and then what the parent passes as children. It keeps no search or
 * scope of its own. The field and the categories both write to the lane that is handed in, and the
 * choice of a shelf goes to `onScope`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { MARKET_TEXTS } from '@/kernel/i18n/english/market';
import { REELS_TEXTS } from '@/kernel/i18n/english/reels';
import { useTexts } from '@/kernel/i18n/use-texts';
import { MarketAssistantStrip } from '@/kernel/market/assistant-strip';
import { useMarketCategoryRail } from '@/kernel/market/categories/use-category-rail';
import { DevMarketTestCard } from '@/kernel/market/developer/corner-card';
import type { MarketSearchLane } from '@/kernel/market/lanes/use-search-lane';
import { marketScopeOptions } from '@/kernel/market/shelf/scopes';
import { pushScreen } from '@/kernel/nav/go-screen';
import { hapticLight } from '@/kernel/platform/haptics';
import type { MarketScope } from '@/kernel/surfaces/links/market-links';
import { marketSearchLane } from '@/kernel/surfaces/search/lanes';
import { ListFind } from '@/kernel/surfaces/search/list-find';
import { useStacking } from '@/kernel/ui/layout/use-stacking';
import { AppFilterRail } from '@/kernel/ui/search/app-filter-rail';
import { space } from '@/kernel/ui/theme/tokens';
import { MarketWayCard } from './way-card';

interface MarketShelfHeadProps {
  lane: MarketSearchLane;
  hasHits: (term: string) => boolean | null;
  scope: MarketScope;
  onScope: (scope: MarketScope) => void;
  /** What stands between the choice of a shelf and its cards. */
  children: ReactNode;
}

/** All ways to find an app, above the apps. */
export function MarketShelfHead({
  lane: { query, search, setQuery, setSearch },
  hasHits,
  scope,
  onScope,
  children,
}: MarketShelfHeadProps) {
  const copy = useTexts(MARKET_TEXTS);
  const { headerTitle: reels, entrySub } = useTexts(REELS_TEXTS);
  // A category works as a search for its term. Both values are set together: `query` is the text
  // in the field and `search` the term that is looked up, and with only one of them set the field
  // would name something other than what the shelf answers.
  const categories = useMarketCategoryRail(search, (term) => {
    setQuery(term);
    setSearch(term);
  });
  // The categories have three states. While `options` is null, an empty box keeps their place; two
  // or more draw the rail; an empty list or a single option draws neither, since there would be
  // nothing to choose.
  return (
    <View style={styles.head}>
      <ListFind
        lane={marketSearchLane}
        query={query}
        onQuery={setQuery}
        onSearch={setSearch}
        hasHits={hasHits}
        placeholder={copy.searchPlaceholder}
        recentTitle={copy.recentSearchTitle}
        recentClear={copy.recentSearchClear}
      />
      <View style={[styles.ways, useStacking().row]}>
        <DevMarketTestCard />
        <MarketWayCard
          icon="play"
          label={reels}
          hint={entrySub}
          onPress={() => pushScreen('/reels')}
        />
        <MarketAssistantStrip search={search} />
      </View>
      <View>
        <AppFilterRail
          arrowKeys
          bleed
          options={marketScopeOptions(copy)}
          value={scope}
          onChange={(next) => {
            hapticLight();
            onScope(next);
          }}
        />
        {categories.options === null && <View style={styles.room} />}
        {categories.options && categories.options.length > 1 && (
          <AppFilterRail
            bleed
            options={categories.options}
            value={categories.selected}
            onChange={(id) => {
              hapticLight();
              categories.pick(id);
            }}
          />
        )}
      </View>
      {children}
    </View>
  );
}

/**
 * `room` has to follow the height of the category rail, or the cards below would jump when the
 * options arrive. For the row of ways, whatever `useStacking().row` sets wins over `ways`, because
 * it comes later in the style array.
 */
const styles = StyleSheet.create({
  head: { gap: space.sm },
  ways: { flexDirection: 'row', gap: space.sm },
  /** What the categories take. */
  room: { height: 39 },
});
