import type { font } from '@/kernel/ui/theme/tokens';

/**
 * How far a text follows the phone's text size. What is large already grows less: doubled, a title would break within
 * its words.
 */
export const MOST_GROWTH: Readonly<Partial<Record<keyof typeof font, number>>> = {
  title: 1.4,
  heading: 1.6,
};

/** Large words take a line more than they are given, before they are cut. */
export function roomyLines(lines: number | undefined): number | undefined {
  return lines ? lines + 1 : lines;
}
