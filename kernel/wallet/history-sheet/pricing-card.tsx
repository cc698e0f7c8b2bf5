/*
 * Draws a fixed price list: a title with a badge, one line for each rate, and a tip at the bottom.
 * The lines come from an array built out of the translated texts, so labels and rates change with
 * the language, and nothing is calculated or fetched here.
 */
import { StyleSheet, View } from 'react-native';
import { CREDITS_TEXTS } from '@/kernel/i18n/english/credits';
import { useTexts } from '@/kernel/i18n/use-texts';
import { AppBadge } from '@/kernel/ui/controls/app-badge';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';

/** What the app itself charges credits for. */
export function ComputePricingDetailsCard() {
  const texts = useTexts(CREDITS_TEXTS).pricing;
  const { accent, surfaceMuted } = useColors();
  // The order here is the order on the screen. The label is also the React key of its line, so no
  // two labels may be the same in a language. A row without `stressed` gets the primary tone, the
  // stressed one the accent.
  const rates = [
    { label: texts.pricingChat, rate: texts.pricingChatRate },
    { label: texts.pricingCot, rate: texts.pricingCotRate, stressed: true },
    { label: texts.pricingCode, rate: texts.pricingCodeRate },
    { label: texts.pricingRefine, rate: texts.pricingRefineRate },
  ];
  return (
    <View
      style={[styles.card, { backgroundColor: surfaceMuted, borderColor: colorAlpha(accent, 0.2) }]}
    >
      <View style={styles.line}>
        <AppText style={styles.title}>{texts.pricingTitle}</AppText>
        <AppBadge label={texts.productionReady} />
      </View>
      {rates.map(({ label, rate, stressed }) => (
        <View key={label} style={styles.line}>
          <AppText size="caption" tone="muted" style={styles.label}>
            {label}
          </AppText>
          <AppText size="caption" tone={stressed ? 'accent' : 'primary'} style={styles.rate}>
            {rate}
          </AppText>
        </View>
      ))}
      <View style={[styles.tip, { backgroundColor: colorAlpha(accent, 0.08) }]}>
        <AppText size="caption" tone="accent">
          {texts.pricingTip}
        </AppText>
      </View>
    </View>
  );
}

/**
 * The label takes the width that is left, which keeps the rates at the end of their lines; the
 * title may shrink so that a long one leaves room for the badge.
 */
const styles = StyleSheet.create({
  card: { gap: space.sm, padding: space.md, borderWidth: 1, borderRadius: radius.md },
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: space.md,
  },
  title: { flexShrink: 1, fontWeight: '700' },
  label: { flex: 1 },
  rate: { fontWeight: '600' },
  tip: { padding: space.sm, borderRadius: radius.sm },
});
