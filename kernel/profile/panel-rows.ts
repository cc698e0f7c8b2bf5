/*
 * Builds the rows of the profile panel from the sign-in, the modules that are on, and the state of
 * check-in, membership and inbox. Texts and state are read through hooks first, and the list is
 * put together from them in the order in which it is shown. Rows lead to chrome sheets, except
 * earnings and subscriptions, which go through the caller's openIncome.
 */
import { useCheckinState } from '@/kernel/checkin/use-checkin-state';
import { BENEFITS_TEXTS } from '@/kernel/i18n/english/benefits';
import { CHECKIN_STORE_TEXTS } from '@/kernel/i18n/english/checkin-store';
import { CREATOR_EARNINGS_TEXTS } from '@/kernel/i18n/english/creator-earnings';
import { INBOX_TEXTS } from '@/kernel/i18n/english/inbox';
import { MARKET_TEXTS } from '@/kernel/i18n/english/market';
import { MEMBERSHIP_TEXTS } from '@/kernel/i18n/english/membership';
import { ORDERS_TEXTS } from '@/kernel/i18n/english/orders';
import { PROFILE_EDIT_TEXTS } from '@/kernel/i18n/english/profile-edit';
import { PUBLISH_TEXTS } from '@/kernel/i18n/english/publish';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { useTexts } from '@/kernel/i18n/use-texts';
import { useInboxUnread } from '@/kernel/inbox/inbox-unread';
import { useModuleOn } from '@/kernel/modules/module-gate';
import { useRenewalDate } from '@/kernel/payments/membership/use-renewal-date';
import {
  openCheckin,
  openFavorites,
  openInbox,
  openMembershipBenefits,
  openOrderHistory,
  openProfileEdit,
  openPublishCenter,
  openSettings,
} from '@/kernel/surfaces/chrome/chrome-sheets';
import { useWalletBalance } from '@/kernel/wallet/use-wallet-balance';
import type { IncomeSheet } from './income-sheets';
import type { ProfileRowProps } from './profile-row';

/** Where one goes on from the profile. Each row bears the name of what it opens. */
export function usePanelRows(
  signedIn: boolean,
  openIncome: (sheet: IncomeSheet) => void,
): readonly ProfileRowProps[] {
  const { search, shell } = useTexts();
  const { checkin } = useTexts(CHECKIN_STORE_TEXTS);
  const { entryTitle, entryHint, membershipHint } = useTexts(PROFILE_EDIT_TEXTS);
  const { title: benefits } = useTexts(BENEFITS_TEXTS);
  const { history: orders } = useTexts(ORDERS_TEXTS).receipt;
  const { centerTitle: publications } = useTexts(PUBLISH_TEXTS);
  const { subscriptionsBtn } = useTexts(MARKET_TEXTS).subscriptions;
  const { devEarningsBtn } = useTexts(CREATOR_EARNINGS_TEXTS);
  const { unreadCount } = useTexts(INBOX_TEXTS);
  const { renews } = useTexts(MEMBERSHIP_TEXTS);
  // Without a renewal date the benefits row falls back to its general hint.
  const renewal = useRenewalDate(useWalletBalance().membershipRenewsAt, useLocale());
  const { streak } = useCheckinState();
  // An unread count that is not known yet counts as 0, so the bell shows no badge.
  const unread = useInboxUnread() ?? 0;
  // These only pick rows further down. The hooks themselves run on every render, signed in or not,
  // since React needs them in the same order each time.
  const publishes = useModuleOn('profile.publish');
  const earns = useModuleOn('profile.creatorHint');
  const sells = useModuleOn('pay.gateway');

  // A row whose condition fails leaves false in its place. Publishing and earnings need both a
  // sign-in and their module, while the order history asks only for the payment module. Counts of
  // 0 become null: a streak of 0 shows no value, and 3 unread messages give the badge '3'. The
  // favorites opener is wrapped so that it is called without arguments.
  const rows: (ProfileRowProps | false)[] = [
    signedIn && { icon: 'person', label: entryTitle, hint: entryHint, onPress: openProfileEdit },
    {
      icon: 'calendar',
      label: shell.checkin,
      value: streak > 0 ? checkin.streakDays(streak) : null,
      onPress: openCheckin,
    },
    {
      icon: 'layers',
      label: benefits,
      hint: renewal ? renews(renewal) : membershipHint,
      onPress: openMembershipBenefits,
    },
    {
      icon: 'bell',
      label: shell.notif,
      badge: unread > 0 ? `${unread}` : null,
      badgeReading: unreadCount(unread),
      onPress: openInbox,
    },
    signedIn && publishes && { icon: 'rocket', label: publications, onPress: openPublishCenter },
    signedIn &&
      earns && { icon: 'chart', label: devEarningsBtn, onPress: () => openIncome('earnings') },
    { icon: 'star', label: search.favorites, onPress: () => openFavorites() },
    sells && { icon: 'coins', label: orders, onPress: openOrderHistory },
    signedIn && {
      icon: 'store',
      label: subscriptionsBtn,
      // Hands the choice to the caller, in whose hands the open income sheet lies.
      onPress: () => openIncome('subscriptions'),
    },
    { icon: 'sliders', label: shell.arcSettings, onPress: openSettings },
  ];
  // Compares with false itself, which also narrows the type to plain rows; the order stays as
  // written above.
  return rows.filter((row) => row !== false);
}
