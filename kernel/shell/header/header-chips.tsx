import { StyleSheet, View } from 'react-native';
import { useAppChannel } from '@/kernel/hooks';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { useModuleOn } from '@/kernel/modules/module-gate';
import { useTaskPricing } from '@/kernel/wallet/use-task-pricing';
import { useWalletBalance } from '@/kernel/wallet/use-wallet-balance';
import { CreditsChip } from './credits-chip';
import { CHIP_REACH } from './identity-hit';
import { TierChip } from './tier-chip';
import { useWordsThatFit } from './use-words-that-fit';

/** What the account holds. A small phone has room for the figure, not always for the words around it. */
export function HeaderChips({ dark }: { dark: boolean }) {
  const locale = useLocale();
  const { formattedBalance, membershipTier, membershipSource } = useWalletBalance();
  const unit = useTaskPricing().getCreditUnitName(locale);
  const tierOffered = useModuleOn('vip.tier');
  const showsTier = useAppChannel() === 'dev' || tierOffered;
  const words = [locale, unit, membershipTier, membershipSource, showsTier].join();
  const figure = formattedBalance ?? '';
  const { leftOut, noteRoom, noteWidth } = useWordsThatFit({ words, figure }, 4);
  return (
    <View style={styles.line} onLayout={noteRoom}>
      <View style={styles.ruler}>
        <View style={styles.chips}>
          {/* With this key a new text always reports its width, even if it is as wide as the last one. The chips
              themselves stay, because a finger may be on one of them. */}
          <View key={`${words} ${figure}`} style={styles.width} onLayout={noteWidth} />
          {showsTier && leftOut < 4 && <TierChip dark={dark} worded={leftOut < 3} />}
          <CreditsChip dark={dark} showsUnit={leftOut < 1} showsTopUp={leftOut < 2} />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // A browser on a phone would make the whole page as wide as a line that is too long for a moment. What is cut off
  // begins beyond the reach of the chips.
  line: {
    width: '100%',
    flexDirection: 'row',
    overflow: 'hidden',
    paddingTop: CHIP_REACH.top,
    paddingBottom: CHIP_REACH.bottom,
    marginTop: -CHIP_REACH.top,
    marginBottom: -CHIP_REACH.bottom,
    pointerEvents: 'box-none',
  },
  // Wider than any line, so that the words show their full width: a phone would cut them to the room there is, and they
  // would always seem to fit.
  ruler: { flexShrink: 0, width: 1000, flexDirection: 'row', pointerEvents: 'box-none' },
  // So close that the narrowest phone has room for both.
  chips: { flexDirection: 'row', gap: 4 },
  width: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
