import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import type { ColorSet } from '@/kernel/ui/theme/color-sets';

/** The edge of an input in light mode: clearer than that of a card, since it says where to type. */
export function inputEdge({ border }: ColorSet): string {
  return colorAlpha(border, 0.2);
}
