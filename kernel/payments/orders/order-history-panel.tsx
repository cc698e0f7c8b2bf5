import { AppEmpty } from '@/kernel/ui/empty/app-empty';

/** The body of the order history sheet; nothing can be bought yet. */
export function OrderHistoryPanel() {
  return <AppEmpty />;
}
