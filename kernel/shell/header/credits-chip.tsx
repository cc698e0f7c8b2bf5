/*
 * Draws symbol, balance, unit and top-up words as one pressable chip that opens the compute sheet.
 * It measures nothing itself: the caller decides through `showsUnit` and `showsTopUp` which words
 * are seen. All four texts are rendered in every case, and those without room are hidden by style
 * instead of being left out.
 */
import { StyleSheet, View } from 'react-native';
import { WALLET_TEXTS } from '@/kernel/i18n/english/wallet';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { useTexts } from '@/kernel/i18n/use-texts';
import { openCompute } from '@/kernel/surfaces/chrome/chrome-sheets';
import { AppText } from '@/kernel/ui/text/app-text';
import { amber } from '@/kernel/ui/theme/palette';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { computeAmountText } from '@/kernel/wallet/chip-readings';
import { useComputeRecheck } from '@/kernel/wallet/use-recheck';
import { useTaskPricing } from '@/kernel/wallet/use-task-pricing';
import { useWalletBalance } from '@/kernel/wallet/use-wallet-balance';
import { CHIP_TARGET, IdentityHit } from './identity-hit';

interface CreditsChipProps {
  dark: boolean;
  /**
   * False takes the unit from sight only; its text stays mounted. `showsTopUp` works the same way.
   */
  showsUnit: boolean;
  showsTopUp: boolean;
}

/** What is left to spend. The figure is never shortened. */
export function CreditsChip({ dark, showsUnit, showsTopUp }: CreditsChipProps) {
  const { shell } = useTexts();
  const { topUp } = useTexts(WALLET_TEXTS);
  const locale = useLocale();
  const colors = useColors();
  const { formattedBalance } = useWalletBalance();
  const { missing, unreached, recheck } = useComputeRecheck();
  const { getCreditUnitName, getCreditUnitSymbol } = useTaskPricing();
  const unit = getCreditUnitName(locale);
  // Passed on only while `missing` is true, and then as the chip's hint, apart from its label.
  const hint = unreached ? shell.computeHintUnreached : shell.computeHintPending;
  const amount = computeAmountText(formattedBalance);
  // Shared by the figure and the unit, so that they read as one text.
  const ink = { color: dark ? '#94A3B8' : colors.textMuted };

  // The recheck is started only after a failed attempt to reach the balance, and the sheet opens
  // without waiting for it.
  function press() {
    if (unreached) recheck();
    openCompute();
  }

  // `onlyRead` has to come last in each style list, so that nothing before it overrides the
  // hiding. With `showsUnit` false and `showsTopUp` true, one sees the symbol, the figure and the
  // top-up words.
  return (
    <IdentityHit
      label={shell.computeA11y}
      worded
      hint={missing ? hint : undefined}
      onPress={press}
      {...CHIP_TARGET}
    >
      <View style={styles.row}>
        <AppText maxFontSizeMultiplier={1.2} style={[styles.amount, { color: amber }]}>
          {getCreditUnitSymbol()}
        </AppText>
        <AppText maxFontSizeMultiplier={1.2} style={[styles.amount, ink]}>
          {amount}
        </AppText>
        <AppText
          maxFontSizeMultiplier={1.2}
          style={[styles.amount, ink, !showsUnit && styles.onlyRead]}
        >
          {unit}
        </AppText>
        <AppText
          maxFontSizeMultiplier={1.2}
          style={[
            styles.topUp,
            { color: dark ? '#818CF8' : colors.accentSoft },
            !showsTopUp && styles.onlyRead,
          ]}
        >
          {topUp}
        </AppText>
      </View>
    </IdentityHit>
  );
}

/**
 * The absolute position in `onlyRead` takes a hidden text out of the row, so neither its width nor
 * a gap of 3.5 is spent on it.
 */
const styles = StyleSheet.create({
  row: { minHeight: 20, flexDirection: 'row', alignItems: 'center', gap: 3.5 },
  amount: { fontSize: 11.5, fontWeight: '800', userSelect: 'none' },
  // Its words are read out; those without room are still among them.
  onlyRead: { position: 'absolute', width: 1, height: 1, overflow: 'hidden', opacity: 0 },
  topUp: { marginStart: 3, fontSize: 10.5, fontWeight: '700', userSelect: 'none' },
});
