/** Of spans and steps; as words it needs `tagInk`. */
export const GOOD = '#10B981';
export const BAD = '#EF4444';

export function statusColor(status: string): string {
  return status === 'error' ? BAD : GOOD;
}
