import { useState } from 'react';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { useWonderMood } from './mood';
import { currentWonderPhase } from './phase';
import { buildSkin, type WonderSkin } from './skin';

/**
 * The colors of a playful screen, dark or light like the app around it. They don't change with the time of day while
 * the view is open.
 */
export function useWonderSkin(): WonderSkin {
  const mood = useWonderMood();
  const [phase] = useState(() => currentWonderPhase());
  return buildSkin(useColors(), mood, useIsDark(), phase);
}
