/** The last day of a subscription as "2027-03-07" in local time; "--" for one without an end. */
export function endDate(expiresAt: number): string {
  if (!(expiresAt > 0)) return '--';
  const end = new Date(expiresAt * 1000);
  const [month, day] = [end.getMonth() + 1, end.getDate()];
  return [end.getFullYear(), twoDigits(month), twoDigits(day)].join('-');
}

function twoDigits(number: number): string {
  return String(number).padStart(2, '0');
}
