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

/** The bodies of the drawer, each fetched when it is first opened. */
export const SHEET_PANELS: Readonly<Record<DrawerKind, LazyScreen<PanelProps>>> = {
  profile: lazyScreen(
    async () => (await import('@/kernel/profile/profile-panel')).KernelProfilePanel,
  ),
  appearance: lazyScreen(
    async () => (await import('@/kernel/settings/appearance-panel')).KernelAppearancePanel,
  ),
  favorites: lazyScreen(
    async () => (await import('@/kernel/favorites/favorites-panel')).KernelFavoritesPanel,
  ),
  inbox: lazyScreen(async () => (await import('./inbox-with-preview')).InboxWithPreview),
  publish: lazyScreen(
    async () => (await import('@/kernel/favorites/publish-center-panel')).PublishCenterPanel,
  ),
  'profile-edit': lazyScreen(
    async () => (await import('@/kernel/profile/profile-edit-sheet')).ProfileEditSheet,
  ),
  benefits: lazyScreen(
    async () =>
      (await import('@/kernel/payments/membership-benefits-sheet')).MembershipBenefitsSheet,
  ),
  settings: lazyScreen(
    async () => (await import('@/kernel/settings/settings-sheet')).SettingsSheet,
  ),
  auth: lazyScreen(async () => (await import('@/kernel/sign-in/sheet/auth-sheet')).KernelAuthSheet),
  checkin: lazyScreen(
    async () => (await import('@/kernel/checkin/checkin-calendar-sheet')).CheckinCalendarSheet,
  ),
  orders: lazyScreen(
    async () => (await import('@/kernel/payments/orders/order-history-panel')).OrderHistoryPanel,
  ),
};
