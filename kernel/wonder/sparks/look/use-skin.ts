import { useState } from 'react';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { useWonderMood } from './mood';
import { currentWonderPhase } from './phase';
import { buildSkin, type WonderSkin } from './skin';

/** The colours of a playful surface, dark or light as what is around it. It keeps those of the hour it came in. */
export function useWonderSkin(): WonderSkin {
  const mood = useWonderMood();
  const [phase] = useState(() => currentWonderPhase());
  return buildSkin(useColors(), mood, useIsDark(), phase);
}
