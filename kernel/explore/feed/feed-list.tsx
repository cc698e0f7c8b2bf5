/*
 * Connects the cards of the feed to the list and its rows, and shows a picture enlarged. Opening
 * and the menu are passed up to the parent, while enlarging is handled here: a row hands its card
 * to the state, and the modal reads cover, title and body from it.
 */
import { type ReactElement, type Ref, useState } from 'react';
import type { ChannelCard } from '@/kernel/explore/cards/channel-card';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { AppList, type AppListProps, type ListHandle } from '@/kernel/ui/lists/app-list';
import { ImagePreviewModal } from '@/kernel/ui/modals/image-preview-modal';
import { space } from '@/kernel/ui/theme/tokens';
import { useDayStamps } from '@/kernel/ui/time/use-day-stamps';
import { detectContentType } from './card-kind';
import { ExploreFeedRow } from './feed-row';

interface ExploreFeedListProps
  extends Pick<
    AppListProps<ChannelCard>,
    'onScroll' | 'onEndReached' | 'onRefresh' | 'refreshing'
  > {
  cards: readonly ChannelCard[];
  header: ReactElement;
  footer: ReactElement | null;
  /** In the place of the rows while there are none. */
  empty: ReactElement | null;
  scrollRef: Ref<ListHandle>;
  onPick: (card: ChannelCard) => void;
  onMenu: (card: ChannelCard) => void;
}

/**
 * Whatever is not named here, such as header, footer, scrollRef and the scroll handlers, goes to
 * the list unchanged.
 */
export function ExploreFeedList({ cards, empty, onPick, onMenu, ...list }: ExploreFeedListProps) {
  // Cards without a usable date get an empty stamp, which the row leaves out.
  const stampOf = useDayStamps(useLocale());
  // Null means closed. Kept above the rows, so one modal serves them all and stays open when a row
  // is reused for another card.
  const [enlarged, setEnlarged] = useState<ChannelCard | null>(null);
  return (
    <>
      <AppList
        {...list}
        tab="explore"
        rows={cards}
        rowKey={({ id }) => id}
        kindOf={detectContentType}
        renderRow={(card) => (
          <ExploreFeedRow
            card={card}
            stamp={stampOf(card.createdAt, '')}
            onPress={onPick}
            onMenu={onMenu}
            onEnlarge={setEnlarged}
          />
        )}
        empty={empty}
        gap={space.md}
        onEndReachedThreshold={0.15}
        contentContainerStyle={{ paddingHorizontal: space.lg, paddingTop: space.xs }}
      />
      <ImagePreviewModal
        visible={enlarged !== null}
        imageUrl={enlarged?.cover}
        title={enlarged?.title}
        caption={enlarged?.body}
        onClose={() => setEnlarged(null)}
      />
    </>
  );
}
