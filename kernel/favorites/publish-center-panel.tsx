import type { ComponentType } from 'react';
import { AppEmpty } from '@/kernel/ui/empty/app-empty';

interface PublishCenterPanelProps {
  /** The user leaves for what an entry shows. */
  onOpen: () => void;
}

/** The body of the publish center sheet; nothing can be published yet. */
export const PublishCenterPanel: ComponentType<PublishCenterPanelProps> = () => <AppEmpty />;
