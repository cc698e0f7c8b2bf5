import type { ComponentType } from 'react';
import { EmptyScreen } from '@/kernel/surfaces/screens/empty-screen';

interface CheckinCalendarSheetProps {
  /** The user has checked in. */
  onDone: () => void;
}

/** The body of the check-in sheet; there is no calendar yet. */
export const CheckinCalendarSheet: ComponentType<CheckinCalendarSheetProps> = () => (
  <EmptyScreen icon="calendar" />
);
