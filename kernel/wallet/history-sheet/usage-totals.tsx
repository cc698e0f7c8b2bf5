/*
 * Draws the sums of the usage history side by side: credits spent, refinements and apps. The
 * numbers arrive ready from the ledger's stats and are only formatted here, so a change in how
 * they are counted belongs there.
 */
import { StyleSheet, View } from 'react-native';
import { CREDITS_TEXTS } from '@/kernel/i18n/english/credits';
import { groupCount } from '@/kernel/i18n/group-amount';
import { useTexts } from '@/kernel/i18n/use-texts';
import { AppText } from '@/kernel/ui/text/app-text';
import { cardLook } from '@/kernel/ui/theme/card-look';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';
import type { ComputeUsageStats } from '@/kernel/wallet/usage-ledger';

export function UsageTotals({ totalDeducted, refineCount, appCount }: ComputeUsageStats) {
  const texts = useTexts(CREDITS_TEXTS);
  const colors = useColors();
  // The order here is the order of the columns, from the start side on. Labels serve as React
  // keys, so they must differ from one another in each language.
  const totals: [label: string, count: number][] = [
    [texts.spent, totalDeducted],
    [texts.refines, refineCount],
    [texts.apps, appCount],
  ];
  return (
    <View style={[styles.card, cardLook(colors, useIsDark())]}>
      {totals.map(([label, count], index) => (
        <View
          key={label}
          style={[styles.total, index > 0 && [styles.ruled, { borderColor: colors.border }]]}
        >
          <AppText size="heading" style={styles.count}>
            {groupCount(count)}
          </AppText>
          <AppText size="caption" tone="muted" style={styles.label}>
            {label}
          </AppText>
        </View>
      ))}
    </View>
  );
}

/**
 * Equal shares of the width for the columns. The rule is drawn at the start side of each column
 * but the first, so it stands only between two of them.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', paddingVertical: space.md, borderRadius: radius.md },
  total: { flex: 1, alignItems: 'center', gap: space.xs, paddingHorizontal: space.sm },
  ruled: { borderStartWidth: 1 },
  count: { fontWeight: '700' },
  label: { textAlign: 'center' },
});
