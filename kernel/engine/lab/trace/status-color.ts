/** Colors for the status of spans and steps. For text they have to go through `tagInk` to be readable. */
export const GOOD = '#10B981';
export const BAD = '#EF4444';

export function statusColor(status: string): string {
  return status === 'error' ? BAD : GOOD;
}
