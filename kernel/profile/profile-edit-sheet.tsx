import type { ComponentType } from 'react';
import { EmptyScreen } from '@/kernel/surfaces/screens/empty-screen';

interface ProfileEditSheetProps {
  /** The changes are saved. */
  onDone: () => void;
}

/** The body of the profile edit sheet; there is nothing to edit yet. */
export const ProfileEditSheet: ComponentType<ProfileEditSheetProps> = () => (
  <EmptyScreen icon="person" />
);
