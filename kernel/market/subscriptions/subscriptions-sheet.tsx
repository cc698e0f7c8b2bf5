/*
 * Shows the user's subscriptions in a bottom sheet. The outer component owns the sheet and decides
 * what a sign-in or a launch does; the inner list reads the shared mySubscriptions value,
 * refreshes it on mount and draws a card per row. A launch travels from the card through the list,
 * which adds the appId, to the sheet, which closes itself and then hands the id on.
 */
import { useEffect } from 'react';
import { openApp } from '@/kernel/apps/open-app';
import { useSession } from '@/kernel/hooks';
import { MARKET_TEXTS } from '@/kernel/i18n/english/market';
import { useTexts } from '@/kernel/i18n/use-texts';
import { mySubscriptions } from '@/kernel/market/rights/my-subscriptions';
import { ensureSignedIn } from '@/kernel/sign-in/auth-guard';
import { useValue } from '@/kernel/signals/use-value';
import { SignedEmpty } from '@/kernel/ui/empty/signed-empty';
import { AppList } from '@/kernel/ui/lists/app-list';
import { AppBottomSheet } from '@/kernel/ui/sheets/app-sheet';
import { SubscriptionCard } from './subscription-card';

interface MySubscriptionsSheetProps {
  visible: boolean;
  onClose: () => void;
  /** Back from a sign-in that it asked for. */
  onReturn?: () => void;
  /** Without it the app runs at once. */
  onSelectApp?: (appId: string) => void;
}

/** The apps and services that the user has bought for a time. */
export function MySubscriptionsSheet({
  visible,
  onClose,
  onReturn,
  onSelectApp = runApp,
}: MySubscriptionsSheetProps) {
  const { sheetTitle } = useTexts(MARKET_TEXTS).subscriptions;
  return (
    <AppBottomSheet visible={visible} title={sheetTitle} onClose={onClose}>
      <SubscriptionList
        onSignIn={() => ensureSignedIn({ intentKey: 'market:subscriptions', onResume: onReturn })}
        onLaunch={(appId) => {
          // Closing comes first, so the sheet has been told to go before the app opens or the
          // caller's handler runs.
          onClose();
          onSelectApp(appId);
        }}
      />
    </AppBottomSheet>
  );
}

/**
 * The default for onSelectApp. The promise of openApp is dropped, since a press handler has
 * nothing to wait for.
 */
function runApp(appId: string): void {
  void openApp(appId);
}

interface SubscriptionListProps {
  onSignIn: () => void;
  onLaunch: (appId: string) => void;
}

function SubscriptionList({ onSignIn, onLaunch }: SubscriptionListProps) {
  const { sheetTitle, emptyTitle, emptyHint } = useTexts(MARKET_TEXTS).subscriptions;
  const { common } = useTexts();
  // Any session kind other than 'signed-in' counts as a guest, and only a guest gets an action on
  // the empty state.
  const isGuest = useSession().kind !== 'signed-in';
  // As long as failure is null the list is told that it is reading, so a null value without a
  // failure counts as an answer still on its way.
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
      empty={
        <SignedEmpty
          icon="store"
          title={emptyTitle}
          body={emptyHint}
          actionLabel={common.signIn}
          onAction={isGuest ? onSignIn : undefined}
        />
      }
      rowKey={({ id, appId, subscriptionType }) => [id, appId, subscriptionType].join(' ')}
      renderRow={(held) => <SubscriptionCard held={held} onLaunch={() => onLaunch(held.appId)} />}
    />
  );
}
