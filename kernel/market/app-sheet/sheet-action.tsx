/*
 * Shows the one main action of the app sheet. An app that is not available gets a text and a way
 * to the featured apps, one that the user may run gets an open button, and the rest get a buy
 * button with the price. Whether a purchase is under way comes from the wallet, not from a state
 * held here.
 */
import { StyleSheet, View } from 'react-native';
import type { CatalogApp } from '@/kernel/bff/catalog/catalog-app';
import { MARKET_TEXTS } from '@/kernel/i18n/english/market';
import { groupCount } from '@/kernel/i18n/group-amount';
import { interpolate } from '@/kernel/i18n/translate';
import { useTexts } from '@/kernel/i18n/use-texts';
import { type AppUser, appPrice, mayRunApp } from '@/kernel/market/rights/may-run';
import { AppButton } from '@/kernel/ui/buttons/app-button';
import { AppText } from '@/kernel/ui/text/app-text';
import { space } from '@/kernel/ui/theme/tokens';
import { useIsSpending } from '@/kernel/wallet/use-is-spending';
import { appPurchaseKey } from './pay-for-app';

/**
 * None of these reports back. What came of a purchase shows in the user's rights and in the
 * spending state.
 */
export interface AppSheetSteps {
  onOpen: () => void;
  onBuy: () => void;
  onBrowseFeatured: () => void;
}

interface AppSheetActionProps extends AppSheetSteps {
  app: CatalogApp;
  user: AppUser;
}

/** What one does with the app next: open it, buy it, or wait until it is ready. */
export function AppSheetAction({
  app,
  user,
  onOpen,
  onBuy,
  onBrowseFeatured,
}: AppSheetActionProps) {
  const { detailBody, detailOpen, emptyAction } = useTexts(MARKET_TEXTS);
  const { buy, buyNote } = useTexts(MARKET_TEXTS).app;
  // Must be the same key that payForApp spends under, or the button would not turn busy.
  const isBuying = useIsSpending(appPurchaseKey(app.appId));
  // Comes before the question of rights, so even an app that is already bought cannot be opened
  // while it is updating or paused.
  if (app.availability !== 'available') {
    return (
      <View style={styles.wait}>
        <AppText tone="muted">{detailBody}</AppText>
        <AppButton variant="ghost" label={emptyAction} onPress={onBrowseFeatured} />
      </View>
    );
  }
  // While it is being bought, the button stays what it was when it was pressed.
  if (mayRunApp(app, user) && !isBuying) return <AppButton label={detailOpen} onPress={onOpen} />;
  // Also reached by an app that may already be run: a purchase notes the licence before its order
  // has ended.
  return (
    <View style={styles.sale}>
      <AppButton
        label={interpolate(buy, { credits: groupCount(appPrice(app)) })}
        busy={isBuying}
        onPress={onBuy}
      />
      <AppText size="caption" tone="muted" style={styles.note}>
        {buyNote}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  wait: { gap: space.md },
  sale: { gap: space.xs },
  note: { textAlign: 'center' },
});
