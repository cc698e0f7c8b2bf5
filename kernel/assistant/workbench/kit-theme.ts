/*
 * Builds the kit's theme from the app's current colors and its fixed tokens for spacing, corners
 * and type.
 */
import type { AssistantTheme } from '@/kernel/assistant/kit/providers/theme-tokens';
import { palette } from '@/kernel/ui/theme/palette';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { font, radius, space } from '@/kernel/ui/theme/tokens';

/** The app's look, as the kit's views take it. */
export function useAssistantThemeTokens(): AssistantTheme {
  const colors = useColors();
  // The two palette colors follow the spread, so they win over entries of the same name.
  return {
    colors: { ...colors, success: palette.mint, warning: palette.amber },
    space,
    radius,
    font,
  };
}
