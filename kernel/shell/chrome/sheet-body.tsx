import { CheckinCalendarSheet } from '@/kernel/checkin/checkin-calendar-sheet';
import { KernelFavoritesPanel } from '@/kernel/favorites/favorites-panel';
import { PublishCenterPanel } from '@/kernel/favorites/publish-center-panel';
import { InboxPanel } from '@/kernel/inbox/inbox-panel';
import { MembershipBenefitsSheet } from '@/kernel/payments/membership-benefits-sheet';
import { OrderHistoryPanel } from '@/kernel/payments/orders/order-history-panel';
import { ProfileEditSheet } from '@/kernel/profile/profile-edit-sheet';
import { KernelProfilePanel } from '@/kernel/profile/profile-panel';
import { KernelAppearancePanel } from '@/kernel/settings/appearance-panel';
import { SettingsSheet } from '@/kernel/settings/settings-sheet';
import { KernelAuthSheet } from '@/kernel/sign-in/sheet/auth-sheet';
import type { DrawerKind } from '@/kernel/surfaces/chrome/chrome-kinds';
import {
  backChromeSheet,
  closeChromeSheet,
  dropAuthStep,
} from '@/kernel/surfaces/chrome/chrome-sheets';

interface SheetBodyProps {
  kind: DrawerKind | null;
  labOpen: boolean;
  onLabChange: (open: boolean) => void;
}

/** What the drawer shows. The panels close it before they lead to another screen. */
export function SheetBody({ kind, labOpen, onLabChange }: SheetBodyProps) {
  switch (kind) {
    case 'profile':
      return <KernelProfilePanel />;
    case 'appearance':
      return <KernelAppearancePanel onOpen={closeChromeSheet} />;
    case 'favorites':
      return <KernelFavoritesPanel onOpen={closeChromeSheet} />;
    case 'inbox':
      return <InboxPanel onOpen={closeChromeSheet} />;
    case 'publish':
      return <PublishCenterPanel onOpen={closeChromeSheet} />;
    case 'profile-edit':
      return <ProfileEditSheet onDone={backChromeSheet} />;
    case 'benefits':
      return <MembershipBenefitsSheet />;
    case 'settings':
      return <SettingsSheet labOpen={labOpen} onLabChange={onLabChange} />;
    case 'auth':
      return <KernelAuthSheet onDone={dropAuthStep} />;
    case 'checkin':
      return <CheckinCalendarSheet onDone={closeChromeSheet} />;
    case 'orders':
      return <OrderHistoryPanel />;
    default:
      return null;
  }
}
