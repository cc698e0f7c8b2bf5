import type { ComponentType } from 'react';
import { EmptyScreen } from '@/kernel/surfaces/screens/empty-screen';

interface PublishCenterPanelProps {
  /** The user leaves for what an entry shows. */
  onOpen: () => void;
}

/** The body of the publish center sheet; nothing can be published yet. */
export const PublishCenterPanel: ComponentType<PublishCenterPanelProps> = () => (
  <EmptyScreen icon="share" />
);
