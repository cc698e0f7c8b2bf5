import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { MembershipPlan, PowerCreditPack } from '@/kernel/bff/pay-catalog/packs-and-plans';
import { useSessionIdentityKey } from '@/kernel/hooks';
import { CHECKOUT_TEXTS } from '@/kernel/i18n/english/checkout';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { useTexts } from '@/kernel/i18n/use-texts';
import { CardGrid } from '@/kernel/payments/checkout/card-grid';
import { CheckoutVipPicker } from '@/kernel/payments/checkout/plans/plan-picker';
import type { Change, Selection } from '@/kernel/payments/checkout/selection';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { tagInk } from '@/kernel/ui/feed/tag-ink';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { Heading } from '@/kernel/ui/layout/heading';
import { useStacking } from '@/kernel/ui/layout/use-stacking';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { amber, mint } from '@/kernel/ui/theme/palette';
import { useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';
import { computeAmountText } from '@/kernel/wallet/chip-readings';
import { useTaskPricing } from '@/kernel/wallet/use-task-pricing';
import { useWalletBalance } from '@/kernel/wallet/use-wallet-balance';
import { CheckoutComputeLedger } from './ledger-box';
import { CheckoutPackCard } from './pack-card';

interface CheckoutStepPickProps {
  selection: Selection;
  packs: readonly PowerCreditPack[];
  plans: readonly MembershipPlan[];
  /** A payment runs. */
  locked: boolean;
  /** It is bought through the phone's store. */
  isStore: boolean;
  onChange: (change: Change) => void;
  /** How it is paid: below the prices, above what else there is to read. */
  children: ReactNode;
}

export function CheckoutStepPick({ plans, packs, ...step }: CheckoutStepPickProps) {
  const { selection, locked, isStore, onChange, children } = step;
  return (
    <View style={[styles.column, locked && styles.locked]}>
      {selection.activeTab === 'membership' ? (
        <CheckoutVipPicker
          plans={plans}
          selectedPlanId={selection.planId}
          locked={locked}
          isStore={isStore}
          onSelectPeriod={(period) => onChange({ period })}
          onSelectTier={(tier) => onChange({ tier })}
        >
          {children}
        </CheckoutVipPicker>
      ) : (
        <PackStep packs={packs} {...step} />
      )}
    </View>
  );
}

function PackStep({
  packs,
  selection,
  locked,
  isStore,
  onChange,
  children,
}: Omit<CheckoutStepPickProps, 'plans'>) {
  const { pick } = useTexts(CHECKOUT_TEXTS);
  const isDark = useIsDark();
  const account = useSessionIdentityKey();
  const stack = useStacking();
  return (
    <>
      <BalanceRow label={pick.computeBalance} />
      <View style={[styles.line, stack.row]}>
        <Heading style={styles.words}>
          <AppText style={styles.strong}>{pick.selectPack}</AppText>
        </Heading>
        <AppText
          size="caption"
          style={[styles.strong, styles.end, { color: tagInk(mint, isDark) }]}
        >
          {pick.instantDeliveryTag}
        </AppText>
      </View>
      <CardGrid columns={3}>
        {packs.map((pack) => (
          <CheckoutPackCard
            key={pack.id}
            pack={pack}
            isSelected={pack.id === selection.packId}
            disabled={locked}
            isStore={isStore}
            onSelect={(id) => onChange({ pack: id })}
          />
        ))}
      </CardGrid>
      {children}
      <Touchable
        label={`${pick.vipBannerText} ${pick.upgradeArrow}`}
        worded
        disabled={locked}
        onPress={() => onChange({ tab: 'membership' })}
        style={[styles.banner, stack.row]}
      >
        <AppText size="caption" selectable={false} style={[styles.words, styles.strong]}>
          {pick.vipBannerText}
        </AppText>
        <AppText
          size="caption"
          selectable={false}
          style={[styles.strong, styles.end, { color: tagInk(amber, isDark) }]}
        >
          {pick.upgradeArrow}
        </AppText>
      </Touchable>
      <CheckoutComputeLedger key={account} />
    </>
  );
}

function BalanceRow({ label }: { label: string }) {
  const { formattedBalance } = useWalletBalance();
  const unit = useTaskPricing().getCreditUnitName(useLocale());
  const stack = useStacking();
  return (
    <View style={[styles.line, stack.row]}>
      <AppIcon name="bolt" size={14} color={amber} />
      <AppText size="caption" tone="muted" style={styles.words}>
        {label}
      </AppText>
      <AppText style={[styles.strong, styles.end]}>
        {formattedBalance === null
          ? computeAmountText(formattedBalance)
          : `${formattedBalance} ${unit}`}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: space.lg },
  locked: { opacity: 0.6 },
  line: { flexDirection: 'row', alignItems: 'center', gap: space.sm },
  words: { flexShrink: 1 },
  /** Not by stretched words before it: Arabic ones would stand at their end. */
  end: { marginStart: 'auto', flexShrink: 0 },
  strong: { fontWeight: '700' },
  banner: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.sm,
    paddingHorizontal: space.md,
    paddingVertical: space.sm,
    borderRadius: radius.md,
    backgroundColor: colorAlpha(amber, 0.14),
  },
});
