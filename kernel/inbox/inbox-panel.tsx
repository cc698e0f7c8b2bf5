import type { ComponentType } from 'react';
import { AppEmpty } from '@/kernel/ui/empty/app-empty';

interface InboxPanelProps {
  /** The user leaves for what an entry shows. */
  onOpen: () => void;
}

/** The body of the inbox sheet; no message reaches the app yet. */
export const InboxPanel: ComponentType<InboxPanelProps> = () => <AppEmpty />;
