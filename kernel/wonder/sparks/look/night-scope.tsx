import { type ReactNode, useState } from 'react';
import { useThemeColor } from '@/kernel/hooks';
import { tagInk } from '@/kernel/ui/feed/tag-ink';
import { ThemeBridge } from '@/kernel/ui/theme/theme-bridge';
import { useWonderMood } from './mood';
import { darkPalette } from './mood-palette';
import { currentWonderPhase } from './phase';

/** A surface that is dark whatever the app's appearance, with all that stands in it, in the colours of its mood. */
export function WonderNightScope({ children }: { children: ReactNode }) {
  const mood = useWonderMood();
  const [phase] = useState(() => currentWonderPhase());
  const { accent } = darkPalette(mood, phase);
  return (
    <ThemeBridge
      appearanceMode="dark"
      themeColor={useThemeColor()}
      // White labels stand on the second.
      accents={{ accent, accentSoft: tagInk(accent, false) }}
    >
      {children}
    </ThemeBridge>
  );
}
