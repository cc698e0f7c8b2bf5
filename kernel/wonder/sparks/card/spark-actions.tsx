/*
 * Draws the buttons for an idea and reports each press to its parent; it neither opens a screen
 * nor stores anything itself. The main button hands back the spark's own route, and the chips
 * after it hand back what sparkAlternateRoutes offers. The last chip only asks for a toggle:
 * whether it looks kept depends on `kept`, so the parent has to pass the new value.
 */
import { StyleSheet, View } from 'react-native';
import type { TextsOf } from '@/kernel/i18n/define-texts';
import { SPARKS_TEXTS } from '@/kernel/i18n/english/sparks';
import { useTexts } from '@/kernel/i18n/use-texts';
import { AppButton } from '@/kernel/ui/buttons/app-button';
import { AppChip } from '@/kernel/ui/controls/app-chip';
import { space } from '@/kernel/ui/theme/tokens';
import { ToastFloor } from '@/kernel/ui/toast/toast-floor';
import type { SparkRoute, WonderSpark } from '@/kernel/wonder/sparks/wonder-spark';
import { sparkAlternateRoutes } from './spark-routes';

interface SparkActionsProps {
  spark: WonderSpark;
  /** It is in the satchel. */
  kept: boolean;
  onRoute: (route: SparkRoute) => void;
  onToggleKeep: () => void;
  /**
   * Changes the words on the main button only; a press still hands back spark.route.
   */
  primaryLabel?: string;
}

/** Where an idea can go: its own way first, then others, or into the satchel. */
export function SparkActions({
  spark,
  kept,
  onRoute,
  onToggleKeep,
  primaryLabel,
}: SparkActionsProps) {
  const texts = useTexts(SPARKS_TEXTS).pools;
  return (
    <ToastFloor style={styles.actions}>
      <AppButton
        label={primaryLabel ?? sparkRouteLabel(texts, spark.route)}
        onPress={() => onRoute(spark.route)}
      />
      <View style={styles.others}>
        {sparkAlternateRoutes(spark).map((route) => (
          <AppChip
            key={route}
            label={sparkRouteLabel(texts, route)}
            onPress={() => onRoute(route)}
          />
        ))}
        <AppChip label={kept ? texts.kept : texts.keep} selected={kept} onPress={onToggleKeep} />
      </View>
    </ToastFloor>
  );
}

function sparkRouteLabel(texts: TextsOf<typeof SPARKS_TEXTS>['pools'], route: SparkRoute): string {
  // Built from the texts passed in, so the labels follow the language of the view. In strict mode
  // a SparkRoute with no entry here fails the type check at the lookup.
  const labels = {
    create: texts.routeCreate,
    discover: texts.routeDiscover,
    insights: texts.routeInsights,
    market: texts.routeMarket,
  };
  return labels[route];
}

const styles = StyleSheet.create({
  actions: { gap: space.md },
  others: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: space.sm },
});
