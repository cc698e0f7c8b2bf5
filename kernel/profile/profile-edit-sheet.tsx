import type { ComponentType } from 'react';
import { AppEmpty } from '@/kernel/ui/empty/app-empty';

interface ProfileEditSheetProps {
  /** The changes are saved. */
  onDone: () => void;
}

/** The body of the profile edit sheet; there is nothing to edit yet. */
export const ProfileEditSheet: ComponentType<ProfileEditSheetProps> = () => <AppEmpty />;
