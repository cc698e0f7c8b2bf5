import { EmptyScreen } from '@/kernel/surfaces/screens/empty-screen';

/** The body of the order history sheet; nothing can be bought yet. */
export function OrderHistoryPanel() {
  return <EmptyScreen icon="coins" />;
}
