type Query = Readonly<Record<string, string | null | undefined | false>>;

/** Half an emoji, as a title that was cut may end in. No address can hold it. */
const HALF_CHARACTER = /[\ud800-\udfff]/gu;

/** Where a micro-app runs. */
export function runAddress(appId: string, query: Query): string {
  return `/run/${encodeURIComponent(appId)}${searchOf(query)}`;
}

/** "?" and what has a value, or nothing at all. */
export function searchOf(query: Query): string {
  const parts = Object.entries(query).flatMap(([name, value]) =>
    value ? [`${name}=${encodeURIComponent(value.replace(HALF_CHARACTER, ''))}`] : [],
  );
  return parts.length > 0 ? `?${parts.join('&')}` : '';
}
