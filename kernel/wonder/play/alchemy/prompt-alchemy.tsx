/*
 * Builds a sideways row of recipe cards from two sources, the app's texts and the spark that the
 * hook holds. That spark is given the same shape as the own recipes, so both go through one card,
 * and its id decides when the row scrolls back to its start.
 */
import { useEffect, useRef } from 'react';
import { type ScrollViewInstance, StyleSheet } from 'react-native';
import { WONDER_PLAY_TEXTS } from '@/kernel/i18n/english/wonder-play';
import { useTexts } from '@/kernel/i18n/use-texts';
import { AppHScroll } from '@/kernel/ui/layout/app-h-scroll';
import { space } from '@/kernel/ui/theme/tokens';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { useHeldSpark } from '@/kernel/wonder/play/use-held-spark';
import { wonderRhythm } from '@/kernel/wonder/sparks/look/tokens';
import { WonderBlock } from '@/kernel/wonder/sparks/wonder-block';
import { PromptAlchemyCard } from './alchemy-card';
import { alchemyFormulas, formulaOf } from './formulas';

/** Recipes for prompts. One from the platform leads once the user has asked for it. */
export function WonderPromptAlchemy() {
  const { alchemy } = useTexts(WONDER_PLAY_TEXTS);
  const own = alchemyFormulas(useTexts(WONDER_PLAY_TEXTS).recipes);
  const { spark, draw, waiting, isBusy } = useHeldSpark({
    scenario: 'alchemy',
    batchSize: 5,
    lowWatermark: 1,
    // A notice is enough here, without fallback items: the own recipes fill the row in any case.
    onNone: () => showToast(alchemy.none),
  });
  const fresh = spark && formulaOf(spark, alchemy.tag);
  const freshId = fresh?.id;
  const rail = useRef<ScrollViewInstance>(null);
  // Depends on the id and not on the recipe, so that a render with the same one leaves the user's
  // scroll position alone. Without the scroll, a recipe put in front could stay out of sight.
  useEffect(() => {
    if (freshId) rail.current?.scrollTo({ x: 0 });
  }, [freshId]);
  // An own recipe with the same id gives way, or two cards would share a key: own a, b, c with a
  // fresh b makes b, a, c.
  const row = fresh ? [fresh, ...own.filter(({ id }) => id !== fresh.id)] : own;
  return (
    <WonderBlock
      title={alchemy.title}
      subtitle={alchemy.sub}
      count={waiting}
      actionLabel={isBusy ? alchemy.brewing : alchemy.fresh}
      onAction={draw}
      delay={90}
    >
      <AppHScroll
        ref={rail}
        compact
        gap={wonderRhythm.stack}
        style={styles.rail}
        contentContainerStyle={styles.track}
      >
        {row.map((formula) => (
          <PromptAlchemyCard key={formula.id} item={formula} />
        ))}
      </AppHScroll>
    </WonderBlock>
  );
}

const styles = StyleSheet.create({
  // To the edges of the screen, whose content is padded.
  rail: { marginHorizontal: -space.lg },
  track: { alignItems: 'stretch', paddingHorizontal: space.lg },
});
