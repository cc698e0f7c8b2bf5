/*
 * Lists the whole catalog of services for one app, under a bar with the balance and the tier, and
 * holds the question that comes before a purchase. A press on a card calls ask, which checks the
 * price and the credits and only then fills asked. A filled asked opens the dialog; confirming
 * buys, closing drops the order. One dialog serves all the cards, since only one order can be
 * asked about at a time.
 */
import { StyleSheet, View } from 'react-native';
import { MARKET_TEXTS } from '@/kernel/i18n/english/market';
import { groupCount } from '@/kernel/i18n/group-amount';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { nameInText } from '@/kernel/i18n/name-in-text';
import { interpolate } from '@/kernel/i18n/translate';
import { useTexts } from '@/kernel/i18n/use-texts';
import { AppBadge } from '@/kernel/ui/controls/app-badge';
import { AppConfirm } from '@/kernel/ui/modals/app-confirm';
import { AppBottomSheet } from '@/kernel/ui/sheets/app-sheet';
import { AppText } from '@/kernel/ui/text/app-text';
import { space } from '@/kernel/ui/theme/tokens';
import { useTaskPricing } from '@/kernel/wallet/use-task-pricing';
import { useWalletBalance } from '@/kernel/wallet/use-wallet-balance';
import { CloudServiceCard } from './service-card';
import { CLOUD_SERVICES_CATALOG } from './services';
import { useServiceOrder } from './use-service-order';

interface AppEnhancementSheetProps {
  visible: boolean;
  /** The services are bought for this app. */
  appId: string;
  /**
   * Stands as it is under the title of the sheet, but goes through nameInText before it is put
   * into the question.
   */
  appTitle: string;
  onClose: () => void;
  /** Hears of each order that went through. */
  onSuccess?: () => void;
}

/** What the platform does for one of the user's apps, for credits. */
export function AppEnhancementSheet({
  visible,
  appId,
  appTitle,
  onClose,
  onSuccess,
}: AppEnhancementSheetProps) {
  const texts = useTexts(MARKET_TEXTS).services;
  const { asked, ask, confirm, drop } = useServiceOrder(appId, onSuccess);
  // Null as long as nothing is asked, which leaves the dialog without a body. The cost is the one
  // that ask stored, not a fresh reading: the figure that the user agrees to is the figure that
  // the order sends, even if prices change while the dialog is open.
  const question = asked && {
    app: nameInText(appTitle),
    service: texts.services[asked.service.key].title,
    cost: groupCount(asked.cost),
  };
  return (
    <AppBottomSheet
      visible={visible}
      title={texts.sheetTitle}
      subtitle={appTitle}
      onClose={onClose}
    >
      <View style={styles.list}>
        <BalanceBar />
        {CLOUD_SERVICES_CATALOG.map((service) => (
          <CloudServiceCard
            key={service.key}
            service={service}
            appId={appId}
            onOrder={() => void ask(service)}
          />
        ))}
      </View>
      <AppConfirm
        visible={asked !== null}
        title={texts.confirmTitle}
        body={question && interpolate(texts.confirmBody, question)}
        confirmLabel={texts.btnOrder}
        onConfirm={() => void confirm()}
        onClose={drop}
      />
    </AppBottomSheet>
  );
}

/**
 * Reads the wallet itself, so the sheet need not pass anything down.
 */
function BalanceBar() {
  const { availableBalance, discountTag } = useTexts(MARKET_TEXTS).services;
  const unit = useTaskPricing().getCreditUnitName(useLocale());
  // A balance of null is one that is not known and shows as a dash without a unit, so that nobody
  // takes it for zero. The badge waits for the tier in the same way as the prices on the cards.
  const { formattedBalance, membershipTier, membershipSource } = useWalletBalance();
  return (
    <View style={styles.bar}>
      <View style={styles.balance}>
        <AppText size="caption" tone="muted">
          {availableBalance}
        </AppText>
        <AppText style={styles.figure}>
          {formattedBalance === null ? '—' : `${formattedBalance} ${unit}`}
        </AppText>
      </View>
      {membershipSource !== 'ready' && (
        <AppBadge label={`${membershipTier.toUpperCase()} ${discountTag}`} />
      )}
    </View>
  );
}

/**
 * The balance takes the free width and the badge sits at the end, or on a line below where space
 * is short.
 */
const styles = StyleSheet.create({
  list: { gap: space.md },
  bar: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: space.sm },
  balance: { flexGrow: 1, gap: 2 },
  figure: { fontSize: 18, fontWeight: '700' },
});
