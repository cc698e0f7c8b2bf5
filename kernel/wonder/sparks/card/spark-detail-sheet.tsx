/*
 * Shows one idea in a bottom sheet: its body, its prompt in a card, and the actions. The parent
 * opens and closes the sheet through `spark`, while a local copy of spark and subtitle feeds what
 * is drawn. Presses travel up from SparkActions through SparkInFull, which adds the spark to each
 * of them.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SPARKS_TEXTS } from '@/kernel/i18n/english/sparks';
import { useTexts } from '@/kernel/i18n/use-texts';
import { AppCard } from '@/kernel/ui/layout/app-card';
import { AppBottomSheet } from '@/kernel/ui/sheets/app-sheet';
import { AppText } from '@/kernel/ui/text/app-text';
import { space } from '@/kernel/ui/theme/tokens';
import type { SparkRoute, WonderSpark } from '@/kernel/wonder/sparks/wonder-spark';
import { SparkActions } from './spark-actions';
import { SparkOrb } from './spark-orb';

interface SparkDetailSheetProps {
  /** Null closes the sheet. */
  spark: WonderSpark | null;
  subtitle: string;
  kept: boolean;
  onClose: () => void;
  /**
   * Gets the route that was pressed, which may differ from spark.route.
   */
  onRoute: (spark: WonderSpark, route: SparkRoute) => void;
  onToggleKeep: (spark: WonderSpark) => void;
}

/** An idea in full, with all that can be done with it. */
export function SparkDetailSheet({ spark, subtitle, ...actions }: SparkDetailSheetProps) {
  // What it showed last stays while it slides away.
  const [shown, setShown] = useState({ spark, subtitle });
  // Setting state while rendering makes React render again at once, so the condition has to turn
  // false afterwards; it does, as the copy then equals the props. With a null spark nothing is
  // copied, and the last idea stays.
  if (spark && (shown.spark !== spark || shown.subtitle !== subtitle)) {
    setShown({ spark, subtitle });
  }
  return (
    <AppBottomSheet
      visible={spark !== null}
      title={shown.spark?.title ?? ''}
      subtitle={shown.subtitle}
      onClose={actions.onClose}
    >
      {shown.spark && <SparkInFull {...actions} spark={shown.spark} />}
    </AppBottomSheet>
  );
}

/**
 * The intersection rules out null, so the body can read the spark without checks.
 */
type SparkInFullProps = Omit<SparkDetailSheetProps, 'subtitle' | 'onClose'> & {
  spark: WonderSpark;
};

function SparkInFull({ spark, kept, onRoute, onToggleKeep }: SparkInFullProps) {
  const { brief } = useTexts(SPARKS_TEXTS).pools;
  const { send } = useTexts(SPARKS_TEXTS).categories;
  // `send` has words for each category and serves the create route only. For a spark that leads to
  // insights, primaryLabel is undefined and SparkActions falls back to routeInsights.
  const { body, prompt, route, category } = spark;
  return (
    <View style={styles.spark}>
      <View style={styles.head}>
        <SparkOrb icon={spark.icon} tone={spark.tone} size={36} />
        <AppText tone="muted" style={styles.body}>
          {body}
        </AppText>
      </View>
      <AppCard style={styles.brief}>
        <AppText size="caption" tone="muted" style={styles.label}>
          {brief}
        </AppText>
        <AppText>{prompt}</AppText>
      </AppCard>
      <SparkActions
        spark={spark}
        kept={kept}
        primaryLabel={route === 'create' ? send[category] : undefined}
        onRoute={(chosen) => onRoute(spark, chosen)}
        onToggleKeep={() => onToggleKeep(spark)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  spark: { gap: space.lg },
  head: { flexDirection: 'row', alignItems: 'center', gap: space.md },
  body: { flex: 1 },
  brief: { gap: space.xs },
  label: { fontWeight: '700' },
});
