import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { accentInk } from '@/kernel/ui/theme/ink';
import type { AssistantColors } from './theme-tokens';

/** The accent as it can be read: one tone of it serves neither both modes nor both words and fills. */
export interface AccentTones {
  /** For words and small icons on the theme's grounds. */
  ink: string;
  /** For what words in the `text` colour stand on. */
  fill: string;
}

export function accentTones(colors: AssistantColors): AccentTones {
  const isDark = isDarkGround(colors.bg);
  return {
    ink: accentInk(colors, isDark),
    fill: isDark ? colors.accentSoft : colors.accent,
  };
}

/** A host hands in colours and no mode: the ground tells. One that cannot be read counts as dark, the kit's own look. */
function isDarkGround(bg: string): boolean {
  const [red = 0, green = 0, blue = 0] = (colorAlpha(bg, 1).match(/[\d.]+/g) ?? []).map(Number);
  return 0.299 * red + 0.587 * green + 0.114 * blue < 128;
}
