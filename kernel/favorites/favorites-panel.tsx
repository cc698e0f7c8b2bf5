import type { ComponentType } from 'react';
import { AppEmpty } from '@/kernel/ui/empty/app-empty';

interface KernelFavoritesPanelProps {
  /** The user leaves for what an entry shows. */
  onOpen: () => void;
}

/** The body of the favorites sheet; nothing can be marked yet. */
export const KernelFavoritesPanel: ComponentType<KernelFavoritesPanelProps> = () => <AppEmpty />;
