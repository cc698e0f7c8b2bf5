import { StyleSheet, View } from 'react-native';
import { BENEFITS_TEXTS } from '@/kernel/i18n/english/benefits';
import { PROFILE_TEXTS } from '@/kernel/i18n/english/profile';
import { useTexts } from '@/kernel/i18n/use-texts';
import { openVip } from '@/kernel/surfaces/chrome/chrome-sheets';
import { AppText } from '@/kernel/ui/text/app-text';
import { heldTierLabel, tierChipReading } from '@/kernel/wallet/chip-readings';
import { useTierRecheck } from '@/kernel/wallet/use-recheck';
import { useWalletBalance } from '@/kernel/wallet/use-wallet-balance';
import { Crown } from './crown';
import { CHIP_TARGET, IdentityHit } from './identity-hit';

interface TierChipProps {
  dark: boolean;
  /** Without its words the crown stands alone. */
  worded: boolean;
}

/** The membership that the account holds, or the offer to get one. */
export function TierChip({ dark, worded }: TierChipProps) {
  const copy = useTexts();
  const { vipGet, openVipPlans } = useTexts(PROFILE_TEXTS);
  const { tierPending, tierUnreached } = useTexts(BENEFITS_TEXTS);
  const { membershipTier, membershipSource } = useWalletBalance();
  const { missing, unreached, recheck } = useTierRecheck();
  const held = heldTierLabel(membershipTier, membershipSource, copy);
  const label = held ?? vipGet;
  const role = held ? copy.shell.vipA11y : openVipPlans;
  const note = missing ? (unreached ? tierUnreached : tierPending) : null;
  const { fill, edge, ink } = chipPaint(held !== null, dark);

  function press() {
    if (unreached) recheck();
    openVip();
  }

  return (
    <IdentityHit label={tierChipReading(label, role, note)} onPress={press} {...CHIP_TARGET}>
      <View style={[styles.chip, { backgroundColor: fill, borderColor: edge }]}>
        <View style={!held && styles.offered}>
          <Crown />
        </View>
        {worded && (
          <AppText
            numberOfLines={1}
            maxFontSizeMultiplier={1.2}
            style={[styles.label, { color: ink, fontWeight: held ? '800' : '700' }]}
          >
            {label}
          </AppText>
        )}
      </View>
    </IdentityHit>
  );
}

function chipPaint(held: boolean, dark: boolean) {
  const gold = (alpha: number) => `rgba(245, 158, 11, ${alpha})`;
  if (held) {
    return { fill: gold(dark ? 0.22 : 0.16), edge: gold(0.65), ink: dark ? '#FDE68A' : BRONZE };
  }
  return { fill: gold(dark ? 0.12 : 0.08), edge: gold(0.35), ink: dark ? '#FBBF24' : BRONZE };
}

/** Gold cannot be read on light at this size. */
const BRONZE = '#A04500';

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 3,
    minHeight: 20,
    paddingHorizontal: 5,
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: 6,
  },
  offered: { opacity: 0.85 },
  label: { fontSize: 10.5, letterSpacing: -0.2, userSelect: 'none' },
});
