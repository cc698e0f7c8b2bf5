import { interpolate } from '@/kernel/i18n/translate';

/** As `useShownRows` gives it. */
interface Growing {
  left: number;
  expanded: boolean;
  grow: () => unknown;
  fold: () => void;
}

interface MoreWords {
  /** With "{count}". */
  more: string;
  fold: string;
}

interface MoreLink {
  actionLabel?: string;
  onAction?: () => void;
}

/** The link in the head of a list that is shown step by step, for its `WonderBlock`. */
export function moreLink({ left, expanded, grow, fold }: Growing, words: MoreWords): MoreLink {
  if (left > 0) {
    return { actionLabel: interpolate(words.more, { count: left }), onAction: () => void grow() };
  }
  return expanded ? { actionLabel: words.fold, onAction: fold } : {};
}
