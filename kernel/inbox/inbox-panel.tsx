import type { ComponentType } from 'react';
import { EmptyScreen } from '@/kernel/surfaces/screens/empty-screen';

interface InboxPanelProps {
  /** The user leaves for what an entry shows. */
  onOpen: () => void;
}

/** The body of the inbox sheet; no message reaches the app yet. */
export const InboxPanel: ComponentType<InboxPanelProps> = () => <EmptyScreen icon="bell" />;
