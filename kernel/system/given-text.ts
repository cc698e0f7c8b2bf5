/** A field of a request as text. Only a missing one takes the default: an empty text stays empty. */
export function givenText(value: unknown, otherwise = ''): string {
  if (value === undefined || value === null) return otherwise;
  return typeof value === 'string' ? value : JSON.stringify(value);
}
