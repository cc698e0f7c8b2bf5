/*
 * Shows a row of ideas under a heading with today's date. The deck hook supplies them, with the
 * app's own ideas for the day to fall back on, and cardSpark turns each into what a card needs. A
 * tap on a card opens the detail sheet, while the card's action goes straight to the idea's route.
 * Opening an idea or asking for others marks the deck as held.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { formatTodayLabel } from '@/kernel/i18n/day-label';
import { APP_LAUNCH_TEXTS } from '@/kernel/i18n/english/app-launch';
import { SPARKS_TEXTS } from '@/kernel/i18n/english/sparks';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { useTexts } from '@/kernel/i18n/use-texts';
import { hapticLight } from '@/kernel/platform/haptics';
import { AppHScroll } from '@/kernel/ui/layout/app-h-scroll';
import { space } from '@/kernel/ui/theme/tokens';
import { dateOfDayStamp, useDayStamp } from '@/kernel/ui/time/day-signal';
import { SparkDetailSheet } from '@/kernel/wonder/sparks/card/spark-detail-sheet';
import { runSparkRoute } from '@/kernel/wonder/sparks/card/spark-routes';
import { getSparkCategoryMeta } from '@/kernel/wonder/sparks/category-look';
import { wonderRhythm } from '@/kernel/wonder/sparks/look/tokens';
import { useDynamicSparkDeck } from '@/kernel/wonder/sparks/pools/use-spark-deck';
import { useWonderSatchel } from '@/kernel/wonder/sparks/use-satchel';
import { WonderBlock } from '@/kernel/wonder/sparks/wonder-block';
import type { WonderSpark } from '@/kernel/wonder/sparks/wonder-spark';
import { AlmanacCard } from './almanac-card';
import { almanacSeeds } from './almanac-deck';
import { cardSpark } from './card-spark';
import { rollWonderDay, WONDER_DOME } from './day-roll';

interface WonderAlmanacProps {
  /** The name of the pool that the ideas come from. */
  scenario?: string;
  category?: string;
  title?: string;
  /**
   * Replaces the whole line under the title, today's date included.
   */
  subtitle?: string;
  deckSize?: number;
}

/** Ready ideas for today, each a tap away from the studio. */
export function WonderAlmanac({
  scenario = WONDER_DOME,
  category,
  title,
  subtitle,
  deckSize,
}: WonderAlmanacProps) {
  const locale = useLocale();
  const texts = useTexts(SPARKS_TEXTS).pools;
  const { kindLabel } = useTexts(APP_LAUNCH_TEXTS);
  const day = dateOfDayStamp(useDayStamp());
  const { isKept, toggle } = useWonderSatchel();
  const [chosen, setChosen] = useState<WonderSpark | null>(null);
  /** The language in which the user has touched the ideas. From then on these stay as they are. */
  const [touchedIn, setTouchedIn] = useState<string | null>(null);
  // Three offsets with three ideas each give nine to fall back on, among which one may come twice.
  // The hold compares languages, so it ends when the user switches to another and the ideas can
  // appear in that one.
  const { deck, turn, rollDeck } = useDynamicSparkDeck({
    scenario,
    category,
    deckSize,
    fallbackItems: almanacSeeds(useTexts(SPARKS_TEXTS).almanac, day, [0, 1, 2]),
    isHeld: touchedIn === locale,
  });

  function choose(spark: WonderSpark) {
    hapticLight();
    setTouchedIn(locale);
    setChosen(spark);
  }

  // Asking for others counts as a touch too. Only a row with the day's own pool also shuffles the
  // day, which raises the shared offset and moves the lead idea on; a row with another scenario
  // leaves the day alone.
  function reshuffle() {
    setTouchedIn(locale);
    if (scenario === WONDER_DOME) rollWonderDay();
    void rollDeck();
  }

  const chosenLabel = chosen && getSparkCategoryMeta(chosen.category, locale).label;
  return (
    <WonderBlock
      title={title ?? texts.almanacTitle}
      subtitle={subtitle ?? `${formatTodayLabel(day, locale)} · ${texts.almanacSub}`}
      actionLabel={texts.almanacMore}
      onAction={reshuffle}
    >
      <AppHScroll
        compact
        gap={wonderRhythm.tight}
        style={styles.rail}
        contentContainerStyle={styles.track}
      >
        {deck.map((item, index) => {
          // Gives each item the route "create", even one of the app's own ideas that is listed
          // with another, such as "roam" with "market".
          const spark = cardSpark(item, kindLabel);
          return (
            <AlmanacCard
              // biome-ignore lint/suspicious/noArrayIndexKey: it is the place that stays, and one idea may come twice.
              key={index}
              spark={spark}
              index={index}
              turn={turn}
              kept={isKept(spark.id)}
              onPress={() => choose(spark)}
              onActionPress={() => runSparkRoute(spark)}
            />
          );
        })}
      </AppHScroll>
      <SparkDetailSheet
        spark={chosen}
        subtitle={`${chosenLabel ?? ''} · ${texts.almanacSheetSub}`}
        kept={chosen !== null && isKept(chosen.id)}
        onClose={() => setChosen(null)}
        onRoute={(spark, route) => {
          // The sheet is told to close first. The route gets its idea from the argument, so
          // clearing the chosen one doesn't take it away.
          setChosen(null);
          runSparkRoute(spark, route);
        }}
        onToggleKeep={toggle}
      />
    </WonderBlock>
  );
}

/**
 * The margin of the rail and the padding of the track cancel out, so the first card starts in line
 * with the heading although the row scrolls to the edge.
 */
const styles = StyleSheet.create({
  // To the edges of the screen, whose content is padded.
  rail: { marginHorizontal: -space.lg, marginBottom: -space.sm },
  track: { paddingHorizontal: space.lg },
});
