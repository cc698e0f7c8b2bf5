import type { CopyTree } from '@/kernel/i18n/copy-types';
import { BENEFITS_TEXTS } from '@/kernel/i18n/english/benefits';
import { ORDERS_TEXTS } from '@/kernel/i18n/english/orders';
import { PROFILE_TEXTS } from '@/kernel/i18n/english/profile';
import { PUBLISH_TEXTS } from '@/kernel/i18n/english/publish';
import type { LocaleCode } from '@/kernel/i18n/locale';
import { textsIn } from '@/kernel/i18n/texts';
import type { DrawerKind } from '@/kernel/surfaces/chrome/chrome-kinds';
import { type LazyScreen, lazyScreen } from '@/kernel/surfaces/screens/lazy-screen';

/** What the drawer hands to its panels; each takes what it needs. */
export interface PanelProps {
  /** The user leaves for another screen or surface, which the sheet must not stand over. */
  onOpen: () => void;
  /** What the sheet was opened for is done. */
  onDone: () => void;
  labOpen: boolean;
  onLabChange: (open: boolean) => void;
}

/** What a heading is made of. */
interface TitleFacts {
  copy: CopyTree;
  locale: LocaleCode;
  accountName: string;
  signingUp: boolean;
}

interface DrawerSheet {
  title: (facts: TitleFacts) => string;
  /** Fetched when it is first opened. */
  panel: LazyScreen<PanelProps>;
}

/** The sheets of the drawer. A new one needs its kind, a line here, and whoever opens it. */
export const SHEET_PANELS: Readonly<Record<DrawerKind, DrawerSheet>> = {
  profile: {
    title: ({ accountName }) => accountName,
    panel: lazyScreen(
      async () => (await import('@/kernel/profile/profile-panel')).KernelProfilePanel,
    ),
  },
  appearance: {
    title: ({ copy }) => copy.settings.appearance,
    panel: lazyScreen(
      async () => (await import('@/kernel/settings/appearance-panel')).KernelAppearancePanel,
    ),
  },
  favorites: {
    title: ({ copy }) => copy.search.favorites,
    panel: lazyScreen(
      async () => (await import('@/kernel/favorites/favorites-panel')).KernelFavoritesPanel,
    ),
  },
  inbox: {
    title: ({ copy }) => copy.shell.notif,
    panel: lazyScreen(async () => (await import('./inbox-with-preview')).InboxWithPreview),
  },
  publish: {
    title: ({ locale }) => textsIn(locale, PUBLISH_TEXTS).centerTitle,
    panel: lazyScreen(
      async () => (await import('@/kernel/publish-center/publish-center-panel')).PublishCenterPanel,
    ),
  },
  'profile-edit': {
    title: ({ locale }) => textsIn(locale, PROFILE_TEXTS).identityTitle,
    panel: lazyScreen(
      async () => (await import('@/kernel/profile/profile-edit-sheet')).ProfileEditSheet,
    ),
  },
  benefits: {
    title: ({ locale }) => textsIn(locale, BENEFITS_TEXTS).title,
    panel: lazyScreen(
      async () =>
        (await import('@/kernel/payments/membership-benefits-sheet')).MembershipBenefitsSheet,
    ),
  },
  settings: {
    title: ({ copy }) => copy.settings.title,
    panel: lazyScreen(async () => (await import('@/kernel/settings/settings-sheet')).SettingsSheet),
  },
  auth: {
    title: ({ copy, signingUp }) => (signingUp ? copy.shell.signUpTitle : copy.shell.signInTitle),
    panel: lazyScreen(
      async () => (await import('@/kernel/sign-in/sheet/auth-sheet')).KernelAuthSheet,
    ),
  },
  checkin: {
    title: ({ copy }) => copy.shell.checkin,
    panel: lazyScreen(
      async () => (await import('@/kernel/checkin/checkin-calendar-sheet')).CheckinCalendarSheet,
    ),
  },
  orders: {
    title: ({ locale }) => textsIn(locale, ORDERS_TEXTS).receipt.history,
    panel: lazyScreen(
      async () => (await import('@/kernel/payments/orders/order-history-panel')).OrderHistoryPanel,
    ),
  },
};
