import { useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';
import type { DynamicSpark } from '@/kernel/bff/sparks/dynamic-spark';
import type { LocaleCode } from '@/kernel/i18n/locale';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { useValue } from '@/kernel/signals/use-value';
import { dealSparks } from './deal';
import { takeSparks } from './pool-state';
import { freshenSparkPool } from './refill';
import { getOrCreateMemoryPool } from './spark-pool';

interface DeckOptions {
  scenario: string;
  category?: string;
  deckSize?: number;
  /** On show until the platform's own have come. */
  fallbackItems: readonly DynamicSpark[];
  /** The user is at it: what is on show stays until they ask for others. */
  isHeld: boolean;
}

interface Hand {
  locale: LocaleCode;
  deck: readonly DynamicSpark[];
}

/** Several ideas at a time, in the language of the app. */
export function useDynamicSparkDeck({
  scenario,
  category,
  deckSize = 3,
  fallbackItems,
  isHeld,
}: DeckOptions) {
  const locale = useLocale();
  const pool = getOrCreateMemoryPool(scenario, category);
  const { queue, locale: spoken, isFetching } = useValue(pool);
  const [hand, setHand] = useState<Hand | null>(null);
  const [turn, setTurn] = useState(0);
  const [isDealing, setIsDealing] = useState(false);
  const own = hand?.locale === locale ? hand.deck : null;

  const takeFirst = useEffectEvent(() => {
    const { taken, pool: rest } = takeSparks(pool.get(), deckSize);
    pool.change(() => rest);
    pool.save();
    setHand({ locale, deck: taken });
  });
  const canTake = !own && !isHeld && !isDealing && spoken === locale && queue.length >= deckSize;
  // A layout effect, so that the stored ideas are there before the first paint.
  useLayoutEffect(() => {
    if (canTake) takeFirst();
  }, [canTake]);
  useEffect(() => freshenSparkPool({ scenario, category }, locale), [scenario, category, locale]);

  async function rollDeck(): Promise<void> {
    if (isDealing) return;
    setIsDealing(true);
    const lowWatermark = deckSize + 2;
    const deck = await dealSparks(deckSize, {
      scenario,
      category,
      locale,
      lowWatermark,
      fallbackItems,
    });
    setIsDealing(false);
    if (deck.length === 0) return;
    setHand({ locale, deck });
    setTurn((count) => count + 1);
  }

  return {
    deck: own ?? fallbackItems.slice(0, deckSize),
    rollDeck,
    isFetching: isFetching || isDealing,
    /** How often the user has asked for other ideas. Views animate only those, not changes in the background. */
    turn,
  };
}
