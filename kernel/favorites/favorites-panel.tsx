import type { ComponentType } from 'react';
import { EmptyScreen } from '@/kernel/surfaces/screens/empty-screen';

interface KernelFavoritesPanelProps {
  /** The user leaves for what an entry shows. */
  onOpen: () => void;
}

/** The body of the favorites sheet; nothing can be marked yet. */
export const KernelFavoritesPanel: ComponentType<KernelFavoritesPanelProps> = () => (
  <EmptyScreen icon="bookmark" />
);
