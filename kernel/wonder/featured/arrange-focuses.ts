import type { WonderFocus } from './focus';

const LEAST = 4;

interface Arrangement {
  /** The work in front. Undefined when there are none. */
  lead: WonderFocus | undefined;
  others: readonly WonderFocus[];
  /** From 1. */
  position: number;
  total: number;
  isLast: boolean;
}

/** Fills a short list up with examples. */
export function topUpFocuses(
  focuses: readonly WonderFocus[],
  extras: readonly WonderFocus[],
): readonly WonderFocus[] {
  if (focuses.length >= LEAST) return focuses;
  const known = new Set(focuses.map(({ id }) => id));
  const news = extras.filter(({ id }) => !known.has(id));
  return [...focuses, ...news.slice(0, LEAST - focuses.length)];
}

/**
 * Puts one work in front, and the others behind it in turn. `steps` may be larger than the list: it then starts again.
 */
export function arrangeFocuses(focuses: readonly WonderFocus[], steps: number): Arrangement {
  const total = focuses.length;
  const at = total > 0 ? steps % total : 0;
  const [lead, ...others] = [...focuses.slice(at), ...focuses.slice(0, at)];
  return { lead, others, position: at + 1, total, isLast: total > 1 && at === total - 1 };
}
