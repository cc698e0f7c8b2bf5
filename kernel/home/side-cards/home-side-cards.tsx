/*
 * Fills a fixed pair of built-in cards with recommended items where there are some. Rows come from
 * the cache or the loader through one live source, lose what the reader has hidden, and are then
 * matched with the built-in cards by position. An item takes over the words and the press of the
 * card at its place.
 */
import { StyleSheet, View } from 'react-native';
import { openWork } from '@/kernel/apps/open-work';
import { useHiddenDiscoverIds } from '@/kernel/explore/kept/use-hidden-ids';
import { withoutHidden } from '@/kernel/explore/kept/without-hidden';
import { useLiveRows } from '@/kernel/explore/use-live-rows';
import type { HomeTexts } from '@/kernel/i18n/english/home';
import { HOME_TEXTS } from '@/kernel/i18n/english/home';
import { useTexts } from '@/kernel/i18n/use-texts';
import { openDiscoverChannel } from '@/kernel/surfaces/links/explore-links';
import { openTodayRoom } from '@/kernel/surfaces/links/today-links';
import { amber, rose } from '@/kernel/ui/theme/palette';
import { space } from '@/kernel/ui/theme/tokens';
import { cachedSideItems, loadSideItems, type SideItem } from './load-side-items';
import { SideCard, type SideCardModel, type SideCardProps } from './side-card';

/** Two things worth knowing. While there are none, the day's notes and a brief. */
export function HomeSideCards() {
  const items = withoutHidden(useLiveRows(SOURCE).rows, useHiddenDiscoverIds());
  return (
    <View style={styles.row}>
      {builtInCards(useTexts(HOME_TEXTS)).map(({ id, ...card }, place) => {
        // Undefined past the end of the list, so with one item the first card shows it and the
        // second stays the brief. The key is the card's id, so a card keeps its identity when its
        // item changes.
        const item = items[place];
        return item ? (
          <SideCard key={id} {...cardOf(item, card)} onPress={() => openWork(item)} />
        ) : (
          <SideCard key={id} {...card} />
        );
      })}
    </View>
  );
}

/**
 * Made once outside the component, so the hook gets the same object at each render.
 */
const SOURCE = { atHand: cachedSideItems, load: loadSideItems };

function builtInCards(home: HomeTexts): (SideCardProps & { id: string })[] {
  return [
    {
      id: 'side-note',
      title: home.noteCardTitle,
      body: home.noteCardBody,
      tag: home.filterNotes,
      icon: 'note',
      tint: amber,
      onPress: () => openTodayRoom('notes'),
    },
    {
      id: 'side-brief',
      title: home.briefCardTitle,
      body: home.briefCardBody,
      tag: '08:00',
      icon: 'doc',
      tint: rose,
      onPress: () => openDiscoverChannel('insights'),
    },
  ];
}

/**
 * Icon and tint stay the card's own. An item with the meta "App" but no detail or hot shows "App"
 * both as body and as tag.
 */
function cardOf({ title, detail, meta, hot }: SideItem, card: SideCardModel): SideCardModel {
  return { ...card, title, body: detail ?? meta ?? card.body, tag: hot ?? meta ?? card.tag };
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: space.md } });
