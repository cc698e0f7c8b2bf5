/*
 * Shows a card with the total earned, its rough worth in dollars, and three smaller figures in a
 * row: the two sources of income and what is still available. It calculates nothing but the
 * dollars; the credits are shown as the earnings state them. All three figures go through one
 * small component, whose flags set the divider and the accent.
 */
import { StyleSheet, View } from 'react-native';
import type { CreatorEarnings } from '@/kernel/bff/credits/creator-earnings';
import { CREATOR_EARNINGS_TEXTS } from '@/kernel/i18n/english/creator-earnings';
import { groupCount } from '@/kernel/i18n/group-amount';
import { useTexts } from '@/kernel/i18n/use-texts';
import { AppCard } from '@/kernel/ui/layout/app-card';
import { AppText } from '@/kernel/ui/text/app-text';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { space } from '@/kernel/ui/theme/tokens';
import { creditsToUsd } from '@/kernel/wallet/economy/conversions';

export function EarningsSummary({ earnings }: { earnings: CreatorEarnings }) {
  const texts = useTexts(CREATOR_EARNINGS_TEXTS);
  // The available balance is no third share of the total. It falls with an exchange while the
  // total stays: 4000 earned less 990 exchanged leaves 3010.
  const { totalEarnedCredits, annualFeeEarnings, aiCallEarnings, availableBalance } = earnings;
  // Converted from everything earned, not from what is left. Two decimals are kept even for round
  // sums, so 12.5 reads 12.50.
  const usd = creditsToUsd(totalEarnedCredits).toFixed(2);
  // The large figure follows the system's font size up to 1.4 times, from 28 to 39.2 at most. If
  // it and the unit don't fit on one line, the row wraps.
  return (
    <AppCard style={styles.card}>
      <View>
        <AppText size="caption" tone="muted">
          {texts.totalEarned}
        </AppText>
        <View style={styles.total}>
          <AppText maxFontSizeMultiplier={1.4} style={styles.figure}>
            {groupCount(totalEarnedCredits)}
          </AppText>
          <AppText size="caption" tone="muted">
            {`${texts.creditsUnit} (~$${usd})`}
          </AppText>
        </View>
      </View>
      <View style={styles.parts}>
        <Part label={texts.annualShare} credits={annualFeeEarnings} />
        <Part divided label={texts.aiShare} credits={aiCallEarnings} />
        <Part divided accent label={texts.available} credits={availableBalance} />
      </View>
    </AppCard>
  );
}

interface PartProps {
  label: string;
  credits: number;
  /**
   * Sets apart the figure that can still be spent.
   */
  accent?: boolean;
  /**
   * Draws a line at the start edge. The first part goes without, so lines stand only between
   * parts.
   */
  divided?: boolean;
}

function Part({ label, credits, accent, divided }: PartProps) {
  // The border's color depends on the theme, so it is added at render and can't stand in the
  // static styles below.
  const { border } = useColors();
  return (
    <View style={[styles.part, divided && [styles.divided, { borderColor: border }]]}>
      <AppText tone={accent ? 'accent' : undefined} style={styles.credits}>
        {groupCount(credits)}
      </AppText>
      <AppText size="caption" tone="muted">
        {label}
      </AppText>
    </View>
  );
}

/**
 * Equal flex with a minimum width of 0 gives the three parts the same width, whatever the length
 * of their labels. Start-sided border and padding change sides in right-to-left layouts.
 */
const styles = StyleSheet.create({
  card: { gap: space.lg },
  total: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: space.sm },
  figure: { fontSize: 28, fontWeight: '800' },
  parts: { flexDirection: 'row', gap: space.sm },
  part: { flex: 1, minWidth: 0, gap: 2 },
  divided: { borderStartWidth: StyleSheet.hairlineWidth, paddingStart: space.sm },
  credits: { fontWeight: '700' },
});
