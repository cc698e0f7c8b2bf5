/** Epoch times above this are milliseconds, below it seconds. */
const MILLISECONDS_FROM = 1e11;
/** Numeric texts up to this are dates written without separators, or years. */
const EPOCH_TEXT_FROM = 1e8;

/** When something was made, as "2026-01-05 09:30" in local time; a text that is no time stays as it is. */
export function formatNoteCreatedAt(value: unknown): string {
  if (!value) return '';
  const time = typeof value === 'string' ? textTime(value.trim()) : numberTime(value);
  const date = new Date(time);
  if (Number.isNaN(date.getTime())) {
    return typeof value === 'string' && value.trim() !== '' ? value : '';
  }
  const [month, day, hours, minutes] = [
    date.getMonth() + 1,
    date.getDate(),
    date.getHours(),
    date.getMinutes(),
  ].map((part) => String(part).padStart(2, '0'));
  return `${date.getFullYear()}-${month}-${day} ${hours}:${minutes}`;
}

function numberTime(value: unknown): number {
  if (typeof value !== 'number') return Number.NaN;
  return value > MILLISECONDS_FROM ? value : value * 1000;
}

function textTime(text: string): number {
  const number = Number(text);
  if (number > EPOCH_TEXT_FROM) return numberTime(number);
  // A date alone is read as midnight in Greenwich, which west of it is the day before.
  return Date.parse(/^\d{4}-\d\d-\d\d$/.test(text) ? `${text}T00:00` : text);
}
