/*
 * Draws one held subscription as a card: badges for what was bought and the days left, the app's
 * name, the end date and the credits paid, and for an annual subscription a button that launches
 * the app. The name is looked up by appId among the featured catalog apps, while subscriptionName
 * and endDate turn other raw values into text. The card keeps no state of its own and leaves the
 * launch to its parent.
 */
import { StyleSheet, View } from 'react-native';
import { catalogApps } from '@/kernel/apps/catalog/catalog-lists';
import type { MicroAppSubscription } from '@/kernel/bff/credits/app-subscriptions';
import { MARKET_TEXTS } from '@/kernel/i18n/english/market';
import { groupCount } from '@/kernel/i18n/group-amount';
import { interpolate } from '@/kernel/i18n/translate';
import { useTexts } from '@/kernel/i18n/use-texts';
import { useValue } from '@/kernel/signals/use-value';
import { AppBadge } from '@/kernel/ui/controls/app-badge';
import { PanelButton } from '@/kernel/ui/empty/panel-button';
import { AppCard } from '@/kernel/ui/layout/app-card';
import { AppText } from '@/kernel/ui/text/app-text';
import { space } from '@/kernel/ui/theme/tokens';
import { endDate } from './end-date';
import { subscriptionName } from './service-name';

interface SubscriptionCardProps {
  held: MicroAppSubscription;
  /**
   * Reached only through the button of an annual subscription; a card of another type never calls
   * it.
   */
  onLaunch: () => void;
}

export function SubscriptionCard({ held, onLaunch }: SubscriptionCardProps) {
  const texts = useTexts(MARKET_TEXTS).subscriptions;
  // expiresAt goes to endDate as seconds since 1970, so 0 comes out as "--" in the expiry line.
  const { appId, subscriptionType, remainingDays, expiresAt, creditsPaid } = held;
  // Undefined while the featured list has no value, and when no app in it has this appId. The id
  // then serves as the name, and the caption line that would only repeat it is left out.
  const title = useValue(catalogApps('featured'))?.find((app) => app.appId === appId)?.title;
  return (
    <AppCard style={styles.card}>
      <View style={styles.badges}>
        <AppBadge label={subscriptionName(texts.serviceLabels, subscriptionType)} />
        <AppBadge
          tone="muted"
          label={interpolate(texts.daysRemaining, { days: groupCount(remainingDays) })}
        />
      </View>
      <View style={styles.texts}>
        <AppText numberOfLines={1} style={styles.name}>
          {title || appId}
        </AppText>
        {title && (
          <AppText size="caption" tone="muted" numberOfLines={1}>
            {appId}
          </AppText>
        )}
      </View>
      <View style={styles.foot}>
        <View style={styles.facts}>
          <AppText size="caption" tone="muted">
            {interpolate(texts.expiresAt, { date: endDate(expiresAt) })}
          </AppText>
          <AppText size="caption" tone="muted">
            {interpolate(texts.paidAmount, { credits: groupCount(creditsPaid) })}
          </AppText>
        </View>
        {subscriptionType === 'annual' && (
          <PanelButton
            label={texts.openApp}
            reading={`${texts.openApp}, ${title || appId}`}
            onPress={onLaunch}
          />
        )}
      </View>
    </AppCard>
  );
}

const styles = StyleSheet.create({
  card: { gap: space.sm },
  badges: { flexDirection: 'row', flexWrap: 'wrap', gap: space.xs },
  texts: { gap: 2 },
  name: { fontWeight: '700' },
  foot: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: space.sm },
  facts: { flexGrow: 1, gap: 2 },
});
