import { accentInk } from '@/kernel/ui/theme/ink';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';

const GREEN = '#10B981';
/** The same for words on a light ground, where the bright one is too faint. */
const DARK_GREEN = '#047857';

/** What is done shows in green, what goes on in the accent colour. */
export function useStatePaint(isDone: boolean): { fill: string; ink: string } {
  const colors = useColors();
  const isDark = useIsDark();
  if (isDone) return { fill: GREEN, ink: isDark ? GREEN : DARK_GREEN };
  return { fill: colors.accent, ink: accentInk(colors, isDark) };
}
