import type { ComponentType } from 'react';
import { AppEmpty } from '@/kernel/ui/empty/app-empty';

interface CheckinCalendarSheetProps {
  /** The user has checked in. */
  onDone: () => void;
}

/** The body of the check-in sheet; there is no calendar yet. */
export const CheckinCalendarSheet: ComponentType<CheckinCalendarSheetProps> = () => <AppEmpty />;
