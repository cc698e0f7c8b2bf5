/*
 * Shows the membership tier and the credit balance side by side, each reading its value from the
 * wallet hooks. Modules decide what appears: the tier needs its own, and the credits can be
 * pressed only where they are sold; the dev channel turns both on. A press opens the matching
 * sheet, and first asks again for a value that could not be reached.
 */
import { StyleSheet, View } from 'react-native';
import { useAppChannel } from '@/kernel/hooks';
import { BENEFITS_TEXTS } from '@/kernel/i18n/english/benefits';
import { PROFILE_TEXTS } from '@/kernel/i18n/english/profile';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { useTexts } from '@/kernel/i18n/use-texts';
import { useModuleOn } from '@/kernel/modules/module-gate';
import { openCompute, openVip } from '@/kernel/surfaces/chrome/chrome-sheets';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { AppText } from '@/kernel/ui/text/app-text';
import { amber } from '@/kernel/ui/theme/palette';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';
import {
  computeAmountText,
  computeChipReading,
  heldTierLabel,
  tierChipReading,
} from '@/kernel/wallet/chip-readings';
import { useComputeRecheck, useTierRecheck } from '@/kernel/wallet/use-recheck';
import { useTaskPricing } from '@/kernel/wallet/use-task-pricing';
import { useWalletBalance } from '@/kernel/wallet/use-wallet-balance';

/** Membership and credits; each leads to where one gets more. */
export function HoldingsLine() {
  const isDev = useAppChannel() === 'dev';
  const showsTier = useModuleOn('vip.tier') || isDev;
  return (
    <View style={styles.line}>
      {showsTier && <Tier />}
      <Credits />
    </View>
  );
}

function Tier() {
  const copy = useTexts();
  const { vipGet, openVipPlans } = useTexts(PROFILE_TEXTS);
  const { tierPending, tierUnreached } = useTexts(BENEFITS_TEXTS);
  const { accentSoft } = useColors();
  const { membershipTier, membershipSource } = useWalletBalance();
  const { missing, unreached, recheck } = useTierRecheck();
  // Without a held tier this is null or undefined, and the badge becomes an offer: both the
  // visible label and the spoken reading change to the texts for getting one.
  const held = heldTierLabel(membershipTier, membershipSource, copy);
  const label = held ?? vipGet;
  // Says nothing once the tier is known. While it is missing, the note tells a failed read from
  // one still pending.
  const note = missing ? (unreached ? tierUnreached : tierPending) : null;

  return (
    <Touchable
      label={tierChipReading(label, held ? copy.shell.vipA11y : openVipPlans, note)}
      onPress={() => {
        // The sheet opens in either case; the recheck is not waited for.
        if (unreached) recheck();
        openVip();
      }}
      style={styles.part}
    >
      <View style={[styles.tier, { backgroundColor: accentSoft }]}>
        <AppText selectable={false} style={styles.tierText}>
          {label}
        </AppText>
      </View>
    </Touchable>
  );
}

function Credits() {
  const { shell } = useTexts();
  const locale = useLocale();
  const isDev = useAppChannel() === 'dev';
  // Decides between a button and plain text, not whether the balance shows.
  const sells = useModuleOn('pay.gateway') || isDev;
  const { formattedBalance } = useWalletBalance();
  const { missing, unreached, recheck } = useComputeRecheck();
  const { getCreditUnitName, getCreditUnitSymbol } = useTaskPricing();
  const unit = getCreditUnitName(locale);
  // Chosen even when the balance is there, so both uses below check missing first.
  const hint = unreached ? shell.computeHintUnreached : shell.computeHintPending;
  const reading = computeChipReading(
    formattedBalance,
    unit,
    shell.computeA11y,
    missing ? hint : null,
  );
  // The symbol is nested in the same text as amount and unit, so all three share one line and are
  // cut off together.
  const words = (
    <AppText numberOfLines={1} selectable={false} tone="muted" style={styles.credits}>
      <AppText style={[styles.credits, { color: amber }]}>{getCreditUnitSymbol()}</AppText>
      {` ${computeAmountText(formattedBalance)} ${unit}`}
    </AppText>
  );

  // With nothing to buy there is nowhere to lead, so the words stand without a press or a hint.
  if (!sells) return <View style={styles.part}>{words}</View>;
  return (
    <Touchable
      label={reading}
      worded
      hint={missing ? hint : undefined}
      onPress={() => {
        if (unreached) recheck();
        openCompute();
      }}
      style={styles.part}
    >
      {words}
    </Touchable>
  );
}

/**
 * The minimum height of 44 gives the small tier badge a full touch area. The maximum width keeps a
 * long balance within the line, where numberOfLines can shorten it.
 */
const styles = StyleSheet.create({
  // Its parts are higher than what they show.
  line: { flexDirection: 'row', flexWrap: 'wrap', columnGap: space.md, marginBottom: -space.sm },
  part: { maxWidth: '100%', minHeight: 44, justifyContent: 'center' },
  tier: { paddingHorizontal: space.sm, paddingVertical: 3, borderRadius: radius.sm },
  tierText: { color: '#FFFFFF', fontSize: 12, fontWeight: '800' },
  credits: { fontSize: 13, fontWeight: '700' },
});
