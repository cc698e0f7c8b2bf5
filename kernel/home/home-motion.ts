import { type MotionTrigger, useRevealMotion } from '@/kernel/ui/motion/entry-motion';
import { usePressMotion } from '@/kernel/ui/motion/press-motion';

/** The cards of Home are large: they give less than a tile does. */
export function useHomePress(scale = 0.97) {
  return usePressMotion(scale);
}

export function useHomeReveal(trigger: MotionTrigger, delay = 0, travel = 12) {
  return useRevealMotion(trigger, delay, travel);
}
