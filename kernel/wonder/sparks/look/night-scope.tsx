import { type ReactNode, useState } from 'react';
import { useAppearanceMode, useThemeColor } from '@/kernel/hooks';
import { tagInk } from '@/kernel/ui/feed/tag-ink';
import { ThemeBridge } from '@/kernel/ui/theme/theme-bridge';
import { useWonderMood } from './mood';
import { darkPalette } from './mood-palette';
import { currentWonderPhase } from './phase';

interface WonderNightScopeProps {
  enabled?: boolean;
  children: ReactNode;
}

/** A surface that is dark whatever the app's appearance, with all that stands in it, in the colours of its mood. */
export function WonderNightScope({ enabled = true, children }: WonderNightScopeProps) {
  const mode = useAppearanceMode();
  const mood = useWonderMood();
  const [phase] = useState(() => currentWonderPhase());
  const { accent } = darkPalette(mood, phase);
  return (
    <ThemeBridge
      appearanceMode={enabled ? 'dark' : mode}
      themeColor={useThemeColor()}
      // White labels stand on the second.
      accents={enabled ? { accent, accentSoft: tagInk(accent, false) } : undefined}
    >
      {children}
    </ThemeBridge>
  );
}
