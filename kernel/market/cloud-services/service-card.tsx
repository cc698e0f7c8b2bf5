/*
 * Draws one service of the catalog for one app: what it is, until when it runs, what it costs and
 * a button to order it. The card buys nothing itself; a press goes up through onOrder, and the
 * sheet asks before anything is spent. Three shared sources keep it current: the subscriptions
 * give the end date, the spending state gives the busy button, and the wallet's tier together with
 * the pricing store gives the price.
 */
import { useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { MARKET_TEXTS } from '@/kernel/i18n/english/market';
import { groupCount } from '@/kernel/i18n/group-amount';
import { interpolate } from '@/kernel/i18n/translate';
import { useTexts } from '@/kernel/i18n/use-texts';
import { isRunning } from '@/kernel/market/rights/may-run';
import { mySubscriptions } from '@/kernel/market/rights/my-subscriptions';
import { endDate } from '@/kernel/market/subscriptions/end-date';
import { useValue } from '@/kernel/signals/use-value';
import { PanelButton } from '@/kernel/ui/empty/panel-button';
import { IconDisc } from '@/kernel/ui/icons/icon-disc';
import { AppCard } from '@/kernel/ui/layout/app-card';
import { AppText } from '@/kernel/ui/text/app-text';
import { accentInk } from '@/kernel/ui/theme/ink';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { space } from '@/kernel/ui/theme/tokens';
import { pricingStore } from '@/kernel/wallet/task-pricing-store';
import { useIsSpending } from '@/kernel/wallet/use-is-spending';
import { useWalletBalance } from '@/kernel/wallet/use-wallet-balance';
import { serviceOrderKey } from './order-service';
import { type CloudService, getEffectiveServicePricing, serviceKeyOf } from './services';

interface CloudServiceCardProps {
  service: CloudService;
  /**
   * Picks out the subscriptions of this app and is part of the key under which an order runs.
   */
  appId: string;
  onOrder: () => void;
}

export function CloudServiceCard({ service, appId, onOrder }: CloudServiceCardProps) {
  const texts = useTexts(MARKET_TEXTS).services;
  // This is the sentence around the date, not a time; the time comes from the subscription found
  // below.
  const { expiresAt } = useTexts(MARKET_TEXTS).subscriptions;
  const accent = accentInk(useColors(), useIsDark());
  // Has to be the key that purchaseCloudServiceWithCredits hands to spendOnce. With a key built in
  // another way the button would not turn busy during the purchase.
  const isOrdering = useIsSpending(serviceOrderKey(appId, service));
  // Until the subscriptions are there, nothing counts as running and the line with the end date is
  // left out. The button does not depend on it, so a running service can be ordered again.
  const { value: subscriptions } = useValue(mySubscriptions);
  // What is bought for a single use has no time in which it runs.
  const running = subscriptions?.find(
    (held) =>
      held.appId === appId &&
      serviceKeyOf(held.subscriptionType) === service.key &&
      service.periodDays > 0 &&
      held.expiresAt > 0 &&
      isRunning(held),
  );
  const { title, desc } = texts.services[service.key];
  return (
    <AppCard style={styles.card}>
      <View style={styles.head}>
        <IconDisc icon={service.icon} tint={accent} />
        <View style={styles.texts}>
          <AppText style={styles.title}>{title}</AppText>
          <AppText size="caption" tone="muted" style={styles.desc}>
            {desc}
          </AppText>
          {running && (
            <AppText size="caption" tone="accent">
              {interpolate(expiresAt, { date: endDate(running.expiresAt) })}
            </AppText>
          )}
        </View>
      </View>
      <View style={styles.foot}>
        <ServicePrice service={service} />
        <PanelButton
          label={isOrdering ? texts.btnOrdering : texts.btnOrder}
          reading={`${isOrdering ? texts.btnOrdering : texts.btnOrder}, ${title}`}
          busy={isOrdering}
          onPress={onOrder}
        />
      </View>
    </AppCard>
  );
}

/**
 * Works out the price by the same function that useServiceOrder uses for the question, so both
 * follow the same rounding and discount. For the tier pro, a cost of 500 becomes 450 with −10%
 * beside it.
 */
function ServicePrice({ service }: { service: CloudService }) {
  const { period } = useTexts(MARKET_TEXTS).services;
  const { membershipTier, membershipSource } = useWalletBalance();
  // The settings that hold the costs come with the other prices.
  const cost = useSyncExternalStore(
    pricingStore.subscribe,
    () => getEffectiveServicePricing(service, membershipTier).finalCost,
  );
  // Read apart from the cost, because the snapshot above has to be a plain number:
  // useSyncExternalStore compares snapshots by identity, and a new object on each call would make
  // it render without end. The discount depends on the tier alone, so no change of prices can make
  // it stale.
  const { discountPercent } = getEffectiveServicePricing(service, membershipTier);
  // While the source is 'ready' the tier does not count as known, and a dash stands where a price
  // for the wrong tier could mislead. useServiceOrder refuses to ask under the same condition, so
  // the two have to change together.
  const isKnown = membershipSource !== 'ready';
  return (
    <View style={styles.price}>
      <AppText style={styles.title}>{isKnown ? groupCount(cost) : '—'}</AppText>
      <AppText size="caption" tone="muted">
        {period[service.periodUnit]}
      </AppText>
      {isKnown && discountPercent > 0 && (
        <AppText size="caption" tone="accent" style={styles.title}>
          {`−${discountPercent}%`}
        </AppText>
      )}
    </View>
  );
}

/**
 * The price grows to fill the foot, which pushes the button to the far end; when both do not fit,
 * the foot wraps.
 */
const styles = StyleSheet.create({
  card: { gap: space.md },
  head: { flexDirection: 'row', gap: space.md },
  texts: { flex: 1, minWidth: 0, gap: 2 },
  title: { fontWeight: '700' },
  desc: { lineHeight: 17 },
  foot: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: space.sm },
  price: { flexGrow: 1, flexDirection: 'row', alignItems: 'baseline', gap: space.xs },
});
