import { useEffect } from 'react';
import { openApp } from '@/kernel/apps/open-app';
import { MY_SUBSCRIPTIONS_TEXTS } from '@/kernel/i18n/modules/my-subscriptions/en';
import { useTexts } from '@/kernel/i18n/use-texts';
import { mySubscriptions } from '@/kernel/market/rights/my-subscriptions';
import { useValue } from '@/kernel/signals/use-value';
import { SignedEmpty } from '@/kernel/ui/empty/signed-empty';
import { AppList } from '@/kernel/ui/lists/app-list';
import { AppBottomSheet } from '@/kernel/ui/sheets/app-sheet';
import { SubscriptionCard } from './subscription-card';

interface MySubscriptionsSheetProps {
  visible: boolean;
  onClose: () => void;
  /** Without it the app runs at once. */
  onSelectApp?: (appId: string) => void;
}

/** The apps and services that the user has bought for a time. */
export function MySubscriptionsSheet({
  visible,
  onClose,
  onSelectApp = (appId) => void openApp(appId),
}: MySubscriptionsSheetProps) {
  const { sheetTitle } = useTexts(MY_SUBSCRIPTIONS_TEXTS);
  return (
    <AppBottomSheet visible={visible} title={sheetTitle} onClose={onClose}>
      <SubscriptionList
        onLaunch={(appId) => {
          onClose();
          onSelectApp(appId);
        }}
      />
    </AppBottomSheet>
  );
}

function SubscriptionList({ onLaunch }: { onLaunch: (appId: string) => void }) {
  const { sheetTitle, emptyTitle, emptyHint } = useTexts(MY_SUBSCRIPTIONS_TEXTS);
  const { value, reading, failure } = useValue(mySubscriptions);
  // Something may have been bought elsewhere since. What was never read is being read already.
  useEffect(() => void mySubscriptions.load(mySubscriptions.get().value !== null), []);
  return (
    <AppList
      label={sheetTitle}
      rows={value}
      reading={reading || failure === null}
      failure={failure}
      onRetry={() => mySubscriptions.load(true)}
      empty={<SignedEmpty icon="store" title={emptyTitle} body={emptyHint} />}
      rowKey={({ id, appId, subscriptionType }) => [id, appId, subscriptionType].join(' ')}
      renderRow={(held) => <SubscriptionCard held={held} onLaunch={() => onLaunch(held.appId)} />}
    />
  );
}
