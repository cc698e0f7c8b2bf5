import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import type { ColorSet } from '@/kernel/ui/theme/color-sets';

/** The edge of an input in light mode: stronger than a card's, since it alone shows where to type. */
export function inputEdge({ border }: ColorSet): string {
  return colorAlpha(border, 0.2);
}
