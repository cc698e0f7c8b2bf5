/*
 * Draws a pressable line with the credit symbol, the balance and the top-up words, which opens the
 * compute sheet. `useRoomFor` is told the width of the outer line and that of the row within, and
 * its answer `fits` decides whether the unit's name is drawn. The label is composed separately and
 * is given the unit in both cases.
 */
import { StyleSheet, View } from 'react-native';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { WALLET_TEXTS } from '@/kernel/i18n/modules/wallet/en';
import { useTexts } from '@/kernel/i18n/use-texts';
import { openCompute } from '@/kernel/surfaces/chrome/chrome-sheets';
import { AppText } from '@/kernel/ui/text/app-text';
import { amber } from '@/kernel/ui/theme/palette';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { computeAmountText, computeChipReading } from '@/kernel/wallet/chip-readings';
import { useComputeRecheck } from '@/kernel/wallet/use-recheck';
import { useTaskPricing } from '@/kernel/wallet/use-task-pricing';
import { useWalletBalance } from '@/kernel/wallet/use-wallet-balance';
import { IdentityHit, LOWER_LINE } from './identity-hit';
import { useRoomFor } from './use-room-for';

export function ComputeChip({ dark }: { dark: boolean }) {
  const { shell } = useTexts();
  const { topUp } = useTexts(WALLET_TEXTS);
  const locale = useLocale();
  const colors = useColors();
  const { formattedBalance } = useWalletBalance();
  const { missing, unreached, recheck } = useComputeRecheck();
  const { getCreditUnitName, getCreditUnitSymbol } = useTaskPricing();
  const unit = getCreditUnitName(locale);
  // Reaches the label only while `missing` is true; `unreached` chooses between the two reasons.
  const hint = unreached ? shell.computeHintUnreached : shell.computeHintPending;

  // The wording passed to `useRoomFor` includes the unit even while only the figure is drawn, so
  // the question of room does not change with its own answer.
  const amount = computeAmountText(formattedBalance);
  // A small phone has room for the figure and its symbol, not always for the unit's name.
  const { fits, noteRoom, noteWidth } = useRoomFor(`${amount} ${unit} ${topUp}`);

  // The recheck is not awaited: the sheet opens at once, whatever comes of it.
  function press() {
    if (unreached) recheck();
    openCompute();
  }

  // The outer view fills the width, so its layout gives the room there is, while the row's layout
  // gives what the content takes. With an amount of `120` and a unit `credits`, the text is `120
  // credits` if that fits and `120` if not; the chip gets leave to shrink only in the second case.
  return (
    <View style={styles.line} onLayout={noteRoom}>
      <IdentityHit
        label={computeChipReading(formattedBalance, unit, shell.computeA11y, missing ? hint : null)}
        worded
        onPress={press}
        hitSlop={LOWER_LINE}
        style={!fits && styles.shrinks}
      >
        <View style={styles.row} onLayout={noteWidth}>
          <AppText maxFontSizeMultiplier={1.2} style={[styles.amount, { color: amber }]}>
            {getCreditUnitSymbol()}
          </AppText>
          <AppText
            numberOfLines={1}
            maxFontSizeMultiplier={1.2}
            style={[styles.amount, { color: dark ? '#94A3B8' : colors.textMuted }]}
          >
            {fits ? `${amount} ${unit}` : amount}
          </AppText>
          <AppText
            numberOfLines={1}
            maxFontSizeMultiplier={1.2}
            style={[styles.topUp, { color: dark ? '#818CF8' : colors.accentSoft }]}
          >
            {topUp}
          </AppText>
        </View>
      </IdentityHit>
    </View>
  );
}

/**
 * Of the texts only `topUp` may shrink, so its words give way before the figure does.
 */
const styles = StyleSheet.create({
  line: { width: '100%', flexDirection: 'row' },
  shrinks: { flexShrink: 1 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 3.5 },
  amount: { fontSize: 11.5, fontWeight: '800', userSelect: 'none' },
  topUp: { flexShrink: 1, marginStart: 3, fontSize: 10.5, fontWeight: '700', userSelect: 'none' },
});
