import { useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  type ChannelCard,
  FEED_MAX_LIMIT,
  FEED_PAGE_SIZE,
} from '@/kernel/explore/cards/channel-card';
import { useHiddenDiscoverIds } from '@/kernel/explore/kept/use-hidden-ids';
import { withoutHidden } from '@/kernel/explore/kept/without-hidden';
import type { ChannelTab } from '@/kernel/explore/screen/channel-tabs';
import type { LocaleCode } from '@/kernel/i18n/locale';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { hapticLight } from '@/kernel/platform/haptics';
import { subscribeOnlineReturn } from '@/kernel/signals/online';
import { useLatestRun } from '@/kernel/ui/state/use-latest-run';

type Cards = readonly ChannelCard[];
type Place = [channel: string, label: string, locale: LocaleCode, limit: number];

/** Where the cards come from. Its code is fetched after the first frame. */
interface ChannelSource {
  cardsAtHand: (...place: Place) => Cards | null;
  /** Never fails; null when there is nothing at all. */
  loadCards: (...place: Place) => Promise<Cards | null>;
}

/** What is known of a channel in a language. It stays while another one is shown. */
interface Lane {
  cards: Cards | null;
  shown: number;
  /** The last page brought nothing new. */
  isDone: boolean;
}

const FRESH: Lane = { cards: null, shown: FEED_PAGE_SIZE, isDone: false };
/** Without a pause, all known rows would be added at once instead of page by page. */
const PAGE_PAUSE_MS = 100;

/** The cards of a channel, page by page, without the apps that stand just above. */
export function useChannelPages(
  { id, label }: ChannelTab,
  source: ChannelSource | null,
  above: readonly string[] = [],
  /** The cards are loaded again when this changes. */
  reloadKey = 0,
) {
  const locale = useLocale();
  const hidden = useHiddenDiscoverIds();
  const run = useLatestRun();
  const [lanes, setLanes] = useState<Readonly<Record<string, Lane>>>({});
  const [isAdding, setIsAdding] = useState(false);
  const isBusy = useRef(false);

  const key = `${id} ${locale}`;
  const lane = lanes[key] ?? FRESH;
  const wanted = lane.cards && withoutApps(withoutHidden(lane.cards, hidden), above);
  const change = (update: (lane: Lane) => Partial<Lane>) =>
    setLanes((all) => {
      const before = all[key] ?? FRESH;
      return { ...all, [key]: { ...before, ...update(before) } };
    });

  const read = useEffectEvent(({ cardsAtHand, loadCards }: ChannelSource) => {
    const place: Place = [id, label, locale, FEED_MAX_LIMIT];
    change(({ cards }) => ({ cards: cards ?? cardsAtHand(...place), isDone: false }));
    void run(
      () => loadCards(...place),
      (live) => change(({ cards }) => ({ cards: newerOf(cards, live) })),
    );
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each channel has its cards, in each language.
  useEffect(() => {
    if (source) read(source);
  }, [source, id, label, locale, reloadKey]);

  useEffect(
    () =>
      // A page that was asked for without a connection is not the last one.
      subscribeOnlineReturn(() =>
        setLanes((all) =>
          Object.fromEntries(
            Object.entries(all).map(([channel, kept]) => [channel, { ...kept, isDone: false }]),
          ),
        ),
      ),
    [],
  );

  async function addPage(): Promise<void> {
    if (!source || !wanted || lane.isDone || isBusy.current) return;
    isBusy.current = true;
    setIsAdding(true);
    hapticLight();
    if (lane.shown < wanted.length) {
      await new Promise((resolve) => setTimeout(resolve, PAGE_PAUSE_MS));
      change(({ shown }) => ({ shown: shown + FEED_PAGE_SIZE }));
    } else {
      const most = Math.max(lane.shown, lane.cards?.length ?? 0) + FEED_PAGE_SIZE;
      const live = await source.loadCards(id, label, locale, most);
      change(({ cards, shown }) =>
        live && live.length > (cards?.length ?? 0)
          ? { cards: live, shown: shown + FEED_PAGE_SIZE }
          : { isDone: true },
      );
    }
    isBusy.current = false;
    setIsAdding(false);
  }

  return {
    /** Null until they are known. */
    rows: hidden && wanted ? wanted.slice(0, lane.shown) : null,
    isAdding,
    onEndReached: () => void addPage(),
  };
}

/** Removes the apps with these ids. If no card would be left, all stay. */
function withoutApps(cards: Cards, ids: readonly string[]): Cards {
  const others = cards.filter((card) => !ids.includes(card.appId ?? card.id));
  return others.length > 0 ? others : cards;
}

/** The very list while it says the same, so that nothing is drawn anew. */
function newerOf(held: Cards | null, live: Cards | null): Cards {
  if (!live || JSON.stringify(live) === JSON.stringify(held)) return held ?? [];
  return live;
}
