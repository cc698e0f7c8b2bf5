/*
 * Opens a bottom sheet with the user's earnings, the exchange for a membership tier and the recent
 * records. The outer component decides which tier is selected, the inner one reads the earnings
 * and lays them out as a list with a header. The selection lives in the outer one, so it doesn't
 * depend on the sheet's content staying mounted. A tap on a tier travels up through onOption and
 * comes back down as option.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CREATOR_EARNINGS_TEXTS } from '@/kernel/i18n/english/creator-earnings';
import { useTexts } from '@/kernel/i18n/use-texts';
import { useValue } from '@/kernel/signals/use-value';
import { AppSection } from '@/kernel/ui/layout/app-section';
import { AppList } from '@/kernel/ui/lists/app-list';
import { AppBottomSheet } from '@/kernel/ui/sheets/app-sheet';
import { AppText } from '@/kernel/ui/text/app-text';
import { space } from '@/kernel/ui/theme/tokens';
import { useWalletBalance } from '@/kernel/wallet/use-wallet-balance';
import { EarningRow } from './earnings-history';
import { EarningsSummary } from './earnings-summary';
import { isStepDown } from './exchange-earnings';
import { VIP_EXCHANGE_TIERS, type VipExchangeTier } from './exchange-tiers';
import { myEarnings } from './my-earnings';
import { TierExchange } from './tier-exchange';

interface CreatorEarningsSheetProps {
  visible: boolean;
  onClose: () => void;
  /**
   * Handed on untouched to the tier exchange.
   */
  onExchangeSuccess?: () => void;
}

/** What the user's apps have brought in, and what it can be exchanged for. */
export function CreatorEarningsSheet({
  visible,
  onClose,
  onExchangeSuccess,
}: CreatorEarningsSheetProps) {
  const { title } = useTexts(CREATOR_EARNINGS_TEXTS);
  const { membershipTier } = useWalletBalance();
  // Kept while the sheet is away.
  const [chosen, setChosen] = useState<VipExchangeTier | null>(null);
  // The first tier in list order that doesn't lower the current membership: for a Pro member Plus
  // is skipped and Pro is found. It is undefined when every tier would be a step down.
  const fitting = VIP_EXCHANGE_TIERS.find((tier) => !isStepDown(tier, membershipTier));
  // The user's own choice wins, even if the membership changes later. Without a choice the
  // proposal follows the membership, and the first tier fills in when none fits, so there is
  // always an option.
  const option = chosen ?? fitting ?? VIP_EXCHANGE_TIERS[0];
  return (
    <AppBottomSheet visible={visible} title={title} onClose={onClose}>
      <Earnings option={option} onOption={setChosen} onExchangeSuccess={onExchangeSuccess} />
    </AppBottomSheet>
  );
}

interface EarningsProps {
  option: VipExchangeTier;
  onOption: (option: VipExchangeTier) => void;
  onExchangeSuccess?: () => void;
}

/**
 * Takes its props as one object, because all of them go on to the tier exchange.
 */
function Earnings(exchange: EarningsProps) {
  const { title, recentHistory, noHistory } = useTexts(CREATOR_EARNINGS_TEXTS);
  // The value is shared with the exchange logic, so what an exchange leaves over shows here
  // without being passed along.
  const { value, reading, failure } = useValue(myEarnings);
  // Apps earn meanwhile. What was never read is being read already.
  useEffect(() => void myEarnings.load(myEarnings.get().value !== null), []);
  // The header waits for a value, so no exchange is offered before the available credits are
  // known. A failure of null counts as reading, which keeps the time before the first answer from
  // looking like an empty history. Row keys join id and time, so records that share an id stay
  // apart if their times differ.
  return (
    <AppList
      label={title}
      rows={value?.recentRecords}
      reading={reading || failure === null}
      failure={failure}
      onRetry={() => myEarnings.load(true)}
      empty={
        <AppText tone="muted" style={styles.none}>
          {noHistory}
        </AppText>
      }
      rowKey={({ id, createdAt }) => `${id} ${createdAt}`}
      renderRow={(record) => <EarningRow record={record} />}
      header={
        value && (
          <View style={styles.head}>
            <EarningsSummary earnings={value} />
            <TierExchange available={value.availableBalance} {...exchange} />
            <AppSection flush title={recentHistory} />
          </View>
        )
      }
    />
  );
}

const styles = StyleSheet.create({
  head: { gap: space.xl },
  none: { textAlign: 'center', padding: space.lg },
});
