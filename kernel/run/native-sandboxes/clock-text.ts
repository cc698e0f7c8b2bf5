/** The time of day with seconds. A twelve-hour clock tells the half of the day apart. */
export function clockText(now: Date, is24Hour: boolean): { digits: string; suffix: string } {
  const hours = now.getHours();
  const shown = is24Hour ? hours : hours % 12 || 12;
  const digits = [shown, now.getMinutes(), now.getSeconds()]
    .map((part) => String(part).padStart(2, '0'))
    .join(':');
  return { digits, suffix: is24Hour ? '' : hours < 12 ? ' AM' : ' PM' };
}
