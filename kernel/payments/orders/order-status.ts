const SETTLED = ['completed', 'paid'];

/** The money has come. A receipt of this device has no status: it was made for that reason. */
export function isSettledStatus(status: string | undefined): boolean {
  return !status || SETTLED.includes(status);
}

/** The color of the word for a status, and of the tint below it. */
export function statusColor(isSettled: boolean): string {
  return isSettled ? '#10b981' : '#f59e0b';
}
