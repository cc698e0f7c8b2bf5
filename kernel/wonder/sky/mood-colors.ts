import { cyan, sky, violet } from '@/kernel/ui/theme/palette';
import type { WonderMood } from '@/kernel/wonder/sparks/look/mood';
import {
  currentWonderPhase,
  type ThreeColors,
  type WonderPhase,
  wonderPhaseTint,
} from '@/kernel/wonder/sparks/look/phase';

const COLORS: Readonly<Record<Exclude<WonderMood, 'auto'>, ThreeColors>> = {
  aurora: ['#2DD4BF', sky, violet],
  nebula: ['#8B7CFF', violet, cyan],
  prism: ['#38BDF8', cyan, violet],
};

/** One for each light in the sky. "auto" takes those of the hour. */
export function wonderMoodColors(
  mood: WonderMood,
  phase: WonderPhase = currentWonderPhase(),
): ThreeColors {
  return mood === 'auto' ? wonderPhaseTint(phase) : COLORS[mood];
}
