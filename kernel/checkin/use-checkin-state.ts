import { useValue } from '@/kernel/signals/use-value';
import { dateOfDayStamp, useDayStamp } from '@/kernel/ui/time/day-signal';
import { type CheckinState, checkinStateOf, NO_CHECKINS } from './checkin-record';
import { checkinStore } from './checkin-store';

/** How the user stands with the daily check-in; drawn again at midnight too. */
export function useCheckinState(): CheckinState {
  const { value, failure } = useValue(checkinStore);
  const day = dateOfDayStamp(useDayStamp());
  return checkinStateOf(value ?? NO_CHECKINS, value !== null || failure !== null, day);
}
